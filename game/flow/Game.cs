namespace Vornic;

public static class Game
{
    const string StartScene = "Scenes/Start";

    /// <summary>Starts the game in the running host, with or without a window. The content has to be registered before.</summary>
    /// <param name="developer">Whether the developer panel can be opened.</param>
    /// <param name="localDebug">Stops after the logo and shows the test window for loading assets.</param>
    public static void Start(bool developer = false, bool localDebug = false)
    {
        Layers.Apply();
        var template = Templates.Find(StartScene) ?? throw new InvalidOperationException($"There is no template '{StartScene}'.");
        template.Copy().Name = "GameRoot";
        GameRoot.Developer = developer;
        GameRoot.LocalDebug |= localDebug;
    }
}
