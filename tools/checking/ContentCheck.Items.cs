/*
 * Checks the tables behind items, guns, companions, the hero, skills and shops, and reports a slip
 * where a row lacks what the rules need. Items looks at the item table as a whole; Arms takes the
 * guns, second weapons and pets out of it and passes them to ArmLevels, which looks up level
 * columns by the arm's name. GunSteps tests the rising levels that ArmLevels relies on when it
 * takes the last maxLevel as the top. OfType is the shared way to select items by showtype.
 */
using Vornic.Data;
using Vornic.Weapon;

namespace Vornic.Tools;

// Checks items, guns, the hero, shops and boxes.
public sealed partial class ContentCheck
{
    /// <summary>
    /// Both ranges include their last id: 7001 to 7012 are 12 ids, hence the + 1 where Items counts
    /// them.
    /// </summary>
    const int Currencies = 7001,
        LastCurrency = 7012,
        Materials = 90001,
        LastMaterial = 90006;

    static readonly HashSet<string> itemTypes =
    [
        .. typeof(ItemTypeConstVal).GetFields().Where(field => field.IsLiteral).Select(field => $"{field.GetRawConstantValue()}"),
    ];

    /// <summary>
    /// The filter runs again on each enumeration, so a caller that goes over the result repeatedly
    /// should make a list of it first, as Arms does.
    /// </summary>
    IEnumerable<ItemItem> OfType(params int[] types) => Table<Item>().items.Where(row => types.Contains(row.showtype));

    void Items()
    {
        var items = Table<Item>().items;
        Names(items, row => row.sourceLanguage, text);
        Names(items, row => row.detailTip, text);
        Names(items, row => row.skillTitle1, text);
        Names(items, row => row.skillDec1, text);
        Names(items, row => row.skillTitle2, text);
        Names(items, row => row.skillDec2, text);
        Names(items, row => row.mixSkillTitle, text);
        Names(items, row => row.mixSkillDec, text);

        // Items that the code gives for a fight.
        Needs(
            Table<Item>(),
            SpecialItemIdConstVal.FIGIT_END_RES.Concat(SpecialItemIdConstVal.FIGIT_WIN_RES).Concat(Enumerable.Range(Currencies, LastCurrency - Currencies + 1))
        );
        foreach (string name in new[] { GameConstVal.WOfficeBonfire, GameConstVal.WOfficeEleTrom, GameConstVal.WTank_turret })
            if (!itemName.Knows(name))
                Slip("Item", "name", $"{name} is missing, from which the rules take its speed");
        // The level tables have columns named after items, so two arms with one name would share
        // them. A name in three rows gives one slip, on the last row, that mentions the first.
        foreach (var same in items.GroupBy(row => row.name).Where(same => same.Count() > 1))
            Slip("Item", same.Last().id, "name", $"row {same.First().id} has this name too");

        Names(items, row => row.showtype, new("value of ItemTypeConstVal with the number", itemTypes.Contains));
        // In this pattern "and" binds tighter than "or", so it reads as two closed ranges: 90003
        // fits the second, 7013 fits neither.
        var shown = items.Where(row =>
            row.id is >= Currencies and <= LastCurrency or >= Materials and <= LastMaterial
            || row.showtype is ItemTypeConstVal.NPC or ItemTypeConstVal.PHOTO or ItemTypeConstVal.FIREWORKS
        );
        Must(shown, row => row.sourceLanguage > 0, "name a text");
        Must(shown, row => row.image_grow != "", "not be empty");
        Names(OfType(ItemTypeConstVal.NPC), row => row.name, new("row in CampNpc.csv for", name => Table<CampNpc>().Get(name) != null));

        // The items that people drop in a fight must match FightDropNPC by name and id.
        foreach (var found in Enum.GetValues<FightNpcPlayer.FightDropNPC>())
            if (Table<Item>().Get((int)found) is not { } row)
                Slip("Item", (int)found, "id", $"{found} of FightDropNPC is missing");
            else if (row.name != $"{found}")
                Slip(row, "row.name", $"it is {found} in FightDropNPC");

        // The player's amount of these is saved by type, not by item.
        foreach (int type in new[] { 7, 8, 9, 11, 12, 18, 104, 107 })
        foreach (var extra in OfType(type).Skip(1))
            Slip("Item", extra.id, "showtype", $"there can only be one item of type {type}");
    }

