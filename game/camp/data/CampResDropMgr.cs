namespace Vornic.DataMgr;

/// <summary>The drops that lie at places of the camp until they are picked up, and the billboard, whose advertisements bring more.</summary>
public class CampResDropMgr : BaseDataMgr<CampDropDTO>
{
    /// <summary>The least time between two advertisements.</summary>
    public const int AdPauseSeconds = 360;

    public CampResDropMgr() => OnInit();

    public override void OnInit()
    {
        Init("CampDrop");
        m_Data ??= new();
    }

    protected override void Mend(CampDropDTO record) =>
        record.DropRes.RemoveAll(drop => TemplateHelper.ItemData.Get(drop.itemId) == null || !Enum.IsDefined((CampDropPoint)drop.dropPoint));

    public void AfterInit(NpcMgr npcMgr)
    {
        MergeAdData(npcMgr);
        if (Calendar.DaysSince(ref m_Data.lastFreshTime) > 0)
        {
            m_Data.dropResAdWatchTimes = 0;
            m_Data.lastFreshTime = Calendar.Today;
        }
        SaveData(); // the day may have been corrected
    }

    /// <summary>Moves the billboard's hearts here from <see cref="NpcDTO"/>, where older versions saved them.</summary>
    public bool MergeAdData(NpcMgr npcMgr)
    {
        var old = npcMgr.m_Data;
        if (old.leftAdHeart <= 0)
            return false;
        for (int i = 0; i < old.leftAdHeart; i++)
            m_Data.AddDropRes(new(SpecialItemIdConstVal.RED_HEART, (int)CampDropPoint.Ad));
        old.leftAdHeart = 0;
        m_Data.dropResAdWatchTimes = old.heartAdWatchTimes;
        m_Data.lastDropResAdShowTime = old.lastAdShowTime;
        npcMgr.SaveData();
        return true;
    }

    // ---- drops ----

    /// <summary>The table row for the hero's level, or for the nearest lower level.</summary>
    public CampResDrop_paramsItem GetResDropItem()
    {
        var table = TemplateHelper.CampResDropParamsConfig;
        int level = SystemMgr.Current.m_AttrMgr.GetLevel();
        return table.Get(level) ?? table.items.LastOrDefault(row => row.level < level) ?? table.items[0];
    }

    /// <summary>Draws a drop. Returns the item's id, or -1 for nothing.</summary>
    public static int Draw(CampResDrop_paramsItem row) => Chances.DrawValue(row.fallGroup);

    /// <summary>Draws a drop without placing it: pass it to <see cref="AddCampRes(CampResDTO, bool)"/> for that.</summary>
    public CampResDTO? AddCampRes(CampResDrop_paramsItem row, int dropPoint, bool saveData) => Draw(row) is > 0 and var itemId ? new(itemId, dropPoint) : null;

    public void AddCampRes(CampResDTO drop, bool saveData)
    {
        m_Data.AddDropRes(drop);
        if (saveData)
            SaveData();
    }

    /// <summary>Draws a number of drops and places them.</summary>
    public void Scatter(CampResDrop_paramsItem row, int draws, int dropPoint)
    {
        for (int i = 0; i < draws; i++)
            if (AddCampRes(row, dropPoint, false) is { } drop)
                AddCampRes(drop, false);
        SaveData();
    }

    /// <summary>Picks up a drop. False when it has already been picked up.</summary>
    public bool PickDropRes(CampResDTO drop, bool saveData)
    {
        if (!m_Data.PickUpRes(drop))
            return false;
        if (saveData)
            SaveData();
        return true;
    }

    public List<CampResDTO> GetCampRes() => m_Data.DropRes;

    public int GetCurDropResCount() => m_Data.DropRes.Count;

    // ---- the billboard ----

    /// <summary>Milliseconds since the last advertisement on the billboard.</summary>
    public double GetAdResDropDtTime() => Calendar.Since(ref m_Data.lastDropResAdShowTime);

    public bool GetHasDropResAd() => GetAdResDropDtTime() > AdPauseSeconds * DateTimeUtil.m_Sec_Mills;

    public bool HasAdDropResTimes() => m_Data.dropResAdWatchTimes < Config.Int(ConfigKey.CAMP_ADLOOK_MAXNUM);

    public int GetCampAdDropResWatchTimes() => m_Data.dropResAdWatchTimes;

    public int GetAdDropCount() => (int)(Config.Double(ConfigKey.CAMP_AD_FALL_HEART) * GetResDropItem().adDropTimesParam + .5);

    public void CampResAdComplet()
    {
        m_Data.dropResAdWatchTimes++;
        m_Data.lastDropResAdShowTime = DateTimeUtil.Now;
        Scatter(GetResDropItem(), GetAdDropCount(), (int)CampDropPoint.Ad);
    }
}
