/*
 * Answers calls on the campsite window without touching a scene: refreshes, building and
 * animations have empty bodies, and queries return simple values.
 */
namespace Vornic;

// What the camp's records ask of its scene, until the scene is there.
public partial class CampsiteUI
{
    public static CampsiteUI? Shown => UIManager.Instance.GetOpenPanelCompent<CampsiteUI>(Wndid.CampsiteUI);

    /// <summary>
    /// The window's own node, so a position read from it is the window's.
    /// </summary>
    public Node m_OldWamonIcon => Node;

    public void FreshNodeInfo() { }

    public void BuildMovie(int plotId) { }

    public void BuildSlider(int plotId) { }

    public void BuildRobotArm(int plotId) { }

    public void FreshAllNpcTaskState() { }

    public void FreshNpcDropRes(float startDelay, float endDelay) { }

    public void PlayNPCheerAnim(float time) { }

    /// <summary>
    /// The zero vector.
    /// </summary>
    public Vector3 GetOldWomanTaskNodeUiPos() => default;

    /// <summary>
    /// A new object on each call, so nothing is shared between callers.
    /// </summary>
    public CampNpcBhvrRewardCheck GetHeartRewardTools() => new();
}

public class CampNpcBhvrRewardCheck
{
    public void FreshCampDropRes(bool newNeedDelay) { }
}

public abstract class CampNewGuidBase : Component
{
    public static void Begin(int step) { }
}
