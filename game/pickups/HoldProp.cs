namespace Vornic;

/// <summary>
/// A pickup for an objective, beside which the hero has to stay for some time. When he leaves, the progress decreases at the same rate.
/// </summary>
public abstract class HoldProp : BaseProp
{
    public float m_ActiveTime = 2;
    HoldProgress progress = null!;
    float m_CurTime;
    int m_Symbole;

    public bool HeroInside => m_Symbole > 0;

    protected override void OnStart() => progress = Get<HoldProgress>()!;

    protected override void OnTriggerEnter(Collider other)
    {
        if (IsHeroOrCarrier(other))
            m_Symbole = 1;
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (IsHeroOrCarrier(other))
            m_Symbole = -1;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        m_CurTime = MathF.Max(m_CurTime + BaseScene.GetDtTime() * m_Symbole, 0);
        if (m_CurTime >= m_ActiveTime)
        {
            Get<Collider>()!.Enabled = Enabled = false;
            BroadGainProp();
            Completed();
        }
        else if (m_CurTime > 0)
        {
            if (!progress.IsShown)
                BroadCollectingProp();
            progress.Show(m_CurTime / m_ActiveTime);
        }
        else
            progress.Hide();
    }

    protected abstract void Completed();
}

/// <summary>A device to switch on for an objective. Its node stays, but its children are hidden.</summary>
public sealed class NormalProp : HoldProp
{
    protected override void Completed()
    {
        foreach (var child in Node.Children)
            child.Active = false;
    }
}

/// <summary>An item to collect for an objective.</summary>
public sealed class CollectPropA : HoldProp
{
    protected override void Completed() => Remove();
}
