namespace Vornic;

/// <summary>The base of everything that does damage by touch: bullets, explosions, fire on the ground, claws and traps.</summary>
[AsksForTips(6001)]
public abstract class BaseBullet : Component
{
    // The ranges of bullet ids by who fired the bullet. Both ends belong to the range.
    public const int MainBulletStartIndex = 1,
        MainBulletEndIndex = 1000;
    public const int SecondWpnBulletStartIndex = 1001,
        SecondWpnBulletEndIndex = 1900;
    public const int PetBulletStartIndex = 2001,
        PetBulletEndIndex = 2900;
    public const int RescueBulletStartIndex = 6001,
        RescueBulletEndIndex = 7000;

    // Set by the template: how hits push monsters
    public float BackStartSpeed = 1,
        BackEndSpeed = .5f,
        BackTime = .2f;
    public WeaponBulletId m_BulletId;

    // Set by the template: effects and sounds
    /// <summary>The keys of the pooled effects of a hit on a monster and on a wall.</summary>
    public string HittedEffectName = "",
        HittedWallEffectName = "";

    /// <summary>The effect of the flying bullet. Each bullet gets one instance.</summary>
    public Node? BulletEffect;

    /// <summary>The effect of a hit that is shown if the keys name no pooled effect. It has to destroy itself.</summary>
    public Node? HittedEnemyEffect;
    public Sound? HittedEnemyClip;

    // Set by the template: the flight
    public float m_LiveTime = 1,
        m_Speed;

    /// <summary>For beams: how long they do damage, how long they are visible, and their length.</summary>
    public float m_EffectTime = .08f,
        m_ShowTime = .2f,
        m_Length = 10;

    /// <summary>For traps of the map: the factor on the trap's damage.</summary>
    public float DamageCoefficient = 1;

    protected Node? m_BulletEffect;
    protected Particles? m_BulletEffectParticleSystem;
    protected Collider? m_Collider2D;
    protected double m_Damage,
        m_MaxMonsterHpParam,
        m_ExternDamageParam;

    /// <summary>Seconds of game time since the bullet was fired.</summary>
    protected float m_CurTime;

    /// <summary>True once the bullet is finished: it neither moves nor does damage.</summary>
    protected bool m_IsInDelayDestroy;
    protected bool m_HaseWpnSkillBuff;
    long firedFrame;

    /// <summary>True in the frame in which the bullet was fired. What it touches is told in the next one, so it must not end before, however long a frame is.</summary>
    protected bool IsJustFired => firedFrame == Time.FrameCount;

    /// <summary>The name by which the pool keeps the bullet. Empty if it isn't pooled.</summary>
    string m_Name = GameConstVal.EmepyStr;

    /// <summary>
    /// Parameters whose meaning depends on the kind of bullet. They aren't reset in the pool, so whoever fires the bullet has to set those it uses.
    /// </summary>
    public double Param1 { get; set; }
    public double Param2 { get; set; }
    public double Param3 { get; set; }

    [Kept]
    public double Param4 { get; set; }

    [Kept]
    public double Param5 { get; set; }

    /// <summary>Whether this is lightning between two strikes. Its tiny damage isn't shown.</summary>
    public bool IsScratch { get; set; }

    /// <summary>Whether the hit effect is always shown. Otherwise a monster shows only one within a short time.</summary>
    public bool ForceAddHitEffect { get; set; }

    public double BulletDamage
    {
        get => m_Damage;
        set => m_Damage = value;
    }

    [Kept]
    public WeaponBulletId GetBulletId() => m_BulletId;

    public void SetBulletId(WeaponBulletId id) => m_BulletId = id;

    public void SetName(string name) => m_Name = name;

    public void SetLiveTime(float time) => m_LiveTime = time;

    [Kept]
    public float GetBackStartSpeed() => BackStartSpeed;

    [Kept]
    public float GetBackEndSpeed() => BackEndSpeed;

    [Kept]
    public float GetBackTime() => BackTime;

    public void SetHasSkillBuff() => m_HaseWpnSkillBuff = true;

    // ---- start and end ----

