namespace Vornic;

public static class Game
{
    const string StartScene = "Scenes/Start";

    /// <summary>Begins the game in the running host, with or without a window. The content has to be registered.</summary>
    public static void Start()
    {
        Layers.Apply();
        BaseScene.TimeScale = 1;
        var template = Templates.Find(StartScene) ?? throw new InvalidOperationException($"There is no template '{StartScene}'.");
        template.Copy().Name = "GameRoot";
    }
}
