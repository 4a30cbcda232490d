namespace Vornic;

public enum AdKind
{
    Rewarded,
    Interstitial,
    Banner,
}

/// <summary>Where advertisements come from. It holds one of each kind; what fails, throws.</summary>
public interface IAdProvider
{
    /// <param name="testDevices">These get no real advertisements.</param>
    Task<bool> Start(IReadOnlyList<string> testDevices);

    /// <summary>Gets one ready to be shown, in place of the one that is held. A banner shows as soon as it is loaded.</summary>
    Task Load(AdKind kind, string unitId);

    /// <summary>Shows the one that is ready over the whole screen. True when it was watched to its end.</summary>
    Task<bool> Show(AdKind kind);
}
