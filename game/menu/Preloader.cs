namespace Vornic;

/// <summary>
/// Says what the player can reach from where he is, the likeliest first, and has its meshes, ground and pictures made in the background in this
/// order. What isn't ready when he goes there is waited for behind the <see cref="Curtain"/>.
/// </summary>
public static class Preloader
{
    const string MainMap = "Scenes/binansuo_03",
        MenuWindow = "Prefabs/UI/MainUi",
        Victor = "Fight/Victor/hero",
        Finale = "Menu/Thanks/hero";

    static readonly string[] MenuWindows = [Wndid.CommonPanel, Wndid.MainPanel];

    // In seconds. A scene opens smoothly before anything is prepared that follows it.
    const float Settles = 1;

    /// <summary>The windows with boxes. Each has its own model.</summary>
    static readonly string[] Boxes = [Wndid.OpenBoxUI, Wndid.GetRewardUI, Wndid.GetRewardUI2, Wndid.OpenMixBoxUI];

    static SystemMgr Profile => SystemMgr.Current;

    static bool IsCampOpen => Profile.m_CampNpcBhvrMgr.GetCampSystemOpen();

    // ---- where the player goes now ----

    /// <summary>Completes when the main menu can be shown.</summary>
    public static Task EnterMenu() =>
        Task.WhenAll(
            MenuWindows.Select(window => Sprites.Prepare(Templates.Find(PathOf(window))!, isNeededNow: true)).Append(Models.Prepare(Menu(), isNeededNow: true))
        );

    /// <summary>Completes when the camp can be shown.</summary>
    public static Task EnterCamp() => Models.Prepare(Find(Camp()), isNeededNow: true, IsShownInCamp);

    /// <summary>Completes when all can be shown that may appear in the fight.</summary>
    /// <param name="offers">What the shop in this fight sells.</param>
    public static Task EnterStage(PassItem stage, Shop_gaming_dataItem[] offers)
    {
        var all = Appearing(stage, offers);
        var pictures = Pictures(stage, all).Concat(offers.Select(offer => offer.skillIcon)).Concat(Countdowns(offers.Select(ShopSkills.CountdownItemOf)));
        return Task.WhenAll(Models.Prepare(all, isNeededNow: true), Sprites.Prepare(pictures, isNeededNow: true));
    }

    // ---- where he may go next ----

    /// <summary>
    /// What follows the logo: the icons of pages and popups. These open without a curtain, so they come before any scene that can wait behind
    /// one. At the first start all other models follow, for the cache.
    /// </summary>
    public static async Task FromLogo()
    {
        await Sprites.PrepareGradually(Icons());
        await Models.FillAndCleanUpCache();
    }

    /// <summary>
    /// What the player can reach from the menu: windows with boxes, dialogues, the fight behind the start button, which may change meanwhile, and
    /// the camp.
    /// </summary>
    public static IEnumerator FromMenu()
    {
        yield return Wait.Seconds(Settles);
        yield return Expect(Boxes.Select(PathOf));
        if (IsCampOpen)
            Sprites.Prepare(Speakers(TemplateHelper.CampStepConfig.items.SelectMany(step => step.dialogue))).LogFailure();
        yield return ExpectStage(StageEntry.Next);
        if (IsCampOpen)
            yield return Expect(Camp());
        for (var expected = StageEntry.Next; ; expected = StageEntry.Next)
        {
            yield return Wait.Until(() => StageEntry.Next != expected);
            yield return ExpectStage(StageEntry.Next);
        }
    }

    /// <summary>What comes later in a fight, and what follows it: the windows at its end, and the menu.</summary>
    public static IEnumerator FromFight(PassItem stage)
    {
        yield return Wait.Seconds(Settles);
        if (General.mg.CurScene.GetPropMgr() is { } pickups)
            yield return Expect(WithSpawned(pickups.PeddlerPaths(stage)), Countdowns);
        Sprites.Prepare([HeroPicture.Worn(Victor)]).LogFailure();
        if (stage.id == TemplateHelper.m_MaxNormalId)
            Sprites.Prepare([HeroPicture.Worn(Finale)]).LogFailure();
        yield return ExpectIcons(Wndid.FightWinPanel, Wndid.FightResultPanel);
        Models.Prepare(Menu()).LogFailure();
        yield return ExpectIcons(MenuWindows);
        if (IsCampOpen)
            yield return Expect(Camp());
    }

