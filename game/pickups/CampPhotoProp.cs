namespace Vornic;

/// <summary>A photograph that one of the survivors in the camp is looking for.</summary>
public sealed class CampPhotoProp : ResProp
{
    public FightNpcPlayer.FightDropNPC m_ResProp = FightNpcPlayer.FightDropNPC.photo1;

    protected override string EffectName => "photo";
    protected override bool ShowsCount => false;

    public override string GetItemName() => $"{m_ResProp}";
}
