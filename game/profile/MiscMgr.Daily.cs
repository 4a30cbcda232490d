/*
 * Brings the player's record up to date at the start of a run and closes it at the end. AfterInit
 * stamps the login, lets BeginDay roll the daily counters over, then refreshes quests, language,
 * skins and offers. Its helpers change m_Data without saving and rely on the SaveData at its end.
 * FreshMicInfo measures the run from the login time that AfterInit stored, so AfterInit has to
 * come first.
 */
namespace Vornic.DataMgr;

// What changes when the game starts and when a new day begins. These days begin at midnight; see Calendar.
public partial class MiscMgr
{
    public DateTime GetLastLoginDay() => DateTimeUtil.GetDate(m_Data.lastLoginDay);

    public DateTime GetCreateDate() => DateTimeUtil.GetDate(m_Data.createDate);

    public long GetLastLoginTime() => (long)m_Data.lastLoginTime;

    public int GetSumLoginDayNum() => m_Data.sumLoginDay;

    public int GetContinousLoginDayNum() => m_Data.continuousLoginDay;

    /// <summary>
    /// Stored by BeginDay, so it keeps its value for the whole day, while GetCreateDays is worked
    /// out anew on each call.
    /// </summary>
    public int GetRetainDays() => m_Data.retainDays;

    public int GetCreateDays() => DateTimeUtil.SubDays(Time.Now, GetCreateDate());

    /// <summary>
    /// Counts from the moment of creation, not from midnight.
    /// </summary>
    [Kept]
    public bool IsCreateInDay(int day) => DateTimeUtil.Now < m_Data.createDate + day * DateTimeUtil.m_Day_Mills;

    public double GetLastOffline() => m_Data.lastOffline;

    /// <summary>
    /// Changes the record in memory only; a later SaveData has to store it.
    /// </summary>
    public void SetLastOffline(double mills) => m_Data.lastOffline = mills;

    public void AfterInit()
    {
        double now = DateTimeUtil.Now;
        // If the last run was ended without FreshMicInfo, use its start instead.
        if (m_Data.lastOffline > 0)
            m_Data.lastOffline = Math.Max(m_Data.lastOffline, m_Data.lastLoginTime);
        // Must follow the lines above, which still need the login time of the last run.
        m_Data.lastLoginTime = m_Data.fallBoxFocusTime = now;
        BeginDay();
        // Comes after BeginDay, which zeroes the counter, so the first start of a new day gives 1.
        m_Data.startTimesToday++;
        CheckTimeGift(now);

        var quests = SystemMgr.Current.m_QuestMgr;
        quests.QuestChange(FilterTypeConstVal.SUM_LOGIN_DAY, 0);
        quests.QuestChange(FilterTypeConstVal.CONSTIOUS_LOGIN, 0);
        quests.QuestChange(FilterTypeConstVal.TEMP_CONSTIOUS_LOGIN, 1);

        // Mend clears a language that isn't offered, so that case is also settled here.
        if (string.IsNullOrEmpty(m_Data.language))
            m_Data.language = UiTools.GetLanguage();
        ListSkins();
        GameLogger.Log($"FallBoxFocusTime = {m_Data.fallBoxFocusTime}");
        ChooseLoopOffer();
        SaveData();
    }

    void BeginDay()
    {
        int days = Calendar.DaysSince(ref m_Data.lastLoginDay);
        if (days < 1)
            return;
        m_Data.lastLoginDay = Calendar.Today;
        m_Data.sumLoginDay++;
        // A streak of 4 becomes 5 if the last login was yesterday, but 1 if it was three days ago.
        // sumLoginDay rises by one in both cases.
        m_Data.continuousLoginDay = days == 1 ? m_Data.continuousLoginDay + 1 : 1;
        m_Data.retainDays = GetCreateDays();
        m_Data.AdEnegyTimes = m_Data.AdBoxTimes = m_Data.EveryDayFP = m_Data.VideoMDTDatatTimes = 0;
        // Day 45 of 2024 gives 2024045.
        m_Data.VideoMDTData = Time.Now.Year * 1000 + Time.Now.DayOfYear;
        m_Data.showTimeGiftToday = m_Data.startTimesToday = 0;
    }

