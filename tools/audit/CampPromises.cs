/*
 * Compares the camp's tasks with what they were at the last change of the saves, and notes tasks
 * that are withdrawn unpaid, start too early or start without a dialogue. Look handles the waiting
 * dialogues first, then passes people with a post to one Compare and the achievement chains to the
 * other. Both store what they saw for the next comparison, and Begin leaves that memory in place.
 */
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Who has a post in the camp stands by what he asked for. Neighbours have new wishes every day.</summary>
sealed class CampPromises(Audit audit) : AuditCheck(audit)
{
    const float WordsSeconds = 20;

    readonly record struct Task(int Id, int State, double Done, double Owned);

    readonly Dictionary<string, Task> tasks = [];
    readonly Dictionary<string, int> steps = [];
    readonly Dictionary<int, double> unheard = [];
    int changes;

    /// <summary>
    /// No count of changes should equal -1, so the next Look compares at once.
    /// </summary>
    public override void Begin() => changes = -1;

    public override void Look()
    {
        if (UIManager.Instance.CheckPanelExit(Wndid.DialogueUI))
            unheard.Clear();
        // Deadlines pass even when nothing is saved, so this runs before the early return below. A
        // task that began at 100 s is noted once the time exceeds 120 s. The array lets the loop
        // remove entries.
        foreach (int task in unheard.Where(words => Time.Total > words.Value + WordsSeconds).Select(words => words.Key).ToArray())
        {
            Note($"task {task} begins without its first words");
            unheard.Remove(task);
        }
        if (Saves.Changes == changes)
            return;
        changes = Saves.Changes;
        foreach (var entry in Profile.m_NpcMgr.NpcQuestList)
            if (NpcMgr.HasPost(entry.npcId))
                Compare(entry);
        foreach (var (kind, entry) in Profile.m_NpcMgr.AchievementMap)
            Compare(kind, entry);
    }

    void Compare(NpcQuestItemDTO entry)
    {
        var before = tasks.GetValueOrDefault(entry.npcId!);
        var row = NpcMgr.TaskOf(entry);
        int reward = Reward(before.Id);
        // A reward counts as paid if the purse holds more of it than at the last comparison. An
        // item that can't grow would show no rise, so it is accepted as paid.
        bool paid = before.State == NpcState.UnReceived && (Purse.Of(reward) > before.Owned || !Purse.CanGrow(reward));
        if (entry.npcQuestId != before.Id && before.State is NpcState.OnGoing or NpcState.UnReceived && !paid)
            Note($"{entry.npcId} takes task {before.Id} back", $"at {before.Done:0} of {TemplateHelper.CampTasksConfig.Get(before.Id)!.taskCondition[^1]}");
        if (
            entry.state == NpcState.OnGoing
            && row?.taskCondition is [FilterTypeConstVal.GET_ITEM, SpecialItemIdConstVal.NPC_BOY, _]
            && Profile.m_NpcMgr.GetShowBoyNpcState()
        )
            Note($"{entry.npcId} misses the boy, who is in the camp");
        tasks[entry.npcId!] = new(entry.npcQuestId, entry.state, entry.cur, Purse.Of(Reward(entry.npcQuestId)));
    }

    /// <summary>
    /// Only the first reward is followed; a task without a row or without rewards falls back to
    /// gold.
    /// </summary>
    static int Reward(int task) => TemplateHelper.CampTasksConfig.Get(task)?.reward is [var item, ..] ? Parse.Int(item) : SpecialItemIdConstVal.GOLD;

    void Compare(string kind, NpcQuestItemDTO entry)
    {
        if (entry.state != NpcState.None && !Profile.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep))
            Note($"task {entry.npcQuestId} begins before the camp has a roof");
        int state = entry.npcQuestId * 10 + entry.state;
        // A chain seen for the first time is compared with its own present state, so it can't
        // count as just begun.
        if (
            steps.GetValueOrDefault(kind, state) == entry.npcQuestId * 10 + NpcState.None
            && entry.state != NpcState.None
            && NpcMgr.TaskOf(entry) is { startDialogue: > 0 }
        )
            unheard.TryAdd(entry.npcQuestId, Time.Total);
        steps[kind] = state;
    }
}
