namespace Vornic;

/// <summary>Loads the models that will be needed next in the background, so that players don't have to wait for them or see them appear late.</summary>
public static class StageModels
{
    const string MenuMap = "Scenes/binansuo_03",
        MenuWindow = "Prefabs/UI/MainUi",
        MenuGuns = "Prefabs/Weapon/MainUI/";

    const float MenuSettles = 1;

    /// <summary>The windows with boxes. Each has its own model.</summary>
    static readonly string[] Boxes = [Wndid.OpenBoxUI, Wndid.GetRewardUI, Wndid.GetRewardUI2, Wndid.OpenMixBoxUI];

    const string Victor = "Fight/Victor/hero";

    /// <summary>The large pictures that a new player sees in the first fight.</summary>
    static readonly string[] FirstFaces = ["UI/Dialogue/hero", "UI/Dialogue/doctor", Victor, "UI/Icon/Shop/gold3"];

    static SystemMgr Profile => SystemMgr.Current;

    /// <summary>Prepares the street of the main menu. The camp is in the same scene but isn't needed yet.</summary>
    public static Task PrepareMenu() =>
        Models.Prepare([Templates.Find(MenuMap)!.Find("Street")!, .. Find([MenuWindow, MenuGuns + Profile.m_WeaponMgr.GetCurMainWeapon()])]);

    /// <summary>
    /// Fills the cache on disk during the first start, while the game is played: pictures of models in the order in which the player will see
    /// them, and all models.
    /// </summary>
    public static Task FillCache() => Task.WhenAll(Sprites.RenderModelsAhead(FirstFaces), Sprites.FillCache(Icons()), Models.FillCache());

    static IEnumerable<string> Icons() =>
        Find(((string[])[Wndid.FightWinPanel, Wndid.FightResultPanel, Wndid.CommonPanel, .. CommonUI.Pages]).Select(PathOf))
            .SelectMany(page => page.GetAll<Image>(hidden: true))
            .Select(image => image.Sprite?.Name ?? "")
            .Concat(TemplateHelper.ShopConfig.items.Select(goods => goods.itemIcon))
            .Concat(TemplateHelper.ItemData.items.SelectMany(item => (string[])[item.image_grow, item.closeBoxImg]))
            .Concat(TemplateHelper.DialogueConfig.items.SelectMany(dialogue => dialogue.person2));

    /// <summary>
    /// Prepares everything that can be reached from the menu. Building a template blocks the game for a moment, so there is one in each frame.
    /// </summary>
    public static IEnumerator PrepareWhatFollows()
    {
        yield return Wait.Seconds(MenuSettles);
        var camp = Profile.m_CampNpcBhvrMgr.GetCampSystemOpen() ? Camp() : [];
        var stage = Profile.m_PassMgr.GetCurPassItem() is { } next ? Of(next) : [];
        foreach (string template in camp.Concat(stage).Concat(Boxes.Select(PathOf)).Distinct().ToArray())
        {
            Prepare([template]).LogFailure();
            yield return null;
        }
        if (camp.Length > 0)
            Sprites.RenderModelsAhead(CampSpeakers()).LogFailure();
    }

    /// <summary>The portraits of the people who speak as soon as the camp's page opens.</summary>
    static string[] CampSpeakers() =>
        [
            .. TemplateHelper
                .CampStepConfig.items.SelectMany(step => step.dialogue)
                .SelectMany(id => TemplateHelper.DialogueConfig.Get(id)?.person2 ?? [])
                .Distinct(),
        ];

    /// <summary>Prepares the pictures in the window for a won fight, while the hero cheers.</summary>
    public static Task PrepareVictory() =>
        Task.WhenAll(Sprites.RenderModelsAhead(Templates.Find(PathOf(Wndid.FightWinPanel))!), Sprites.RenderModelsAhead(HeroPicture.Worn(Victor)));

    public static Task PrepareCamp() => Prepare(Camp());

    public static Task Prepare(PassItem stage) => Prepare(Of(stage));

    static string[] Camp() => [MenuMap, .. Profile.m_NpcMgr.NpcQuestList.Select(entry => NpcMgr.SurvivorRow(entry.npcId)?.NpcPath ?? "")];

    static string PathOf(string window) => Wndid.gWndInfo[window].ResPath;

    static string[] Of(PassItem stage)
    {
        var monsters = stage
            .waveID.Select(TemplateHelper.WaveData.Get)
            .SelectMany(wave => wave?.enemyID ?? [])
            .Distinct()
            .Select(TemplateHelper.MosterData.Get);
        return
        [
            "Scenes/" + stage.scene,
            stage.collider,
            TemplateHelper.ItemData.Get(Profile.m_MiscMgr.CurSkin) is { } skin ? PlayerMgr.PathOf(skin) : "",
            "Prefabs/Weapon/" + Profile.m_WeaponMgr.GetCurMainWeapon(),
            FightPetMgr.PathOf(Profile.m_WeaponMgr.GetCurPet() ?? ""),
            stage.passType == (int)PassType.CarPass ? CarrieMgr.PathOf(CarFightScene.Car) : "",
            .. Profile.m_MiscMgr.Rescue > 0 ? CampRescueCtrl.Paths(Profile.m_MiscMgr.RescueLv) : [],
            .. monsters.Select(monster => monster?.path ?? ""),
        ];
    }

    static Task Prepare(IEnumerable<string> templates) => Models.Prepare(Find(templates));

    static IEnumerable<Node> Find(IEnumerable<string> templates) => templates.Select(Templates.Find).OfType<Node>();
}
