/*
 * Looks for templates and stage elements that nothing leads to. Reach gathers names in one set,
 * met: what lies in the stages, the monsters of the waves, what drops, what pickups lend, the arms
 * that can be owned and what the shop offers. MonstersMet and PickupsMet follow the tables from
 * the stages, and CanBeOwned judges an arm's condition. Reach then compares met with the template
 * paths and the element types, and adds a line to slips for what is absent.
 */
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

// Checks that the player can encounter everything that has been built: in a stage, as a drop, in a shop or through a condition.
public sealed partial class ContentCheck
{
    /// <summary>
    /// The prefixes end in a slash, so a bare name can be added to make a template's path.
    /// </summary>
    const string Monsters = "Prefabs/Monster/",
        Pickups = "Prefabs/Prop/",
        Weapons = "Prefabs/Weapon/",
        Pets = "Prefabs/Pet/",
        Turrets = "Prefabs/Support/",
        StageFolder = "Prefabs/MapData/";

    /// <summary>Templates that the code places itself, without a table. The last three are people who appear with the fourth side story.</summary>
    static readonly string[] byRule =
    [
        Pickups + GameConstVal.PGoldProp,
        Turrets + "S_RoleTurret",
        Turrets + "SupportAnimNode",
        Pickups + "Camp_Npc_oldwoman",
        Pickups + "Camp_Npc_boy",
        Pickups + "Camp_Npc_doctor03",
    ];
    static readonly int[] dropsByRule = [100004, 100006, 600003];
    /// <summary>
    /// Kept out of dropsByRule because it counts just when some stage has garbageFallTimes above 0.
    /// </summary>
    const int JunkDrop = 600001;

    /// <summary>
    /// Named by hand because the search in Reach finds just subclasses of BaseTaskMode and Pitfall.
    /// A new type outside those two families isn't checked until it is added here.
    /// </summary>
    static readonly Type[] gadgets =
    [
        typeof(NormalElementCtrl),
        typeof(CtrlEleFireTurret),
        typeof(ActivateTurret),
        typeof(FlamethrowerCtrl),
        typeof(RandomShowOil),
        typeof(PortalEleCtrol),
        typeof(PylonEleCtrol),
        typeof(AlPitfallBullet),
        typeof(TrainMove),
        typeof(WindEffect),
    ];

    void Reach()
    {
        var stages = Table<Pass>().items;
        // CanBeBuilt comes before Find, so a template with invalid data is left out instead of
        // ending the check.
        var placed = stages.Select(row => row.collider).Distinct().Where(CanBeBuilt).SelectMany(path => MapParts.Of(Templates.Find(path)!).All).ToList();
        var monsters = MonstersMet(stages);
        var offers = Table<Shop_gaming>().items.SelectMany(slot => slot.skillIds).Select(Table<Shop_gaming_data>().Get).OfType<Shop_gaming_dataItem>();
        var pickups = PickupsMet(stages, monsters, placed).Select(name => Pickups + name).ToList();
        var lent = pickups.Where(Templates.Exists).Select(path => Templates.Find(path)!.Get<WeaponProp>()).OfType<WeaponProp>();
        // Holds template paths and bare type names together. Paths built here that belong to no
        // template do no harm, as the set is just asked whether it contains a given name.
        HashSet<string> met = new(
            [
                .. byRule,
                .. pickups,
                .. monsters.Select(row => row.path),
                .. lent.Select(prop => $"{Weapons}{prop.m_WamponName}"),
                .. Table<Item>()
                    .items.Where(CanBeOwned)
                    .SelectMany(arm => new[] { Weapons + arm.name, $"{Weapons}{arm.name}_s", $"{Weapons}{arm.name}_1", Pets + arm.name }),
                .. offers.Select(offer => Turrets + offer.skillId),
                .. placed.Select(thing => thing.GetType().Name),
            ],
            StringComparer.OrdinalIgnoreCase
        );

        foreach (string path in Templates.Paths.Where(path => path.StartsWith(StageFolder) && Parse.IsInt(path[StageFolder.Length..])))
            if (!stages.Any(row => path.Equals(row.collider, StringComparison.OrdinalIgnoreCase)))
                slips.Add($"{path}: no row of Pass.csv has this stage as its collider");
        // For a path outside the folders of leads, FirstOrDefault gives an empty tuple whose What
        // is null, so nothing is reported.
        foreach (string path in Templates.Paths.Where(path => !met.Contains(path)))
            if (leads.FirstOrDefault(lead => path.StartsWith(lead.Folder)).What is { } what)
                slips.Add($"{path}: {what}");
        var kinds = typeof(BaseTaskMode)
            .Assembly.GetTypes()
            .Where(type => !type.IsAbstract && (type.IsSubclassOf(typeof(BaseTaskMode)) || type.IsSubclassOf(typeof(Pitfall))))
            .Except([typeof(PylonWallBullet)]) // pylons create it during the fight
            .Concat(gadgets);
        slips.AddRange(kinds.Where(kind => !met.Contains(kind.Name)).Select(kind => $"{kind.Name}: no stage has one"));
    }

