/*
 * Turns touches into actions in the camp. FindScene calls BindSights once the scene's controller
 * node is set, and each button then follows an anchor in the 3D scene: eye buttons load a
 * close-up, repair buttons open a window. Touches that land on no widget are handled by
 * CheckClick, which OnUpdate runs each frame and which picks a figure by its TapBall. Leave calls
 * EndCloseUp to close a close-up that is still alive.
 */
namespace Vornic;

// Taps into the scene, the buttons of worn-out buildings, and the close-ups.
public sealed partial class CampsiteUI
{
    public Node m_EyeNode = null!,
        m_CampViewNode = null!;
    public Button m_WarmEye = null!,
        m_TaletellingEye = null!,
        m_MovieEye = null!,
        m_SliderEye = null!,
        m_CookEye = null!,
        m_DanceEye = null!;
    public Button m_RepariBonFire = null!,
        m_RepariMovie = null!,
        m_RepariSlider = null!,
        m_RepairCook = null!;

    readonly List<Node> uiRaycastResultCache = [];
    /// <summary>
    /// Keeps its reference after the view has closed, so test it with IsAlive.
    /// </summary>
    CampViewBack? m_CloseUp;

    void BindSights()
    {
        Float(m_WarmEye, "EyeUiNode/WarmNode", OnWarmEye);
        Float(m_TaletellingEye, "EyeUiNode/TaletellingNode", OnTaletellingEye);
        Float(m_MovieEye, "EyeUiNode/MovieNode", OnMovieEye);
        Float(m_SliderEye, "EyeUiNode/SliderNode", OnSliderEye);
        Float(m_CookEye, "EyeUiNode/CookNode", OnCookEye);
        Float(m_DanceEye, "EyeUiNode/DanceNode", OnDanceEye);
        Float(m_RepariBonFire, "RepairNode/BonFireNode", OnRepairBonFire);
        Float(m_RepariMovie, "RepairNode/MovieNode", OnRepairMovie);
        Float(m_RepariSlider, "RepairNode/SliderNode", OnRepairSlider);
        Float(m_RepairCook, "RepairNode/CookNode", OnRepairCook);

        // InScene throws when the anchor is missing, so renaming a node in the scene breaks the
        // binding of the whole page.
        void Float(Button button, string anchor, Action click)
        {
            Follow(button.Node, InScene("FightNode/" + anchor));
            button.AddClickListener(click);
        }
    }

    void OnWarmEye() => BeginCloseUp("WarmNode");

    void OnTaletellingEye() => BeginCloseUp("TaletellingNode");

    void OnMovieEye() => BeginCloseUp("MovieNode");

    void OnSliderEye() => BeginCloseUp("SliderNode");

    void OnCookEye() => BeginCloseUp("CookNode");

    void OnDanceEye() => BeginCloseUp("DanceNode");

    static void OnRepairBonFire() => UIManager.Instance.Show(Wndid.CampRepairFireUI);

    static void OnRepairMovie() => UIManager.Instance.Show(Wndid.CampRepairMovieUI);

    static void OnRepairSlider() => UIManager.Instance.Show(Wndid.CampRepairSlideUI);

    static void OnRepairCook() => UIManager.Instance.Show(Wndid.CampRepairCookUI);

    public void SetEyeNodeState(bool shown) => m_EyeNode.Active = shown;

    /// <summary>
    /// The point names a child of FightNode/EyeNode, whose BaseEyeAct is handed to the newly loaded
    /// view.
    /// </summary>
    void BeginCloseUp(string point)
    {
        m_CloseUp = ResManager.Instance.LoadGameObject(Wndid.CampViewBack, m_CampViewNode).Get<CampViewBack>()!;
        m_CloseUp.SetEyeAct(InScene("FightNode/EyeNode/" + point).Get<BaseEyeAct>()!, this);
        SetEyeNodeState(false);
    }

    void EndCloseUp()
    {
        if (m_CloseUp.IsAlive())
            m_CloseUp.Close();
    }

    void CheckClick()
    {
        // Reacts only in the frame in which the first touch begins: while one finger is held, a
        // second one does nothing.
        if (Input.Touches is not [{ Phase: TouchPhase.Began } touch, ..] || GetFirstUIElement(touch.Position) != null)
            return;
        // This touch has just picked up a drop, whose icon is gone and no longer catches the touch.
        if (m_RedHeartPickRecord.JustPicked)
            return;
        if (TapBall.Under(touch.Position, m_FightNode) is not { } hit)
            return;

        // The guard is told by tag, survivors with a post by node name. Where PostOf gives null,
        // as for the recycler before RichGuidStep is finished, the tap goes to the NpcBehavior
        // found from the hit node instead.
        if (hit.Tag == GameConstVal.MainRoleTag)
        {
            if (m_GuardRewardNodeComp.IsAlive())
                m_GuardRewardNodeComp.AddReward();
        }
        else if (PostOf(hit.Name) is { } open)
            open();
        else
            hit.GetAbove<NpcBehavior>()?.RespondClick();
    }

    Node? GetFirstUIElement(Vector2 screen)
    {
        Widgets.HitTest(screen, uiRaycastResultCache);
        return uiRaycastResultCache.FirstOrDefault();
    }

    /// <summary>The window that a survivor with a post opens, once the introduction has unlocked it.</summary>
    static Action? PostOf(string survivor) =>
        survivor switch
        {
            GameConstVal.Npc_drstrange when Steps.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep) => OpenWeaponRaiseUi,
            GameConstVal.Npc_OldWoman when Steps.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep) => OpenCampTaskDetails,
            RecyclerId when Steps.GetStepFinished(CampNpcBehaviorMgr.RichGuidStep) => OpenMatBg,
            _ => null,
        };
}
