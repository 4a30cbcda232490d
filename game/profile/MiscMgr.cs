/*
 * Holds the saved MiscDTO record and passes its fields to the rest of the game. The constructor
 * runs OnInit, which asks for the record named "misc" and falls back to a new one with default
 * values. Mend brings a record into the ranges that the other methods count on. The property
 * setters go through Set, whereas methods such as AfterInit and AddDialogue change m_Data directly
 * and then call SaveData.
 */
namespace Vornic.DataMgr;

/// <summary>Everything about the player that has no manager of its own: login days, daily counters, language, skins, dialogues and offers.</summary>
public partial class MiscMgr : BaseDataMgr<MiscDTO>
{
    /// <summary>1 after the player has deleted his progress. Nothing is then saved when the game closes.</summary>
    public int m_DeleteData;

    public MiscMgr() => OnInit();

    public override void OnInit()
    {
        // The name identifies the saved record, so changing it would lose touch with existing
        // saves.
        Init("misc");
        if (m_Data == null)
            SetData(new());
    }

    /// <summary>
    /// Works on the record it is given, not on m_Data. Values that can't be kept are set to ones
    /// that later code replaces or treats as empty.
    /// </summary>
    protected override void Mend(MiscDTO record)
    {
        Mending.Day(ref record.lastLoginDay);
        Mending.Moment(ref record.createDate);
        Mending.Moment(ref record.lastLoginTime);
        Mending.Moment(ref record.lastOffline);
        Mending.Moment(ref record.LastAdEnegyMills);
        Mending.Moment(ref record.LastAdBoxMills);
        Mending.Moment(ref record.LastVideoMDTDataMills);
        Mending.Moment(ref record.timeGiftStartTime);
        Mending.Moment(ref record.loopLimitActivityStartTime);
        // Negative play time would delay the next reward box beyond its normal wait.
        record.fallBoxOnLineTime = Math.Max(0, record.fallBoxOnLineTime);
        // Reward boxes are counted as day × 100000 + number. With days from 1 up, the initial 0 in
        // getTimesEachDay belongs to no login day.
        Mending.Within(ref record.sumLoginDay, 1);
        Mending.Within(ref record.VideoMDTDatatTimes, 0);
        // -1 means that no box is waiting; other values are indexes into the weights, so four
        // weights allow -1 to 3.
        Mending.Within(ref record.fallBoxType, -1, Config.Ints(ConfigKey.FALL_BOX_TYPE_WEIGHT).Length - 1);
        // The upper limit is the level in the last row, or 1 if the table is empty.
        Mending.Within(ref record.rescueLv, 1, TemplateHelper.CampSkillConfig.items.LastOrDefault()?.level ?? 1);
        // Drops dialogues that no longer have a row in the table.
        record.Dialogues.RemoveAll(id => TemplateHelper.DialogueConfig.Get(id) == null);
        // An unknown id gives null here and is reset too. ListSkins then puts the default skin in
        // place of 0.
        if (TemplateHelper.ItemData.Get(record.curSkin)?.showtype != ItemTypeConstVal.SKIN)
            record.curSkin = 0;
        // AfterInit fills a null language from UiTools.GetLanguage.
        if (!LanguageConfigUI.Languages.Any(language => language.Code == record.language))
            record.language = null;
    }

    [Kept]
    public int VideoMDTData
    {
        get => m_Data.VideoMDTData;
        set => Set(ref m_Data.VideoMDTData, value);
    }
    /// <summary>
    /// BeginDay sets this to 0 on each new login day.
    /// </summary>
    public int VideoMDTDatatTimes
    {
        get => m_Data.VideoMDTDatatTimes;
        set => Set(ref m_Data.VideoMDTDatatTimes, value);
    }
    /// <summary>
    /// Unlike VideoMDTDatatTimes, this isn't touched by BeginDay.
    /// </summary>
    public int VideoMDTDataGift
    {
        get => m_Data.VideoMDTDataGift;
        set => Set(ref m_Data.VideoMDTDataGift, value);
    }
    public double LastVideoMDTDataMills
    {
        get => m_Data.LastVideoMDTDataMills;
        set => Set(ref m_Data.LastVideoMDTDataMills, value);
    }
    public int FirstMain
    {
        get => m_Data.firstMain;
        set => Set(ref m_Data.firstMain, value);
    }
    /// <summary>
    /// Starts at 0 each new login day, whereas lastAdEnegyMills carries over.
    /// </summary>
    public int adEnegyTimes
    {
        get => m_Data.AdEnegyTimes;
        set => Set(ref m_Data.AdEnegyTimes, value);
    }
    public double lastAdEnegyMills
    {
        get => m_Data.LastAdEnegyMills;
        set => Set(ref m_Data.LastAdEnegyMills, value);
    }
    /// <summary>
    /// Also zeroed by BeginDay, while lastAdBoxMills is kept.
    /// </summary>
    public int adBoxTimes
    {
        get => m_Data.AdBoxTimes;
        set => Set(ref m_Data.AdBoxTimes, value);
    }
    public double lastAdBoxMills
    {
        get => m_Data.LastAdBoxMills;
        set => Set(ref m_Data.LastAdBoxMills, value);
    }

    [Kept]
    public int EveryDayFP
    {
        get => m_Data.EveryDayFP;
        set => Set(ref m_Data.EveryDayFP, value);
    }
    /// <summary>
    /// BeginDay resets EveryDayFP but not this one.
    /// </summary>
    public int FirstPurchase
    {
        get => m_Data.FirstPurchase;
        set => Set(ref m_Data.FirstPurchase, value);
    }

