namespace Vornic.Content;

/// <summary>
/// A speech bubble that would cover an earlier one rises above it, and its arrow grows down to the speaker from behind.
/// Its parent stands on the speaker, in the layer of all speech.
/// </summary>
public sealed class AboveOtherSpeech : Component
{
    const float Gap = 6;

    static long spoken;

    public Node Arrow = null!;

    long turn;

    Vector2 Middle => Node.Parent!.Area!.Offset + Area.Offset;

    IEnumerable<AboveOtherSpeech> FromBelow => Node.Parent!.Parent!.GetAll<AboveOtherSpeech>().OrderBy(bubble => bubble.Middle.Y);

    protected override void OnEnable() => turn = ++spoken;

    // It never sinks again: a line that moves is hard to read.
    protected override void OnLateUpdate()
    {
        foreach (var other in FromBelow.Where(bubble => bubble.turn < turn))
        {
            var apart = Middle - other.Middle;
            if (MathF.Abs(apart.X) < Area.Size.X && MathF.Abs(apart.Y) < Area.Size.Y)
                Rise(Area.Size.Y + Gap - apart.Y);
        }
    }

    void Rise(float by)
    {
        Area.Offset += new Vector2(0, by);
        Arrow.Area!.Size += new Vector2(0, by);
        Arrow.Area.Offset -= new Vector2(0, by);
        foreach (var bubble in FromBelow)
            bubble.Node.Parent!.Index = 0;
    }
}
