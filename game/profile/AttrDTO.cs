namespace Vornic;

/// <summary>The saved data of <see cref="DataMgr.BaseAttrMgr"/>: level, currencies and energy.</summary>
public class AttrDTO
{
    public int level = 1;

    /// <summary>The hero's total experience, not that of the present level.</summary>
    public double exp,
        gold,
        diamond;
    public int energy = Config.Int(ConfigKey.INITIAL_ENERGY);

    /// <summary>The time from which the next point of energy is counted.</summary>
    public double lastEnergyTime;
    public double MDT,
        redHeart;
}
