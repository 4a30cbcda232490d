namespace Vornic;

/// <summary>Covers the camp's page during a close-up. Its button appears when the camera has arrived, and ends the close-up.</summary>
public sealed class CampViewBack : UIView
{
    public Button m_Btn2 = null!;

    BaseEyeAct m_BaseEyeAct = null!;
    CampsiteUI m_CampUi = null!;

    protected override void OnCreate() => m_Btn2.AddClickListener(ClickBack);

    public void SetEyeAct(BaseEyeAct act, CampsiteUI camp)
    {
        (m_BaseEyeAct, m_CampUi) = (act, camp);
        m_Btn2.Node.Active = false;
        act.StartAct(1, ToNodeCallBack);
    }

    void ToNodeCallBack() => m_Btn2.Node.Active = true;

    void ClickBack()
    {
        m_Btn2.Node.Active = false;
        m_BaseEyeAct.StartAct(-1, ToCameraCallBack);
    }

    /// <summary>Ends the close-up wherever the camera is.</summary>
    public void Close()
    {
        m_BaseEyeAct.Reset();
        ToCameraCallBack();
    }

    void ToCameraCallBack()
    {
        m_CampUi.SetEyeNodeState(true);
        Node.Destroy();
    }
}
