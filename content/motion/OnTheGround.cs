namespace Vornic.Content;

/// <summary>Keeps a mark on the ground below something that flies.</summary>
public sealed class OnTheGround : Component
{
    protected override void OnLateUpdate() => Node.Position = Node.Position with { Z = -.03f };
}
