namespace Vornic.Content;

/// <summary>The clips of its node stand still in a pause, so that they keep step with a rule that does.</summary>
public sealed class OnGameClock : Component
{
    Animator animator = null!;

    protected override void OnCreate() => animator = Get<Animator>()!;

    protected override void OnUpdate() => animator.Speed = BaseScene.TimeScale;
}
