namespace Vornic.DataMgr;

// Gifts and notices that the main menu and the camp show now and then.
public partial class MiscMgr
{
    public void AddDialogue(int id)
    {
        m_Data.Dialogues.Add(id);
        SaveData();
    }

    public void RemoveDialogue(int index)
    {
        m_Data.Dialogues.RemoveAt(index);
        SaveData();
    }

    public bool GetIsFirstOpenCampUi() => !m_Data.HasOpendCampUi;

    /// <summary>Whether the camp has been opened before. False on the first visit only.</summary>
    public bool GetAndResetHasOpenCampState()
    {
        if (m_Data.HasOpendCampUi)
            return true;
        m_Data.HasOpendCampUi = true;
        SaveData();
        return false;
    }

    public bool CanRescueLevelUp()
    {
        var levels = TemplateHelper.CampSkillConfig.items;
        int camp = SystemMgr.Current.m_NpcMgr.CalCampLevel();
        return levels.LastOrDefault(row => row.level == RescueLv) is { } now
            && levels.Any(row => row.level > RescueLv && row.unLockCampLevel <= camp)
            && GameItemFactory.GetInstance().GetItem(now.costNum[0]) >= now.costNum[1];
    }

    // ---- boxes as a reward for time spent in the game ----

    const int BoxDay = 100000;

    /// <summary>The kind of the reward box that is ready, or -1.</summary>
    public int HaveFallBox()
    {
        if (FallBoxType == -1 && CheckHasOnlineReward())
            FallBoxType = DrawBox();
        return FallBoxType;
    }

    static int DrawBox()
    {
        var weights = Config.Ints(ConfigKey.FALL_BOX_TYPE_WEIGHT);
        if (!SystemMgr.Current.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.RichGuidStep))
            weights[^1] = 0;
        int draw = GameRandom.Range(0, weights.Sum());
        for (int i = 0; i < weights.Length; draw -= weights[i++])
            if (draw < weights[i])
                return i;
        return -1;
    }

    public bool CheckHasOnlineReward()
    {
        if (m_Data.fallBoxOnLineTime < Config.Double(ConfigKey.FALL_BOX_DUR) * 1000)
            return false;
        return m_Data.getTimesEachDay / BoxDay != m_Data.sumLoginDay || m_Data.getTimesEachDay % BoxDay < Config.Int(ConfigKey.FALL_BOX_MAX);
    }

    /// <summary>Called when the reward box has been taken. The time for the next one starts.</summary>
    public void FreshOnLineTime()
    {
        bool sameDay = m_Data.getTimesEachDay / BoxDay == m_Data.sumLoginDay;
        m_Data.getTimesEachDay = sameDay ? m_Data.getTimesEachDay + 1 : m_Data.sumLoginDay * BoxDay + 1;
        m_Data.fallBoxOnLineTime = 0;
        FallBoxType = -1;
    }

    // ---- notices shown once ----

    public bool Show1VersionUi()
    {
        if (Config.Int(ConfigKey.EDITION_SHOWNUM) != 1 || m_Data.foreceShowGameVersion > 0)
            return false;
        m_Data.foreceShowGameVersion = 1;
        SaveData();
        UIManager.Instance.Show(Wndid.Foreshow);
        return true;
    }

    public bool GetIsUpVersion() => m_Data.gameVersion < Config.Int(ConfigKey.EDITION_NUM);

    public void SaveCurVersion()
    {
        if (!GetIsUpVersion())
            return;
        m_Data.gameVersion = Config.Int(ConfigKey.EDITION_NUM);
        SaveData();
    }

    /// <summary>Offers a gift to players who were already far when it was added to the game. Returns whether its window has opened.</summary>
    public bool OpenOldPlayerReward()
    {
        if (m_Data.OldPlayerIndex >= 0)
            return false;
        bool due = SystemMgr.Current.m_PassMgr.GetCurPassId() >= 100080;
        if (due)
            UIManager.Instance.Show(Wndid.OldPlayer);
        else
            SetOldPlayerReceived();
        return due;
    }

    public void SetOldPlayerReceived()
    {
        m_Data.OldPlayerIndex = 1;
        SaveData();
    }
}
