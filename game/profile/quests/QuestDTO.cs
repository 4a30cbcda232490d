namespace Vornic;

/// <summary>The saved progress of all quests of one kind.</summary>
public class QuestDTO
{
    public int type;
    public Dictionary<string, QuestItemDTO> questItemDTOMap = [];

    /// <summary>The day (<see cref="Calendar.Today"/>) on which daily quests were last reset.</summary>
    public double lastMills;

    public QuestDTO() { }

    public QuestDTO(int type) => this.type = type;
}

public class QuestItemDTO
{
    public int id;
    public double cur;

    /// <summary>How far the quest has come, one of <see cref="QuestStateConstVal"/>.</summary>
    public int state;

    /// <summary>Whether the player missed the quest's reward. It then counts as received, although nothing was given.</summary>
    public bool missed;

    public QuestItemDTO() { }

    public QuestItemDTO(int questId, double cur)
    {
        id = questId;
        this.cur = cur;
    }
}