    /// <summary>Fires the bullet from a muzzle, turned by an angle in degrees and moved sideways by an offset.</summary>
    public virtual void Init(double damage, Node? firePoint, float dtAngleZ, float offset, float atkRange) => InitImp();

    protected void InitImp()
    {
        m_IsInDelayDestroy = false;
        m_CurTime = 0;
        firedFrame = Time.FrameCount;
        Enabled = true;
        m_Collider2D ??= Get<Collider>();
        if (m_Collider2D != null)
            m_Collider2D.Enabled = true;
    }

    protected void InitBulletPose(double damage, Node firePoint, float dtAngleZ, float offset)
    {
        m_Damage = damage;
        var along = firePoint.Right;
        Node.Angles = new(0, 0, MathF.Atan2(along.Y, along.X) * 180 / MathF.PI + dtAngleZ);
        Node.Position = (firePoint.Position + Node.Up * offset) with { Z = 0 };
    }

    protected void InitBulletEffect(Node firePoint)
    {
        if (BulletEffect == null)
            return;
        if (!m_BulletEffect.IsAlive())
        {
            m_BulletEffect = Reused.Show(BulletEffect, Node);
            m_BulletEffectParticleSystem = m_BulletEffect.Find(GameConstVal.ParticleName)?.Get<Particles>();
        }
        m_BulletEffect.Position = Node.Position with { Z = firePoint.Position.Z };
        m_BulletEffect.Active = true;
        m_BulletEffectParticleSystem?.Play();
    }

    /// <summary>The parent node of flying bullets.</summary>
    public virtual Node BulletRootTransform => General.bulletLayer;

    public virtual void AddToBulletRoot(bool worldPositionStays) => Node.SetParent(BulletRootTransform, worldPositionStays);

    /// <summary>Prepares a new bullet for the pool.</summary>
    [Kept]
    public virtual void InitForCache()
    {
        m_Collider2D ??= Get<Collider>();
        SwitchOff();
    }

    /// <summary>Returns the bullet to its pool, or destroys it if it has none.</summary>
    public virtual void Recycle()
    {
        SwitchOff();
        m_HaseWpnSkillBuff = false;
        m_MaxMonsterHpParam = m_ExternDamageParam = 0;
        if (m_Name != GameConstVal.EmepyStr)
        {
            General.mg.gGameCtrl.BulletCache.Recycle(m_Name, this);
            return;
        }
        ReleaseEffect();
        Node.Destroy();
    }

    /// <summary>Makes the bullet's effect available to other bullets of its kind, if it is pooled.</summary>
    protected void ReleaseEffect()
    {
        if (m_BulletEffect?.Get<Reused>() is not { } look)
            return;
        look.PutAway();
        (m_BulletEffect, m_BulletEffectParticleSystem) = (null, null);
    }

    void SwitchOff()
    {
        Enabled = false;
        if (m_Collider2D != null)
            m_Collider2D.Enabled = false;
        if (m_BulletEffect.IsAlive())
            m_BulletEffect.Active = false;
    }

    /// <summary>Leaves the bullet's trail behind until it has faded.</summary>
    protected void LeaveTrail()
    {
        if (!m_BulletEffect.IsAlive() || m_BulletEffect.GetBelow<Trailing>() is not { } look)
            return;
        look.StayBehind();
        m_BulletEffectParticleSystem = null;
        if (look.Node == m_BulletEffect)
            m_BulletEffect = null;
    }

    /// <summary>The monster to which a collider belongs, or null.</summary>
    protected static Monster? MonsterOf(Collider other) => other.Tag == GameConstVal.MonsterTag ? other.Node.GetAbove<Monster>() : null;

    /// <summary>The living monsters near a place. In each wave the list starts with a random one.</summary>
    protected static List<Monster> MonstersAround(Vector3 place, float range, List<Monster> into)
    {
        into.Clear();
        if (General.mg.CurScene.GetWaveMgr() is not { } waves)
            return into;
        for (int w = 0; w < waves.m_Wave.Count; w++)
        {
            var monsters = waves.m_Wave.Values[w].m_Monsters;
            int start = GameRandom.Range(0, monsters.Count);
            for (int i = 0; i < monsters.Count; i++)
            {
                var monster = monsters[(start + i) % monsters.Count];
                if (!monster.m_InDeath && Vector3.DistanceSquared(monster.Node.Position, place) <= range * range)
                    into.Add(monster);
            }
        }
        return into;
    }