    /// <summary>
    /// The lists are built once, since the checks below go over them many times. Rules for all arms
    /// come first, then those that differ between guns and the others, and the last call checks the
    /// level tables.
    /// </summary>
    void Arms()
    {
        var guns = OfType(ItemTypeConstVal.BASE_MAIN_WEAPON).ToList();
        var seconds = OfType(ItemTypeConstVal.SUB_WEAPON).ToList();
        var pets = OfType(ItemTypeConstVal.PET).ToList();
        var all = guns.Concat(seconds).Concat(pets).ToList();

        Conditions(all, row => row.opencondition, openings);
        Must(all, row => row.dtime > 0, "be above 0");
        Must(
            all,
            row => row.weaponParams.Length == 3 && row.weaponParams.All(part => part is >= 0 and <= 100),
            "hold three numbers from 0 to 100; tools/balance writes a gun's last two"
        );
        Must(all, row => row.sourceLanguage > 0, "name a text");
        Must(all, row => row.gamename != "", "not be empty");
        Must(all, row => row.image_grow != "", "not be empty");
        Must(guns, row => row.qualevel >= 0 && row.qualevel <= 5, "be a number from 0 to 5");
        Must(
            guns,
            row => row.supercondition.Length <= 1 || row.supercondition.Length == 5 && row.supercondition[0] == FilterTypeConstVal.CUR_ITEM_NUM,
            "be empty or hold 11 and two pairs of an item and an amount"
        );
        // Skip(1) drops the leading kind so that the pairs line up: 11, 90001, 5, 90002, 3 gives
        // the items 90001 and 90002. Without it the kind would be read as an item.
        Names(guns, row => Firsts(row.supercondition.Skip(1).ToList()), item);
        // A gun's maxlv must be where some step ends. If the steps end at 10 and 20, a gun with
        // maxlv 15 is reported.
        Names(
            guns,
            row => row.maxlv,
            new("step in GunsStepUp.csv that ends with the level", level => Table<GunsStepUp>().items.Any(step => $"{step.maxLevel}" == level))
        );
        Names(seconds.Concat(pets), row => row.maxlv, RowIn(Table<GunsSub_data>()));
        Must(guns, row => row.skillDec1 > 0, "name a text");
        Must(guns, row => row.skillDec2 > 0, "name a text");
        Must(guns, row => row.mixSkillDec > 0, "name a text");
        // Finding a gun isn't enough: its own WeaponName must equal the item's name. A gun that
        // isn't found gives null and fails too.
        Names(guns, row => row.name, new("gun in Prefabs/Weapon whose WeaponName is", name => MainGun.Find(name)?.WeaponName == name));
        Must(seconds, row => row.secDtime > 0, "be above 0");
        Must(seconds, row => row.supercondition.Length == 8, "hold eight numbers; SecondStepPrice explains them");
        // Eight numbers give four firsts, and the one at index 3 isn't looked up as an item.
        Names(seconds, row => Firsts(row.supercondition).Where((_, i) => i != 3), item);
        Must(seconds.Concat(pets), row => row.qualevel == 1 || row.qualevel == 2, "be 1 or 2");
        ArmLevels(guns, seconds.Concat(pets));
    }

