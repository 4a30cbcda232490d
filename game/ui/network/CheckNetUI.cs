namespace Vornic;

/// <summary>
/// Blocks the game until the device's clock agrees with the time on the web. The argument is the result of the last check, one of <see
/// cref="CheckNetTypeConstVal"/>.
/// </summary>
[AsksForTips(NoNetTip, WrongClockTip)]
public sealed class CheckNetUI : BaseUi
{
    const int NoNetTip = 4198,
        WrongClockTip = 4201;

    public Text Tips = null!;
    public Button Btn1 = null!;

    /// <summary>Called when the clocks agree.</summary>
    [NotCopied]
    public Action? m_RightAction;

    string? m_Type;

    protected override void InitOnceInfo() => Btn1.AddClickListener(Host.Quit);

    public override void Init(object? arg)
    {
        m_Type = arg as string;
        UIFresh();
    }

    void UIFresh()
    {
        var words = Tips.Get<LanguageTip>()!;
        words.TipId = m_Type switch
        {
            CheckNetTypeConstVal.NO_NET => NoNetTip,
            CheckNetTypeConstVal.CHANGE_TIME => WrongClockTip,
            _ => words.TipId,
        };
        Tips.ShowTip(words.TipId);
    }

    // The check is repeated in every frame, so no button is needed to try again.
    protected override void OnUpdate()
    {
        if (DateTimeUtil.CheckWebTime(DateTimeUtil.m_WebDateTime) is var result && result != m_Type)
        {
            m_Type = result;
            UIFresh();
        }
        if (result != CheckNetTypeConstVal.RIGHT)
            return;
        TouchClose();
        m_RightAction?.Invoke();
    }
}
