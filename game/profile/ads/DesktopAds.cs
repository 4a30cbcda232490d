namespace Vornic;

/// <summary>
/// Replaces advertisements on desktops, where there are none: a card with a countdown, and a strip for a banner. Without a window the
/// setting "ads" decides the result at once: "earned", "closed", "failed" or "none". "card" shows the card even then.
/// </summary>
public sealed class DesktopAds : IAdProvider
{
    static readonly AdReward Reward = new(1, "card");

    Node? banner;

    static string Answer => Prefs.GetText("ads", "earned");

    public Task<bool> Start(IReadOnlyList<string> testDevices) => Task.FromResult(true);

    public Task Load(AdKind kind, string unitId)
    {
        if (Answer == "none")
            throw new IOException("the setting says so");
        if (kind == AdKind.Banner && !banner.IsAlive())
            banner = Open("Prefabs/UI/AdBanner");
        return Task.CompletedTask;
    }

    public Task<AdReward?> Show(AdKind kind, Action clicked)
    {
        if (Answer == "failed")
            throw new IOException("the setting says so");
        return Host.Unattended && Answer != "card" ? Task.FromResult(Answer == "earned" ? Reward : null) : ShowCard(clicked);
    }

    static async Task<AdReward?> ShowCard(Action clicked)
    {
        var card = Open("Prefabs/UI/AdCard").Get<AdCard>()!;
        card.Picture.AddClickListener(clicked);
        return await card.Watched ? Reward : null;
    }

    static Node Open(string template)
    {
        var advertisement = ResManager.Instance.LoadGameObject(template, UIManager.Instance.m_TopCanvasTsf);
        foreach (var words in advertisement.GetAll<LanguageTip>())
        {
            var text = words.Get<Text>()!;
            (text.FontLanguage, text.Content) = (AssetHelper.GetCurrentLanguageFont(), TemplateHelper.GetTipsInCurLanguage(words.TipId));
        }
        return advertisement;
    }
}
