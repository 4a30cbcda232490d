namespace Vornic;

/// <summary>The root node of everything that is kept across scenes. It starts the game.</summary>
[OutlivesHost]
public sealed class GameRoot : Component
{
    public bool m_LocalDebug;

    /// <summary>Whether the start ends after the logo, for tests.</summary>
    public static bool LocalDebug;

    /// <summary>Whether the developer panel can be opened from the settings.</summary>
    public static bool Developer;

    protected override void OnCreate()
    {
        LocalDebug = m_LocalDebug;
        GameLogger.Log($"资源系统运行模式：{Package.PlayMode}");
        Scenes.KeepAcrossScenes(Node);
    }

    protected override void OnStart()
    {
        initHelper();
        OpenPackage();
        Begin().LogFailure();
    }

    static void OpenPackage()
    {
        Package.MessageSent += GameManager.Instance.OnHandleEventMessage;
        GameLogger.Log("GameRoot：加载更新页面");
        GameLogger.Log("GameRoot：开始更新流程");
        Package.Open(GameConst.DefaultPackage);
        GameLogger.Log("GameRoot：设置默认的资源包");
        Package.SendMessage(new LoadingMessage.LoadingFinished(GameManager.HomeScene));
    }

    void initHelper()
    {
        Node.Add<AndroidKeyHelper>();
        GameConstVal.LasserMask = Layers.Mask(
            GameConstVal.StaticMapLayer,
            GameConstVal.MonsterLayer,
            GameConstVal.CrossMonsterLayer,
            GameConstVal.FlyMonsterLayer,
            GameConstVal.BossLayer
        );
    }

    static async Task Begin()
    {
        try
        {
            await General.mg.Run();
        }
        catch (Exception e)
        {
            StartFailure.Show(e);
            throw;
        }
    }
}
