namespace Vornic;

/// <summary>
/// Evaluates the conditions in the tables. A condition is a list of numbers: the kind (see <see cref="FilterTypeConstVal"/>), parameters, and
/// the target.
/// </summary>
[AsksForTips(3019, Places = 1)]
public class FilterFactory
{
    const int UnknownTip = 3019;

    public static readonly FilterFactory m_Instance = new();

    [Kept]
    public static FilterFactory GetInstance() => m_Instance;

    readonly Dictionary<float, BaseFilter> m_FilterMap = new()
    {
        [FilterTypeConstVal.NONE] = new NoneFilter(),
        [FilterTypeConstVal.COSUME_ONCE] = new ConsumeOnceFilter(),
        [FilterTypeConstVal.CHAR_LEVEL] = new CharLevelFilter(),
        [FilterTypeConstVal.PASS_ID] = new PassIdFilter(),
        [FilterTypeConstVal.SUM_LOGIN_DAY] = new SumLoginDayFilter(),
        [FilterTypeConstVal.KILL_ZOMBIE] = new KillZoombieFilter(),
        [FilterTypeConstVal.CONSTIOUS_LOGIN] = new ContinuousLoginFilter(),
        [FilterTypeConstVal.WATCH_AD] = new WatchAdFilter(),
        [FilterTypeConstVal.TEMP_CONSTIOUS_LOGIN] = new TempContinuousLoginFilter(),
        [FilterTypeConstVal.TRY_PASS_ID] = new TryPassIdFilter(),
        [FilterTypeConstVal.WEAPON_UNLOCK] = new WeaponUnlockFilter(),
        [FilterTypeConstVal.CUR_ITEM_NUM] = new CurItemNumFilter(),
        [FilterTypeConstVal.FIRST_PURCHASE] = new FirstPurchaseFilter(),
        [FilterTypeConstVal.PURCHASE] = new PurchaseFilter(),
        [FilterTypeConstVal.GET_ITEM] = new GetItemFilter(),
        [FilterTypeConstVal.GET_ITEM_BY_TYPE] = new GetItemByTypeFilter(),
        [FilterTypeConstVal.CAMP] = new CampFilter(),
        [FilterTypeConstVal.FINISH_CAMP_STEP] = new FinishCampStepFilter(),
        [FilterTypeConstVal.FINISH_BRANCH_PASS_ID] = new FinishBranchPassIdFilter(),
        [FilterTypeConstVal.CUR_ITEM_NUM_BY_TYPE] = new CurItemNumByTypeFilter(),
    };

    // Shows a tip if the kind is unknown, and returns null.
    BaseFilter? For(float[] condition)
    {
        if (m_FilterMap.TryGetValue(condition[0], out var filter))
            return filter;
        Events.ShowGameTipsByIDAndParam.Send(UnknownTip, FormattableString.Invariant($"{condition[0]}"));
        return null;
    }

    /// <summary>Whether a condition from the tables is met now.</summary>
    public bool Filter(float[] condition) => For(condition)?.Filter(condition) ?? false;

    // These update the progress of a quest or task after something has happened. param holds the quest's id, the condition's parameters, and the amount.
    public bool FilterQuest(float[] condition, float[] param) => For(condition)?.FilterQuest(condition, param) ?? false;

    public bool FilterCampTask(float[] condition, double[] param) => For(condition)?.FilterCampTask(condition, param) ?? false;

    public bool FilterCampAchievement(float[] condition, double[] param) => For(condition)?.FilterCampAchievement(condition, param) ?? false;

    // Texts for a condition that isn't met: long, short, medium, and one with the missing amount.
    public string? GetUnfinishTips(float[] condition) => For(condition)?.GetUnfinishTips(condition);

    public string? GetTinyUnfinishTips(float[] condition) => For(condition)?.GetTinyUnfinishTips(condition);

    public string? GetMiddleUnfinishTips(float[] condition) => For(condition)?.GetMiddleUnfinishTips(condition);

    public string? GetLeftTips(float[] condition) => For(condition)?.GetLeftTips(condition);

    /// <summary>The present value that is compared with the condition's target.</summary>
    public double GetDefault(float[] condition) => For(condition)?.GetDefault(condition) ?? 0;

    /// <summary>Whether a step of the tutorial may point at a button.</summary>
    public bool JudgeNewbieButton(float[] condition, NewbieGuideItem nConfig, NewbieGuideButton nButton) =>
        For(condition)?.JudgeNewbieButton(condition, nConfig, nButton) ?? false;
}
