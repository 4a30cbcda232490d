/*
 * Turns hits into lost health, knock-back, damage numbers, buffs and death. The bullet hits share
 * OnHitImp, which picks a damage method by the bullet's id, then checks for death and says whether
 * a push may follow. AddDamageImp takes the health, but death waits for CheckDeath, so in between
 * m_Hp can be zero or less while m_InDeath is still false. Meanwhile m_UnshownDamage and
 * m_UnshownCrit gather what ShowDamage, run from OnLateUpdate, later shows as one number.
 */
using Vornic.Weapon;

namespace Vornic;

// Damage: who deals it, how much it is, and what a hit triggers.
public partial class Monster
{
    const float m_EffectDtTime = .05f,
        NumberSeconds = .16f,
        HeadHeight = 1.7f,
        FlashSeconds = .14f,
        BossFlash = .4f,
        CritFactor = 2.5f,
        RescueDamageOnBoss = .005f;

    /// <summary>The figure's models, each with its colour and glow when the monster isn't frozen.</summary>
    (Model Model, uint Color, float Light)[] m_Skin = [];
    /// <summary>
    /// OnLateUpdate counts m_CurEffectTime down by the scene's time step, but fades m_CurFlash by
    /// Time.Delta.
    /// </summary>
    float m_CurEffectTime,
        m_CurFlash;
    /// <summary>
    /// Set once the roll for an instant kill has been made, so that each life gets at most one.
    /// Init clears it.
    /// </summary>
    bool m_CheckKillB;

    // Damage of quick hits is added up until the next damage number is due.
    double m_UnshownDamage;
    float m_NextNumberTime;
    /// <summary>
    /// One critical hit marks the whole sum as critical.
    /// </summary>
    bool m_UnshownCrit;

    /// <summary>Whether what hits the monster right now is lightning between two strikes.</summary>
    bool m_Scratched;

    // ---- kinds of hits ----

    public virtual void OnHit_Vec(double damage, Node bulletTsf, bool ingnoreEffect)
    {
        // The damage must come first: the hit may kill, and TriggerBackAct then refuses the push
        // unless m_DeadthBackAct is set. It returns true only if m_BeatBackAct exists.
        if (OnHitImp(damage, bulletTsf, ingnoreEffect) && TriggerBackAct())
            m_BeatBackAct!.OnHit_Vec(bulletTsf);
    }

    public virtual void OnHit_Pos(double damage, Node bulletTsf, bool ingnoreEffect)
    {
        if (OnHitImp(damage, bulletTsf, ingnoreEffect) && TriggerBackAct())
            m_BeatBackAct!.OnHit_Pos(bulletTsf);
    }

    public virtual void OnHit_Up(double damage, Node bulletTsf, bool ingnoreEffect)
    {
        if (OnHitImp(damage, bulletTsf, ingnoreEffect) && TriggerBackAct())
            m_BeatBackAct!.OnHit_Up(bulletTsf);
    }

    /// <summary>Pushes the monster even if ordinary hits only slow it down.</summary>
    public virtual void OnHit_VecAbs(double damage, Node bulletTsf, bool ingnoreEffect)
    {
        // TriggerScalePursue isn't asked here, which is why monsters that are otherwise only
        // slowed get pushed too. A running skill still prevents it.
        if (!OnHitImp(damage, bulletTsf, ingnoreEffect) || !CanBePushed)
            return;
        if (m_PursureAct != null)
            m_PursureAct.Enabled = false;
        if (m_BeatBackAct == null)
            return;
        m_BeatBackAct.Enabled = true;
        m_BeatBackAct.OnHit_VecAbs(bulletTsf);
    }

    public virtual void OnHit_Simple(double damage, Node bulletTsf, bool ingnoreEffect) => OnHitImp(damage, bulletTsf, ingnoreEffect);

    public virtual void OnHitByCarrier(double damage, int bulletId)
    {
        // A skill may have made the body static or very heavy, so this is undone before the
        // damage.
        HittedByCarChangeRightBodyProp();
        OnHitByOtherImp(damage, bulletId);
        CheckDeath(damage, false, true);
    }

    public virtual void HitDeadth()
    {
        // The damage exceeds full health by 100. PlayDeath throws the body only above 1.5 times
        // full health, so here only monsters with less than 200: 150 gives 250 against 225, but
        // 300 gives 400 against 450.
        OnHitByOtherImp(m_MaxHp + 100, (int)WeaponBulletId.Car002);
        CheckDeath(m_MaxHp + 100, false, true);
    }

    /// <summary>Deals damage without the shooter's bonuses, for example from burning.</summary>
    public void OnDamage(double damage, int bulletId)
    {
        AddDamageImp(damage, bulletId);
        OnHitAct();
        CheckDeath(damage, false, false);
    }

    public virtual void HittedByCarChangeRightBodyProp()
    {
        if (m_UsingSkill)
            SetRightBodyType(BodyKind.Dynamic);
        ResetStaticByRigidProp();
    }

