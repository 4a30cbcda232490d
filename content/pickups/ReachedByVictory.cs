namespace Vornic.Content;

/// <summary>
/// Widens the circle of a survivor or junk pile that was dropped in the fight until it reaches the hero, once he has won. He then frees the survivor or
/// searches the pile from where he stands: the time until the fight is left would be too short to run there.
/// </summary>
public sealed class ReachedByVictory : Component
{
    /// <summary>The seconds that the hero needs then. What he has begun is finished sooner.</summary>
    const float Work = .8f;

    /// <summary>The nearest circle begins first.</summary>
    const float SecondsPerUnit = .08f,
        LatestStart = .8f;
    const float Everywhere = 500;

    protected override void OnStart() =>
        // What a stage has placed belongs to its objectives, or rewards those who look around.
        Enabled = General.mg.CurScene is FightScene scene && scene.IsNormalHandlePass() && scene.m_PropMgr.GetProps().Contains(Node);

    protected override void OnUpdate()
    {
        if (BaseScene.GetDtTime() == 0 || General.mg.CurScene is not FightScene { Ended: true } scene)
            return;
        Enabled = false;
        Get<CircleProp>()!.m_RecueTime = Work;
        float distance = Vector3.Distance(Node.Position, scene.m_MainPlayer.Position);
        Node.After(MathF.Min(distance * SecondsPerUnit, LatestStart), Clock.Game, () => Get<CircleCollider>()!.Radius = Everywhere);
    }
}
