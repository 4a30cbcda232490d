namespace Vornic;

/// <summary>One object of its kind, made when it is first asked for.</summary>
public abstract class BaseSingleton<T>
    where T : new()
{
    public static T Instance { get; } = new();
}