    // Returns whether the monster's body is still in play and can be pushed.
    bool OnHitImp(double damage, Node bullet, bool ingnoreEffect)
    {
        // The node must carry a BaseBullet, because its id selects the branch below.
        var hit = bullet.Get<BaseBullet>()!;
        int id = (int)hit.m_BulletId;
        var unshown = (m_UnshownDamage, m_UnshownCrit);
        m_Scratched = hit.IsScratch;
        // Ice goes first: a frozen monster is crushed whatever the bullet's damage or id.
        if (CheckHasFrozenBBuff())
            OnHitCrush(id);
        else if (IsIn(id, BaseBullet.MainBulletStartIndex, BaseBullet.MainBulletEndIndex))
            OnHitByRoleImp(damage, id);
        else if (IsIn(id, BaseBullet.SecondWpnBulletStartIndex, BaseBullet.SecondWpnBulletEndIndex))
            OnHitBySecondWpnImp(damage, id);
        else if (IsIn(id, BaseBullet.PetBulletStartIndex, BaseBullet.PetBulletEndIndex))
            OnHitByPetImp(damage, id);
        else
            OnHitByOtherImp(damage, id);
        // A scratch that doesn't kill costs health but leaves the number as it was: with 30
        // waiting, a scratch of 5 leaves 30.
        if (m_Scratched && m_Hp > 0)
            (m_UnshownDamage, m_UnshownCrit) = unshown;
        m_Scratched = false;
        // This passes the damage before bonuses, so a hit of 100 raised to 250 doesn't throw a
        // body with 100 health.
        CheckDeath(damage, ingnoreEffect, false);
        // Normally still true for a dying monster, until RecycleSelf disables it.
        return Enabled;
    }

    static bool IsIn(int id, int first, int last) => id >= first && id <= last;

