namespace Vornic.DataMgr;

/// <summary>Hero level, currencies and energy.</summary>
public class BaseAttrMgr : BaseDataMgr<AttrDTO>
{
    /// <summary>Set when the level has risen. The main menu announces the level and resets this.</summary>
    public bool LvUp { get; set; }

    public BaseAttrMgr() => OnInit();

    public override void OnInit()
    {
        Init("attr");
        if (m_Data == null)
            SetData(new());
    }

    protected override void Mend(AttrDTO record)
    {
        Mending.Within(ref record.level, 1, LastLevel);
        Mending.Within(ref record.energy, 0);
        Mending.Moment(ref record.lastEnergyTime);
    }

    public void AfterInit() => FreshEnergy();

    public int GetLevel() => m_Data.level;

    public static int LastLevel => TemplateHelper.HeroDataConfig.items[^1].level;

    public double GetExp() => m_Data.exp;

    public double GetGold() => m_Data.gold;

    public double GetDiamond() => m_Data.diamond;

    public double GetMDT() => m_Data.MDT;

    public double GetHeart() => m_Data.redHeart;

    public double GetEnergy() => m_Data.energy;

    [Kept]
    public double GetLastEnergyTime() => m_Data.lastEnergyTime;

    // Sets a currency without saving or sending an event.
    public void SetGold(double value) => m_Data.gold = value;

    public void SetDiamond(double value) => m_Data.diamond = value;

    public void SetMDT(double value) => m_Data.MDT = value;

    public void SetHeart(double value) => m_Data.redHeart = value;

    [Kept]
    public void SetExp(double value) => m_Data.exp = value;

    public void SetEnergy(double value) => m_Data.energy = (int)value;

    public void SetLastEnergyTime(double value) => m_Data.lastEnergyTime = value;

    // ---- energy ----

    static int Limit => Config.Int(ConfigKey.ENERGY_LIMIT);

    /// <summary>Milliseconds until the next point of energy. The time grows with the present energy.</summary>
    double Interval => (Config.Int(ConfigKey.ENERGY_FRESH_SECONDS) + Config.Int(ConfigKey.ENEGRY_FRESH_PARAMS) * m_Data.energy) * 1000.0;

    /// <summary>Adds the energy for the time that has passed since the last call.</summary>
    public void FreshEnergy()
    {
        double left = Calendar.Since(ref m_Data.lastEnergyTime);
        int before = m_Data.energy,
            limit = Limit;
        while (m_Data.energy < limit && left >= Interval)
        {
            left -= Interval;
            m_Data.energy++;
        }
        m_Data.lastEnergyTime = DateTimeUtil.Now - (m_Data.energy < limit ? left : 0);
        if (m_Data.energy > before)
            Events.EnergyChanged.Send(m_Data.energy);
        SaveData();
    }

    /// <summary>Whole seconds to the next point of energy, -1000 when the limit is reached.</summary>
    public int GetNextFreshTime()
    {
        if (m_Data.energy < Limit && Calendar.Since(ref m_Data.lastEnergyTime) > Interval)
            FreshEnergy();
        return m_Data.energy < Limit ? (int)((Interval - Calendar.Since(ref m_Data.lastEnergyTime)) / 1000) : -1000;
    }

    // ---- level ----

    /// <summary>Sets the hero's experience, and the level that goes with it.</summary>
    public void ResetLevel(double curExp)
    {
        int level = LevelAt(curExp);
        if (level > m_Data.level)
            LvUp = true;
        m_Data.exp = curExp;
        m_Data.level = level;
        SaveData();
        SystemMgr.Current.m_QuestMgr.QuestChange(FilterTypeConstVal.CHAR_LEVEL, 0);
        Events.ExpChanged.Send(curExp, level);
    }

    public static int LevelAt(double exp)
    {
        var levels = TemplateHelper.HeroDataConfig.items;
        return (levels.FirstOrDefault(row => exp < row.expRequire) ?? levels[^1]).level;
    }
}