    /// <summary>The tables of levels have a column for each gun, second weapon and pet, named after its item.</summary>
    void ArmLevels(List<ItemItem> guns, IEnumerable<ItemItem> companions)
    {
        var levels = Table<Guns_data>().items;
        // Takes the last row as the highest step, which fits the rising levels that GunSteps
        // demands. An empty table gives 1.
        int topLevel = Table<GunsStepUp>().items.LastOrDefault()?.maxLevel ?? 1;
        CountsUp(Table<Guns_data>(), atLeast: topLevel);
        Must(levels, row => row.level <= topLevel, "not be above the last maxLevel of GunsStepUp.csv");
        foreach (var gun in guns)
        {
            string cost = gun.name + GameConstVal.Cost;
            // A gun with maxlv 30 needs an attack on levels 1 to 30. A null cell fails the pattern
            // just like an empty one.
            foreach (var (row, cell) in Column(levels, gun.name))
                if (row.level <= gun.maxlv && cell is not double[] { Length: > 0 })
                    Slip(row, gun.name, "the gun has no attack at this level");
            // A price belongs to the step up from its row, so the top level needs none: maxlv 30
            // wants prices on levels 1 to 29.
            foreach (var (row, cell) in Column(levels, cost))
                if (row.level < gun.maxlv && cell is not double[] { Length: 2 })
                    Slip(row, cost, "the next level has no price");
            Prices(levels, cost);
        }
        CountsUp(Table<GunsSecond_data>(), atLeast: topLevel);
        // Unlike for guns, maxlv sets no limit here: a companion needs damage in all rows of the
        // table. The two names left out aren't looked up as columns.
        foreach (var arm in companions.Where(arm => arm.name is not (GameConstVal.WRobot or GameConstVal.WWeapon_Mine)))
        foreach (var (row, cell) in Column(Table<GunsSecond_data>().items, arm.name))
            if (cell is not double[] { Length: > 0 })
                Slip(row, arm.name, "it has no damage at this level");

        CountsUp(Table<GunsSub_data>());
        // IsOnePair comes first so that index 1 is read just from a cell that has it.
        Must(Table<GunsSub_data>().items, row => IsOnePair(row.base_cost_1) && row.base_cost_1[1] > 0, "hold an item and an amount above 0");
        Must(Table<GunsSub_data>().items, row => IsOnePair(row.base_cost_2) && row.base_cost_2[1] > 0, "hold an item and an amount above 0");
        Prices(Table<GunsSub_data>().items, "base_cost_1");
        Prices(Table<GunsSub_data>().items, "base_cost_2");
        Must(Table<GunsSub_data>().items, row => row.base_params_1.Length > 0, "not be empty");
        Must(Table<GunsSub_data>().items, row => row.base_params_2.Length > 0, "not be empty");
    }

    void GunSteps()
    {
        var steps = Table<GunsStepUp>().items;
        CountsUp(Table<GunsStepUp>(), atLeast: 6);
        // The first step has no row before it and is compared with 0, so its maxLevel must be at
        // least 1.
        Must(steps, row => row.maxLevel > (Table<GunsStepUp>().Get(row.step - 1)?.maxLevel ?? 0), "be higher than in the step before");
        Names(steps, row => row.nameID, text);
        // The last row may go without a cost, as no step follows it. Six numbers make three pairs.
        Must(steps.SkipLast(1), row => ArePairs(row.stepUpCost) && row.stepUpCost.Length <= 6, "hold one to three pairs of an item and an amount");
        Names(steps, row => Firsts(row.stepUpCost), item);
        Names(
            steps,
            row => Firsts(row.stepUpCost),
            new("price in the setting WeaponChipToDiamond for the item", id => Firsts(Setting(ConfigKey.WEAPON_CHIPTO_DIAMOND)).Contains(id))
        );
    }

    /// <summary>The damage of turrets, vehicles and traps in each stage.</summary>
    void StageArms()
    {
        // The row's key is the last five digits of the stage id, plus 5000 for stages of type 5.
        // Id 300012 needs row 12 if its type is 1 and row 5012 if it is 5, which keeps the types
        // apart as long as those digits stay below 5000.
        var damages = Table<GunsPass_data>();
        foreach (var pass in Table<Pass>().items.Where(pass => pass.passType is 1 or 5))
            if (damages.Get(pass.id % 100000 + (pass.passType == 5 ? 5000 : 0)) == null)
                Slip("GunsPass_data", pass.id % 100000 + (pass.passType == 5 ? 5000 : 0), "pass", $"the stage {pass.id} needs this row");
        foreach (var row in damages.items)
        foreach (var column in Row.ColumnsOf(typeof(GunsPass_dataItem)).Skip(1))
            if (column.GetValue(row) is double[] { Length: 0 })
                Slip(row, column.Name, "it has no damage");
    }

    void Hero()
    {
        var levels = Table<Hero_data>();
        CountsUp(levels, atLeast: 2);
        // Equal values are a slip, so expRequire has to rise strictly. Level 1 is compared with 0
        // when there is no level 0.
        Must(levels.items, row => row.expRequire > (levels.Get(row.level - 1)?.expRequire ?? 0), "be higher than in the level before");
        Must(levels.items, row => row.atkParams > 0, "be above 0");
        // Five other tables must have a row for the hero's level, so a level added to Hero_data
        // has to be added to them as well.
        Names(levels.items, row => row.level, RowIn(Table<PassSpecial_data>()));
        Names(levels.items, row => row.level, RowIn(Table<Gold_params>()));
        Names(levels.items, row => row.level, RowIn(Table<FallBox_data>()));
        Names(levels.items, row => row.level, RowIn(Table<Shop_data>()));
        Names(levels.items, row => row.level, RowIn(Table<CampResDrop_params>()));
    }

