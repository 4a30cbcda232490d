/*
 * Follows two kinds of camp tasks between changes of the saves: those of people with a post, and
 * the steps of the achievement chains. OnFrame first settles the steps that still wait for a
 * dialogue, which depends on time alone, and then, only if the saves have changed, calls CheckTask
 * and CheckStep. Each compares an entry with its stored predecessor and then replaces it, so the
 * comparison has to come before the store.
 */
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Checks that people with a post in the camp give each task once, and keep it until it is rewarded. Other people's tasks change every day.</summary>
sealed class CampTaskCheck(Audit audit) : AuditCheck(audit)
{
    /// <summary>Seconds within which a new step of the camp's story must show its dialogue.</summary>
    const float DialogueSeconds = 20;

    /// <summary>
    /// RewardOwned is how much of the task's reward the player had when the entry was stored,
    /// against which a later payment is measured.
    /// </summary>
    readonly record struct Task(int Id, int State, double Done, double RewardOwned);

    readonly Dictionary<string, Task> tasks = [];
    readonly Dictionary<string, (int Id, int State)> steps = [];

    /// <summary>The start times of steps whose dialogue hasn't been shown yet.</summary>
    readonly Dictionary<int, double> silent = [];
    /// <summary>
    /// The value of Saves.Changes at the last comparison; OnStart sets it to -1 to force a new one.
    /// </summary>
    int changes;

    public override void OnStart() => changes = -1;

    public override void OnFrame()
    {
        // An open dialogue clears all waiting steps, whichever of them it belongs to.
        if (Windows.CheckPanelExit(Wndid.DialogueUI))
            silent.Clear();
        foreach (var (step, began) in silent.ToArray())
            if (Time.Total > began + DialogueSeconds)
            {
                silent.Remove(step);
                Add($"task {step} begins without its dialogue");
            }
        if (Saves.Changes == changes)
            return;
        changes = Saves.Changes;
        foreach (var entry in Profile.m_NpcMgr.NpcQuestList)
            if (NpcMgr.HasPost(entry.npcId))
                CheckTask(entry);
        foreach (var (chain, entry) in Profile.m_NpcMgr.AchievementMap)
            CheckStep(chain, entry);
    }

    void CheckTask(NpcQuestItemDTO entry)
    {
        var before = tasks.GetValueOrDefault(entry.npcId!);
        int reward = RewardOf(before.Id);
        // If 50 of the reward were owned at the last comparison and 80 are now, the task was paid.
        // A reward that can't grow is taken as paid, since no rise could show it.
        bool paid = before.State == NpcState.UnReceived && (Purse.Of(reward) > before.RewardOwned || !Purse.CanGrow(reward));
        // A task that was still going on can't be paid, so its replacement is always a finding;
        // one that awaited its reward is a finding only if unpaid.
        if (entry.npcQuestId != before.Id && before.State is NpcState.OnGoing or NpcState.UnReceived && !paid)
            Add($"{entry.npcId} takes task {before.Id} back", $"at {before.Done:0} of {TemplateHelper.CampTasksConfig.Get(before.Id)!.taskCondition[^1]}");
        if (
            entry.state == NpcState.OnGoing
            && NpcMgr.TaskOf(entry)?.taskCondition is [FilterTypeConstVal.GET_ITEM, SpecialItemIdConstVal.NPC_BOY, _]
            && Profile.m_NpcMgr.GetShowBoyNpcState()
        )
            Add($"{entry.npcId} is looking for the boy, who is in the camp");
        // Stored even when nothing changed, so that the owned amount is as recent as the last
        // change of the saves.
        tasks[entry.npcId!] = new(entry.npcQuestId, entry.state, entry.cur, Purse.Of(RewardOf(entry.npcQuestId)));
    }

    static int RewardOf(int task) => TemplateHelper.CampTasksConfig.Get(task)?.reward is [var item, ..] ? Parse.Int(item) : SpecialItemIdConstVal.GOLD;

    void CheckStep(string chain, NpcQuestItemDTO entry)
    {
        if (entry.state != NpcState.None && !Profile.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep))
            Add($"task {entry.npcQuestId} begins before the camp's tasks are open");
        // The same task must have been stored as None before. A step that is first seen already
        // running therefore isn't expected to show its dialogue.
        bool begins = steps.GetValueOrDefault(chain) == (entry.npcQuestId, NpcState.None) && entry.state != NpcState.None;
        if (begins && NpcMgr.TaskOf(entry) is { startDialogue: > 0 })
            silent.TryAdd(entry.npcQuestId, Time.Total);
        steps[chain] = (entry.npcQuestId, entry.state);
    }
}
