namespace Vornic;

/// <summary>Level, currencies and energy.</summary>
public class AttrDTO
{
    public int level = 1;

    /// <summary>Collected since the start, not since the last level.</summary>
    public double exp,
        gold,
        diamond;
    public int energy = Config.Int(ConfigKey.INITIAL_ENERGY);

    /// <summary>When the point of energy under way began to grow.</summary>
    public double lastEnergyTime;
    public double MDT,
        redHeart;
}
