namespace Vornic;

/// <summary>Compares a value of the player's profile. The progress of a quest rises with the value but never falls.</summary>
[AsksForTips(3065, 3066)]
[AsksForTips(3021, 3022, 3023, 3048, 3049, 3061, 3062, 3063, 3064, Places = 1)]
public abstract class ProfileFilter : BaseFilter
{
    public override bool Filter(float[] condition) => condition.Length >= 2 && GetDefault(condition) >= condition[^1];

    public override bool FilterQuest(float[] condition, float[] param)
    {
        if (param.Length == 0 || condition.Length < 2 || Profile.m_QuestMgr.GetQuestItemDTO((int)param[0]) is not { } quest)
            return false;
        double value = GetDefault(condition);
        bool rose = quest.cur < value;
        if (rose)
            quest.cur = value;
        if (quest.cur < condition[^1] || quest.state != QuestStateConstVal.UNFINISH)
            return rose;
        quest.state = QuestStateConstVal.CAN_RECEIVE;
        return true;
    }
}

public class CharLevelFilter : ProfileFilter
{
    public override double GetDefault(float[] condition) => Profile.m_AttrMgr.GetLevel();

    public override string GetUnfinishTips(float[] condition) => Tip(3021, condition[1]);
}

/// <summary>The number of won normal stages.</summary>
public class PassIdFilter : ProfileFilter
{
    public override double GetDefault(float[] condition) => Passed;

    internal static int Passed => Profile.m_PassMgr.GetCurPassId() % Config.Int(ConfigKey.INIT_PASS_ID) - 1;

    public override string GetUnfinishTips(float[] condition) => Tip(3022, condition[1]);

    public override string GetTinyUnfinishTips(float[] condition) => Tip(3048, condition[1]);

    public override string GetMiddleUnfinishTips(float[] condition) => Tip(3061, condition[1]);

    public override string GetLeftTips(float[] condition) => Tip(3063, condition[1] - Passed);
}

/// <summary>Like <see cref="PassIdFilter"/>, but the next stage counts as soon as it has been entered.</summary>
public class TryPassIdFilter : ProfileFilter
{
    public override double GetDefault(float[] condition) => PassIdFilter.Passed + (Profile.m_PassMgr.GetCurEnterTimes() > 0 ? 1 : 0);

    public override string GetUnfinishTips(float[] condition) => Tip(3022, condition[1]);
}

public class ContinuousLoginFilter : ProfileFilter
{
    public override double GetDefault(float[] condition) => Profile.m_MiscMgr.GetContinousLoginDayNum();
}

public class SumLoginDayFilter : ProfileFilter
{
    public override double GetDefault(float[] condition) => Profile.m_MiscMgr.GetSumLoginDayNum();

    // For the second day there are special texts with "tomorrow".
    public override string GetUnfinishTips(float[] condition) => Tip(3023, condition[1]);

    public override string GetTinyUnfinishTips(float[] condition) => condition[1] == 2 ? Tip(3065) : Tip(3049, condition[1]);

    public override string GetMiddleUnfinishTips(float[] condition) => condition[1] == 2 ? Tip(3066) : Tip(3062, condition[1]);

    public override string GetLeftTips(float[] condition) => Tip(3064, condition[1] - GetDefault(condition));
}

/// <summary>The number of owned weapons of a kind. The condition is [type, kind of item, number].</summary>
public class WeaponUnlockFilter : ProfileFilter
{
    static IEnumerable<ItemItem> Owned(float[] condition) =>
        TemplateHelper.ShowOrderGun.TryGetValue((int)MathF.Round(condition[1]), out var weapons)
            ? weapons.Values.Where(Profile.m_WeaponMgr.GetWeaponOpenState)
            : [];

    /// <summary>The weapon that made up the required number.</summary>
    static ItemItem? Reached(float[] condition) =>
        condition[2] >= 1 && float.IsInteger(condition[2]) ? Owned(condition).ElementAtOrDefault((int)condition[2] - 1) : null;

    public override bool Filter(float[] condition) => Reached(condition) != null;

    public override double GetDefault(float[] condition) => Owned(condition).Count();

    public override string GetUnfinishTips(float[] condition) => "";

    // A step of the tutorial with the parameter "*" points at the weapon that was just unlocked.
    public override bool JudgeNewbieButton(float[] condition, NewbieGuideItem nConfig, NewbieGuideButton nButton) =>
        nConfig.param != "*" || Reached(condition)?.name == nButton.Param;
}
