namespace Vornic;

/// <summary>An offer that counts down to its end, and stays open after it.</summary>
[AsksForTips(EndsTip, Places = 1)]
public abstract class TimedOfferUi : OfferUi
{
    const int EndsTip = 4186;

    public Text m_TimeCount = null!;

    /// <summary>When it ends, on the wall clock.</summary>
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
