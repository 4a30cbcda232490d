namespace Vornic;

/// <summary>Stretches an arm straight at the hero.</summary>
public class AIStretchHandAct : ArmAct
{
    public Node m_StretchHandBullet = null!;

    public AIStretchHandAct() => (m_DelayTime, m_EndTime) = (.5f, 2);

    protected override string FireNode => GameConstVal.FireNode;
    protected override Node Arm => m_StretchHandBullet;
}

/// <summary>Stretches an arm straight at the hero, as a boss's second and slightly shorter skill.</summary>
public sealed class AI4001StretchHandAct : AIStretchHandAct
{
    public AI4001StretchHandAct() => m_EndTime = 1.8f;

    protected override string Clip => GameConstVal.Skill02;
    protected override bool IsSecond => true;
}