    /// <summary>Takes over the damage, the parameters and the owner of another bullet.</summary>
    protected void TakeOver(BaseBullet from)
    {
        (m_BulletId, m_Damage, m_MaxMonsterHpParam, m_ExternDamageParam) = (from.m_BulletId, from.m_Damage, from.m_MaxMonsterHpParam, from.m_ExternDamageParam);
        (Param1, Param2, Param3) = (from.Param1, from.Param2, from.Param3);
    }

    // ---- damage ----

    public double GetDamage() => m_Damage;

    public double GetDamage(Monster monster)
    {
        if (m_ExternDamageParam <= 0)
            return m_Damage;
        double extra = m_Damage * m_ExternDamageParam;
        return m_Damage + (m_MaxMonsterHpParam > 0 ? Math.Min(extra, m_MaxMonsterHpParam * monster.m_MaxHp) : extra);
    }

    /// <summary>
    /// Adds damage: the bullet's own times maxDamageParam, limited to the monster's full health times maxMonsterHpParam. 0 means no limit.
    /// </summary>
    public void SetExternDamageInfo(double maxMonsterHpParam, double maxDamageParam) =>
        (m_MaxMonsterHpParam, m_ExternDamageParam) = (maxMonsterHpParam, maxDamageParam);

    // ---- hit effects ----

    public virtual void PlayAudio() => AudioManager.Instance.PlayOneShot(HittedEnemyClip);

    public virtual Node? GetHittedEnemyEffect() =>
        EffectConfig.EffectPath.ContainsKey(HittedEffectName) ? General.mg.gGameCtrl.EffectCache.GetEffect(HittedEffectName).Node : HittedEnemyEffect?.Copy();

    public virtual Node? GetHittedWallEnemyEffect(int limitCount, bool limitReturnNull) =>
        EffectConfig.EffectPath.ContainsKey(HittedWallEffectName)
            ? General.mg.gGameCtrl.EffectCache.GetEffect(HittedWallEffectName, limitCount, limitReturnNull)?.Node
            : HittedEnemyEffect?.Copy();

    protected Vector3 EffectPlace => m_BulletEffect.IsAlive() ? m_BulletEffect.Position : Node.Position;

    public void AddHittedWallEffect()
    {
        if (GetHittedWallEnemyEffect(EffectConfig.HittedEffectLimitCount, true) is { } effect)
            effect.Position = EffectPlace;
    }

    /// <summary>
    /// Shows the hit effect at the bullet. If forceToEmeny is true or the bullet has no effect of its own, shows it at the monster's body.
    /// </summary>
    public void AddHittedEffect(Monster? monster, bool forceToEmeny, bool forceToBullet)
    {
        if (!forceToBullet && monster != null && !monster.CheckCanAddHittedEffect() && !ForceAddHitEffect)
            return;
        if (GetHittedEnemyEffect() is not { } effect)
            return;
        bool onBody = !forceToBullet && (forceToEmeny || !m_BulletEffect.IsAlive());
        effect.Position =
            onBody && monster != null ? monster.m_BodyNode.Position
            : onBody ? Node.Position
            : EffectPlace;
    }

    /// <summary>Shows the hit effect on the monster's body, and moves it along.</summary>
    protected void AddHittedEnemyEffect(Monster monster)
    {
        if (!monster.CheckCanAddHittedEffect() || GetHittedEnemyEffect() is not { } effect)
            return;
        effect.SetParent(monster.m_BodyNode);
        effect.Position = monster.m_BodyNode.Position;
    }

    /// <summary>Replaces the bullet's effect by the one of its end, and destroys the bullet when that has played.</summary>
    protected void PlayEnd(Vector3 place)
    {
        const float shortest = .5f;
        var end = HittedEnemyEffect?.Copy(Node);
        if (end != null)
            end.Position = place;
        ReleaseEffect();
        m_BulletEffect?.Destroy();
        Node.Destroy(end?.Find(GameConstVal.ParticleName)?.Get<Particles>()?.Duration ?? shortest);
    }
}
