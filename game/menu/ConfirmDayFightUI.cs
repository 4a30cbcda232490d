/*
 * Compares the challenges fought today with the daily limit and starts one on request. Init fills
 * in the text, and the confirm button passes PassMgr's challenge stage to StageEntry. The other
 * two buttons just close the window.
 */
namespace Vornic;

/// <summary>Shows how many tries of the challenge are left today, and asks before one is used.</summary>
[AsksForTips(TriesLeftTip, Places = 2)]
public sealed class ConfirmDayFightUI : BaseUi
{
    const int TriesLeftTip = 5330;

    public Button m_Close = null!,
        m_DelayBtn = null!,
        m_Confirm = null!;
    public Text m_leftNum = null!;

    static PassMgr Passes => SystemMgr.Current.m_PassMgr;

    protected override void InitOnceInfo()
    {
        m_Close.AddClickListener(TouchClose);
        m_DelayBtn.AddClickListener(TouchClose);
        m_Confirm.AddClickListener(StartFight);
    }

    public override void Init(object? arg)
    {
        int limit = Config.Int(ConfigKey.DAYFIGHT_TIMES);
        // The first number never falls below 0: with a limit of 3 and 4 tries used it shows 0 of
        // 3.
        m_leftNum.Content = TemplateHelper.GetTipsInCurLanguage(TriesLeftTip, Math.Max(limit - Passes.GetChallengeTimes(), 0), limit);
    }

    static void StartFight() => StageEntry.EnterChallenge(Passes.GetChallengePassId());
}
