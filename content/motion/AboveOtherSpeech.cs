namespace Vornic.Content;

/// <summary>
/// Moves a speech bubble up when it would cover an earlier one. Its arrow gets longer and still reaches the speaker.
/// The parent node is at the speaker's position, and all parents are siblings.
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

    // It never moves down again: a line that moves is hard to read.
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
