namespace Vornic;

/// <summary>A figure in the camp with its task, or the present step of a chain of achievements.</summary>
public class NpcQuestItemDTO
{
    public string? npcId;

    /// <summary>-1: none.</summary>
    public int npcQuestId;

    /// <summary>One of <see cref="NpcState"/>.</summary>
    public int state;
    public double cur;

    /// <summary>The production slots bound to the figure, -1 for none.</summary>
    public int lockRedHeartIndex,
        lockWorkerIndex;

    public NpcQuestItemDTO() { }

    public NpcQuestItemDTO(string npcId, int npcQuestId)
    {
        this.npcId = npcId;
        this.npcQuestId = npcQuestId;
        state = NpcState.OnGoing;
        lockRedHeartIndex = lockWorkerIndex = -1;
    }

    public NpcQuestItemDTO(string npcId)
        : this(npcId, -1) => state = NpcState.None;
}
