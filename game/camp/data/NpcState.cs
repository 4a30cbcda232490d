namespace Vornic;

/// <summary>How far a task in the camp has come.</summary>
public static class NpcState
{
    public const int None = 0,
        OnGoing = 1,
        UnReceived = 2,
        Received = 3;
}