    /// <summary>Prepares a fight that a window offers.</summary>
    public static IEnumerator ExpectStage(PassItem? stage)
    {
        if (stage != null)
            yield return Expect(Appearing(stage), all => Pictures(stage, all));
    }

    static IEnumerator Expect(IEnumerable<Node> things, Func<List<Node>, IEnumerable<string>> picturesFor)
    {
        List<Node> all = [];
        foreach (var thing in things)
        {
            all.Add(thing);
            Models.Prepare(thing).LogFailure();
            yield return null;
        }
        Sprites.PrepareGradually(picturesFor(all)).LogFailure();
    }

    // Building a template blocks the game for a moment, so there is one in each frame.
    static IEnumerator Expect(IEnumerable<string> templates)
    {
        foreach (string template in templates.Distinct().ToArray())
        {
            Models.Prepare(Find([template]), isNeededNow: false, IsShownInCamp).LogFailure();
            yield return null;
        }
    }

    static IEnumerator ExpectIcons(params string[] windows)
    {
        foreach (string window in windows)
        {
            Sprites.Prepare(Templates.Find(PathOf(window))!).LogFailure();
            yield return null;
        }
    }

    // ---- what belongs to each place ----

    // The camp is in the same scene, but isn't shown yet.
    static IEnumerable<Node> Menu()
    {
        var (gun, second, pet) = MenuHero.Held;
        return [Templates.Find(MainMap)!.Find("Street")!, .. Find([MenuWindow, gun, second, pet])];
    }

    static IEnumerable<string> Camp() => [MainMap, .. Profile.m_NpcMgr.NpcQuestList.Select(entry => NpcMgr.SurvivorRow(entry.npcId)?.NpcPath ?? "")];

    // Each level of the camp has its own yard.
    static bool IsShownInCamp(Renderer renderer) =>
        renderer.Node.GetAbove<CampBuildStateTools>() is not { } only || only.CheckLv == Profile.m_NpcMgr.CalCampLevel();

    /// <summary>The templates of all that may appear in a stage, except for what the peddler drops.</summary>
    public static IEnumerable<Node> Appearing(PassItem stage, params Shop_gaming_dataItem[] offers) =>
        WithSpawned([.. Stage(stage), .. offers.Select(ShopSkills.PathOf)]);

    // These templates, and those of what they make appear themselves. Each is built when its turn comes.
    static IEnumerable<Node> WithSpawned(IEnumerable<string> paths)
    {
        var open = new Queue<string>(paths);
        HashSet<string> known = new(StringComparer.OrdinalIgnoreCase);
        while (open.TryDequeue(out string? path))
        {
            if (!known.Add(path) || Templates.Find(path) is not { } template)
                continue;
            yield return template;
            foreach (var spawner in Templates.WithReferenced([template]).SelectMany(node => node.GetAll<ISpawner>(includeInactive: true)))
            foreach (string spawned in spawner.Spawned)
                open.Enqueue(spawned);
        }
    }

    static string[] Stage(PassItem stage)
    {
        var monsters = stage
            .waveID.Append(WaveMgr.m_SpecialWaveId)
            .Select(TemplateHelper.WaveData.Get)
            .SelectMany(wave => wave?.enemyID ?? [])
            .Distinct()
            .Select(TemplateHelper.MosterData.Get);
        // A new player is given his first skin only after the logo.
        var skin = TemplateHelper.ItemData.Get(Profile.m_MiscMgr.CurSkin) ?? TemplateHelper.ItemData.Get(Config.Int(ConfigKey.DEFAULT_SKIN))!;
        return
        [
            "Scenes/" + stage.scene,
            stage.collider,
            PlayerMgr.PathOf(skin),
            .. FightWeaponMgr.OwnPaths,
            .. FightPetMgr.NamesIn(stage).Select(FightPetMgr.PathOf),
            stage.passType == (int)PassType.CarPass ? CarrieMgr.PathOf(CarFightScene.Car) : "",
            stage.passType == (int)PassType.CampPass ? CampFightScene.GuardPath : "",
            .. Profile.m_MiscMgr.Rescue > 0 ? CampRescueCtrl.Paths(Profile.m_MiscMgr.RescueLv) : [],
            .. monsters.Select(monster => monster?.path ?? ""),
            .. PropMgr.PathsIn(stage),
            FightScene.BoysTipIn(stage) > 0 ? FightNpcPlayer.PathOf(FightNpcPlayer.FightDropNPC.Npc_boy) : "",
        ];
    }

