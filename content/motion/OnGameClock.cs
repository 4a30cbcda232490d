namespace Vornic.Content;

/// <summary>Stops the node's clips while the game is paused, so that they stay in step with the rules.</summary>
public sealed class OnGameClock : Component
{
    Animator animator = null!;

    protected override void OnCreate() => animator = Get<Animator>()!;

    protected override void OnUpdate() => animator.Speed = BaseScene.TimeScale;
}
