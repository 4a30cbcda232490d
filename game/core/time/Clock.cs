namespace Vornic;

/// <summary>The time in which a delay is measured. A monster's act has its own time besides these two: see <see cref="AiBase.GetDtTime"/>.</summary>
public enum Clock
{
    /// <summary>Game time, which stops during a pause.</summary>
    Game,

    /// <summary>Frame time, which continues during a pause.</summary>
    Unpaused,
}
