/*
 * Conditions are float arrays: the last element is the target, and those between it and the first
 * must equal the reported ones. In a report, the first element is the quest or achievement id and
 * the last is the amount. The Filter methods for quests, camp tasks and achievements find the
 * stored progress and pass it by reference to Advance, which updates it. Subclasses change the
 * rule through Progress and supply texts, which are null by default.
 */
namespace Vornic;

/// <summary>One kind of condition. By default it is never met by itself, and its progress adds up the reported amounts.</summary>
public abstract class BaseFilter
{
    protected static SystemMgr Profile => SystemMgr.Current;

    public virtual bool Filter(float[] condition) => false;

    public virtual double GetDefault(float[] condition) => 0;

    // ---- progress ----

    public virtual bool FilterQuest(float[] condition, float[] param) =>
        param.Length > 0
        && Profile.m_QuestMgr.GetQuestItemDTO((int)param[0]) is { } quest
        && Advance(
            nameof(FilterQuest),
            condition,
            Array.ConvertAll(param, value => (double)value),
            ref quest.cur,
            ref quest.state,
            QuestStateConstVal.UNFINISH,
            QuestStateConstVal.CAN_RECEIVE
        );

    public bool FilterCampTask(float[] condition, double[] param)
    {
        bool moved = false;
        // One id can yield several tasks. The |= operator doesn't short-circuit, so each of them
        // advances even after one has moved.
        foreach (var task in Profile.m_NpcMgr.GetNpcQuestItemDTOListByQuestId((int)param[0]))
            moved |= AdvanceCamp(nameof(FilterCampTask), condition, param, task);
        return moved;
    }

    public bool FilterCampAchievement(float[] condition, double[] param) =>
        Profile.m_NpcMgr.GetAchievementById((int)param[0]) is { } achievement && AdvanceCamp(nameof(FilterQuest), condition, param, achievement);

    bool AdvanceCamp(string asker, float[] condition, double[] param, NpcQuestItemDTO task) =>
        Advance(asker, condition, param, ref task.cur, ref task.state, NpcState.OnGoing, NpcState.UnReceived);

    /// <summary>
    /// Returns whether the report matched the condition, not whether the goal was reached. With
    /// condition [5, 3, 10], report [201, 3, 4] and cur 8, the 3s match, cur becomes 12 and a
    /// running state turns complete.
    /// </summary>
    bool Advance(string asker, float[] condition, double[] param, ref double cur, ref int state, int running, int complete)
    {
        if (condition.Length < 2)
            return false;
        if (condition.Length != param.Length)
        {
            Log.Info($"{asker} condition.Length != param.Length");
            return false;
        }
        // Index 0 is skipped because the report holds an id there. Values are compared exactly as
        // doubles, so a fraction such as 0.1 matches only if the report's value also came from a
        // float.
        for (int i = 1; i < condition.Length - 1; i++)
            if (condition[i] != param[i])
                return false;
        cur = Progress(condition, cur, param[^1]);
        // Only a running state changes, so later reports can't reset a finished one, though cur
        // keeps changing and isn't capped at the target.
        if (cur >= condition[^1] && state == running)
            state = complete;
        return true;
    }

    /// <summary>
    /// The result replaces the stored cur, so an override must include the old progress if it
    /// should count.
    /// </summary>
    protected virtual double Progress(float[] condition, double cur, double amount) => cur + amount;

    // ---- texts ----

    public virtual string? GetUnfinishTips(float[] condition) => null;

    public virtual string? GetTinyUnfinishTips(float[] condition) => null;

    public virtual string? GetMiddleUnfinishTips(float[] condition) => null;

    public virtual string? GetLeftTips(float[] condition) => null;

    protected static string Tip(int id, params object[] values) => TemplateHelper.GetTipsInCurLanguage(id, values);

    // ---- the tutorial ----

    public virtual bool JudgeNewbieButton(float[] condition, NewbieGuideItem nConfig, NewbieGuideButton nButton) => nConfig.param == nButton.Param;
}

/// <summary>A condition with one text for all purposes.</summary>
public abstract class OneTipFilter(int tip) : BaseFilter
{
    /// <summary>
    /// Shows the target, so the condition must not be empty. The other three texts call this
    /// method, and overriding it changes them too.
    /// </summary>
    public override string GetUnfinishTips(float[] condition) => Tip(tip, condition[^1]);

    public override string GetTinyUnfinishTips(float[] condition) => GetUnfinishTips(condition);

    public override string GetMiddleUnfinishTips(float[] condition) => GetUnfinishTips(condition);

    public override string GetLeftTips(float[] condition) => GetUnfinishTips(condition);
}
