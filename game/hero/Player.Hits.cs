namespace Vornic;

// Hits, knock-backs and pulls.
public sealed partial class Player
{
    /// <summary>The additional chance to dodge with one heart left, in percent.</summary>
    const int LastHeartDodge = 10;

    /// <summary>Hurts the hero by this many hearts. Returns whether the hit counted.</summary>
    public bool OnHitted(float damage)
    {
        if (!m_PlayerData.CanBeHitted() || m_BuffMgr.CheckHasBuff(BuffType.NaNoboostBuff))
            return false;
        if (Dodges())
        {
            ResManager.Instance.LoadGameObject(EffectConfig.Fighttips_miss, Node);
            return false;
        }
        if (m_BuffMgr.CheckHasBuff(BuffType.ShieldBuff))
        {
            m_BuffMgr.RemoveBuff(BuffType.ShieldBuff);
            Events.AddFightUICountItem.Send(nameof(GameProp.ShieldProp), nameof(GameProp.ShieldProp), -1); // removes the shield's icon
            m_PlayerData.ResetProtectTime(0);
            return false;
        }
        m_PlayerData.OnHit(damage);
        ResManager.Instance.LoadGameObject(EffectConfig.Fighttips_heart, Node);
        return true;
    }

    bool Dodges()
    {
        int dodge = GetDodgeVal();
        return dodge >= 1 && GameRandom.Range(0, 101) < (m_PlayerData.GetHp() == 1 ? dodge + LastHeartDodge : dodge);
    }

    /// <summary>The chance to dodge in percent.</summary>
    public int GetDodgeVal() => SkillPercent(ref m_DodgeVal, GameConstVal.SExDodge) + (int)m_BuffMgr.GetIncDodge();

    /// <summary>The chance of a critical hit in percent.</summary>
    public int GetCritVal() => SkillPercent(ref m_CritVal, GameConstVal.SExCrit) + (int)m_BuffMgr.GetIncCritVal();

    static int SkillPercent(ref int known, string skill)
    {
        if (known >= 0)
            return known;
        var skills = SystemMgr.Current.m_SkillMgr;
        // Rounded, because a sum of fractions may be slightly below the whole percentage.
        return known = skills.GetSkillLevel(skill) == 0 ? 0 : (int)MathF.Round(skills.CalSkillParam(skill) * 100, 3);
    }

    // ---- knock-backs and pulls, which don't affect a hero in a vehicle ----

    /// <summary>Knocks the hero away from the hitter.</summary>
    public void StartBackActOnPos(Node hitter)
    {
        if (BeginBackAct())
            m_BackAct.OnHit_Pos(hitter);
    }

    /// <summary>Knocks the hero in the direction of the hitter's x axis.</summary>
    public void StartBackActOnVec(Node hitter)
    {
        if (BeginBackAct())
            m_BackAct.OnHit_Vec(hitter);
    }

    public void OnHit_RealVec(Node hitter, Vector3 direction)
    {
        if (BeginBackAct())
            m_BackAct.OnHitedImp(direction.X, direction.Y, hitter);
    }

    /// <summary>Pulls the hero to a place within this many seconds.</summary>
    public void StartBackActToPos(Vector3 position, float time)
    {
        if (time > 0 && (m_BackAct.Pulling && !m_Carrier.HasCarrier() || BeginBackAct()))
            m_BackAct.StartBackActToPos(position, time);
    }

    bool BeginBackAct()
    {
        if (m_Carrier.HasCarrier() || m_BackAct.Enabled)
            return false;
        m_LockMove = true;
        m_BackAct.Enabled = true;
        return true;
    }

    public void EndBackAct()
    {
        SetLockState(false);
        m_BackAct.Stop();
    }
}
