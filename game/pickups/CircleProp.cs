namespace Vornic;

/// <summary>A pickup surrounded by a circle in which the hero has to stay for some time. It doesn't move with the street.</summary>
public abstract class CircleProp : BaseProp
{
    public const string Yellow = "Yellow",
        White = "White";

    public float m_RecueTime = 3;
    public FightNpcPlayer.FightDropNPC m_Npc = FightNpcPlayer.FightDropNPC.Npc_boy;
    protected Node m_CircleEffect = null!;
    protected bool m_StartRecue;
    bool m_HasRescue;
    float m_CurTime;

    public string GetItemName() => $"{m_Npc}";

    protected override void OnCreate() => AdapterName(GetItemName());

    protected override void OnStart() => m_CircleEffect = ResManager.Instance.LoadGameObject(EffectConfig.NpcRecycleEffect, Node);

    protected override void OnTriggerEnter(Collider other)
    {
        if (!m_HasRescue && IsHeroOrCarrier(other))
            SetInside(true);
    }

    // The progress isn't interrupted by a vehicle that leaves the circle.
    protected override void OnTriggerExit(Collider other)
    {
        if (other.Tag == GameConstVal.DamageRangeTag)
            SetInside(false);
    }

    void SetInside(bool inside)
    {
        m_StartRecue = inside;
        m_CircleEffect.Find(Yellow)!.Active = inside;
        m_CircleEffect.Find(White)!.Active = !inside;
    }

    protected override void OnUpdate()
    {
        if (m_HasRescue)
            return;
        m_CurTime = MathF.Max(m_CurTime + BaseScene.GetDtTime() * (m_StartRecue ? 1 : -1), 0);
        m_HasRescue = m_CurTime > m_RecueTime;
        ShowProgress(m_HasRescue ? 1 : m_CurTime / m_RecueTime);
        if (m_HasRescue)
            Completed();
    }

    protected abstract void ShowProgress(float part);
    protected abstract void Completed();
}
