/*
 * Keeps the camp's drops as plain data, which CampResDropMgr loads as its record or creates empty.
 */
namespace Vornic;

/// <summary>What lies about in the camp.</summary>
public class CampDropDTO
{
    public List<CampResDTO> DropRes = [];
    public double lastFreshTime,
        lastDropResAdShowTime;
    public int dropResAdWatchTimes;
}

public class CampResDTO
{
    public int itemId;

    /// <summary>One of <see cref="CampDropPoint"/>.</summary>
    public int dropPoint;

    public CampResDTO() { }

    public CampResDTO(int itemId, int dropPoint)
    {
        this.itemId = itemId;
        this.dropPoint = dropPoint;
    }
}

/// <summary>
/// CampResDTO keeps the bare number (Warm is 2, Cook 7), so a member inserted before Npc would
/// shift saved drops.
/// </summary>
public enum CampDropPoint
{
    None,
    Ad,
    Warm,
    Taletelling,
    Dance,
    Movie,
    Slider,
    Cook,
    Npc = 1001,
}