    /// <summary>
    /// The getter hands out the stored dictionary itself, so entries changed through it alter the
    /// record without passing through Set.
    /// </summary>
    [Kept]
    public Dictionary<string, int> OrderDic
    {
        get => m_Data.orderDic;
        set => Set(ref m_Data.orderDic, value);
    }

    [Kept]
    public double SumPurchase
    {
        get => m_Data.sumPurchase;
        set => Set(ref m_Data.sumPurchase, value);
    }

    [Kept]
    public int SumPurchaseTimes
    {
        get => m_Data.sumPurchaseTimes;
        set => Set(ref m_Data.sumPurchaseTimes, value);
    }

    [Kept]
    public int SumAdTimes
    {
        get => m_Data.sumAdTimes;
        set => Set(ref m_Data.sumAdTimes, value);
    }

    [Kept]
    public int ShowTimeGiftToday
    {
        get => m_Data.showTimeGiftToday;
        set => Set(ref m_Data.showTimeGiftToday, value);
    }

    /// <summary>
    /// Keyed by the product's full id. CanPurchaseProduct reads it for everything except weapons.
    /// </summary>
    [Kept]
    public Dictionary<string, int> PurchaseTimesDic
    {
        get => m_Data.purchaseTimesDic;
        set => Set(ref m_Data.purchaseTimesDic, value);
    }
    public string? Language
    {
        get => m_Data.language;
        set => Set(ref m_Data.language, value);
    }

    /// <summary>
    /// AfterInit raises this by one at each start, after BeginDay may have zeroed it.
    /// </summary>
    [Kept]
    public int StartTimesToday
    {
        get => m_Data.startTimesToday;
        set => Set(ref m_Data.startTimesToday, value);
    }

    /// <summary>
    /// CheckTimeGift compares this with the setting at each start; any difference restarts the
    /// gift.
    /// </summary>
    [Kept]
    public string? TimeGiftEndTime
    {
        get => m_Data.timeGiftEndTime;
        set => Set(ref m_Data.timeGiftEndTime, value);
    }
    /// <summary>
    /// CheckTimeGift sets this to 0 when the end date lies before the start.
    /// </summary>
    public double TimeGiftStartTime
    {
        get => m_Data.timeGiftStartTime;
        set => Set(ref m_Data.timeGiftStartTime, value);
    }
    /// <summary>
    /// This is the stored list itself. AddDialogue and RemoveDialogue change it and save.
    /// </summary>
    public List<int> Dialogues
    {
        get => m_Data.Dialogues;
        set => Set(ref m_Data.Dialogues, value);
    }
    public int Rescue
    {
        get => m_Data.rescue;
        set => Set(ref m_Data.rescue, value);
    }
    public int Fireworks
    {
        get => m_Data.fireworks;
        set => Set(ref m_Data.fireworks, value);
    }
    /// <summary>
    /// CanRescueLevelUp looks up the table row with this level to find the cost of the next step.
    /// </summary>
    public int RescueLv
    {
        get => m_Data.rescueLv;
        set => Set(ref m_Data.rescueLv, value);
    }
    public int RescueBuyTimes
    {
        get => m_Data.rescueBuyTimes;
        set => Set(ref m_Data.rescueBuyTimes, value);
    }

    /// <summary>When the rescue squad was last called for free, on the camp's clock. Setting it resets the number of paid calls.</summary>
    public double RescueSkillTime
    {
        get => m_Data.rescueSkillTime;
        set
        {
            // Cleared before Set runs, so the record already holds 0 paid calls when Set handles
            // the new time.
            m_Data.rescueBuyTimes = 0;
            Set(ref m_Data.rescueSkillTime, value);
        }
    }
    /// <summary>
    /// Keys are item ids as text. ListSkins adds missing skins and sets the default skin's count to
    /// 1.
    /// </summary>
    public Dictionary<string, ItemDTO> SkinMap
    {
        get => m_Data.skinMap;
        set => Set(ref m_Data.skinMap, value);
    }
    public int CurSkin
    {
        get => m_Data.curSkin;
        set => Set(ref m_Data.curSkin, value);
    }
    /// <summary>
    /// HaveFallBox draws a kind only while this is -1 and stores it here, so asking again gives the
    /// same box until FreshOnLineTime resets it.
    /// </summary>
    public int FallBoxType
    {
        get => m_Data.fallBoxType;
        set => Set(ref m_Data.fallBoxType, value);
    }
    /// <summary>
    /// In milliseconds, while the setting it is compared with is in seconds: 600 there needs 600000
    /// here.
    /// </summary>
    public double FallBoxOnLineTime
    {
        get => m_Data.fallBoxOnLineTime;
        set => Set(ref m_Data.fallBoxOnLineTime, value);
    }
    /// <summary>
    /// AfterInit sets this to the start of the run.
    /// </summary>
    public double FallBoxFocusTime
    {
        get => m_Data.fallBoxFocusTime;
        set => Set(ref m_Data.fallBoxFocusTime, value);
    }
    public string? CurLoopLimitActivityProduct
    {
        get => m_Data.curLoopLimitActivityProduct;
        set => Set(ref m_Data.curLoopLimitActivityProduct, value);
    }
    /// <summary>
    /// Holds the beginning of the offer's cycle, which can lie days before the moment it was
    /// chosen.
    /// </summary>
    public double LoopLimitActivityStartTime
    {
        get => m_Data.loopLimitActivityStartTime;
        set => Set(ref m_Data.loopLimitActivityStartTime, value);
    }
}
