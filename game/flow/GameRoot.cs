namespace Vornic;

/// <summary>The root of all that outlives scenes. It starts the game.</summary>
public sealed class GameRoot : Component
{
    public bool m_LocalDebug;

    /// <summary>Stops after the logo, for trying things out.</summary>
    public static bool LocalDebug;

    /// <summary>The settings hide a way to the developer panel.</summary>
    public static bool Developer;

    protected override void OnCreate()
    {
        LocalDebug = m_LocalDebug;
        Scenes.Keep(Node);
    }

    protected override void OnStart()
    {
        initHelper();
        GameLogger.Log("LoadSceneAsync ===> scene_home");
        if (LocalDebug)
            GameManager.Instance.LoadPanel();
        Begin().Unwatched();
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
