namespace Vornic;

/// <summary>A group of crystals that the hero has to guard.</summary>
public sealed class CrystalCtrl : Component
{
    [NotCopied] public List<BaseCrystal> m_BaseCrystals = [];
    public List<BaseCrystal> GetAllCrystal() => m_BaseCrystals;
}
