namespace Vornic;

/// <summary>A figure in the camp with its task, or the present step of a chain of achievements.</summary>
public class NpcQuestItemDTO
{
    public string? npcId;

    /// <summary>The figure's task in the table of tasks; −1 for none.</summary>
    public int npcQuestId;

    /// <summary>How far the task has come, one of <see cref="NpcState"/>.</summary>
    public int state;
    public double cur;

    /// <summary>The indices of the figure's production slots, −1 for none: the first for its drops, the second for a builder's medals.</summary>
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
