/*
 * Checks the tables that lead the player along: quests, steps of the guide, dialogues and rows of
 * Effect. The four methods don't depend on one another. Quests and Guide pass their conditions to
 * Conditions with the kinds allowed there, and the other rules go through Must, Names and Needs or
 * report with Slip. Several rules compare rows with one another, such as login days that count up
 * and steps that link to each other.
 */
using Vornic.Data;

namespace Vornic.Tools;

// Checks quests, the tutorial, dialogues, and the effects that the rules ask for.
public sealed partial class ContentCheck
{
    void Quests()
    {
        var quests = Table<Quest>().items;
        Must(quests, row => row.type is >= 1 and <= 4, "be a number from 1 to 4");
        Must(quests, row => row.condition.Length == 2, "hold two numbers: a kind of condition and its goal");
        Conditions(quests, row => row.condition, questGoals);
        Must(quests, row => row.award.Length == 2, "hold an item and an amount");
        Names(quests, row => row.award.Take(1), item);
        // The setting's length tells how many types there must be: with 4 entries, types 1, 2, 3
        // and 4 each need a quest.
        for (int type = 1; type <= Setting(ConfigKey.QUEST_TYPE_FRESH_DAY).Length; type++)
            if (!quests.Any(row => row.type == type))
                Slip("Quest", "type", $"there is no quest of type {type}");
        var logins = quests.Where(row => row.type == 3).ToList();
        // A remainder means that there is at least one row, so logins[^1] exists.
        if (logins.Count % 7 != 0)
            Slip(logins[^1], "row.type", "login rewards come in whole weeks");
        // Days follow the order of the rows: the eighth login quest must hold exactly 4;8, so a
        // gap or a swap is reported.
        for (int i = 0; i < logins.Count; i++)
            if (logins[i].condition is not [4, var day] || day != i + 1)
                Slip(logins[i], "row.condition", $"it must be 4;{i + 1}");
        // A quest only announces a gun, second weapon or pet. It is unlocked by a condition of its own, so both conditions must be equal.
        foreach (var quest in quests.Where(row => row.type is 3 or 4 && row.award.Length == 2))
            if (
                Table<Item>().Get((int)quest.award[0]) is { } award
                && TemplateHelper.Arms.Contains(award.showtype)
                && !award.opencondition.SequenceEqual(quest.condition)
            )
                Slip(quest, "row.award", $"the item {award.id} must open by the same condition");
    }

    void Guide()
    {
        var guide = Table<NewbieGuide>();
        var step = new Kind("step", id => guide.Get(Parse.Int(id)) != null);
        Names(guide.items, row => row.tips, text);
        Must(guide.items, row => row.quit is 0 or 1, "be 0 or 1");
        Must(guide.items, row => row.onlyText is 0 or 1, "be 0 or 1");
        // A * in param names no gun and is left out.
        Names(
            guide.items.Where(row => row.param != "*"),
            row => row.param,
            new("gun", name => OfType(ItemTypeConstVal.BASE_MAIN_WEAPON).Any(gun => gun.name == name))
        );
        Names(guide.items, row => row.pre_id, step);
        Names(guide.items, row => row.post_id, step);
        Names(guide.items, row => row.root_id, step);
        // A step whose root_id is its own id starts a chain.
        Must(guide.items.Where(row => row.root_id == row.id), row => row.pre_id == 0, "be 0 for the first step of a chain");
        // The links must agree in both directions: if step 12 has pre_id 11, step 11 must have
        // post_id 12. A missing step 11 gives null and fails as well.
        Must(guide.items.Where(row => row.root_id != row.id), row => guide.Get(row.pre_id)?.post_id == row.id, "be the step whose post_id is this one");
        Conditions(guide.items, row => row.condition, steps);
        Conditions(guide.items, row => row.condition1, steps);
    }

    void Dialogues()
    {
        var talks = Table<Dialogue>().items;
        Names(talks, row => row.dialogues, text);
        Must(talks, row => row.dialogues.Length > 0, "not be empty");
        // Pictures and speakers match the texts by position, so adding a text means extending
        // speakPerson and whichever person column is in use.
        Must(talks, row => row.person1.Length == 0 || row.person1.Length == row.dialogues.Length, "be empty or hold a picture for each text of dialogues");
        Must(talks, row => row.person2.Length == 0 || row.person2.Length == row.dialogues.Length, "be empty or hold a picture for each text of dialogues");
        Must(
            talks,
            row => row.speakPerson.Length == row.dialogues.Length && row.speakPerson.All(who => who == 1 || who == 2),
            "hold 1 or 2 for each text of dialogues: who speaks"
        );
        Needs(Table<Dialogue>(), new[] { 1002, 1007 });
    }

    void EffectRows()
    {
        Needs(
            Table<Effect>(),
            new[]
            {
                EffectConstVal.QUALITY,
                EffectConstVal.QUALITY_BG,
                EffectConstVal.SUB_EFFECT,
                EffectConstVal.SHOP_GOLD,
                EffectConstVal.WEAPON_LEVEL_IP,
                EffectConstVal.WEAPON_UNLOCK,
                EffectConstVal.WEAPON_INHERIT_START,
                EffectConstVal.WEAPON_INHERIT_FLY,
                EffectConstVal.WEAPON_INHERIT_END,
                EffectConstVal.Big_LEVEL_UP,
                EffectConstVal.SKIN_CHANGE,
                EffectConstVal.SELECT_HARD_TYPE,
                EffectConstVal.SELECT_NORMAL_TYPE,
            }
        );
    }
}
