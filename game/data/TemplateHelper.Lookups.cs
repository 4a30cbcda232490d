namespace Vornic;

// Rows grouped and sorted for quick access. Don't change these collections.
public static partial class TemplateHelper
{
    /// <summary>The first digits of the drop rows for a shop box (their id divided by 10,000): the box for an advertisement, and the one that is paid for.</summary>
    public const int m_ADBox = 20,
        m_MDTBox = 21;

    /// <summary>Items by their kind, in the order in which they are shown.</summary>
    public static Dictionary<int, List<ItemItem>> ItemTypeMapData { get; private set; } = [];
    public static Dictionary<int, List<ShopItem>> ShopTypeMapData { get; private set; } = [];

    [Kept]
    public static Dictionary<int, SkillItem> SkillLocationMapData { get; private set; } = [];
    public static Dictionary<int, List<QuestItem>> ConditionTypeQuestMapData { get; private set; } = [];
    public static Dictionary<int, List<QuestItem>> QuestTypeMapData { get; private set; } = [];

    /// <summary>The first and the last stage of the normal and of the hard line. If a line has no stages, its first id is greater than its last.</summary>
    public static int m_MinNormalId { get; private set; }
    public static int m_MaxNormalId { get; private set; }
    public static int m_MinHardId { get; private set; }
    public static int m_MaxHardId { get; private set; }

    /// <summary>The last stage of each chapter.</summary>
    public static List<int> PassStep { get; private set; } = [];
    public static List<int> HardPassStep { get; private set; } = [];

    /// <summary>Guns, second weapons and pets: by type, sorted as in the arsenal; and those that open on a certain day, sorted by that day.</summary>
    public static Dictionary<int, SortedDictionary<int, ItemItem>> ShowOrderGun { get; private set; } = [];
    public static Dictionary<float, SortedDictionary<int, ItemItem>> OpenOrderGun { get; private set; } = [];

    public static Dictionary<int, List<int>> BoxDropTypeMap { get; private set; } = [];
    public static Dictionary<int, List<int>> BoxDropRandomMap { get; private set; } = [];

    public static List<CampNpcItem> NotFreshNpcList { get; private set; } = [];

    /// <summary>The camp's tasks by their kind, and by the type of their condition. The steps of an achievement are sorted by id.</summary>
    public static Dictionary<int, List<CampTasksItem>> CampTasksKindMap { get; private set; } = [];
    public static Dictionary<int, List<CampTasksItem>> CampTaskConditonMap { get; private set; } = [];

    /// <summary>For each level of the camp a lower and an upper limit: of its survivors, of those who are shown, and of those with a task.</summary>
    public static int[] NpcMax { get; private set; } = [];
    public static int[] NpcShowMax { get; private set; } = [];
    public static int[] NpcTaskMax { get; private set; } = [];

    /// <summary>Ids of items that the arsenal doesn't show while they are locked.</summary>
    public static HashSet<int> NoShowWeaponSet { get; private set; } = [];

    /// <summary>The item types of guns, second weapons and pets.</summary>
    internal static readonly int[] Arms = [ItemTypeConstVal.BASE_MAIN_WEAPON, ItemTypeConstVal.SUB_WEAPON, ItemTypeConstVal.PET];

    static Dictionary<string, ItemItem> itemsByName = [];

    /// <summary>A cache for <see cref="GetWpnChipToDiamond"/>.</summary>
    static readonly Dictionary<int, double> WpnChipPrice = [];

    static void BuildLookups()
    {
        LoadItemTypeMap();
        LoadChargeTypeMap();
        LoadSkillLocationMap();
        LoadQuestMapData();
        LoadPassId();
        LoadPassStep();
        LoadHardPassStep();
        LoadOrderGun();
        LoadBoxDropRandomMap();
        LoadNotFreshNpcList();
        LoadCampTasksKindMap();
        LoadCampTaskConditonMap();
        LoadCampMax();
        LoadNoShowWeapon();
        WpnChipPrice.Clear();
    }

    static void LoadItemTypeMap()
    {
        ItemTypeMapData = Group(ItemData.items.OrderBy(item => item.showorder), item => item.showtype);
        itemsByName = ItemData.items.DistinctBy(item => item.name).ToDictionary(item => item.name);
    }

    static void LoadChargeTypeMap() => ShopTypeMapData = Group(ShopConfig.items, goods => goods.type);

    static void LoadSkillLocationMap() => SkillLocationMapData = SkillData.items.DistinctBy(skill => skill.location).ToDictionary(skill => skill.location);

    static void LoadQuestMapData()
    {
        ConditionTypeQuestMapData = Group(QuestData.items, quest => (int)quest.condition[0]);
        QuestTypeMapData = Group(QuestData.items, quest => quest.type);
    }

    static void LoadPassId()
    {
        (m_MinNormalId, m_MaxNormalId) = Bounds(PassType.MainPass);
        (m_MinHardId, m_MaxHardId) = Bounds(PassType.HardPass);
    }

