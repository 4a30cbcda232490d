namespace Vornic;

/// <summary>Where advertisements come from.</summary>
public interface IAdProvider
{
    Task<bool> Start();

    /// <summary>Gets one ready to be shown.</summary>
    Task<bool> Load(string unitId);

    /// <summary>Shows the one that is ready. True when it was watched to its end.</summary>
    Task<bool> Show();
}
