namespace Vornic;

/// <summary>Makes the figures and things of what comes next ready in the background, so that nobody waits for them or sees them appear.</summary>
public static class StageModels
{
    const string MenuMap = "Scenes/binansuo_03",
        MenuWindow = "Prefabs/UI/MainUi",
        MenuGuns = "Prefabs/Weapon/MainUI/";

    static SystemMgr Profile => SystemMgr.Current;

    /// <summary>The camp lies in the same scene, but nobody waits for it.</summary>
    public static Task PrepareMenu() =>
        Models.Prepare([Templates.Find(MenuMap)!.Find("Street")!, .. Find([MenuWindow, MenuGuns + Profile.m_WeaponMgr.GetCurMainWeapon()])]);

    public static Task PrepareCamp() => Prepare([MenuMap, .. Profile.m_NpcMgr.NpcQuestList.Select(entry => NpcMgr.SurvivorRow(entry.npcId)?.NpcPath ?? "")]);

    /// <summary>Each of these windows holds another kind of box.</summary>
    public static Task PrepareBoxes() => Prepare(new[] { Wndid.GetRewardUI, Wndid.GetRewardUI2, Wndid.OpenMixBoxUI }.Select(id => Wndid.gWndInfo[id].ResPath));

    public static Task Prepare(PassItem stage)
    {
        var monsters = stage
            .waveID.Select(TemplateHelper.WaveData.Get)
            .SelectMany(wave => wave?.enemyID ?? [])
            .Distinct()
            .Select(TemplateHelper.MosterData.Get);
        string? skin = TemplateHelper.ItemData.Get(Profile.m_MiscMgr.CurSkin)?.openBoxImg;
        return Prepare([
            "Scenes/" + stage.scene,
            stage.collider,
            "Prefabs/Role/" + skin,
            "Prefabs/Weapon/" + Profile.m_WeaponMgr.GetCurMainWeapon(),
            FightPetMgr.PathOf(Profile.m_WeaponMgr.GetCurPet() ?? ""),
            stage.passType == (int)PassType.CarPass ? CarrieMgr.PathOf(CarFightScene.Car) : "",
            .. Profile.m_MiscMgr.Rescue > 0 ? CampRescueCtrl.Paths(Profile.m_MiscMgr.RescueLv) : [],
            .. monsters.Select(monster => monster?.path ?? ""),
        ]);
    }

    static Task Prepare(IEnumerable<string> templates) => Models.Prepare(Find(templates));

    static IEnumerable<Node> Find(IEnumerable<string> templates) => templates.Select(Templates.Find).OfType<Node>();
}
