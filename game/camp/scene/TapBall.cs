namespace Vornic;

/// <summary>A sphere around a figure of the camp that makes it tappable. The node's tag and name say who it is.</summary>
public sealed class TapBall : Component
{
    public float Radius = 1;

    /// <summary>The node whose sphere is hit by the ray through a point of the screen; of several, the one whose center is nearest to the ray.</summary>
    public static Node? Under(Vector2 screen, Node scene)
    {
        if (Camera.Main is not { } camera)
            return null;
        var eye = camera.Node.Position;
        var sight = Vector3.Normalize(camera.ScreenToWorld(new(screen, 1)) - eye);
        return scene.GetAll<TapBall>().Where(ball => Miss(ball) <= ball.Radius).MinBy(Miss)?.Node;

        float Miss(TapBall ball) => Vector3.Cross(ball.Node.Position - eye, sight).Length();
    }
}
