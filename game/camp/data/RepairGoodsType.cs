namespace Vornic;

/// <summary>The buildings that wear out.</summary>
public enum RepairGoodsType
{
    None,
    Slider,
    BoneFire,
    Cook,
    Movie,
}