    static void LoadPassStep() => PassStep = ChapterEnds(m_MinNormalId, m_MaxNormalId);

    static void LoadHardPassStep() => HardPassStep = ChapterEnds(m_MinHardId, m_MaxHardId);

    static void LoadOrderGun()
    {
        ShowOrderGun = Arms.ToDictionary(type => type, type => Sort(ItemTypeMapData[type], item => item.showorder));
        OpenOrderGun = new() { [FilterTypeConstVal.SUM_LOGIN_DAY] = Sort(Arms.SelectMany(type => ItemTypeMapData[type]).Where(OpensOnADay), OpenOrder) };
    }

    static void LoadBoxDropRandomMap()
    {
        var boxes = DropData.items.Where(IsBox).ToList();
        BoxDropRandomMap = boxes.ToDictionary(drop => drop.id, drop => drop.prop.Select(Parse.Int).ToList());
        BoxDropTypeMap = new[] { m_ADBox, m_MDTBox }.ToDictionary(
            box => box,
            box => boxes.Where(drop => drop.id / 10000 == box).Select(drop => drop.id).ToList()
        );
    }

    static void LoadNotFreshNpcList() => NotFreshNpcList = [.. CampNpcConfig.items.Where(npc => npc.notFresh == 1)];

    static void LoadCampTasksKindMap() => CampTasksKindMap = Group(CampTasksConfig.items, task => task.kind);

    static void LoadCampTaskConditonMap() => CampTaskConditonMap = Group(CampTasksConfig.items, task => (int)task.taskCondition[0]);

    static void LoadCampMax()
    {
        NpcMax = Config.Ints(ConfigKey.CAMP_MAX_NUM);
        NpcShowMax = Config.Ints(ConfigKey.CAMP_MAX_SHOW_NUM);
        NpcTaskMax = Config.Ints(ConfigKey.CAMP_MAX_TASK_NUM);
    }

    static void LoadNoShowWeapon() => NoShowWeaponSet = [.. Config.Ints(ConfigKey.NO_SHOW_WEAPON)];

    static Dictionary<int, List<T>> Group<T>(IEnumerable<T> rows, Func<T, int> by) => rows.GroupBy(by).ToDictionary(same => same.Key, same => same.ToList());

    static SortedDictionary<int, ItemItem> Sort(IEnumerable<ItemItem> items, Func<ItemItem, int> by) => new(items.ToDictionary(by));

    internal static bool OpensOnADay(ItemItem item) => item.opencondition is [FilterTypeConstVal.SUM_LOGIN_DAY, ..];

    // Sorted by the day; on the same day pets come first, then second weapons, then guns.
    static int OpenOrder(ItemItem item) => (int)item.opencondition[1] * 100 + 100 - item.showtype;

    internal static bool IsBox(DropItem drop) => drop.id / 10000 is m_ADBox or m_MDTBox;

    static (int First, int Last) Bounds(PassType line)
    {
        int size = Config.Int(ConfigKey.INIT_PASS_ID);
        int first = int.MaxValue,
            last = int.MinValue;
        foreach (var pass in PassData.items)
            if (pass.passType == (int)line && pass.id / size == (int)line)
                (first, last) = (Math.Min(first, pass.id), Math.Max(last, pass.id));
        return (first, last);
    }

    static List<int> ChapterEnds(int first, int last)
    {
        var ends = new List<int>();
        PassItem? before = null;
        foreach (var pass in PassData.items.Where(pass => pass.id >= first && pass.id <= last))
        {
            if (before != null && before.sceneID != pass.sceneID)
                ends.Add(before.id);
            before = pass;
        }
        // If a line has only one chapter, its list stays empty.
        if (ends.Count > 0)
            ends.Add(last);
        return ends;
    }

    /// <summary>The camp's level for a number of survivors, from 1.</summary>
    public static int GetCampLevel(int npcNum)
    {
        int levels = NpcMax.Length / 2;
        for (int i = 0; i < levels; i++)
            if ((i == 0 || npcNum >= NpcMax[2 * i]) && npcNum < NpcMax[2 * i + 1])
                return i + 1;
        return levels;
    }

    public static ItemItem? GetItemDataByName(string name) => itemsByName.GetValueOrDefault(name);

    [Kept]
    public static SkillItem? GetSkillDataByName(string name) => SkillData.Get(name);

    public static CampBuffItem? GetCampBuffById(string id) => CampBuffConfig.items.FirstOrDefault(buff => buff.id == id);

    /// <summary>The price of one chip in diamonds, for players who lack some.</summary>
    public static double GetWpnChipToDiamond(int id)
    {
        if (WpnChipPrice.TryGetValue(id, out double price))
            return price;
        string[] prices = Config.Texts(ConfigKey.WEAPON_CHIPTO_DIAMOND);
        for (int i = 0; i + 1 < prices.Length; i += 2)
            if (Parse.Int(prices[i]) == id)
                return WpnChipPrice[id] = Parse.Double(prices[i + 1]);
        Log.Error($"未找到合适的价格 {id}");
        return 0;
    }
}
