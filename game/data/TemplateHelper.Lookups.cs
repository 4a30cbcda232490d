namespace Vornic;

// Rows grouped and ordered as the game asks for them. Readers never change these.
public static partial class TemplateHelper
{
    /// <summary>Drop rows belong to a shop box when their id divided by 10,000 is this: the box for an advertisement, and the one that is paid for.</summary>
    public const int m_ADBox = 20,
        m_MDTBox = 21;

    /// <summary>Items by their kind, in the order in which they are shown.</summary>
    public static Dictionary<int, List<ItemItem>> ItemTypeMapData { get; private set; } = [];
    public static Dictionary<int, List<ShopItem>> ShopTypeMapData { get; private set; } = [];
    public static Dictionary<int, SkillItem> SkillLocationMapData { get; private set; } = [];
    public static Dictionary<int, List<QuestItem>> ConditionTypeQuestMapData { get; private set; } = [];
    public static Dictionary<int, List<QuestItem>> QuestTypeMapData { get; private set; } = [];

    /// <summary>First and last stage of the two lines. A line without stages has its first above its last.</summary>
    public static int m_MinNormalId { get; private set; }
    public static int m_MaxNormalId { get; private set; }
    public static int m_MinHardId { get; private set; }
    public static int m_MaxHardId { get; private set; }

    /// <summary>The last stage of each chapter.</summary>
    public static List<int> PassStep { get; private set; } = [];
    public static List<int> HardPassStep { get; private set; } = [];

    /// <summary>Guns, second weapons and pets: by kind in the order of the arsenal, and by the day on which they open.</summary>
    public static Dictionary<int, SortedDictionary<int, ItemItem>> ShowOrderGun { get; private set; } = [];
    public static Dictionary<float, SortedDictionary<int, ItemItem>> OpenOrderGun { get; private set; } = [];

    public static Dictionary<int, List<int>> BoxDropTypeMap { get; private set; } = [];
    public static Dictionary<int, List<int>> BoxDropRandomMap { get; private set; } = [];

    public static List<CampNpcItem> NotFreshNpcList { get; private set; } = [];

    /// <summary>The steps of an achievement stand in the order in which they start.</summary>
    public static Dictionary<int, List<CampTasksItem>> CampTasksKindMap { get; private set; } = [];
    public static Dictionary<int, List<CampTasksItem>> CampTaskConditonMap { get; private set; } = [];

    /// <summary>Pairs of a low and a high number, one for each level of the camp.</summary>
    public static int[] NpcMax { get; private set; } = [];
    public static int[] NpcShowMax { get; private set; } = [];
    public static int[] NpcTaskMax { get; private set; } = [];

    /// <summary>Items that the arsenal hides while they are locked.</summary>
    public static HashSet<int> NoShowWeaponSet { get; private set; } = [];

    /// <summary>What the player fights with, by the kind of its item.</summary>
    internal static readonly int[] Arms = [ItemTypeConstVal.BASE_MAIN_WEAPON, ItemTypeConstVal.SUB_WEAPON, ItemTypeConstVal.PET];

    static Dictionary<string, ItemItem> itemsByName = [];

