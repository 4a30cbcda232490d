namespace Vornic;

/// <summary>The time that a delay counts. A monster's act has a third one of its own: <see cref="AiBase.GetDtTime"/>.</summary>
public enum Clock
{
    /// <summary>Game time, which stands still in a pause.</summary>
    Game,

    /// <summary>Frame time, which goes on in a pause.</summary>
    Unpaused,
}