    void CheckDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        // The check of m_InDeath keeps later hits on the body from dropping its items again.
        if (!m_InDeath && m_Hp <= 0)
            OnHittedDeath(damage, ingnoreEffect, hitByCarrier);
    }

    /// <summary>Kills a frozen monster whose ice any hit breaks.</summary>
    public void OnHitCrush(int bulletId)
    {
        // One more than the health left, so 40 ends at -1 or lower. The dying itself is left to
        // the caller's CheckDeath.
        AddDamageImp(m_Hp + 1, bulletId);
        AddCrushEffect();
        // Time runs only once the monster is dying, so the crushed body goes .1 seconds after its
        // death.
        m_CurDeadTime = .1f;
    }

    // ---- damage by who deals it ----

    public virtual void OnHitByRoleImp(double damage, int bulletId)
    {
        if (TriggerCampKillBuff(bulletId))
            return;
        // The camp's fire and blast are worked out from the bare damage, without the critical
        // factor.
        double bare = damage * GetBuffDamageIncrease(),
            full = bare;
        bool crit = TriggerCrit(ref full);
        Hurt(full * m_DamageParam, bulletId);
        if (crit)
            TriggerCampCripBuff(bare);
        if (crit && !m_InDeath)
            TriggerCritWeakFrozenBuff();
        if (!m_InDeath)
            TriggerEleCrossbowAtkMoveSpeedBuff();
    }

    public virtual void OnHitBySecondWpnImp(double damage, int bulletId)
    {
        TriggerCrit(ref damage);
        Hurt(damage * m_DamageParam, bulletId);
    }

    public virtual void OnHitByPetImp(double damage, int bulletId) => OnHitBySecondWpnImp(damage, bulletId);

    public virtual void OnHitByOtherImp(double damage, int bulletId)
    {
        bool rescue = IsIn(bulletId, BaseBullet.RescueBulletStartIndex, BaseBullet.RescueBulletEndIndex);
        // A boss takes only a two-hundredth of a rescue bullet's damage: 1000 becomes 5.
        Hurt(rescue && IsBoss ? damage * RescueDamageOnBoss : damage, bulletId);
    }

    void Hurt(double damage, int bulletId)
    {
        AddDamageImp(damage, bulletId);
        OnHitAct();
    }

    public void AddDamageImp(double damage, int bulletId)
    {
        // Must run before the health is reduced. Damage beyond the remaining health isn't counted:
        // a hit of 100 on 30 health counts as 30.
        m_Wave?.CacheDamage(bulletId, Math.Min(damage, m_Hp));
        if (IsBoss)
            damage *= 1 + m_Player.m_BuffMgr.GetBossDamageIncVal();
        m_UnshownDamage += damage;
        m_Hp -= damage;
    }

    /// <summary>Leaves out the damage number that is still to come.</summary>
    public void ForgetUnshownDamage() => m_UnshownDamage = 0;

    void ShowDamage(float dt)
    {
        m_NextNumberTime -= dt;
        // After a pause the first hit shows at once; those in the next .16 seconds are added up.
        if (m_UnshownDamage == 0 || m_NextNumberTime > 0)
            return;
        // The sum is cleared even out of view, so damage taken there doesn't appear later.
        if (InCameraView)
            HitNumber.Fly(Node.Position - new Vector3(0, 0, HeadHeight * Node.WorldScale.Z), m_UnshownDamage, m_UnshownCrit);
        (m_UnshownDamage, m_UnshownCrit, m_NextNumberTime) = (0, false, NumberSeconds);
    }

    public virtual void OnHitAct()
    {
        Flash(IsBoss ? BossFlash : 1);
        m_AiPauseAct?.ResumeAi();
        if (m_MonsterItem.hasHpSlider > 0)
            BroadHpChanged((float)(Math.Max(0, m_Hp) / m_MaxHp));
    }

    void Flash(float strength)
    {
        m_CurFlash = strength;
        // A full flash fades in .14 seconds, a boss's weaker one in .056.
        foreach (var (model, _, _) in m_Skin)
            model.Flash = strength;
    }

    public virtual void BroadHpChanged(float rate) => Events.MonsterHpChanged.Send(m_Guid, rate);

    public void AddHpByPercent(float fraction)
    {
        // Healing stops at full health: a tenth of 200 brings 190 to 200, not 210.
        m_Hp = Math.Min(m_Hp + m_MaxHp * fraction, m_MaxHp);
        if (m_MonsterItem.hasHpSlider > 0)
            BroadHpChanged((float)(m_Hp / m_MaxHp));
    }

    /// <summary>Limits how often a monster shows the effect of a hit.</summary>
    public bool CheckCanAddHittedEffect()
    {
        if (m_CurEffectTime > 0)
            return false;
        m_CurEffectTime = m_EffectDtTime;
        return true;
    }

    // ---- critical hits, and the buffs that the hero has learnt in the camp ----

    public bool TriggerCrit(ref double damage)
    {
        int chance = m_Player.GetCritVal();
        if (chance < 1 || GameRandom.Range(0, 101) >= chance)
            return false;
        ShowTip(EffectConfig.CritEffect);
        m_UnshownCrit = true;
        // With a bonus of .2 the factor is 1.2 * 2.5 = 3, so 10 becomes 30.
        damage *= (1 + m_Player.m_BuffMgr.GetCritIncDamageVal()) * CritFactor;
        return true;
    }

    /// <summary>May kill an unhurt monster at once, and kills one whose health is below the limit set by the camp's buff.</summary>
    public bool TriggerCampKillBuff(int bulletId)
    {
        if (!m_IsNormalMonster)
            return false;
        var buffs = m_Player.m_BuffMgr;
        double left = m_Hp / m_MaxHp;
        // The rate is asked last, so the only roll isn't used up while the hero lacks the buff.
        if (!m_CheckKillB && left >= .999 && buffs.GetKillBRate() is > 0 and var rate)
        {
            m_CheckKillB = true;
            if (rate >= GameRandom.Range(1, 101))
            {
                ShowTip(EffectConfig.Fighttips_Miaosha);
                Hurt(m_Hp + 1, bulletId);
                return true;
            }
        }
        if (!(left < buffs.CampKillALine))
            return false;
        AddZhanShaEffect();
        Hurt(m_Hp + 1, bulletId);
        return true;
    }

    public void TriggerCampCripBuff(double damage)
    {
        var buffs = m_Player.m_BuffMgr;
        // Fire needs a living target, but the blast below also goes off when this hit took the
        // last health.
        if (m_Hp > 0 && buffs.CampCritFiredBuffDamageParam is > 0 and var fire)
            AddBuff(AiBuffType.FireBuff, 2, fire * damage * .2, .25f);
        if (buffs.CampCritExplodDamageParam is > 0 and var blast)
        {
            var bullet = ResManager.Instance.LoadGameObject(BulletConfig.BulletPath[BulletConfig.BulletCampExplode]);
            bullet.SetParent(General.bulletLayer);
            bullet.Position = Node.Position;
            var explosion = bullet.GetBelow<RocketExplode>()!;
            // OnHitImp clears m_Scratched only afterwards, so a blast caused by a scratch counts
            // as one too.
            explosion.IsScratch = m_Scratched;
            explosion.AddExplodeEffect(blast * damage);
        }
    }

    public void TriggerCritWeakFrozenBuff() => AddBuff(AiBuffType.FrozenD, m_Player.m_BuffMgr.GetCritFrozenTime(), -1, 0);

    public void TriggerEleCrossbowAtkMoveSpeedBuff()
    {
        if (m_Player.m_BuffMgr.GetAtkReduceMoveSpeedBuffVal() is var slow && slow != 0)
            AddBuff(AiBuffType.MoveSpeed, WeaponElecrossbowGunSkillCfg.InlaidReduceSpeedTime, slow, 0);
    }

    public void AddZhanShaEffect() => ShowTip(EffectConfig.Fighttips_Zhansha);

    // Shows an effect at the same size for every monster.
    void ShowTip(string path) => Fleeting.Show(ResManager.Instance.LoadPrefab(path)!).Position = Node.Position;
}
