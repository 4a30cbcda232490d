namespace Vornic;

/// <summary>The pickups on the map of a fight. Draws random drops, and removes what was taken.</summary>
public sealed partial class PropMgr
{
    const string Folder = "Prefabs/Prop/",
        JunkPile = "Garbage_Prop",
        Survivor = "Camp_Npc_";

    /// <summary>The distance between two pickups that would lie at the same place. Their rings have a radius of .64.</summary>
    const float Apart = 1.3f;

    static readonly string[] StepChips = ["greenChip", "blueChip", "purpleChip", "orangeChip", "colorChip"];

    readonly List<Node> m_Props = [];
    readonly Player m_Player;
    readonly bool m_CanDropCampRes;

    /// <summary>
    /// Whether the stage was won before. Decided when the fight begins: at the victory the player moves on to the next stage, and the crowd falls after that.
    /// </summary>
    public readonly bool m_IsReFight = IsReFight();
    bool m_CanDropCampNpc;

    // The chances of drops in a stage that was won before.
    readonly int m_RePassNpcFall,
        m_RePassSourceFall,
        m_RePassWpnChipFall,
        m_RePassWpnStepChipFall;

    public PropMgr(int passType)
    {
        (m_RePassNpcFall, m_RePassSourceFall, m_RePassWpnChipFall, m_RePassWpnStepChipFall) =
            passType == 0
                ? (
                    Config.Int(ConfigKey.REPASS_NPCFALL),
                    Config.Int(ConfigKey.REPASS_SOURCEFALL),
                    Config.Int(ConfigKey.REPASS_WEAPONFALL),
                    Config.Int(ConfigKey.REPASS_STEPUPFALL)
                )
                : (
                    Config.Int(ConfigKey.REPASS_HARDNPCFALL),
                    Config.Int(ConfigKey.REPASS_HARDSOURCEFALL),
                    Config.Int(ConfigKey.REPASS_HARDWEAPONFALL),
                    Config.Int(ConfigKey.REPASS_HARDSTEPUPFALL)
                );
        var camp = SystemMgr.Current.m_CampGuidMgr;
        m_CanDropCampRes = camp.GetStepFinished(CampNpcBehaviorMgr.RichGuidStep);
        m_CanDropCampNpc = camp.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep);
        m_Player = General.mg.CurScene.GetMainPlayerComp()!;
        CacheGold();
    }

    public static string PathOf(string pickup) => Folder + pickup;

    /// <summary>The templates of all pickups that may drop in a stage, except for the peddler's: he comes half a minute later.</summary>
    public static IEnumerable<string> PathsIn(PassItem stage)
    {
        // Some kinds of stages also hand out what the main line's current stage does.
        PassItem[] givers = SystemMgr.Current.m_PassMgr.GetPassItem() is { } current ? [stage, current] : [stage];
        return MonsterDrops(stage, stage.waveID)
            .Concat(PlayerData.ReviveDrops)
            .Concat(givers.SelectMany(giver => giver.chipParam.Take(1).Concat(giver.sourceParam.Take(1))))
            .Distinct()
            .SelectMany(PathsOf)
            .Concat(givers.SelectMany(giver => giver.stepUpFallParam.Where((_, i) => i % 2 == 0)).Select(PickupOf).Distinct().Select(PathOf))
            .Concat(stage.garbageFallTimes > 0 ? [PathOf(JunkPile)] : [])
            .Append(PathOf(GameConstVal.PGoldProp));
    }

    /// <summary>The templates of what the peddler may drop in this fight.</summary>
    public IEnumerable<string> PeddlerPaths(PassItem stage) =>
        MonsterDrops(stage, [WaveMgr.m_SpecialWaveId]).SelectMany(PathsOf).Where(path => m_CanDropCampNpc || !path.Contains(Survivor));

    static IEnumerable<int> MonsterDrops(PassItem stage, int[] waves) =>
        waves
            .SelectMany(wave => TemplateHelper.WaveData.Get(wave)?.enemyID ?? [])
            .Distinct()
            .SelectMany(monster => TemplateHelper.MosterData.Get(monster)?.dropId ?? [])
            .Where(drop => TemplateHelper.DropData.Get(drop)?.rate.DefaultIfEmpty().Max() * FactorIn(stage, drop) >= 1);

    /// <summary>The templates of the pickups in a row of Drop.csv. A row for weapon chips also has their numbers.</summary>
    public static IEnumerable<string> PathsOf(int dropId) =>
        TemplateHelper.DropData.Get(dropId)?.prop.Where(pickup => !Parse.IsInt(pickup)).Select(PathOf) ?? [];

    static string PickupOf(int item) => TemplateHelper.ItemData.Get(item)?.name + "Prop";

    public void DisableDropCampNpc() => m_CanDropCampNpc = false;

    // ---- pickups on the map ----

    Node Spawn(string name, Vector3 position)
    {
        var prop = ResManager.Instance.LoadGameObject(PathOf(name));
        prop.Position = FreePlace(Reachable(position), prop);
        m_Props.Add(prop);
        return prop;
    }

    // Off screen, monsters pass through houses and may die inside one.
    static Vector3 Reachable(Vector3 place) =>
        General.mg.CurScene is FightScene scene && scene.IsNormalHandlePass()
            ? new(NavGrid.NearestReachable(place.AsVector2(), scene.WayInto(place.AsVector2())), place.Z)
            : place;

    /// <summary>Where a pickup lands that is thrown there. It keeps its distance from those that lie there or are on their way.</summary>
    public Vector3 LandingOf(Node prop, Vector3 aim)
    {
        var landing = FreePlace(aim, prop);
        prop.Get<BaseProp>()!.Landing = landing;
        return landing;
    }

    /// <summary>
    /// The place itself, or one beside it that isn't behind a wall. Pickups at one place would cover each other, and the player takes one's name for the
    /// other's.
    /// </summary>
    Vector3 FreePlace(Vector3 place, Node prop) =>
        new[] { default, Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY }
            .Select(way => place + way * Apart)
            .FirstOrDefault(spot => IsFree(spot, prop) && NavGrid.HasStraightWay(place.AsVector2(), spot.AsVector2()), place);

    bool IsFree(Vector3 place, Node prop) =>
        !m_Props.Exists(other => other != prop && other.IsAlive() && Vector3.Distance(other.Get<BaseProp>()?.Landing ?? other.Position, place) < Apart / 2);

    public IReadOnlyList<Node> GetProps() => m_Props;

    /// <summary>The newest pickup.</summary>
    public Node? GetLastProp() => m_Props.FindLast(prop => prop.IsAlive());

    public void RemoveProp(Node prop)
    {
        m_Props.Remove(prop);
        prop.Destroy();
    }

    public void Destroy()
    {
        foreach (var prop in m_Props)
            if (prop.IsAlive())
                prop.DestroyNow();
        m_Props.Clear();
    }

    // ---- random draws ----

    /// <summary>Draws a drop from a row of Drop.csv, with its chances multiplied by a factor. Returns whether something dropped.</summary>
    public bool AddProp(Vector3 position, int dropId, float ex)
    {
        if (TemplateHelper.DropData.Get(dropId) is not { } drop)
            return false;
        int won = Chances.Draw(drop.rate, ex);
        if (won < 0 || !CheckCanAddProp(drop.prop[won]))
            return false;
        Spawn(drop.prop[won], position);
        return true;
    }

    /// <summary>Draws a monster's drop: the first of these rows that yields something. The stage can change their chances.</summary>
    public void AddProp(Vector3 position, int[]? dropIds, PassItem passItem)
    {
        foreach (int dropId in dropIds ?? [])
        {
            if (AddProp(position, dropId, FactorIn(passItem, dropId)))
                return;
        }
    }

    /// <summary>The factor by which a stage changes a drop's chances.</summary>
    static float FactorIn(PassItem stage, int dropId)
    {
        int at = Array.IndexOf(stage.dropID, dropId);
        return at >= 0 && at < stage.dropRate.Length ? stage.dropRate[at] : 1;
    }

    /// <summary>Draws a drop from pairs of an item's id and its chance.</summary>
    public void AddProp(Vector3 position, int[]? dropInfo)
    {
        if (dropInfo is { Length: > 1 } && TemplateHelper.ItemData.Get(Chances.DrawValue(dropInfo)) is { } item && CheckCanAddProp(item.name))
            Spawn(item.name + "Prop", position);
    }

    /// <summary>
    /// Drops weapon chips that the hero has to walk over. The row first names their pickup, and then the possible numbers of chips.
    /// </summary>
    public void AddWpnChipPropByPass(Vector3 position, int dropId)
    {
        if (TemplateHelper.DropData.Get(dropId) is not { } drop)
            return;
        int won = Chances.Draw(drop.rate);
        if (won < 0 || !CheckCanAddProp(drop.prop[0]) || Parse.Int(drop.prop[won + 1]) is not (> 0 and var count))
            return;
        Spawn(drop.prop[0], position).Get<WeaponChipProp>()?.SetChipGainTypeTrigger(count);
    }

    public Node AddAppointProp(Vector3 position, string dropName) => Spawn(dropName, position);

    public void AddGargabe(Vector3 position) => Spawn(JunkPile, position);

    // ---- conditions ----

    bool CheckCanAddProp(string propName)
    {
        bool npc = propName.Contains(Survivor),
            camp = propName.Contains("Camp_");
        if (npc ? !m_CanDropCampNpc : camp && !m_CanDropCampRes)
            return false;
        if (!m_IsReFight)
            return true;
        int chance =
            npc ? m_RePassNpcFall
            : camp ? m_RePassSourceFall
            : propName.Contains("WeaponChipProp") ? m_RePassWpnChipFall
            : StepChips.Any(propName.Contains) ? m_RePassWpnStepChipFall
            : Chances.Full;
        return chance >= Chances.Full || chance >= GameRandom.Range(0, Chances.Full + 1);
    }

    /// <summary>Whether this stage of the main or hard line was won before.</summary>
    static bool IsReFight()
    {
        if (General.mg.CurScene.GetPassData() is not { } stage)
            return false;
        var passes = SystemMgr.Current.m_PassMgr;
        return (PassType)stage.passType switch
        {
            PassType.HardPass => stage.id != passes.GetCurHardPassItem()?.id || passes.GetHasPassedHardMaxPass(),
            PassType.MainPass => stage.id != passes.GetPassItem()?.id || passes.GetHasPassedMaxPass(),
            _ => false,
        };
    }
}