    static void BuildLookups()
    {
        ItemTypeMapData = Group(ItemData.items.OrderBy(item => item.showorder), item => item.showtype);
        ShopTypeMapData = Group(ShopConfig.items, goods => goods.type);
        SkillLocationMapData = SkillData.items.GroupBy(skill => skill.location).ToDictionary(same => same.Key, same => same.First());
        ConditionTypeQuestMapData = Group(QuestData.items, quest => (int)quest.condition[0]);
        QuestTypeMapData = Group(QuestData.items, quest => quest.type);

        (m_MinNormalId, m_MaxNormalId, PassStep) = Line(1);
        (m_MinHardId, m_MaxHardId, HardPassStep) = Line(5);

        ShowOrderGun = Arms.ToDictionary(type => type, type => Sort(ItemTypeMapData[type], item => item.showorder));
        OpenOrderGun = new() { [FilterTypeConstVal.SUM_LOGIN_DAY] = Sort(Arms.SelectMany(type => ItemTypeMapData[type]).Where(OpensOnADay), OpenOrder) };

        var boxes = DropData.items.Where(IsBox).ToList();
        BoxDropRandomMap = boxes.ToDictionary(drop => drop.id, drop => drop.prop.Select(Parse.Int).ToList());
        BoxDropTypeMap = new[] { m_ADBox, m_MDTBox }.ToDictionary(
            box => box,
            box => boxes.Where(drop => drop.id / 10000 == box).Select(drop => drop.id).ToList()
        );

        NotFreshNpcList = [.. CampNpcConfig.items.Where(npc => npc.notFresh == 1)];
        CampTasksKindMap = Group(CampTasksConfig.items.OrderBy(task => task.startCondition.LastOrDefault()), task => task.kind);
        CampTaskConditonMap = Group(CampTasksConfig.items, task => (int)task.taskCondition[0]);
        NpcMax = Config.Ints(ConfigKey.CAMP_MAX_NUM);
        NpcShowMax = Config.Ints(ConfigKey.CAMP_MAX_SHOW_NUM);
        NpcTaskMax = Config.Ints(ConfigKey.CAMP_MAX_TASK_NUM);
        NoShowWeaponSet = [.. Config.Ints(ConfigKey.NO_SHOW_WEAPON)];

        itemsByName = ItemData.items.GroupBy(item => item.name).ToDictionary(same => same.Key, same => same.First());
    }

    static Dictionary<int, List<T>> Group<T>(IEnumerable<T> rows, Func<T, int> by) => rows.GroupBy(by).ToDictionary(same => same.Key, same => same.ToList());

    static SortedDictionary<int, ItemItem> Sort(IEnumerable<ItemItem> items, Func<ItemItem, int> by) => new(items.ToDictionary(by));

    internal static bool OpensOnADay(ItemItem item) => item.opencondition is [FilterTypeConstVal.SUM_LOGIN_DAY, ..];

    // By the day; within a day pets come before second weapons, and these before guns.
    static int OpenOrder(ItemItem item) => (int)item.opencondition[1] * 100 + 100 - item.showtype;

    internal static bool IsBox(DropItem drop) => drop.id / 10000 is m_ADBox or m_MDTBox;

    static (int First, int Last, List<int> ChapterEnds) Line(int kind)
    {
        int size = Config.Int(ConfigKey.INIT_PASS_ID);
        int first = int.MaxValue,
            last = int.MinValue;
        foreach (var pass in PassData.items)
            if (pass.passType == kind && pass.id / size == kind)
                (first, last) = (Math.Min(first, pass.id), Math.Max(last, pass.id));

        var ends = new List<int>();
        PassItem? before = null;
        foreach (var pass in PassData.items.Where(pass => pass.id >= first && pass.id <= last))
        {
            if (before != null && before.sceneID != pass.sceneID)
                ends.Add(before.id);
            before = pass;
        }
        // A line of a single chapter has no list.
        if (ends.Count > 0)
            ends.Add(last);
        return (first, last, ends);
    }

    /// <summary>The camp's level with so many survivors, from 1.</summary>
    public static int GetCampLevel(int npcNum)
    {
        int levels = NpcMax.Length / 2;
        for (int i = 0; i < levels; i++)
            if ((i == 0 || npcNum >= NpcMax[2 * i]) && npcNum < NpcMax[2 * i + 1])
                return i + 1;
        return levels;
    }

    public static ItemItem? GetItemDataByName(string name) => itemsByName.GetValueOrDefault(name);

    public static SkillItem? GetSkillDataByName(string name) => SkillData.Get(name);

    public static CampBuffItem? GetCampBuffById(string id) => CampBuffConfig.items.FirstOrDefault(buff => buff.id == id);

    /// <summary>What one missing chip costs in diamonds.</summary>
    public static double GetWpnChipToDiamond(int id)
    {
        string[] prices = Config.Texts(ConfigKey.WEAPON_CHIPTO_DIAMOND);
        for (int i = 0; i + 1 < prices.Length; i += 2)
            if (Parse.Int(prices[i]) == id)
                return Parse.Double(prices[i + 1]);
        Log.Error($"GeneralConfig.csv, row {ConfigKey.WEAPON_CHIPTO_DIAMOND}: the item {id} has no price");
        return 0;
    }
}
