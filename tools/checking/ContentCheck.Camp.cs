/*
 * Checks the camp's tables against each other and against the items, texts and dialogues they
 * name. Camp runs four groups: people and their stories, tasks with chapters and badges, buffs and
 * skills, and trade with drops. Must tests a rule on each row, and Names looks up what a cell
 * refers to. Where a list may not be empty, a Must for its length stands beside the lookup of its
 * entries.
 */
using Vornic.Data;

namespace Vornic.Tools;

// Checks the tables of the survivors' camp.
public sealed partial class ContentCheck
{
    // Buffs that can be unlocked in the camp.
    static readonly string[] buffs = [.. Enum.GetNames<BuffType>().Where(name => name.StartsWith("buff_"))];

    void Camp()
    {
        CampPeople();
        CampLife();
        CampBuffs();
        CampTrade();
    }

    void CampPeople()
    {
        var people = Table<CampNpc>().items;
        // Only people who join activities must have words for them. The lookups below still cover
        // everyone, so the words of other people have to be right too if there are any.
        var talkers = people.Where(row => row.joinActivity != 0).ToList();
        Names(people, row => row.id, itemName);
        Must(people, row => row.notFresh is 0 or 1, "be 0 or 1");
        Must(people, row => row.joinActivity is 0 or 1, "be 0 or 1");
        Must(people, row => row.FallDurTime.Length > 0, "not be empty");
        Must(people, row => row.NoTask.Length > 0, "not be empty");
        Must(people, row => row.TaskFinished.Length > 0, "not be empty");
        Names(people, row => row.NoTask, text);
        Names(people, row => row.TaskFinished, text);
        Must(talkers, row => row.warmWords.Length > 0, "not be empty");
        Must(talkers, row => row.taletellingWords.Length > 0, "not be empty");
        Must(talkers, row => row.movieWords.Length > 0, "not be empty");
        Must(talkers, row => row.sliderWords.Length > 0, "not be empty");
        Must(talkers, row => row.autoWords.Length > 0, "not be empty");
        Must(talkers, row => row.cookWords.Length > 0, "not be empty");
        Names(people, row => row.warmWords.Where(IsText), text);
        Names(people, row => row.taletellingWords.Where(IsText), text);
        Names(people, row => row.movieWords.Where(IsText), text);
        Names(people, row => row.sliderWords.Where(IsText), text);
        Names(people, row => row.autoWords.Where(IsText), text);
        Names(people, row => row.cookWords.Where(IsText), text);
        // In CampTasks the kind is a number, but here it arrives as the text of a cell, so the two
        // are compared as strings.
        Names(people, row => row.dispatchTasks, new("kind of task", kind => Table<CampTasks>().items.Any(task => task.kind.ToString() == kind)));
        Names(Table<CampStory>().items, row => row.wordIds, text);
        Must(Table<CampStory>().items, row => row.wordIds.Length > 0, "not be empty");
    }

    // What people say by the fire or in the cinema are numbers: up to 1000 of faces, above of texts.
    static bool IsText(int word) => word > 1000;

    static bool IsFace(int word) => !IsText(word);

    // Checks tasks, chapters and badges.
    void CampLife()
    {
        var tasks = Table<CampTasks>().items;
        Must(tasks, row => row.taskWeight > 0, "be above 0");
        Must(tasks, row => row.detailWeight > 0, "be above 0");
        // As && binds tighter than ||, this accepts an empty cell or exactly two entries that are
        // both whole numbers; a single 3 is a slip.
        Must(tasks, row => row.fallHeart.Length == 0 || row.fallHeart.Length == 2 && row.fallHeart.All(Parse.IsInt), "be empty or hold two whole numbers");
        Names(tasks, row => row.title, text);
        Names(tasks, row => row.describe, text);
        Must(tasks, row => row.taskCondition.Length == 3 && row.taskCondition[2] > 0, "hold three numbers, the last of them above 0");
        // Conditions are read against two lists: a task's goal against taskGoals, and what starts
        // a task or belongs to a chapter against steps.
        Conditions(tasks, row => row.taskCondition, taskGoals);
        Conditions(tasks, row => row.startCondition, steps);
        Must(tasks, row => ArePairs(row.reward) && row.reward.All(Parse.IsNumber), "hold pairs of an item and an amount");
        Names(tasks, row => Firsts(row.reward), item);
        Names(tasks, row => row.startDialogue, dialogue);
        Names(tasks, row => row.endDialogue, dialogue);
        // These tasks are picked by id, and kind, goal and number of end dialogues are fixed for
        // them. Whoever gives one of these ids to another task has to meet all three rules.
        var errands = tasks.Where(row => row.id is 1101 or 1102 or 1103).ToList();
        Must(errands, row => row.kind == 11, "be 11 for this task");
        Must(errands, row => row.taskCondition is [11, ..], "begin with 11 for this task");
        Must(errands, row => row.endDialogue.Length == 2, "hold two dialogues for this task");
        Names(Table<CampAchievement>().items, row => row.type, new("kind of task", kind => tasks.Any(task => task.kind.ToString() == kind)));

        var chapters = Table<CampStep>().items;
        // An empty table is allowed, but once there are chapters, their ids have to start at 0.
        // With the limit below, that leaves 0 to 14.
        if (chapters.Count > 0)
            CountsUp(Table<CampStep>(), from: 0);
        Must(chapters, row => row.id < 15, "be below 15");
        Conditions(chapters, row => row.condition, steps);
        Must(chapters, row => row.dialogue.Length > 0, "not be empty");
        Names(chapters, row => row.dialogue, dialogue);
        Names(chapters, row => row.nextTaskId, new("task", id => Table<CampTasks>().Get(Parse.Int(id)) != null));
        Names(chapters, row => row.brageId, new("badge", id => Table<CampBadge>().Get(Parse.Int(id)) != null));
        Must(chapters.Where(row => row.id == 6), row => row.brageId > 0, "name a badge in this step");

        var badges = Table<CampBadge>().items;
        Names(badges, row => row.id, item);
        Names(badges, row => row.title, text);
        Names(badges, row => row.detail, text);
    }

