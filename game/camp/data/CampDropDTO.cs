namespace Vornic;

/// <summary>The saved data of <see cref="DataMgr.CampResDropMgr"/>. Times are milliseconds since 1970.</summary>
public class CampDropDTO
{
    public List<CampResDTO> DropRes = [];
    public double lastFreshTime,
        lastDropResAdShowTime;
    public int dropResAdWatchTimes;

    public void AddDropRes(CampResDTO drop) => DropRes.Add(drop);

    public bool PickUpRes(CampResDTO drop) => DropRes.Remove(drop);
}
