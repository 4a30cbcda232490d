namespace Vornic.Content;

/// <summary>
/// A ring on the ground where a boss stands. The gun reaches him when it touches the ring around the hero, which his body doesn't show: it is much larger,
/// and leans forward.
/// </summary>
public sealed class BossRing : Component
{
    const float Width = 2.1f;

    public Monster Boss = null!;
    SpriteView ring = null!;

    protected override void OnCreate()
    {
        Marks.Lay(Node, "Effect/stand", Width / Boss.Node.LocalScale.X, 0xffffff, .55f);
        ring = Get<SpriteView>()!;
        ring.ShinesThrough = .4f;
    }

    // Below ground and in a leap he has no body, and can't be hit.
    protected override void OnLateUpdate() => ring.Enabled = Boss.Fights() && Boss.Get<Collider>()!.Enabled;
}
