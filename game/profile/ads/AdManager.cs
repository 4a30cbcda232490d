using System.Text;

namespace Vornic;

/// <summary>Keeps an advertisement ready and shows it for a reward.</summary>
[AsksForTips(4196)]
public class AdManager : Component
{
    const int NoneReadyTip = 4196;

    public IAdProvider Provider = new DesktopAds();
    public string RewardUnitId => Prefs.GetText("ad_reward_unit", "reward");

    /// <summary>All that was logged, for the developer panel.</summary>
    public StringBuilder LogBd { get; } = new();

    Task<bool> started = Task.FromResult(false),
        loaded = Task.FromResult(false);
    bool showing;

    protected override void OnStart() => Begin().Unwatched();

    async Task Begin()
    {
        started = Provider.Start();
        log(await started ? "Advertisements have started." : "Advertisements can't be started.");
        if (started.Result)
            await Prepare();
    }

    async Task Prepare()
    {
        if (!loaded.IsCompleted)
            return;
        loaded = Provider.Load(RewardUnitId);
        log(await loaded ? "An advertisement is ready." : "No advertisement could be loaded.");
    }

    static bool Succeeded(Task<bool> task) => task is { IsCompletedSuccessfully: true, Result: true };

    /// <summary>
    /// Answers exactly once, and never before this call has returned: true when the reward was earned, false when the
    /// advertisement was closed early, failed, or none was ready.
    /// </summary>
    public void ShowRewardAd(Action<bool> callback) => Answer(callback).Unwatched();

    async Task Answer(Action<bool> callback)
    {
        await Task.Yield();
        bool earned = false;
        try
        {
            earned = await Show();
        }
        catch (Exception e)
        {
            log($"The advertisement failed: {e.Message}");
        }
        callback(earned);
    }

    async Task<bool> Show()
    {
        if (showing)
            return false;
        if (!Succeeded(loaded))
        {
            Events.ShowGameTipsByID.Send(NoneReadyTip);
            if (Succeeded(started))
                Prepare().Unwatched();
            return false;
        }
        showing = true;
        try
        {
            return await Provider.Show();
        }
        finally
        {
            showing = false;
            Prepare().Unwatched();
        }
    }

    public void log(string message)
    {
        LogBd.AppendLine(message);
        Log.Info(message);
    }
}
