namespace Vornic;

/// <summary>A vehicle that the hero can get into. Its effects are child nodes instead of templates.</summary>
public sealed class CarProp : TimedProp
{
    /// <summary>The item whose icon the vehicle's countdown shows.</summary>
    public string ItemName = "Carrier";

    /// <summary>The template of the vehicle.</summary>
    public Node MCarNode = null!;
    public float MoveSpeed = 10,
        EffectTime = 5;

    public override string CountdownItem => ItemName;

    protected override void OnStart()
    {
        (m_Appear, m_Disappear) = (Appear, Disappear);
        Show(taken: false);
    }

    // In a vehicle he couldn't use a gun that he has bought, and its time would run out.
    protected override bool CanTake(Player player) => !player.m_WeaponMgr.IsBought;

    protected override void Grant(Player player)
    {
        player.SetCarrier(MCarNode.Copy(), EffectTime, MoveSpeed, DamageCoefficient);
        Events.AddFightUICountItem.Send("Carrier", ItemName, EffectTime);
    }
}
