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

    /// <summary>The coefficient makes a new gun strong enough. One that the player owns has already grown, and that counts towards it.</summary>
    public float GunPower => MathF.Max(1, DamageCoefficient / (float)SystemMgr.Current.m_WeaponMgr.GetGrowth(LabelName));

    protected override bool CanTake(Player player) => SecondWeapon || !player.m_WeaponMgr.IsBought;

    protected override void Grant(Player player)
    {
        if (SecondWeapon)
            player.ChangeThirdWeapon(LabelName, EffectTime, DamageCoefficient);
        else
            player.ChangeWeapon(LabelName, EffectTime, GunPower);
        Events.AddFightUICountItem.Send(SecondWeapon ? "SecondWeapon" : "Weapon", CountdownItem, EffectTime);
    }
}
