namespace Vornic;

/// <summary>A photograph that somebody in the camp misses.</summary>
public sealed class CampPhotoProp : ResProp
{
    public FightNpcPlayer.FightDropNPC m_ResProp = FightNpcPlayer.FightDropNPC.photo1;

    protected override string EffectName => "photo";
    protected override bool ShowsCount => false;

    public override string GetItemName() => $"{m_ResProp}";
}
