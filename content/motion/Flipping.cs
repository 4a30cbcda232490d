/*
 * Shows Back at full width first, narrows it to nothing, then widens the node itself, all through
 * one tweened function.
 */
namespace Vornic.Content;

/// <summary>Turns a card over when it is shown.</summary>
public sealed class Flipping : Component
{
    const float Seconds = .3f;

    public Node Back = null!;

    protected override void OnEnable()
    {
        Turn(0);
        Tween.Run(Node, Seconds, Turn).Easing(Ease.OutSine);
    }

    void Turn(float part)
    {
        // At part .5 the width is 0 and the size 1.2.
        var (lifted, width) = MathF.SinCos(part * MathF.PI);
        float size = 1 + .2f * lifted;
        Back.LocalScale = new(MathF.Max(0, width) * size, size, 1);
        Node.LocalScale = new(MathF.Max(0, -width) * size, size, 1);
    }
}
