using System.Text;

namespace Vornic;

/// <summary>Loads advertisements in advance and shows them.</summary>
[AsksForTips(NotStartedTip)]
public class AdManager : Component
{
    const int NotStartedTip = 4196;

    public IAdProvider Provider = new DesktopAds();

    public static List<string> TestDeviceIds => ["SIMULATOR", .. Prefs.GetText("ad_test_device").Split(' ', StringSplitOptions.RemoveEmptyEntries)];
    public string RewardUnitId => Prefs.GetText("ad_reward_unit", "reward");
    public string InterstitialUnitId => Prefs.GetText("ad_interstitial_unit", "interstitial");
    public string BannerUnitId => Prefs.GetText("ad_banner_unit", "banner");

    /// <summary>The log of all advertisements, for the developer panel.</summary>
    public StringBuilder LogBd { get; } = new();

    /// <summary>After this many failed tries to show an interstitial, another one is loaded.</summary>
    public int maxTryTimes;

    int sdkInitializedState = -1,
        tryInteTimes;
    readonly HashSet<AdKind> loading = [],
        ready = [];

    /// <summary>Whether an advertisement covers the screen.</summary>
    public bool IsShowing { get; private set; }

    protected override void OnStart() => Begin().LogFailure();

    async Task Begin()
    {
        log("Start Init Ad");
        bool started = await Provider.Start(TestDeviceIds);
        log(started ? "Advertisements have started." : "Advertisements can't be started.");
        if (!started)
            return;
        sdkInitializedState = 1;
        PrepareRewardAds();
    }

    void PrepareRewardAds()
    {
        log($"PrepareRewardAds,sdkInitializedState={sdkInitializedState}");
        Load(AdKind.Rewarded, RewardUnitId).LogFailure();
    }

    async Task Load(AdKind kind, string unitId)
    {
        if (sdkInitializedState < 0 || !loading.Add(kind))
            return;
        ready.Remove(kind);
        try
        {
            await Provider.Load(kind, unitId);
            ready.Add(kind);
            log($"{kind} ad loaded with response : {unitId}");
        }
        catch (Exception e)
        {
            log($"{kind} ad failed to load an ad with error : {e.Message}");
        }
        finally
        {
            loading.Remove(kind);
        }
    }

    // ---- advertisements with a reward ----

    /// <summary>Shows an advertisement for a reward. Exactly one of the two callbacks is called, once, after this method has returned.</summary>
    /// <param name="callback">True when the reward was earned, false when the advertisement failed to open.</param>
    /// <param name="unanswered">Called when the player has closed the advertisement early, or when there is none.</param>
    public void ShowRewardAd(Action<bool> callback, Action? unanswered = null) => Answer(callback, unanswered).LogFailure();

    async Task Answer(Action<bool> callback, Action? unanswered)
    {
        await Task.Yield();
        if (await ShowRewarded() is { } earned)
            callback(earned);
        else
            unanswered?.Invoke();
    }

    async Task<bool?> ShowRewarded()
    {
        if (IsShowing)
            return null;
        if (sdkInitializedState < 0)
        {
            Events.ShowGameTipsByID.Send(NotStartedTip);
            return null;
        }
        bool? earned = null;
        if (ready.Contains(AdKind.Rewarded))
            earned = await Show(AdKind.Rewarded);
        else
            Events.ShowGameTipsByStr.Send("Ad Not Load");
        PrepareRewardAds();
        return earned;
    }

    /// <summary>Shows an advertisement. Returns true if it was watched to its end, false if it failed, and null if it was closed early.</summary>
    async Task<bool?> Show(AdKind kind)
    {
        ready.Remove(kind);
        IsShowing = true;
        try
        {
            var shown = Provider.Show(kind, clicked: () => Log.Info($"{kind} ad was clicked."));
            Log.Info($"{kind} ad full screen content opened.");
            var reward = await shown;
            if (reward != null && kind == AdKind.Rewarded)
                GameLogger.LogFormat("Rewarded ad granted a reward: {0} , {1}", reward.Amount, reward.Type);
            Log.Info($"{kind} ad full screen content closed.");
            return reward != null ? true : null;
        }
        catch (Exception e)
        {
            Log.Info($"{kind} ad failed to open full screen content with error : {e.Message}");
            return false;
        }
        finally
        {
            IsShowing = false;
        }
    }

    // ---- advertisements without a reward ----

    public void LoadInterstitialAd() => Load(AdKind.Interstitial, InterstitialUnitId).LogFailure();

    public void ShowInterstitialAd()
    {
        if (IsShowing)
            return;
        if (ready.Contains(AdKind.Interstitial))
            Show(AdKind.Interstitial).LogFailure();
        else if (++tryInteTimes >= maxTryTimes)
        {
            tryInteTimes = 0;
            LoadInterstitialAd();
        }
    }

    /// <summary>Loads a banner, which then stays at the bottom of the screen.</summary>
    public void LoadBannerAd() => Load(AdKind.Banner, BannerUnitId).LogFailure();

    public void log(string message)
    {
        LogBd.AppendLine(message);
        Log.Info(message);
    }
}
