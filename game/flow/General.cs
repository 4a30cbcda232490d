/*
 * Fills static fields through which other code reaches the managers and nodes without a reference
 * to this component. OnCreate finds the fixed nodes below this node's parent, and OnStart then
 * sets up the screen and adManager. When the host ends, the handler from the static constructor
 * sets the fields to null again.
 */
namespace Vornic;

/// <summary>Static access to the managers and to the fixed nodes of the start scene.</summary>
public sealed class General : Component
{
    public const string BULLET_LAYER = "BulletNode";
    public const string ROLE_LAYER = "RoleNode";
    public const string CAMERA_PATH = "CameraNode/ShakeNode/CameraCtrlNode";
    public const string UICAMERA_PATH = "CameraNode/UICamera";
    public const string LIGHT_PATH = "DireLight";

    public static Mgrs mg = null!;
    public static EventManager eventMgr = null!;
    public static Node gameRoot = null!;
    public static Camera uiCamera = null!;
    public static Sun gameLight = null!;

    /// <summary>The parent node of the hero, monsters and pets.</summary>
    public static Node roleLayer = null!;
    public static CameraFollow autoCameraHelper = null!;
    public static MoveToBoss camerMoveToBossHelper = null!;

    /// <summary>The parent node of bullets and pooled effects.</summary>
    public static Node bulletLayer = null!;
    public static AdManager adManager = null!;

    /// <summary>
    /// Static fields outlive the host, so without this a later start in the same process would find
    /// the nodes of the earlier one.
    /// </summary>
    static General() =>
        Host.Ended += static () =>
        {
            (mg, eventMgr, adManager) = (null!, null!, null!);
            (gameRoot, roleLayer, bulletLayer) = (null!, null!, null!);
            (uiCamera, gameLight, autoCameraHelper, camerMoveToBossHelper) = (null!, null!, null!, null!);
        };

    protected override void OnCreate()
    {
        eventMgr = new();
        // Has to be set before the first call of Fixed, which searches below it.
        gameRoot = Node.Parent!;
        mg = Node.Add<Mgrs>();
        uiCamera = Fixed(UICAMERA_PATH).Get<Camera>()!;
        gameLight = Fixed(LIGHT_PATH).Get<Sun>()!;
        autoCameraHelper = Fixed(CAMERA_PATH).Get<CameraFollow>()!;
        roleLayer = Fixed(ROLE_LAYER);
        camerMoveToBossHelper = autoCameraHelper.Node.GetBelow<MoveToBoss>(includeInactive: true)!;
        bulletLayer = Fixed(BULLET_LAYER);
    }

    static Node Fixed(string path) => gameRoot.Find(path) ?? throw new InvalidOperationException($"The start scene has no '{path}'.");

    protected override void OnStart()
    {
        ScreenAdapter.Init();
        InitAdsManager();
    }

    /// <summary>
    /// Can be called again: a living adManager is kept, and only a missing or destroyed one is
    /// replaced.
    /// </summary>
    public void InitAdsManager()
    {
        if (!adManager.IsAlive())
            adManager = Node.Add<AdManager>();
    }

    public static void Log(string text) => Engine.Log.Info(text);

    /// <summary>Destroys all bullets and effects by replacing their parent node.</summary>
    public static void DestroyBulletNode()
    {
        // Bullets and effects go with their parent. The field then gets a new, empty node of the
        // same name, so code has to read it again instead of keeping the old one.
        bulletLayer.Destroy();
        bulletLayer = new(BULLET_LAYER, gameRoot);
    }
}
