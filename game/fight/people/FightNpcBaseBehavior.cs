/*
 * Gives the behaviours their shared ways of moving: running to the hero, fleeing, standing and
 * stopping. All work through the survivor's path component and animation, so Init must have set
 * m_FightNpcPlayer and m_PlayerGo before StartBehavior.
 */
namespace Vornic;

/// <summary>A behaviour of a survivor in a fight. It is enabled only while it is active.</summary>
public abstract class FightNpcBaseBehavior : Component
{
    const float TalkingDistance = 7,
        PlainSpeed = 6,
        FasterThanHero = 1.12f,
        AtEscapePoint = .2f;

    public float m_FleeSpeed = 10;
    protected FightNpcPlayer m_FightNpcPlayer = null!;
    protected Node m_PlayerGo = null!;
    protected BornNode? m_CurBornNode;

    public abstract FightNpcPlayer.NpcBehaviorType Kind { get; }

    public void Init(FightNpcPlayer npcPlayer, Node playerGo) => (m_FightNpcPlayer, m_PlayerGo) = (npcPlayer, playerGo);

    public virtual void StartBehavior() { }

    public virtual void EndBehavior() => Enabled = false;

    protected void RunToHero(Action reached)
    {
        RunTo(m_PlayerGo, TalkingDistance, PlainSpeed, reached);
        m_FightNpcPlayer.GetAutoPathComp().m_MoveSpeedScale = FasterThanHero;
    }

    /// <summary>The survivor runs to a free spawn point off screen, unless he is on his way to one that is still free.</summary>
    protected void RunAway(Action? reached = null)
    {
        // Can be called on every update, as LeavingBehavior does: while the chosen point remains
        // valid, the run isn't started anew. If no point is free, nothing changes and the next
        // call tries again.
        if (m_CurBornNode is { m_RealOutMap: true } || ((FightScene)General.mg.CurScene).FirstFreeBornNode() is not { } point)
            return;
        m_CurBornNode = point;
        RunTo(point.Node, AtEscapePoint, m_FleeSpeed, reached);
    }

    void RunTo(Node target, float distance, float speed, Action? reached)
    {
        m_FightNpcPlayer.PlayAnim(GameConstVal.Run);
        m_FightNpcPlayer
            .GetAutoPathComp()
            .SetAutoPathEnable(
                true,
                distance,
                speed,
                target,
                there =>
                {
                    // The path component passes whether the target was reached, and any other
                    // outcome is dropped silently.
                    if (there)
                        reached?.Invoke();
                }
            );
    }

    protected void Stand()
    {
        m_FightNpcPlayer.PlayAnim(GameConstVal.Idle);
        m_FightNpcPlayer.SetSpeed(0, 0);
    }

    protected void Stop()
    {
        // Path finding is switched off before Stand sets the speed to zero, so that it doesn't
        // drive him on.
        m_FightNpcPlayer.GetAutoPathComp().SetAutoPathEnable(false, .5f, PlainSpeed, null, null);
        Stand();
    }
}
