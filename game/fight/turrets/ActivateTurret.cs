namespace Vornic;

/// <summary>Activates a turret when the hero has stood in the circle long enough. While he is outside, the progress decreases.</summary>
public sealed class ActivateTurret : BaseActiveRange
{
    // Set by the template
    /// <summary>The ring shown while the hero is outside, and the one shown while he is inside.</summary>
    public Node m_OpenRange = null!,
        m_GreenRange = null!;
    public HoldProgress m_Progress = null!;

    float m_CurTime;
    int m_Symbole;

    protected override void OnTriggerEnter(Collider other) => Cross(other, inward: true);

    protected override void OnTriggerExit(Collider other) => Cross(other, inward: false);

    void Cross(Collider other, bool inward)
    {
        if (m_Active || other.Tag != GameConstVal.MainRoleTag)
            return;
        m_Symbole = inward ? 1 : -1;
        (m_OpenRange.Active, m_GreenRange.Active) = (!inward, inward);
    }

    protected override void OnUpdate()
    {
        if (m_Active)
            return;
        m_CurTime = MathF.Max(m_CurTime + BaseScene.GetDtTime() * m_Symbole, 0);
        if (m_CurTime >= ActiveTime)
            Wake();
        else if (m_CurTime > 0)
            m_Progress.Show(m_CurTime / ActiveTime);
        else
            m_Progress.Hide();
    }

    void Wake()
    {
        m_Collider2D.Enabled = Enabled = false;
        Node.GetAbove<S_FireTurret>()!.StartBorn();
        SetActiveTrue();
        m_Progress.Hide();
        m_OpenRange.Active = m_GreenRange.Active = false;
    }
}
