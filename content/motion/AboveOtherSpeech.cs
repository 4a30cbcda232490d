namespace Vornic.Content;

/// <summary>
/// A speech bubble that would cover an earlier one rises above it, and its arrow grows down to the speaker from behind.
/// Its parent stands on the speaker, in the layer of all speech.
/// </summary>
public sealed class AboveOtherSpeech : Component
{
    const float Gap = 6;

    public Node Arrow = null!;

    Vector2 Middle => Node.Parent!.Area!.Place + Area.Place;

    protected override void OnStart() => Node.Parent!.Index = 0;

    // It never sinks again: a line that moves is hard to read.
    protected override void OnLateUpdate()
    {
        var earlier = Node.Parent!.Parent!.GetAll<AboveOtherSpeech>().SkipWhile(bubble => bubble != this).Skip(1);
        foreach (var other in earlier.OrderBy(bubble => bubble.Middle.Y))
        {
            var apart = Middle - other.Middle;
            if (MathF.Abs(apart.X) < Area.Size.X && MathF.Abs(apart.Y) < Area.Size.Y)
                Rise(Area.Size.Y + Gap - apart.Y);
        }
    }

    void Rise(float by)
    {
        Area.Place += new Vector2(0, by);
        Arrow.Area!.Size += new Vector2(0, by);
        Arrow.Area.Place -= new Vector2(0, by);
    }
}
