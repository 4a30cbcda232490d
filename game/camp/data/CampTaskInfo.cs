/*
 * Turns a task's table row and the progress made so far into the texts, icon, fill and reward that
 * a window shows. Everything is worked out anew on each read from the condition array: its first
 * number is the kind, its last the target, and for two kinds its second is an item's id.
 */
using System.Globalization;

namespace Vornic;

/// <summary>A task as the windows show it.</summary>
[AsksForTips(ZombiesTip, SurvivorsTip)]
public sealed class CampTaskInfo(CampTasksItem task, double cur)
{
    const int ZombiesTip = 4265,
        SurvivorsTip = 4268;

    public float Kind => task.taskCondition[0];

    // The condition's second number is an item's id only for these kinds.
    ItemItem? TargetItem =>
        Kind is FilterTypeConstVal.GET_ITEM or FilterTypeConstVal.CUR_ITEM_NUM ? TemplateHelper.ItemData.Get((int)task.taskCondition[1]) : null;

    public string Title => TemplateHelper.GetTipsInCurLanguage(task.title);
    public string Description =>
        TemplateHelper.GetTipsInCurLanguage(task.describe, TargetItem is { } item ? TemplateHelper.GetNameInText(item.id) : TargetName);

    /// <summary>
    /// An item's own name comes first, then a fixed text for the kind, and finally the task's
    /// title.
    /// </summary>
    public string TargetName =>
        TemplateHelper.GetTipsInCurLanguage(
            TargetItem?.sourceLanguage
                ?? Kind switch
                {
                    FilterTypeConstVal.KILL_ZOMBIE => ZombiesTip,
                    FilterTypeConstVal.GET_ITEM_BY_TYPE => SurvivorsTip,
                    _ => task.title,
                }
        );

    public string TargetIcon =>
        TargetItem?.image_grow ?? (Kind == FilterTypeConstVal.KILL_ZOMBIE ? ResPathDef.CAMP_KILL_ICON : ResPathDef.CAMP_GET_TYPE_ITEM_ICON);

    /// <summary>
    /// Counted from the end, because the number of entries before the target can differ between
    /// kinds.
    /// </summary>
    public float Target => task.taskCondition[^1];
    public float Fill => (float)Math.Min(1, cur / Target);
    /// <summary>
    /// Progress is rounded down, so 4.9 of 5 shows as 4/5 and doesn't look finished, and 7 of 5 is
    /// capped at 5/5.
    /// </summary>
    public string Progress => string.Create(CultureInfo.InvariantCulture, $"{Math.Min(Math.Floor(cur), Target)}/{Target}");

    /// <summary>The task's reward that windows show: only the first of several.</summary>
    public ItemItem Reward => TemplateHelper.ItemData.Get(Parse.Int(task.reward[0]))!;
    /// <summary>
    /// Gold is scaled by the same factor as in CampRecycling.Gold; other rewards keep the table's
    /// amount.
    /// </summary>
    public double RewardAmount => Parse.Double(task.reward[1]) * (Reward.id == SpecialItemIdConstVal.GOLD ? NpcMgr.GoldFactor : 1);
}
