/*
 * Gives the hero the pet named by m_PetName for EffectTime, and sends the same name and time to
 * the fight UI, with CountdownItem as the shared key.
 */
namespace Vornic;

/// <summary>A pickup that contains an additional pet for a limited time.</summary>
public sealed class PetProp : TimedProp, ISpawner
{
    public float EffectTime = 5;
    public GameWeapon m_PetName = GameWeapon.Maniac;

    IEnumerable<string> ISpawner.Spawned => [FightPetMgr.PathOf(CountdownItem)];

    public override string CountdownItem => $"{m_PetName}";

    /// <summary>
    /// A bought pet blocks the pickup, so Grant never replaces it.
    /// </summary>
    protected override bool CanTake(Player player) => !player.m_PetMgr.IsBought;

    protected override void Grant(Player player)
    {
        player.ChangePet(CountdownItem, EffectTime, DamageCoefficient);
        Events.AddFightUICountItem.Send("Pet", CountdownItem, EffectTime);
    }
}
