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
    CampViewBack? m_CloseUp;

    void BindSights()
    {
        Eye(m_WarmEye, "WarmNode");
        Eye(m_TaletellingEye, "TaletellingNode");
        Eye(m_MovieEye, "MovieNode");
        Eye(m_SliderEye, "SliderNode");
        Eye(m_CookEye, "CookNode");
        Eye(m_DanceEye, "DanceNode");
        Repair(m_RepariBonFire, "BonFireNode", Wndid.CampRepairFireUI);
        Repair(m_RepariMovie, "MovieNode", Wndid.CampRepairMovieUI);
        Repair(m_RepariSlider, "SliderNode", Wndid.CampRepairSlideUI);
        Repair(m_RepairCook, "CookNode", Wndid.CampRepairCookUI);

        void Eye(Button button, string point)
        {
            Follow(button.Node, InScene("FightNode/EyeUiNode/" + point));
            button.AddClick(() => BeginCloseUp(InScene("FightNode/EyeNode/" + point).Get<BaseEyeAct>()!));
        }

        void Repair(Button button, string point, string window)
        {
            Follow(button.Node, InScene("FightNode/RepairNode/" + point));
            button.AddClick(() => UIManager.Instance.Show(window));
        }
    }

    public void SetEyeNodeState(bool shown) => m_EyeNode.Active = shown;

    void BeginCloseUp(BaseEyeAct act)
    {
        m_CloseUp = ResManager.Instance.LoadGameObject(Wndid.CampViewBack, m_CampViewNode).Get<CampViewBack>()!;
        m_CloseUp.SetEyeAct(act, this);
        SetEyeNodeState(false);
    }

    void EndCloseUp()
    {
        if (m_CloseUp.IsAlive())
            m_CloseUp.Close();
    }

    void CheckClick()
    {
        if (Input.Touches is not [{ Phase: TouchPhase.Began } touch, ..] || GetFirstUIElement(touch.Place) != null)
            return;
        // The drop that this finger has just taken is no longer there to stop it.
        if (m_RedHeartPickRecord.JustPicked)
            return;
        if (TapBall.Under(touch.Place, m_FightNode) is not { } hit)
            return;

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
        Widgets.Under(screen, uiRaycastResultCache);
        return uiRaycastResultCache.FirstOrDefault();
    }

    /// <summary>What a survivor with a post opens, once the introduction has come to it.</summary>
    static Action? PostOf(string survivor) =>
        survivor switch
        {
            GameConstVal.Npc_drstrange when Steps.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep) => OpenWeaponRaiseUi,
            GameConstVal.Npc_OldWoman when Steps.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep) => OpenCampTaskDetails,
            RecyclerId when Steps.GetStepFinished(CampNpcBehaviorMgr.RichGuidStep) => OpenMatBg,
            _ => null,
        };
}
