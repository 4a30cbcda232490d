namespace Vornic;

public enum AdKind
{
    Rewarded,
    Interstitial,
    Banner,
}

/// <summary>What the provider says was earned. The game only logs it.</summary>
public sealed record AdReward(double Amount, string Type);

/// <summary>Where advertisements come from. It holds one of each kind; what fails, throws.</summary>
public interface IAdProvider
{
    /// <param name="testDevices">These get no real advertisements.</param>
    Task<bool> Start(IReadOnlyList<string> testDevices);

    /// <summary>Gets one ready to be shown, in place of the one that is held. A banner shows as soon as it is loaded.</summary>
    Task Load(AdKind kind, string unitId);

    /// <summary>Shows the one that is ready over the whole screen. Null when it was closed before its end.</summary>
    Task<AdReward?> Show(AdKind kind, Action clicked);
}
