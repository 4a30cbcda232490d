namespace Vornic;

public static class Game
{
    const string StartScene = "Scenes/Start";

    /// <summary>Begins the game in the running host, with or without a window. The content has to be registered.</summary>
    /// <param name="developer">With the developer panel.</param>
    /// <param name="localDebug">Only as far as the logo, with the test of loading assets over it.</param>
    public static void Start(bool developer = false, bool localDebug = false)
    {
        Layers.Apply();
        BaseScene.TimeScale = 1;
        var template = Templates.Find(StartScene) ?? throw new InvalidOperationException($"There is no template '{StartScene}'.");
        template.Copy().Name = "GameRoot";
        GameRoot.Developer = developer;
        GameRoot.LocalDebug |= localDebug;
    }
}
