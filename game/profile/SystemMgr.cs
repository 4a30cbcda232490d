namespace Vornic.DataMgr;

/// <summary>The player's profile: all managers of saved data.</summary>
public class SystemMgr
{
    /// <summary>The player's profile that is in use.</summary>
    [field: OutlivesHost]
    public static SystemMgr Current { get; private set; } = null!;

    public WeaponMgr m_WeaponMgr;
    public BaseAttrMgr m_AttrMgr;
    public PassMgr m_PassMgr;
    public MiscMgr m_MiscMgr;
    public SkillMgr m_SkillMgr;
    public QuestMgr m_QuestMgr;
    public NewbieGuideMgr m_NewbieGuideMgr;
    public NpcMgr m_NpcMgr;
    public CampGuidMgr m_CampGuidMgr;
    public CampNpcBehaviorMgr m_CampNpcBhvrMgr;
    public CampResDropMgr m_CampDropMgr;

    /// <summary>The days on which <see cref="AfterInit"/> last ran.</summary>
    (double, double) m_Days;

    static (double, double) Today => (Calendar.Today, Calendar.GameDay);

    /// <summary>True when a new day has begun since <see cref="AfterInit"/> last ran.</summary>
    public bool IsNewDay => m_Days != Today;

    // The managers' order doesn't matter here, because reading or deleting saved data doesn't involve other managers.
    readonly DataMgr[] all;

    public SystemMgr()
    {
        Current = this;
        Saves.Begin();
        all =
        [
            m_WeaponMgr = new(),
            m_AttrMgr = new(),
            m_PassMgr = new(),
            m_QuestMgr = new(),
            m_MiscMgr = new(),
            m_SkillMgr = new(),
            m_NewbieGuideMgr = new(),
            m_NpcMgr = new(),
            m_CampGuidMgr = new(),
            m_CampNpcBhvrMgr = new(),
            m_CampDropMgr = new(),
        ];
    }

    /// <summary>
    /// Updates everything that changes with a start of the game or a new day. Called after the logo, and again when a day begins while the game
    /// runs.
    /// </summary>
    public void AfterInit(bool remoteSave = true)
    {
        m_Days = Today;
        // The order matters: quests are reset first, before other managers report progress to them.
        m_QuestMgr.AfterInit();
        m_MiscMgr.AfterInit(); // counts the day of login
        m_AttrMgr.AfterInit();
        m_WeaponMgr.AfterInit();
        m_SkillMgr.AfterInit();
        m_PassMgr.AfterInit(); // may add survivors to the camp
        m_NpcMgr.AfterInit();
        m_CampGuidMgr.AfterInit();
        m_CampNpcBhvrMgr.AfterInit();
        m_CampDropMgr.AfterInit(m_NpcMgr);
        m_PassMgr.PayAward(); // the last run may have ended before paying it
    }

    /// <summary>Adds time to what depends on the time played and not on the device's clock: the reward boxes and the camp's clock.</summary>
    public void CountPlayTime(double seconds)
    {
        m_MiscMgr.m_Data.fallBoxOnLineTime += seconds * 1000;
        m_CampNpcBhvrMgr.m_Data.OnLineTime += seconds * 1000;
    }

    /// <summary>Saves the play time. CountPlayTime doesn't, since it is called in every frame.</summary>
    public void SavePlayTime()
    {
        m_MiscMgr.SaveData();
        m_CampNpcBhvrMgr.SaveData();
    }

    /// <summary>Reads all saved data again.</summary>
    public void ResetData() => Array.ForEach(all, record => record.OnInit());

    /// <summary>Deletes the player's progress.</summary>
    public void ClearData() => Array.ForEach(all, record => record.ClearData());

    [Kept]
    public WeaponMgr GetWeaponMgr() => m_WeaponMgr;

    [Kept]
    public BaseAttrMgr GetBaseAttrMgr() => m_AttrMgr;

    [Kept]
    public PassMgr GetPassMgr() => m_PassMgr;

    [Kept]
    public MiscMgr GetMiscMgr() => m_MiscMgr;

    [Kept]
    public SkillMgr GetSkillMgr() => m_SkillMgr;

    [Kept]
    public QuestMgr GetQuestMgr() => m_QuestMgr;

    [Kept]
    public NewbieGuideMgr GetNewbieGuideMgr() => m_NewbieGuideMgr;

    [Kept]
    public NpcMgr GetNpcMgr() => m_NpcMgr;

    [Kept]
    public CampGuidMgr GetCampGuidMgr() => m_CampGuidMgr;

    [Kept]
    public CampNpcBehaviorMgr GetCampNpcBehaviorMgr() => m_CampNpcBhvrMgr;

    [Kept]
    public CampResDropMgr GetCampResDropMgr() => m_CampDropMgr;
}
