namespace Vornic.DataMgr;

/// <summary>The camp's clock, which goes on only while the game runs, and the state of its shelter.</summary>
public class CampNpcBehaviorMgr : BaseDataMgr<NPCBhvrDTO>
{
    /// <summary>Steps of the camp's introduction that open something.</summary>
    public const int RichGuidStep = 3,
        DrstrangeGuidStep = 4;

    /// <summary>Seconds of a day in the camp.</summary>
    public const float OneDayTime = 1800;

    // From when on the time of this run isn't in the record yet.
    double m_LastLoginTime;

    public CampNpcBehaviorMgr() => OnInit();

    public override void OnInit()
    {
        Init("npcBehavior");
        m_Data ??= new();
        m_LastLoginTime = DateTimeUtil.Now;
    }

    /// <summary>Seconds.</summary>
    public double GetCampCurTime() => (m_Data.OnLineTime + DateTimeUtil.Now - m_LastLoginTime) / 1000;

    /// <summary>Adds the time of this run to the record.</summary>
    public void FreshNpcBhvrInfo()
    {
        m_Data.OnLineTime = GetCampCurTime() * 1000;
        m_LastLoginTime = DateTimeUtil.Now;
        SaveData();
    }

    public void AddOnlineTime(double ms)
    {
        m_Data.OnLineTime += ms;
        FreshNpcBhvrInfo();
    }

    public bool GetCampSystemOpen() => TemplateHelper.CampStepConfig.Get(0) is { } first && FilterFactory.m_Instance.Filter(first.condition);

    /// <summary>1 intact, 0 ruined.</summary>
    public void SetCampBuildActive(int state)
    {
        m_Data.CampBuildState = state;
        SaveData();
    }

    // ---- attacks on the camp ----

    /// <summary>Sets when the next one may come.</summary>
    public void CalcCampFightTimeAndSaveData()
    {
        var days = Config.Floats(ConfigKey.CAMP_PROTECTPASSTIME);
        m_Data.CampFightTime = GetCampCurTime() + Chance.Range(days[0], days[1]) * OneDayTime;
        SaveData();
    }

    /// <summary>Offers to defend the camp when an attack is due.</summary>
    public bool ShowCampFightUI()
    {
        var steps = SystemMgr.Current.m_CampGuidMgr;
        if (
            !steps.GetStepFinished(DrstrangeGuidStep)
            || UIManager.Instance.CheckPanelExit(Wndid.ConfirmCampFightUI)
            || !General.mg.CheckCanOpenAutoUI()
            || steps.GetCurGuidStep() >= 0
            || m_Data.CampFightTimes >= Config.Int(ConfigKey.CAMP_PROTECTDAYLIMITTIME)
            || GetCampCurTime() <= m_Data.CampFightTime
        )
            return false;
        m_Data.CampFightTimes++;
        SaveData();
        UIManager.Instance.Show(Wndid.ConfirmCampFightUI);
        return true;
    }
}