    // Checks the hero's buffs and the rescue team's skills.
    void CampBuffs()
    {
        var learnt = Table<CampBuff>().items;
        // Together with the lookup of row.id below, this makes both sides agree: each buff_ name
        // of BuffType needs a row, and each row must have such a name.
        foreach (string id in buffs.Where(id => !learnt.Any(row => row.id == id)))
            Slip("CampBuff", "id", $"{id} is missing");
        // Enum.GetNames sorts by value, so buffs[0] is the buff_ name with the lowest value, not
        // the one declared first. Changing values in BuffType can thus change which row must come
        // first.
        if (learnt.FirstOrDefault() is { } first && (first.id != buffs[0] || first.unlockCost != 0))
            Slip(first, "row.id", $"the first must be {buffs[0]}, and free");
        Names(learnt, row => row.id, new("value of BuffType called", buffs.Contains));
        Names(learnt, row => row.name, text);
        Names(learnt, row => row.desc, text);
        Names(learnt, row => row.desc_nolearn, text);
        Names(learnt, row => row.max_desc, text);
        Must(learnt, row => row.campLevel is >= 1 and <= 3, "be a number from 1 to 3");
        Must(learnt, row => row.denominator is 1 or 100, "be 1 or 100");
        CountsUp(Table<CampBuff_data>());
        // The id of a buff is also the name of a column in CampBuff_data, with one row for each
        // level. The pattern turns down a cell that is null, empty or of another type.
        foreach (string id in learnt.Select(row => row.id))
        foreach (var (row, cell) in Column(Table<CampBuff_data>().items, id))
            if (cell is not float[] { Length: > 0 })
                Slip(row, id, "it has no value at this level");

        var team = Table<CampSkill>().items;
        if (team.Count > 0)
            CountsUp(Table<CampSkill>(), atLeast: 4);
        Must(team, row => row.unLockCampLevel is >= 1 and <= 3, "be a number from 1 to 3");
        Must(team, row => IsOnePair(row.costNum), "hold an item and an amount");
        Names(team, row => Firsts(row.costNum), item);
    }

    void CampTrade()
    {
        var shop = Table<CampShop>().items;
        Names(shop, row => row.propId, item);
        Names(shop, row => row.tips, text);
        Must(shop, row => row.campLevel is >= 1 and <= 3, "be a number from 1 to 3");
        Must(shop, row => row.propNum > 0, "be above 0");
        Must(shop, row => row.limitButTimes == -1 || row.limitButTimes > 0, "be above 0, or -1 for no limit");
        Must(shop, row => IsOnePair(row.price), "hold an item and an amount");
        // The second entry of a price is an amount, so only the first is looked up as an item.
        Names(shop, row => row.price.Take(1), item);

        Names(Table<CampRecycle>().items, row => row.id, item);
        Names(Table<CampRecycle>().items, row => row.dec, text);
        Must(Table<CampRecycle>().items, row => row.price > 0, "be above 0");
        Names(Table<CampResDrop_params>().items, row => Firsts(row.fallGroup), item);
        // The chances have to fill 10000 exactly: 6000 and 4000 pass, 6000 and 3000 don't, and
        // neither does an empty cell, whose sum is 0.
        Must(Table<CampResDrop_params>().items, row => Seconds(row.fallGroup).Sum() == 10000, "hold pairs of an item and a chance, the chances 10000 together");
        // A fight can only give these items.
        Must(
            Table<PassSpecial_data>().items,
            row => Firsts(row.campFinishRand).All(SpecialItemIdConstVal.FIGIT_END_RES.Contains),
            "hold only items that a fight can give: SpecialItemIdConstVal.FIGIT_END_RES"
        );
        // Less than 10000 is fine here, unlike in fallGroup, and an empty cell passes with a sum
        // of 0.
        Must(
            Table<PassSpecial_data>().items,
            row => Seconds(row.campFinishRand).Sum() <= 10000,
            "hold pairs of an item and a chance, the chances 10000 together at most"
        );
    }
}
