namespace Vornic;

/// <summary>Opens the panel of the loading test, if the game was started for it. Called when all assets are open.</summary>
public sealed class GameManager : BaseSingleton<GameManager>
{
    public const string TestPanel = "Assets/GameRes/Test/MyPrefab/AssetLoadTestUI";
    public const string HomeScene = "scene_home";

    public void OnHandleEventMessage(LoadingMessage message)
    {
        if (message is not LoadingMessage.LoadingFinished(var scene))
            return;
        GameLogger.Log($"LoadSceneAsync ===> {scene}");
        if (scene == HomeScene && GameRoot.LocalDebug)
            LoadPanel();
    }

    /// <summary>Opens the panel of the loading test, which stays until the program ends.</summary>
    public void LoadPanel() => Load().LogFailure();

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
