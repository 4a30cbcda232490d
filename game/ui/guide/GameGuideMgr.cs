namespace Vornic;

/// <summary>
/// Shows the tutorial's hand: the button it points at is moved above a dimmed screen. Nothing is shown while another window covers the menu; when
/// that closes, the buttons report to the tutorial again.
/// </summary>
public sealed class GameGuideMgr
{
    const float ClosingTipSeconds = 2;

    Node? m_CurTsf,
        m_CurTsfOriParent,
        m_GuideTsf,
        m_TipTsf;
    int m_BtnIndex;

    /// <summary>The button's place in its own parent, which may have another size when it comes back.</summary>
    (Vector2 Size, Vector2 Offset) m_OriPos;

    /// <summary>Whether the tutorial is shown: only if this is above 0. It is 1 minus the number of windows that cover the menu.</summary>
    int m_Active = 1;

    static Node Top => UIManager.Instance.m_TopCanvasTsf;

    public GameGuideMgr()
    {
        Events.AddGameGuideUi.Listen(ShowHandGuide);
        Events.rmGameGuideUi.Listen(RmHandGuide);
        Events.AddGuidePlotUi.Listen(ShowTip);
        Events.RmGuidePlotUi.Listen(RmTip);
        Events.HideGameGuideAD.Listen(HideGameGuideAD);
        Events.AddGameGuideUi.Keep();
        Events.rmGameGuideUi.Keep();
        Events.AddGuidePlotUi.Keep();
        Events.RmGuidePlotUi.Keep();
        Events.HideGameGuideAD.Keep();
    }

    public bool IsHaveGuide() => m_CurTsf != null;

    public bool PointsAt(Node button) => m_CurTsf == button;

    public void ClearAll()
    {
        if (m_CurTsf != null)
            RmHandGuide(m_CurTsf);
        RmTip();
    }

    // ---- hand ----

    void ShowHandGuide(Node target)
    {
        if (m_Active <= 0 || !target.IsAlive() || !target.ActiveInScene)
            return;
        if (m_CurTsf != null)
            RmHandGuide(m_CurTsf);
        (m_CurTsf, m_CurTsfOriParent, m_BtnIndex, m_OriPos) = (target, target.Parent, target.Index, (target.Area!.Size, target.Area.Offset));
        m_GuideTsf = ResManager.Instance.LoadGameObject("Prefabs/UI/NGhandUI", Top);
        m_GuideTsf.Index = 0;
        m_GuideTsf.Get<NGhandUI>()!.SetBtnTsf(target, m_CurTsfOriParent);
    }

    internal void RmHandGuide(Node target)
    {
        if (m_CurTsf == null || m_CurTsf != target)
            return;
        if (m_CurTsf.IsAlive() && m_CurTsfOriParent.IsAlive())
        {
            m_CurTsf.SetParent(m_CurTsfOriParent);
            m_CurTsf.Index = m_BtnIndex;
            (m_CurTsf.Area!.Size, m_CurTsf.Area.Offset) = m_OriPos;
        }
        m_GuideTsf?.Destroy();
        m_CurTsf = m_CurTsfOriParent = m_GuideTsf = null;
    }

    // ---- text ----

    void ShowTip(int id, float y, bool rm, bool addMask)
    {
        if (m_Active <= 0)
            return;
        RmTip();
        m_TipTsf = ResManager.Instance.LoadGameObject("Prefabs/UI/NGPlotUI", Top);
        m_TipTsf.LocalPosition += new Vector3(0, y, 0);
        var plot = m_TipTsf.Get<NGPlotUI>()!;
        plot.ShowText(id);
        if (addMask)
            General.mg.gGameCtrl.AddGlobalTouchMask(plot); // the mask ends when the text is removed
        if (rm)
            m_TipTsf.After(ClosingTipSeconds, Clock.Game, RmTip);
    }

    void RmTip()
    {
        m_TipTsf?.Destroy();
        m_TipTsf = null;
    }

    void HideGameGuideAD(bool closed)
    {
        m_Active += closed ? 1 : -1;
        if (m_Active > 0)
            Events.CheckGameGuide.Send();
        else
            ClearAll();
    }
}
