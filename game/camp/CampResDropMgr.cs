namespace Vornic.DataMgr;

/// <summary>What lies about in the camp, waiting to be picked up.</summary>
public class CampResDropMgr : BaseDataMgr<CampDropDTO>
{
    public CampResDropMgr() => OnInit();

    public override void OnInit()
    {
        Init("CampDrop");
        m_Data ??= new();
    }

    public int GetCurDropResCount() => m_Data.DropRes.Count;
}
