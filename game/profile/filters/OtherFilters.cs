/*
 * Answers conditions that are always met, that rest on one fact of the profile, or that only
 * gather reports. FilterFactory keeps one instance per kind and passes it the whole condition, so
 * the kind sits at index 0 and the parameters start at index 1.
 */
namespace Vornic;

[AsksForTips(3092, 3093, 4254)]
[AsksForTips(3020, 4477, 4484, Places = 1)]
public class NoneFilter : BaseFilter
{
    public override bool Filter(float[] condition) => true;
}

// These only count what is reported to FilterQuest and FilterCampTask.
public class KillZoombieFilter : BaseFilter;

public class WatchAdFilter : BaseFilter;

public class TempContinuousLoginFilter : BaseFilter;

public class GetItemFilter : BaseFilter;

public class GetItemByTypeFilter : BaseFilter;

public class ConsumeOnceFilter : BaseFilter
{
    /// <summary>
    /// A report leaves the quest's progress and state untouched, whatever amount it brings.
    /// </summary>
    public override bool FilterQuest(float[] condition, float[] param) => false;

    public override string GetUnfinishTips(float[] condition) => Tip(3020, condition[^1]);
}

public class FirstPurchaseFilter() : OneTipFilter(3092)
{
    public override bool Filter(float[] condition) => Profile.m_MiscMgr.FirstPurchase == 1;

    public override double GetDefault(float[] condition) => Profile.m_MiscMgr.FirstPurchase;
}

public class PurchaseFilter() : OneTipFilter(3093)
{
    public override double GetDefault(float[] condition) => Profile.m_MiscMgr.FirstPurchase;
}

public class CampFilter() : OneTipFilter(4254);

public class FinishCampStepFilter() : OneTipFilter(4477)
{
    public override bool Filter(float[] condition) => Profile.m_CampGuidMgr.GetStepFinished((int)MathF.Round(condition[1]));
}

public class FinishBranchPassIdFilter() : OneTipFilter(4484)
{
    const int m_BranchInitId = 400000;

    /// <summary>
    /// Rounds before the cast, which alone would cut 2.9999 down to 2. The condition [18, 3] asks
    /// for stage 400003.
    /// </summary>
    public override bool Filter(float[] condition) => Profile.m_PassMgr.CheckBranchPassEnterd(m_BranchInitId + (int)MathF.Round(condition[1]));
}
