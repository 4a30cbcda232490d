namespace Vornic;

/// <summary>A survivor stays in place and waves to the hero.</summary>
public sealed class FightTrappedBehavior : FightNpcBaseBehavior
{
    public override FightNpcPlayer.NpcBehaviorType Kind => FightNpcPlayer.NpcBehaviorType.Trapped;

    public override void StartBehavior()
    {
        m_FightNpcPlayer.PlayAnim(GameConstVal.Greet);
        m_FightNpcPlayer.SetCollisionType(BodyKind.Static);
    }

    protected override void OnUpdate() => Node.Angles = new(0, 0, EZMath.SignedAngleBetween(m_PlayerGo.Position - Node.Position, Vector3.UnitY));

    public override void EndBehavior()
    {
        m_FightNpcPlayer.SetCollisionType(BodyKind.Dynamic);
        base.EndBehavior();
    }
}

/// <summary>A survivor waits while he is being rescued.</summary>
public sealed class FightRescuingBehavior : FightNpcBaseBehavior
{
    public override FightNpcPlayer.NpcBehaviorType Kind => FightNpcPlayer.NpcBehaviorType.Rescuing;
}
