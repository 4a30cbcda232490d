namespace Vornic.Tools;

/// <summary>The player can't go on: a fault of the game.</summary>
sealed class StuckException(string what) : Exception(what);
