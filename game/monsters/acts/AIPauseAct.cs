/*
 * Init switches the monster's acts off and ResumeAi switches them on again. In between, OnUpdate
 * alternates the Idle and Wait clips while the trigger looks for the hero and collects neighbours.
 * m_StartAct is true only during this sleep; the trigger, the update and both ways of ending it
 * return early without it, so a monster wakes at most once per Init.
 */
namespace Vornic;

/// <summary>
/// Lets a monster stand idle until the hero comes near, something hits it, or an idle neighbour wakes up. It sits on a child node whose trigger sets
/// how near the hero may come.
/// </summary>
public sealed class AIPauseAct : Component
{
    const float m_WaitTime = 5;
    const int MostNeighbours = 3;

    readonly List<AIPauseAct?> m_AiPauseAct = [];
    Monster m_Monster = null!;
    Body m_RightBody = null!;
    Collider m_Collider = null!;
    float m_CurIdleTime = 4,
        m_CurTime;
    bool m_InWaitState,
        m_StartAct;

    /// <summary>True once the monster has woken up.</summary>
    [NotCopied]
    public bool TriggerStart { get; set; }

    protected override void OnCreate()
    {
        m_RightBody = Node.Get<Body>()!;
        m_Collider = Node.Get<Collider>()!;
        // Keeps the trigger silent until Init has set m_Monster.
        Watch(false);
    }

    void Watch(bool on) => m_Collider.Enabled = m_RightBody.Simulated = on;

    public void Init(Monster monster)
    {
        m_Monster = monster;
        Node.Active = true;
        Watch(true);
        // Undoes the layer change that OnTriggerEnter may have made during an earlier sleep.
        Node.Layer = GameConstVal.MonsterLayer;
        m_AiPauseAct.Clear();
        TriggerStart = false;
        m_StartAct = true;
        monster.SetActEnable(false);
        Idle();
    }

    void Idle()
    {
        m_InWaitState = false;
        m_CurTime = 0;
        // Drawn anew for each round, so that sleeping monsters don't move in step.
        m_CurIdleTime = GameRandom.Range(3, 5);
        m_Monster.PlayAnim(GameConstVal.Idle, -1, 0);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (!m_StartAct)
            return;
        if (other.Tag is GameConstVal.DamageRangeTag or GameConstVal.CarrierTag)
            ResumeAi();
        else if (other.Tag != GameConstVal.MonsterActiveTag)
            return;
        else if (m_AiPauseAct.Count >= MostNeighbours)
            Node.Layer = GameConstVal.OnlyMainRoleLayer;
        else
            m_AiPauseAct.Add(other.Node.Get<AIPauseAct>());
    }

    protected override void OnUpdate()
    {
        if (!m_StartAct)
            return;
        // A neighbour that is no longer alive wakes this monster just as a woken one does, so
        // waking spreads from one to the next.
        foreach (var neighbour in m_AiPauseAct)
            if (!neighbour.IsAlive() || neighbour.TriggerStart)
            {
                ResumeAi();
                // Must leave the loop here, since ResumeAi has cleared the list being enumerated.
                return;
            }
        m_Monster.SetSpeed(default);
        m_CurTime += BaseScene.GetDtTime();
        if (m_InWaitState)
        {
            if (m_CurTime >= m_WaitTime)
                Idle();
        }
        else if (m_CurTime >= m_CurIdleTime)
        {
            m_InWaitState = true;
            m_CurTime = 0;
            m_Monster.PlayAnim(GameConstVal.Wait, -1, 0);
        }
    }

    public void ResumeAi()
    {
        if (!m_StartAct)
            return;
        m_StartAct = false;
        TriggerStart = true;
        m_AiPauseAct.Clear();
        Watch(false);
        // A dead monster only loses its watch; its acts stay off.
        if (!m_Monster.InDeath)
        {
            m_Monster.PlayAnim(GameConstVal.Run, -1, 0);
            m_Monster.SetActEnable(true);
        }
        Node.Active = false;
    }

    /// <summary>Called when the monster dies or returns to the pool. Its neighbours sleep on.</summary>
    public void Deadth()
    {
        if (!m_StartAct)
            return;
        // TriggerStart stays false, which is why neighbours don't take this for waking.
        m_StartAct = false;
        Watch(false);
        Node.Active = false;
    }
}
