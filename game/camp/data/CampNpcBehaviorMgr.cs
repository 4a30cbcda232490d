namespace Vornic.DataMgr;

/// <summary>
/// The camp's clock, which only runs while the game runs, and everything that depends on it: activities, worn-out buildings and attacks. Times
/// are seconds of this clock.
/// </summary>
public partial class CampNpcBehaviorMgr : BaseDataMgr<NPCBhvrDTO>
{
    /// <summary>Steps of the camp's introduction that unlock something.</summary>
    public const int ShelterStep = 1,
        RichGuidStep = 3,
        DrstrangeGuidStep = 4,
        BoneFireStep = 4,
        CampFightStartStep = 4,
        CookStep = 7;
    public const float DayChangeSkyTime = 900,
        OneDayTime = 1800,
        SliderDt = 220;

    [Kept]
    public const float CookHalfDt = 450;
    public const string CookerName = "Npc_cook";
    const double LongestLife = 100 * 365 * DateTimeUtil.m_Day_Mills;

    static CampGuidMgr Steps => SystemMgr.Current.m_CampGuidMgr;
    static NpcMgr Survivors => SystemMgr.Current.m_NpcMgr;
    static CampResDropMgr Drops => SystemMgr.Current.m_CampDropMgr;

    public CampNpcBehaviorMgr() => OnInit();

    public override void OnInit()
    {
        Init("npcBehavior");
        m_Data ??= new();
    }

    // If the clock's value is impossible, the clock and all times measured with it start again.
    protected override void Mend(NPCBhvrDTO record)
    {
        if (record.OnLineTime is >= 0 and < LongestLife)
            return;
        record.OnLineTime = 0;
        record.CampFightTime = -1;
        foreach (var activity in CampActivity.All)
            (activity.Started(record), activity.Settled(record)) = (0, -1);
        foreach (var building in CampBuilding.All)
            building.OkTime(record) = -1;
    }

    public void AfterInit() => CheckoutTime();

    /// <summary>Sets the missing times of unlocked buildings and attacks, and resets the daily counters on a new day.</summary>
    public void CheckoutTime()
    {
        foreach (var activity in CampActivity.All.Where(activity => activity != CampActivity.Cook))
            activity.Started(m_Data) = Math.Min(activity.Started(m_Data), m_Data.OnLineTime / 1000);
        foreach (var building in CampBuilding.All.Where(IsOpen))
        {
            RenewOkTime(building, force: false);
            RenewSettlement(building, force: false);
        }
        if (Steps.GetStepFinished(CampFightStartStep) && m_Data.CampFightTime < 0)
            CalcCampFightTime();
        if (Calendar.GameDaysSince(ref m_Data.LastFreshTime) > 0)
        {
            m_Data.LastFreshTime = Calendar.GameDay;
            m_Data.CampFightTimes = 0;
            foreach (var building in CampBuilding.All)
                building.Repairs(m_Data) = 0;
        }
        SaveData(); // the day may have been corrected
    }

    public bool GetCampSystemOpen() => TemplateHelper.CampStepConfig.Get(0) is { } first && FilterFactory.m_Instance.Filter(first.condition);

    // ---- the clock ----

    /// <summary>The camp's clock: the seconds that were played.</summary>
    public double GetCampCurTime() => m_Data.OnLineTime / 1000;

    /// <summary>Saves the camp's clock.</summary>
    public void FreshNpcBhvrInfo() => AddOnlineTime(0);

    public void AddOnlineTime(double ms)
    {
        m_Data.OnLineTime += ms;
        SaveData();
    }

    /// <summary>Whether it is day or night in the camp, as a value of <see cref="CurTimeEnum"/>.</summary>
    public int GetCurDayTime() => (int)Phase(GetCampCurTime());

    public int GetCurDayTimeByTime(double time) => (int)(time <= 0 ? CurTimeEnum.None : Phase(time));

    // The exact moment of a change still belongs to the half before it.
    static CurTimeEnum Phase(double time) =>
        (int)MathF.Ceiling((float)(time % (2 * OneDayTime) / DayChangeSkyTime)) % 2 == 1 ? CurTimeEnum.DayTime : CurTimeEnum.Night;

    /// <summary>Seconds until daybreak in the camp, or -1 by day.</summary>
    public double GetToLightTime() => GetCurDayTime() == (int)CurTimeEnum.DayTime ? -1 : GetToNextTimeTime();

    /// <summary>Seconds until night falls or day breaks in the camp.</summary>
    public double GetToNextTimeTime() => DayChangeSkyTime - GetCampCurTime() % DayChangeSkyTime;

    public int GetCurDay() => (int)MathF.Ceiling((float)(GetCampCurTime() / OneDayTime));

    /// <summary>The start of the camp's half-day that contains a time.</summary>
    public static double GetLastTime(double time) => (double)MathF.Floor((float)(time / DayChangeSkyTime)) * DayChangeSkyTime;

    /// <summary>The end of the camp's half-day that contains a time.</summary>
    public static double GetNextTime(double time) => (double)MathF.Ceiling((float)(time / DayChangeSkyTime)) * DayChangeSkyTime;

    public static double GetLastDayTime(double time) => MathF.Floor((float)(time / OneDayTime)) * OneDayTime;

    [Kept]
    public static double GetToLastTime(double time) => time - GetLastTime(time);

    /// <summary>A random time some days ahead. The setting holds the least and the largest number of days.</summary>
    double DaysAhead(string key)
    {
        float[] days = Config.Floats(key);
        return GetCampCurTime() + GameRandom.Range(days[0], days[1]) * OneDayTime;
    }
}
