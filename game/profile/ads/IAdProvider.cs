namespace Vornic;

public enum AdKind
{
    Rewarded,
    Interstitial,
    Banner,
}

/// <summary>The reward that the provider reports. The game only logs it.</summary>
public sealed record AdReward(double Amount, string Type);

/// <summary>A source of advertisements. It holds one of each kind. Its methods throw if they fail.</summary>
public interface IAdProvider
{
    /// <param name="testDevices">Ids of devices that only get test advertisements.</param>
    Task<bool> Start(IReadOnlyList<string> testDevices);

    /// <summary>Loads an advertisement, which replaces the one that is held. A banner is shown as soon as it is loaded.</summary>
    Task Load(AdKind kind, string unitId);

    /// <summary>Shows the loaded advertisement on the whole screen. Returns null if the player closed it early.</summary>
    Task<AdReward?> Show(AdKind kind, Action clicked);
}
