namespace Vornic;

/// <summary>An offer with a countdown. The window stays open when the countdown has ended.</summary>
[AsksForTips(EndsTip, Places = 1)]
public abstract class TimedOfferUi : OfferUi
{
    const int EndsTip = 4186;

    public Text m_TimeCount = null!;

    /// <summary>The end of the offer, in milliseconds since 1970.</summary>
    protected abstract double EndMills { get; }

    double Remaining => Math.Max(0, EndMills - DateTimeUtil.Now);

    public override void Init(object? arg)
    {
        base.Init(arg);
        ShowTime();
        Node.Every(1, Clock.Game, ShowTime, (int)Math.Round(Remaining / 1000) + 1);
    }

    void ShowTime() => m_TimeCount.Content = GetTimtTip(Remaining);

    static string GetTimtTip(double mills) => TemplateHelper.GetTipsInCurLanguage(EndsTip, TemplateHelper.GetTimeInCurLanguage(mills));
}