    /// <summary>Called when the game closes.</summary>
    public void FreshMicInfo()
    {
        m_Data.lastOffline = DateTimeUtil.Now;
        // Adds the whole run since the login, so call this once per run.
        m_Data.totalOnLineTime += m_Data.lastOffline - m_Data.lastLoginTime;
        SaveData();
    }

    // ---- skins ----

    void ListSkins()
    {
        int first = Config.Int(ConfigKey.DEFAULT_SKIN);
        foreach (var row in TemplateHelper.ItemTypeMapData.GetValueOrDefault(ItemTypeConstVal.SKIN) ?? [])
        {
            // TryAdd leaves skins that are already in the record as they are and lists new ones
            // with a count of 0.
            m_Data.skinMap.TryAdd($"{row.id}", new(row.id, 0, 0));
            if (row.id != first)
                continue;
            m_Data.skinMap[$"{row.id}"].num = 1;
            // 0 stands for no choice; Mend also sets it when the saved id isn't a skin.
            if (m_Data.curSkin == 0)
                m_Data.curSkin = first;
        }
    }

    [Kept]
    public double GetSkinNum() => m_Data.skinMap.Values.Sum(skin => skin.num);

    // ---- offers ----

    // A changed end date in the settings starts the offer again.
    void CheckTimeGift(double now)
    {
        string end = Config.Text(ConfigKey.TIME_GIFT_END_TIME);
        if (m_Data.timeGiftEndTime != end)
            (m_Data.timeGiftEndTime, m_Data.timeGiftStartTime) = (end, now);
        if (Parse.Date(end) < DateTimeUtil.GetDate(m_Data.timeGiftStartTime))
            m_Data.timeGiftStartTime = 0;
    }

    // A new offer is chosen every few days: the next one in the list, or the first after it that can still be bought.
    void ChooseLoopOffer()
    {
        int cycle = Config.Int(ConfigKey.LOOP_LIMIT_ACTIVITY_CYCLE);
        var start = Parse.Date(Config.Text(ConfigKey.LOOP_LIMIT_ACTIVITY_START_TIME));
        int days = DateTimeUtil.SubDays(Time.Now, start);
        // A cycle of zero would break the division below, and negative days mean that the first
        // offer hasn't begun. Otherwise the present offer stays until a full cycle has passed
        // since its start.
        if (cycle <= 0 || days < 0 || Calendar.Since(ref m_Data.loopLimitActivityStartTime) <= cycle * DateTimeUtil.m_Day_Mills)
            return;
        // With a cycle of 3 and 10 days passed, turn is 3 and the offer counts from day 9, not
        // from today, so changes keep to the same rhythm. With four products the search goes
        // through indexes 3, 0, 1, 2.
        int turn = days / cycle;
        m_Data.loopLimitActivityStartTime = DateTimeUtil.GetMills(start.AddDays(cycle * turn));
        var products = Config.Texts(ConfigKey.LOOP_LIMIT_ACTIVITY_PRODUCT);
        for (int i = 0; i < products.Length; i++)
        {
            string product = products[(turn + i) % products.Length];
            if (!CanPurchaseProduct(product))
                continue;
            m_Data.curLoopLimitActivityProduct = product;
            return;
        }
    }

    /// <summary>Whether a product can be bought: a weapon while it isn't owned, others once. The third part of a product's id is its item's id.</summary>
    public bool CanPurchaseProduct(string product)
    {
        GameLogger.Log(product);
        // The id needs at least three parts separated by dots, and the third must name an item in
        // the table, or this throws.
        int item = Parse.Int(product.Split('.')[2]);
        // A weapon is judged by the number owned now, other items by the recorded purchases, where
        // a missing entry counts as 0.
        return ItemTypeConstVal.isWeapon(TemplateHelper.ItemData.Get(item)!.showtype)
            ? GameItemFactory.GetInstance().GetItem(item) == 0
            : m_Data.purchaseTimesDic.GetValueOrDefault(product) == 0;
    }

    /// <summary>
    /// The key names a setting whose text is the product's id.
    /// </summary>
    public bool NotHaveShowTimeGift(string key) => CanPurchaseProduct(Config.Text(key));

    [Kept]
    public bool IsShowTimeGift(double mls, string key) => mls > 0 && NotHaveShowTimeGift(key);
}