    static IEnumerable<T> Parts<T>(PassItem stage)
        where T : class => Find([stage.collider]).SelectMany(map => map.GetAll<T>(includeInactive: true));

    static IEnumerable<string> Speakers(PassItem stage) => Speakers(Parts<BaseTaskMode>(stage).SelectMany(objective => objective.Dialogues));

    static IEnumerable<string> Speakers(IEnumerable<int> dialogues) =>
        dialogues
            .Select(TemplateHelper.DialogueConfig.Get)
            .OfType<DialogueItem>()
            .SelectMany(row => row.person1.Concat(row.person2))
            .Where(face => face != "")
            .Select(HeroPicture.Worn)
            .Distinct();

    /// <summary>Who speaks in a fight, and the pictures of its display.</summary>
    /// <param name="all">The templates of all that may appear in the stage.</param>
    static IEnumerable<string> Pictures(PassItem stage, IEnumerable<Node> all)
    {
        foreach (string speaker in Speakers(stage))
            yield return speaker;
        if (Profile.m_WeaponMgr.GetCurFightWeapon() is { Length: > 0 } second)
            yield return FightUI.PictureOf(TemplateHelper.GetItemDataByName(second)!);
        foreach (string picture in Countdowns(all))
            yield return picture;
        if (Parts<BaseCrystal>(stage).Any())
            foreach (string picture in PicturesIn([EffectConfig.CrystalTaskModeHpUi]))
                yield return picture;
    }

    static IEnumerable<string> Countdowns(IEnumerable<Node> things)
    {
        var pickups = things.SelectMany(thing => thing.GetAll<TimedProp>(includeInactive: true)).Select(pickup => pickup.CountdownItem);
        bool hasTurrets = things.Any(thing => thing.GetBelow<S_FireTurret>(includeInactive: true) != null);
        return Countdowns([.. pickups, hasTurrets ? GameConstVal.WSFireTurret : ""]);
    }

    static IEnumerable<string> Countdowns(IEnumerable<string> items) =>
        items.Select(TemplateHelper.GetItemDataByName).OfType<ItemItem>().Where(row => row.image_time != "").Select(FightUI_Itemtime.PictureOf);

    /// <summary>The pictures in the windows at a fight's end and in the menu's pages, and those of all items.</summary>
    static IEnumerable<string> Icons() =>
        PicturesIn(((string[])[Wndid.FightWinPanel, Wndid.FightResultPanel, Wndid.CommonPanel, .. CommonUI.Pages]).Select(PathOf))
            .Concat(TemplateHelper.ShopConfig.items.Select(goods => goods.itemIcon))
            .Concat(TemplateHelper.ItemData.items.SelectMany(item => (string[])[item.image_grow, item.closeBoxImg]))
            .Concat(IsCampOpen ? TemplateHelper.CampBadgeConfig.items.SelectMany(badge => (string[])[badge.activeIcon, badge.noActiveIcon]) : []);

    static IEnumerable<string> PicturesIn(IEnumerable<string> templates) =>
        Find(templates).SelectMany(window => window.GetAll<Image>(includeInactive: true)).Select(image => image.Sprite?.Name ?? "");

    static string PathOf(string window) => Wndid.gWndInfo[window].ResPath;

    static IEnumerable<Node> Find(IEnumerable<string> templates) => templates.Select(Templates.Find).OfType<Node>();
}
