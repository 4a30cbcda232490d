/*
 * Loads the game's tables, checks them and holds them in static properties for the rest of the
 * program. ReadAhead may start the reading on a pool thread, and Init then waits for that result,
 * or reads the folder itself if nothing was started. Both ways lead to Use, which checks the whole
 * set before it replaces a single property and then builds the lookups. Folder has to be set
 * before ReadAhead or Init, and the tables can be used only after Use has succeeded.
 */
namespace Vornic;

/// <summary>All tables, and the lookups that are built from them when the game starts.</summary>
[OutlivesHost]
public static partial class TemplateHelper
{
    /// <summary>
    /// The tables are null until Use has run: null! only quiets the compiler, so reading one
    /// earlier gives null despite its type.
    /// </summary>
    public static Pass PassData { get; private set; } = null!;
    public static Data.Wave WaveData { get; private set; } = null!;
    public static Drop DropData { get; private set; } = null!;
    public static Item ItemData { get; private set; } = null!;
    public static Data.Monster MosterData { get; private set; } = null!;
    public static Tips TipsData { get; private set; } = null!;
    public static GeneralConfig GeneralConfigData { get; private set; } = null!;
    public static Shop ShopConfig { get; private set; } = null!;
    public static Shop_data ShopDataConfig { get; private set; } = null!;
    public static Skill SkillData { get; private set; } = null!;
    public static Quest QuestData { get; private set; } = null!;
    public static Effect EffectData { get; private set; } = null!;
    public static Scene SceneDate { get; private set; } = null!;
    public static NewbieGuide NewbieGuideData { get; private set; } = null!;
    public static Hero_data HeroDataConfig { get; private set; } = null!;
    public static Guns_data GunDataConfig { get; private set; } = null!;
    public static GunsPass_data GunPassDataConfig { get; private set; } = null!;
    public static GunsSecond_data GunSecondPassDataConfig { get; private set; } = null!;
    public static Skill_data SkillDataConfig { get; private set; } = null!;
    public static PassSpecial_data PassSpecialCfg { get; private set; } = null!;
    public static FallBox_data FallBoxDataConfig { get; private set; } = null!;
    public static GunsSub_data GunSubDataConfig { get; private set; } = null!;
    public static Gold_params GoldParamsConfig { get; private set; } = null!;
    public static CampResDrop_params CampResDropParamsConfig { get; private set; } = null!;
    public static CampNpc CampNpcConfig { get; private set; } = null!;
    public static CampTasks CampTasksConfig { get; private set; } = null!;
    public static CampShop CampShopConfig { get; private set; } = null!;
    public static CampRecycle CampRecycleConfig { get; private set; } = null!;
    public static PassBranch PassBranchConfig { get; private set; } = null!;
    public static Dialogue DialogueConfig { get; private set; } = null!;
    public static CampStep CampStepConfig { get; private set; } = null!;
    public static CampBuff CampBuffConfig { get; private set; } = null!;
    public static CampBuff_data CampBuffDataConfig { get; private set; } = null!;
    public static CampBadge CampBadgeConfig { get; private set; } = null!;
    public static CampAchievement CampAchievement { get; private set; } = null!;
    public static GunsStepUp GunsStepUpConfig { get; private set; } = null!;
    public static CampStory CampStoryConfig { get; private set; } = null!;
    public static SkillStepUp SkillStepUpConfig { get; private set; } = null!;
    public static Shop_gaming ShopGamingConfig { get; private set; } = null!;
    public static Shop_gaming_data ShopGamingDataConfig { get; private set; } = null!;
    public static CampSkill CampSkillConfig { get; private set; } = null!;

    /// <summary>The folder of the tables, beside the program.</summary>
    public static string Folder { get; set; } = Path.Combine(AppContext.BaseDirectory, "tables");

    /// <summary>
    /// Links ReadAhead to Init; null means that no reading is under way and Init has to do it.
    /// </summary>
    static Task<Tables>? ahead;

    /// <summary>Starts reading the tables in the background. <see cref="Init"/> takes them over.</summary>
    public static void ReadAhead() => ahead = Task.Run(() => new Tables(Folder));

    /// <summary>Reads all tables and builds the lookups. Fails with the file, row and column of every fault.</summary>
    public static Task<int> Init()
    {
        try
        {
            GameLogger.Log("Templates Init Start ", (float)Time.Total);
            // GetResult blocks until the background reading ends and rethrows its own exception,
            // not an AggregateException, so the message logged below is the real one.
            Use(ahead?.GetAwaiter().GetResult() ?? new(Folder));
            // Lets go of the finished task, so that a later Init reads Folder again instead of
            // getting the same tables.
            ahead = null;
            GameLogger.Log("Templates Init Finish ", (float)Time.Total);
            return Task.FromResult(0);
        }
        catch (Exception fault)
        {
            Log.Error(fault.Message);
            // The fault travels in the returned task and is not thrown by the call, so a caller
            // that ignores the task misses it.
            return Task.FromException<int>(fault);
        }
    }

    /// <summary>Replaces all tables and lookups.</summary>
    public static void Use(Tables tables)
    {
        // A missing table is only logged here; what stops the start is the list of faults below.
        foreach (string name in tables.Missing)
            Log.Error($"The table {name} is missing");
        // Joins the faults into one message, a line for each, so that one start shows them
        // together. No faults give an empty string, which passes the test below.
        string faults = string.Join('\n', StartCheck.Faults(tables));
        if (faults.Length > 0)
            throw new InvalidDataException(faults);

        // Matches by type and not by name: GunPassDataConfig gets its table because its type is
        // GunsPass_data. A new table needs only a public static property here and its type in
        // Tables.Kinds. Folder is also a public property, and the test on Kinds is what passes
        // over such others.
        foreach (var property in typeof(TemplateHelper).GetProperties())
            if (Tables.Kinds.Contains(property.PropertyType))
                property.SetValue(null, tables.Get(property.PropertyType));
        // Has to come last, because the lookups are built from the tables set just above.
        BuildLookups();
    }
}
