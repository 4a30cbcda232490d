namespace Vornic;

/// <summary>The progress of a rescue, above the survivor's head. <see cref="FightNormalNpcPlayer"/> updates it.</summary>
public sealed class FightNpcProgress : UIView
{
    public Image TaskNode = null!,
        UnReceive = null!,
        Received = null!,
        Light = null!;
}