    void Skills()
    {
        var skills = Table<Skill>().items;
        Needs(
            Table<Skill>(),
            new[]
            {
                GameConstVal.SExAtk,
                GameConstVal.SExGold,
                GameConstVal.SExHp,
                GameConstVal.SExSpeed,
                GameConstVal.SExCrit,
                GameConstVal.SExBuffTime,
                GameConstVal.SExDodge,
                GameConstVal.SExBossHarm,
                GameConstVal.SExHitTime,
            }
        );
        Names(skills, row => row.name, text);
        Names(skills, row => row.desc, text);
        Names(skills, row => row.desc_nolearn, text);
        Names(skills, row => row.max_desc, text);
        Must(skills, row => row.weight > 0, "be above 0");
        Must(skills, row => row.percentage is 0 or 1, "be 0 or 1");
        Must(skills, row => IsOnePair(row.active_cost), "hold an item and an amount");
        Names(skills, row => Firsts(row.active_cost), item);
        // The count includes the skill itself, so 1 means that nobody shares its place. Places 0
        // to 8 leave room for nine skills.
        Must(
            skills,
            row => row.location >= 0 && row.location <= 8 && skills.Count(other => other.location == row.location) == 1,
            "be a number from 0 to 8 that no other skill has"
        );
        Must(
            skills.Where(row =>
                row.id is "skill_exatk" or "skill_exhittime" or "skill_exbossharm" or "skill_exspeed" or "skill_exgold" or "skill_exbufftime" or "skill_exhp"
            ),
            row => row.init >= 1,
            "be 1 or more for this skill"
        );

        CountsUp(Table<Skill_data>());
        CountsUp(Table<SkillStepUp>(), Table<SkillStepUp>().items.FirstOrDefault()?.step ?? 1);
        Must(Table<SkillStepUp>().items, row => row.maxLevel > (Table<SkillStepUp>().Get(row.step - 1)?.maxLevel ?? 0), "be higher than in the step before");
        int top = Table<SkillStepUp>().items.LastOrDefault()?.maxLevel ?? 0;
        // Health has its own top level, the number of entries in this setting; the other skills
        // end at the last maxLevel of SkillStepUp.
        int topHealth = Setting(ConfigKey.HP_SKILL_SECURITY_AT_THE_END).Length;
        foreach (var skill in skills)
        foreach (var (row, cell) in Column(Table<Skill_data>().items, skill.id))
        {
            bool reached = row.mainLevel <= (skill.id == "skill_exhp" ? topHealth : top);
            // Reports both directions: a missing value up to the top level and a leftover value
            // above it. With a top of 20, level 20 must be filled and level 21 empty. A cell that
            // passes goes on to the test of chances: 0.125 is 12.5 percent, whose rest of .5 is
            // reported, while the margins of .01 let rounding errors of floats through.
            if (reached != cell is float[] { Length: > 0 })
                Slip(row, skill.id, reached ? "it has no value at this level" : "the skill never gets this level, so the cell must be empty");
            else if (
                skill.id is GameConstVal.SExCrit or GameConstVal.SExDodge
                && cell is float[] { Length: > 0 } chance
                && chance[0] * 100 % 1 is > .01f and < .99f
            )
                Slip(row, skill.id, "a chance counts in whole percents");
        }
        foreach (var skill in skills)
            Prices(Table<Skill_data>().items, skill.id + GameConstVal.Cost);
        foreach (var skill in skills.Where(skill => skill.id != GameConstVal.SExHp)) // hearts can't be stepped up
            Prices(Table<SkillStepUp>().items, skill.id + GameConstVal.Cost);
    }

