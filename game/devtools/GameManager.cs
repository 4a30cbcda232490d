namespace Vornic;

/// <summary>What a start for trying things out does beside the game's own.</summary>
public sealed class GameManager : BaseSingleton<GameManager>
{
    public const string TestPanel = "Assets/GameRes/Test/MyPrefab/AssetLoadTestUI";

    /// <summary>The panel stays until the program ends.</summary>
    public void LoadPanel() => Load().Unwatched();

    static async Task Load()
    {
        GameLogger.Log("AssetLoadTest LoadPanel Start", (float)Time.Total);
        var panel = await ResManager.Instance.LoadGameObjectAsync(TestPanel);
        GameLogger.Log("AssetLoadTest LoadPanel Finish", (float)Time.Total);
        if (panel == null)
            return;
        panel.SetParent(General.gameRoot);
        (panel.LocalPosition, panel.LocalScale) = (Vector3.Zero, Vector3.One);
    }
}
