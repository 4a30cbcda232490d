namespace Vornic;

/// <summary>What lies about in the camp. Times are milliseconds.</summary>
public class CampDropDTO
{
    public List<CampResDTO> DropRes = [];
    public double lastFreshTime,
        lastDropResAdShowTime;
    public int dropResAdWatchTimes;

    public void AddDropRes(CampResDTO drop) => DropRes.Add(drop);

    public bool PickUpRes(CampResDTO drop) => DropRes.Remove(drop);
}
