namespace Vornic;

/// <summary>A pickup that contains an additional pet for a limited time.</summary>
public sealed class PetProp : TimedProp
{
    public float EffectTime = 5;
    public GameWeapon m_PetName = GameWeapon.Maniac;

    protected override bool CanTake(Player player) => !player.m_PetMgr.IsBought;

    protected override void Grant(Player player)
    {
        player.ChangePet($"{m_PetName}", EffectTime, DamageCoefficient);
        Events.AddFightUICountItem.Send("Pet", $"{m_PetName}", EffectTime);
    }
}
