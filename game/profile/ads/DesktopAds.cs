namespace Vornic;

/// <summary>
/// Stands in where no advertisements are to be had: a card with a countdown. Without a window the setting "ads" answers:
/// "earned", "closed", "failed" or "none".
/// </summary>
public sealed class DesktopAds : IAdProvider
{
    static string Answer => Prefs.GetText("ads", "earned");

    public Task<bool> Start() => Task.FromResult(true);

    public Task<bool> Load(string unitId) => Task.FromResult(Answer != "none");

    public Task<bool> Show()
    {
        if (Answer == "failed")
            throw new IOException("the setting says so");
        if (Host.Unattended)
            return Task.FromResult(Answer == "earned");
        var card = ResManager.Instance.LoadGameObject("Prefabs/UI/AdCard", UIManager.Instance.m_TopCanvasTsf);
        return card.Get<AdCard>()!.Watched;
    }
}
