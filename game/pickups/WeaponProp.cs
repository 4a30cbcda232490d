namespace Vornic;

/// <summary>A pickup that contains a gun for a limited time, either instead of the main one or in addition to it.</summary>
public sealed class WeaponProp : TimedProp, ISpawner
{
    public float EffectTime = 5;
    public GameWeapon m_WamponName = GameWeapon.weapon_firegun;
    public bool SecondWeapon;

    IEnumerable<string> ISpawner.Spawned => [FightWeaponMgr.PathOf(LabelName)];

    public override string CountdownItem => $"{m_WamponName}";
    protected override string LabelName => CountdownItem;

    protected override bool CanTake(Player player) => SecondWeapon || !player.m_WeaponMgr.IsBought;

    protected override void Grant(Player player)
    {
        if (SecondWeapon)
            player.ChangeThirdWeapon(LabelName, EffectTime, DamageCoefficient);
        else
            player.ChangeWeapon(LabelName, EffectTime, DamageCoefficient);
        Events.AddFightUICountItem.Send(SecondWeapon ? "SecondWeapon" : "Weapon", CountdownItem, EffectTime);
    }
}
