namespace Vornic;

/// <summary>Base class for singletons. The instance is created on first use.</summary>
public abstract class BaseSingleton<T>
    where T : new()
{
    public static T Instance { get; } = new();
}
