/*
 * Swaps the sprite on its node for a random one of five bolt pictures, at most about 22 times a
 * second, and mirrors it at random. Beams.Zigzag draws the pictures; known keeps them by color for
 * all instances.
 */
using System.Collections.Concurrent;

namespace Vornic.Content;

/// <summary>Makes lightning flicker: shows another picture of it every moment.</summary>
public sealed class Flickering : Component
{
    const float Moment = .045f;
    const int Bolts = 5;
    static readonly ConcurrentDictionary<uint, Sprite?[]> known = [];
    public uint Color;
    float left;

    static Sprite?[] BoltsOf(uint color) =>
        known.GetOrAdd(color, static color => [.. Enumerable.Range(0, Bolts).Select(i => Sprites.Find($"Bolt/{color:x6}{i}"))]);

    protected override void OnUpdate()
    {
        // The countdown starts at 0, so the first update already picks a picture.
        if ((left -= BaseScene.GetDtTime()) > 0)
            return;
        left = Moment;
        Get<SpriteView>()!.Sprite = BoltsOf(Color)[GameRandom.Cosmetic.Range(0, Bolts)];
        Node.LocalScale = new(1, GameRandom.Cosmetic.Range(0, 2) * 2 - 1, 1);
    }
}
