namespace Vornic.Tools;

/// <summary>Thrown when the simulated player can't continue, which means a bug in the game.</summary>
sealed class StuckException(string what) : Exception(what);
