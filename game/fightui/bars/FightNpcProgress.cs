namespace Vornic;

/// <summary>How far the rescue of somebody has come, over his head. He fills it himself.</summary>
public sealed class FightNpcProgress : View
{
    public Image TaskNode = null!,
        UnReceive = null!,
        Received = null!,
        Light = null!;
}
