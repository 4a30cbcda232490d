/*
 * Freezes the skill's animation at its start, then lets it run, while ArmAct creates the bullet
 * and ends the skill.
 */
namespace Vornic;

/// <summary>Holds an arm out for a moment, then swings it around the monster.</summary>
public sealed class AISwingHandAct : ArmAct
{
    const float m_PauseTime = .5f,
        m_RealEndTime = 2.2f;

    public Node m_SwingHandBullet = null!;

    /// <summary>
    /// Both times include the pause: the bullet appears .6 seconds after the swing starts, and the
    /// skill ends at 2.7.
    /// </summary>
    public AISwingHandAct() => (m_DelayTime, m_EndTime) = (1.1f, m_PauseTime + m_RealEndTime);

    protected override string Clip => GameConstVal.Skill02;
    protected override bool IsSecond => true;
    protected override string FireNode => GameConstVal.FireNode2;
    protected override Node Arm => m_SwingHandBullet;

    protected override void Begin()
    {
        base.Begin();
        // Must follow base.Begin, which sets the direction to 1.
        SetClipDirection(0);
    }

    protected override void Act(float dt)
    {
        if (m_CurTime >= m_PauseTime)
            SetClipDirection(1);
        base.Act(dt);
    }
}
