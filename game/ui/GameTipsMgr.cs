namespace Vornic;

/// <summary>Shows short messages over everything. Each goes by itself.</summary>
public sealed class GameTipsMgr
{
    const float Seconds = 1,
        WarningSeconds = 5;

    public GameTipsMgr()
    {
        Events.ShowGameTipsByID.Listen(ShowGameTips);
        Events.ShowGameTipsByStr.Listen(ShowGameTips);
        Events.ShowGameTipsByIDAndParam.Listen(ShowGameTips);
        Events.ShowGameTipsByID.Keep();
        Events.ShowGameTipsByStr.Keep();
        Events.ShowGameTipsByIDAndParam.Keep();
    }

    public void ShowGameTips(int id) => ShowGameTips(Words(id));

    public void ShowGameTips(int id, string param) => ShowGameTips(TemplateHelper.TipsData.Get(id) == null ? Words(id) : string.Format(Words(id), param));

    public void ShowGameTips(string text) => Show(text, Seconds);

    /// <summary>What must not be missed stays longer.</summary>
    public void Warn(int id) => Show(Words(id), WarningSeconds);

    static void Show(string text, float seconds)
    {
        var toast = ResManager.Instance.LoadGameObject("Prefabs/UI/GameTipsUi", UIManager.Instance.m_TopCanvasTsf);
        toast.Get<GameTipsUi>()?.ShowText(text, seconds);
    }

    /// <summary>The text of a tip, or which one is missing.</summary>
    internal static string Words(int id) =>
        TemplateHelper.TipsData.Get(id) == null ? string.Format(TipsFormatConstValpublic.NO_TIPS_CONFIG_FOMAT, id) : TemplateHelper.GetTipsInCurLanguage(id);
}
