namespace Vornic.Content;

/// <summary>Everything that the rules load by name.</summary>
public static class GameContent
{
    static readonly Lazy<bool> registered = new(RegisterAll);

    /// <summary>Registers all assets. Only the first call does anything. A name that is taken twice throws.</summary>
    public static void Register() => _ = registered.Value;

    static bool RegisterAll()
    {
        var here = typeof(GameContent).Assembly;
        Templates.RegisterAll(here);
        Sprites.RegisterAll(here);
        Models.RegisterAll(here);
        ClipSet.RegisterAll(here);
        ParticleEffect.RegisterAll(here);
        Floor.RegisterAll(here);
        Sounds.RegisterAll(here);
        foreach (var (method, _) in AttributedMethods.Find<RegistersAttribute>(here))
            method.CreateDelegate<Action>()();
        return true;
    }
}

/// <summary>Marks a static method that registers many assets in a loop. It runs once, after all assets that are marked one by one.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class RegistersAttribute : Attribute;
