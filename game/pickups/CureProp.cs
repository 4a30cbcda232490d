namespace Vornic;

/// <summary>A heart. It can only be taken if the hero has lost one.</summary>
public class CureProp : TimedProp
{
    protected virtual float Hearts => 1;
    public override bool CarrierTakesIt => true;

    protected override bool CanTake(Player player) => player.m_PlayerData.CheckCanAddHp();

    protected override void Grant(Player player) => player.m_PlayerData.AddHp(Hearts);
}

/// <summary>A first-aid kit, which restores all hearts.</summary>
public sealed class MedicalKitProp : CureProp
{
    protected override float Hearts => 100;
}