    void Shops()
    {
        var goods = Table<Shop>().items;
        Must(goods, row => row.type == 2 || row.type == 4, "be 2 or 4");
        Names(goods, row => row.goodsType, item);
        Names(goods, row => row.consumeType, item);
        int gold = goods.Count(row => row.type == 2),
            ads = goods.Count(row => row.type == 4);
        if (gold is < 1 or > 3)
            Slip("Shop", "type", $"there are {gold} rows of type 2 instead of 1 to 3");
        if (ads is < 1 or > 5)
            Slip("Shop", "type", $"there are {ads} rows of type 4 instead of 1 to 5");
        Must(goods.Where(row => row.type == 2), row => row.itemIcon.Any(char.IsAsciiDigit), "be a picture with a number in its name");

        var offers = Table<Shop_gaming>().items;
        if (offers.Count < 4)
            Slip("Shop_gaming", "id", "the shop shows four rows");
        Must(offers, row => row.skillIds.Length > 0, "not be empty");
        Must(offers, row => IsOnePair(row.buffCost), "hold an item and an amount");
        Names(offers, row => Firsts(row.buffCost), item);
        Names(offers, row => row.skillIds, new("offer", id => Table<Shop_gaming_data>().Get(Parse.Int(id)) != null));
        var buys = Table<Shop_gaming_data>().items;
        Names(buys, row => row.skillName, text);
        Names(buys, row => row.skillDec, text);
        Must(buys, row => row.SkillType >= 1 && row.SkillType <= 6, "be a number from 1 to 6");
        Must(buys, row => row.incVal.Length >= NeededValues(row.SkillType), "hold a number, three for SkillType 2 and two for SkillType 5");
        // What skillId must name depends on SkillType: a BuffType in any letter case for 2, a pet
        // for 4 and a gun for 6. For the other types it isn't looked up here.
        Names(buys.Where(row => row.SkillType == 2), row => row.skillId, new("value of BuffType called", name => Enum.TryParse<BuffType>(name, true, out _)));
        Names(buys.Where(row => row.SkillType == 4), row => row.skillId, new("pet", name => OfType(ItemTypeConstVal.PET).Any(pet => pet.name == name)));
        Names(
            buys.Where(row => row.SkillType == 6),
            row => row.skillId,
            new("gun", name => OfType(ItemTypeConstVal.BASE_MAIN_WEAPON).Any(gun => gun.name == name))
        );

        var drops = Table<Drop>().items;
        foreach (int box in new[] { TemplateHelper.m_ADBox, TemplateHelper.m_MDTBox })
        {
            // A row belongs to the box whose number is left after cutting the last four digits of
            // its id: a box 12 would own ids 120000 to 129999.
            var rows = drops.Where(row => row.id / 10000 == box).ToList();
            // Without rows there is no first row to read the grades from, so the loop goes on to
            // the next box.
            if (rows.Count == 0)
            {
                Slip("Drop", box * 10000 + 1, "id", "the shop's box is empty");
                continue;
            }
            // The first row's rate sets the number of grades for the whole box. prop holds the
            // item at index 0 and then a least and a most for each grade: with 3 grades that is 7
            // entries, and the third grade has its pair at 5 and 6.
            int grades = rows[0].rate.Length;
            if (grades == 0)
                Slip(rows[0], "row.rate", "the first row of a box holds the weights of its grades");
            foreach (var row in rows.Where(row => row.prop.Length != 2 * grades + 1))
                Slip(row, "row.prop", $"it needs an item and {grades} pairs of least and most");
            Names(
                rows,
                row => row.prop.Take(1),
                new("currency or chip", id => Parse.IsInt(id) && Parse.Int(id) is >= Currencies and <= LastCurrency && item.Knows(id))
            );
            // A grade passes if at least one row gives it a least amount other than 0. The length
            // test keeps short rows, already reported above, from being read past their end.
            for (int grade = 0; grade < grades; grade++)
                if (!rows.Any(row => row.prop.Length > 2 * grade + 1 && row.prop[2 * grade + 1] is not "0"))
                    Slip(rows[0], "row.prop", $"grade {grade + 1} of the box can come out empty");
        }

        // The test goes one way: campSourceTimes may hold items that campRandWeight lacks, but not
        // the reverse.
        foreach (var row in Table<FallBox_data>().items)
            if (!Firsts(row.campRandWeight).ToHashSet().IsSubsetOf(Firsts(row.campSourceTimes)))
                Slip(row, "row.campSourceTimes", "an item of campRandWeight is missing here");
        Names(Table<FallBox_data>().items, row => Firsts(row.campRandWeight), item);
    }

    /// <summary>
    /// The least number of entries in incVal by SkillType; longer cells pass too. Type 3 may leave
    /// the cell empty.
    /// </summary>
    static int NeededValues(int kind) =>
        kind switch
        {
            2 => 3,
            3 => 0,
            5 => 2,
            _ => 1,
        };
}
