namespace Vornic;

/// <summary>A skill that helps all monsters in range as soon as it begins. The monster then stands still until the skill ends.</summary>
public abstract class SupportAct : SkillAct
{
    static readonly List<Monster> around = [];

    static SupportAct() => Host.Ended += around.Clear;

    public float TriggerRange = 3;
    readonly float m_EndTime;
    readonly string effect;

    protected SupportAct(float seconds, string effect) => (DtTime, m_EndTime, this.effect) = (3, seconds, effect);

    protected abstract void Help(Monster monster);

    /// <summary>All monsters in range of the skill, its own included. The list is reused by the next call.</summary>
    protected List<Monster> InRange()
    {
        General.mg.CurScene.GetWaveMgr()!.GetMonsters(around);
        int kept = 0;
        for (int i = 0; i < around.Count; i++)
            if (Vector3.DistanceSquared(around[i].Node.Position, Node.Position) < TriggerRange * TriggerRange)
                around[kept++] = around[i];
        around.RemoveRange(kept, around.Count - kept);
        return around;
    }

    protected override void Begin()
    {
        foreach (var monster in InRange())
            Help(monster);
        ResManager.Instance.LoadGameObject(effect).Position = Node.Position;
    }

    protected override void Act(float dt)
    {
        m_Monster.SetSpeed(default);
        if (m_CurTime >= m_EndTime)
            End();
    }
}
