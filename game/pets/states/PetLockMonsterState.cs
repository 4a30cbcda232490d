namespace Vornic;

/// <summary>Chooses a target and approaches it as far as the pet's next skill requires. Gives up if this takes too long.</summary>
public class PetLockMonsterState : PetBaseState
{
    public float LockMoveSpeed = 4;

    /// <summary>Seconds after which the pet gives up approaching its target.</summary>
    public float DisThreadHoldTime = 3;

    /// <summary>Whether the pet plays its running animation.</summary>
    public bool Runs;

    WaveMgr m_WaveMgr = null!;

    /// <summary>The pet's last target. It is kept after this state ends, so that the next search skips it.</summary>
    Monster? m_LockMonster;
    protected float m_LockRadioSqr = 1;

    public override void Init(Node playerGo, BasePet pet)
    {
        base.Init(playerGo, pet);
        m_WaveMgr = pet.m_Player.m_WaveMgr;
    }

    public override void StartState()
    {
        if (Runs)
            m_Pet.PlayAnim(GameConstVal.Run);
        StartAutoPath();
        Update(BaseScene.GetDtTime());
    }

    public override void EndState() => m_Pet.m_AutoPath.Stop();

    void StartAutoPath()
    {
        m_CurTime = 0;
        var (stop, attack) = m_Pet.m_AtkState.NextSkillAct.Approach(m_Pet.Touching(m_LockMonster!));
        m_Pet.m_AutoPath.SetAutoPathEnable(true, stop, LockMoveSpeed, m_LockMonster!.Node, null);
        m_LockRadioSqr = attack * attack;
    }

    public override void Update(float dt)
    {
        if (dt <= 0)
            return;
        if (!m_LockMonster.IsAlive() || m_LockMonster.m_InDeath || (m_CurTime += dt) > DisThreadHoldTime)
            CheckCanEnterOtherState();
        else if (Vector3.DistanceSquared(Node.Position, m_LockMonster.Node.Position) <= m_LockRadioSqr)
            m_Pet.ChangeToAtkState(m_LockMonster);
    }

    void CheckCanEnterOtherState()
    {
        if (CheckState())
            StartAutoPath();
        else
            m_Pet.ChangeToPursueState();
    }

    // ---- searches: only monsters on screen, without the last target ----

    /// <summary>Looks for a new target. Returns whether there is one.</summary>
    public bool CheckState() => GetLockMonster() != null;

    /// <summary>
    /// Looks for a new target. If there is none, the last target is forgotten, so that the next search can find a boss who is alone.
    /// </summary>
    public Monster? GetLockMonster() => m_LockMonster = SearchLockMonster();

    protected virtual Monster? SearchLockMonster() => SearchNearestMonster();

    protected Monster? SearchNearestMonster() => NearestTo(Node.Position);

    protected Monster? SearchNearestPlayerMonster() => NearestTo(m_PlayerGo.Position);

    Monster? NearestTo(Vector3 place)
    {
        (Monster? Who, float Distance) best = (null, float.MaxValue);
        for (int w = 0; w < m_WaveMgr.m_Wave.Count; w++)
            foreach (var monster in m_WaveMgr.m_Wave.Values[w].m_Monsters)
                CompareTarget(monster, place, ref best);
        return best.Who;
    }

    /// <summary>Takes a random monster from each wave, and returns the nearest of these.</summary>
    protected Monster? SerachRandomMonster()
    {
        (Monster? Who, float Distance) best = (null, float.MaxValue);
        for (int w = 0; w < m_WaveMgr.m_Wave.Count; w++)
            if (m_WaveMgr.m_Wave.Values[w].m_Monsters is { Count: > 0 } monsters)
                CompareTarget(monsters[GameRandom.Range(0, monsters.Count)], Node.Position, ref best);
        return best.Who;
    }

    void CompareTarget(Monster monster, Vector3 place, ref (Monster? Who, float Distance) best)
    {
        if (monster == m_LockMonster || !monster.InShadowView)
            return;
        float distance = Vector3.DistanceSquared(place, monster.Node.Position);
        if (distance <= best.Distance)
            best = (monster, distance);
    }
}