    const string NeverOpens = "nobody can own it: its opencondition in Item.csv is never met (16 wants a row in CampShop.csv)";

    /// <summary>Every template in these folders must be reachable. The text is the error message if one isn't.</summary>
    static readonly (string Folder, string What)[] leads =
    [
        (Monsters, "no wave of a stage brings it, by its row in Monster.csv"),
        (Pickups, "no monster or stage drops it, by a row of Drop.csv, and no stage has it lying there"),
        (Weapons + "weapon_", NeverOpens + ", and no pickup lends it"),
        (Pets, NeverOpens),
        (Turrets, "no offer of Shop_gaming_data.csv sells it"),
    ];

    // Templates that can't be built are reported by Widgets.
    static bool CanBeBuilt(string path)
    {
        // A null result and InvalidDataException both mean no; other exceptions go on to the
        // caller.
        try
        {
            return Templates.Find(path) != null;
        }
        catch (InvalidDataException)
        {
            return false;
        }
    }

    HashSet<MonsterItem> MonstersMet(IEnumerable<PassItem> stages)
    {
        HashSet<MonsterItem> met = [];
        foreach (int wave in stages.SelectMany(row => row.waveID).Append(SpecialWave))
        foreach (int kind in Table<Data.Wave>().Get(wave)?.enemyID ?? [])
            Meet(kind);
        return met;

        // Follows monsters that split into others. Add returns false for a row already met, which
        // ends the recursion even when two monsters split into each other. It comes before
        // CanBeBuilt, so a monster counts as met even if its template can't be built.
        void Meet(int kind)
        {
            if (
                Table<Data.Monster>().Get(kind) is { } row
                && met.Add(row)
                && CanBeBuilt(row.path)
                && Templates.Find(row.path)!.Get<Monster2007>() is { } splits
            )
                Meet(splits.m_FissionMonsterId);
        }
    }

    IEnumerable<string> PickupsMet(IReadOnlyList<PassItem> stages, IEnumerable<MonsterItem> monsters, List<Component> placed)
    {
        bool junk = stages.Any(row => row.garbageFallTimes > 0);
        // Take(1) reads the id of a drop from the front of chipParam and sourceParam and copes
        // with an empty cell.
        int[] drops =
        [
            .. dropsByRule,
            junk ? JunkDrop : 0,
            .. monsters.SelectMany(row => row.dropId),
            .. stages.SelectMany(row => row.chipParam.Take(1).Concat(row.sourceParam.Take(1))),
        ];
        // Gives names without the folder, which Reach puts in front. For stepUpFallParam the name
        // is the item's with Prop added, so an item called Iron leads to IronProp.
        return
        [
            junk ? "Garbage_Prop" : "",
            .. drops.SelectMany(id => Table<Drop>().Get(id)?.prop ?? []),
            .. stages.SelectMany(row => Firsts(row.stepUpFallParam)).Select(id => $"{Table<Item>().Get(id)?.name}Prop"),
            .. placed.OfType<BaseProp>().Select(prop => prop is NpcProp survivor ? $"Camp_{survivor.GetItemName()}" : $"{prop.m_PropName}"),
            .. placed.OfType<KillForPropMode>().Select(hunt => $"{hunt.m_GameProp}"),
        ];
    }

    /// <summary>
    /// A kind without a line here counts as never met, so a kind added to openings needs one too.
    /// With 50 main stages, PASS_ID 49 can be met and 50 can't.
    /// </summary>
    bool CanBeOwned(ItemItem arm) =>
        TemplateHelper.Arms.Contains(arm.showtype)
        && arm.opencondition switch
        {
            [FilterTypeConstVal.NONE] or [FilterTypeConstVal.SUM_LOGIN_DAY, _] or [FilterTypeConstVal.CUR_ITEM_NUM, _, _] => true,
            // After the last stage has been won it remains the current one.
            [FilterTypeConstVal.PASS_ID, var passed] => passed < Table<Pass>().items.Count(row => row.passType == (int)PassType.MainPass),
            [FilterTypeConstVal.CAMP] => Table<CampShop>().items.Any(offer => offer.propId == arm.id),
            [FilterTypeConstVal.FINISH_CAMP_STEP, var step] => Table<CampStep>().Get((int)step) != null,
            [FilterTypeConstVal.FINISH_BRANCH_PASS_ID, var story] => Table<PassBranch>().Get((int)story) != null,
            _ => false,
        };
}
