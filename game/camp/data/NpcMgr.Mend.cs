/*
 * Repairs a camp record so that its counts, levels, task ids and slot indexes fit the tables and
 * lists that the other methods look them up in.
 */
namespace Vornic.DataMgr;

public partial class NpcMgr
{
    /// <summary>More drops than a production slot can ever hold.</summary>
    const int MostDrops = 5000;

    // Dates in the future need no mending here: Calendar corrects them when they are read.
    protected override void Mend(NpcDTO record)
    {
        foreach (var survivors in record.npcMap.Values)
            survivors.num = Math.Clamp(survivors.num, 0, NpcItemStrategy.MostOfAKind);
        record.leftAdHeart = Math.Min(record.leftAdHeart, MostDrops);
        foreach (var buff in record.campBuffMap.Values)
            Mending.Within(ref buff.level, 0, TopBuffLevel);
        // NpcMax holds a low and a high number for each level, so 10 entries make 5 levels.
        Mending.Within(ref record.campShowLevel, 1, TemplateHelper.NpcMax.Length / 2);
        foreach (var figure in record.npcQuestList)
        {
            // An unknown task leaves the figure as Give does without a task, so it can count as
            // idle in NpcLeave.
            if (figure.npcQuestId > 0 && TemplateHelper.CampTasksConfig.Get(figure.npcQuestId) == null)
                (figure.npcQuestId, figure.state, figure.cur) = (-1, NpcState.None, 0);
            Unbind(ref figure.lockRedHeartIndex);
            Unbind(ref figure.lockWorkerIndex);
        }
        foreach (var slot in record.npcRedHeartList)
        {
            Mending.Within(ref slot.dropHeartNum, -1, MostDrops);
            Mending.Within(ref slot.curDropResNum, 0, MostDrops);
            Mending.Within(ref slot.forceAddHeartNumCount, 0, MostDrops);
            Mending.Within(ref slot.curDayDropHeartNum, 0);
            // Walks a copy, because entries are removed from dropRes on the way.
            foreach (var (item, count) in slot.dropRes.ToList())
                if (!Parse.IsInt(item) || TemplateHelper.ItemData.Get(Parse.Int(item)) == null || count is < 0 or > MostDrops)
                {
                    slot.dropRes.Remove(item);
                    // The total loses what the entry held: 12 less 4 is 8, while a negative count
                    // takes nothing off.
                    slot.curDropResNum = Math.Max(0, slot.curDropResNum - Math.Max(0, count));
                }
        }

        // With 3 slots, index 3 becomes -1, which Bind takes as unbound.
        void Unbind(ref int slot)
        {
            if (slot >= record.npcRedHeartList.Count)
                slot = -1;
        }
    }
}
