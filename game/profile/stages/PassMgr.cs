using Vornic.Util;

namespace Vornic.DataMgr;

/// <summary>
/// The player's progress through the stages. A stage's id is its line × 100000 + its number. Line 1 holds the normal stages, line 5 the hard
/// ones.
/// </summary>
public partial class PassMgr : BaseDataMgr<PassDTO>
{
    const int LineSize = 100000,
        NormalLine = 1,
        HardLine = 5;
    static QuestMgr Quests => SystemMgr.Current.m_QuestMgr;
    static PassItem? PassUnderWay => General.mg.CurScene?.GetPassData();

    // How often the last stage was entered. The saved counter is already reset when that stage has been won.
    int m_PassEnterTimes;

    public PassMgr() => OnInit();

    public override void OnInit()
    {
        Init("pass");
        if (m_Data == null)
            SetData(new());
        m_PassEnterTimes = m_Data!.enterTimes;
    }

    protected override void Mend(PassDTO record)
    {
        bool hasHardLine = TemplateHelper.m_MinHardId <= TemplateHelper.m_MaxHardId;
        Mending.Within(ref record.curPassId, TemplateHelper.m_MinNormalId, TemplateHelper.m_MaxNormalId);
        if (hasHardLine)
            Mending.Within(ref record.curHardPassId, TemplateHelper.m_MinHardId, TemplateHelper.m_MaxHardId);
        if (record.mainSceneType != HardLine || !hasHardLine)
            record.mainSceneType = NormalLine;
        record.branchPass.RemoveAll(mission => GetPassItemById(mission) == null);
        Mending.Within(ref record.challengePassIndex, -1);
        Mending.Day(ref record.LastFreshTime);
        Mending.Moment(ref record.recordTime);
        record.unpaidAward?.Mend();
    }

    public void AfterInit()
    {
        Quests.QuestChange(FilterTypeConstVal.PASS_ID, 0);
        RepairBranches();
        if (Calendar.GameDaysSince(ref m_Data.LastFreshTime) > 0)
        {
            m_Data.LastFreshTime = Calendar.GameDay;
            m_Data.enterCarPassTimes = m_Data.chllengeTimes = 0;
        }
        MakeUpForBranches();
        SaveData(); // the day may have been corrected
    }

    // ---- stages ----

    bool IsNormal => m_Data.mainSceneType == NormalLine;

    /// <summary>The line that the stage map shows: 1 for normal, 5 for hard.</summary>
    public int MainPassType
    {
        get => m_Data.mainSceneType;
        set
        {
            m_Data.mainSceneType = value;
            SaveData();
        }
    }

    public PassItem? GetPassItemById(int id) => TemplateHelper.PassData.Get(id);

    public int GetCurPassId() => m_Data.curPassId;

    public int GetCurHardPassId() => m_Data.curHardPassId;

    public int GetCurPassTypeId() => IsNormal ? m_Data.curPassId : m_Data.curHardPassId;

    public int GetPassSerial() => m_Data.curPassId % LineSize;

    public PassItem? GetCurNormalPassItem() => GetPassItemById(m_Data.curPassId);

    public PassItem? GetCurHardPassItem() => GetPassItemById(m_Data.curHardPassId);

    public PassItem? GetCurPassItem() => GetPassItemById(GetCurPassTypeId());

    public PassItem? GetPreNormalPassItem() => GetPassItemById(m_Data.curPassId - 1);

    [Kept]
    public PassItem? GetPreHardPassItem() => GetPassItemById(m_Data.curHardPassId - 1);

    public PassItem? GetPrePassItem() => GetPassItemById(GetCurPassTypeId() - 1);

    public PassItem? GetNextPassItem() => GetPassItemById(m_Data.curPassId + 1);

    public PassItem? GetNextHardPassItem() => GetPassItemById(m_Data.curHardPassId + 1);

    public PassItem? GetPassItem() => GetCurPassItem() ?? GetPrePassItem();

    public int GetMinPassId() => IsNormal ? TemplateHelper.m_MinNormalId : TemplateHelper.m_MinHardId;

    public int GetMaxPassId() => IsNormal ? TemplateHelper.m_MaxNormalId : TemplateHelper.m_MaxHardId;

    /// <summary>The ids of each chapter's last stage.</summary>
    public List<int> GetPassStep() => IsNormal ? TemplateHelper.PassStep : TemplateHelper.HardPassStep;

    /// <summary>The index of the present chapter.</summary>
    public int GetUserStep() => IsNormal ? GetUserNormalStep() : GetUserHardStep();

    public int GetUserNormalStep() => StepOf(m_Data.curPassId, TemplateHelper.PassStep);

    public int GetUserHardStep() => StepOf(m_Data.curHardPassId, TemplateHelper.HardPassStep);

    static int StepOf(int passId, List<int> chapterEnds) => Math.Max(0, chapterEnds.FindIndex(last => passId <= last));

    public void SetCurPassId(int passId)
    {
        m_Data.curPassId = passId;
        m_Data.enterTimes = 0;
        SaveData();
        Quests.QuestChange(FilterTypeConstVal.PASS_ID, 0);
    }

    public void SetCurHardPassId(int passId)
    {
        m_Data.curHardPassId = passId;
        SaveData();
    }

    /// <summary>True when the last stage of the line has been won. False again when an update adds stages.</summary>
    public bool GetHasPassedMaxPass() => StillLast(ref m_Data.passMaxPass, m_Data.curPassId, TemplateHelper.m_MaxNormalId);

    public bool GetHasPassedHardMaxPass() => StillLast(ref m_Data.passMaxHardPass, m_Data.curHardPassId, TemplateHelper.m_MaxHardId);

    bool StillLast(ref bool passed, int current, int last)
    {
        if (!passed || current == last)
            return passed;
        passed = false;
        SaveData();
        return false;
    }

    public bool ShowTankUiState()
    {
        if (!m_Data.passMaxPass || m_Data.hasOpenTankUi)
            return false;
        m_Data.hasOpenTankUi = true;
        SaveData();
        UIManager.Instance.Show(Wndid.ThanksUI);
        return true;
    }

    // ---- fights ----

    public void GameSucess(int passId, int reviveTimes, int duration)
    {
        if (PassUnderWay is { } row && row.passType != (int)PassType.CarPass)
            m_Data.CurFightResult = 1;
        bool changed = GameWinForBranchInfo(passId) | GameWinForChallenge(passId) | ApproachBranch();
        if (passId == m_Data.curPassId)
        {
            ELKLogMgr.m_Instance.SendELKLog4Pass(ELKLogMgr.PASS_SUCCESS, reviveTimes, duration);
            int next = Next(passId);
            m_Data.passMaxPass = next == passId;
            if (!m_Data.passMaxPass)
                m_Data.hasOpenTankUi = false;
            SetCurPassId(next);
        }
        else if (passId == m_Data.curHardPassId)
        {
            int next = Next(passId);
            m_Data.passMaxHardPass = next == passId;
            SetCurHardPassId(next);
        }
        else if (DropStaleFlags() | changed)
            SaveData();
    }

    public void GameLose(int passId, int reviveTimes, int duration)
    {
        var row = PassUnderWay;
        if (row?.passType == (int)PassType.CampPass)
            SystemMgr.Current.m_CampNpcBhvrMgr.SetCampBuildActive(0);
        if (row != null && row.passType != (int)PassType.CarPass)
            m_Data.CurFightResult = 0;
        GameLoseForChallenge(passId);
        ApproachBranch();
        DropStaleFlags();
        SaveData();
        if (passId == m_Data.curPassId)
            ELKLogMgr.m_Instance.SendELKLog4Pass(ELKLogMgr.PASS_FAIL, reviveTimes, duration);
    }

    /// <summary>Saves a reward until it is paid by <see cref="PayAward"/>. It replaces an earlier one.</summary>
    public void OweAward(FightAward award)
    {
        m_Data.unpaidAward = award;
        SaveData();
    }

    public void PayAward()
    {
        if (m_Data.unpaidAward is not { } award)
            return;
        m_Data.unpaidAward = null;
        award.Pay();
        SaveData();
    }

    /// <summary>The id of the next stage, or the same one at the end of the line.</summary>
    int Next(int passId) => GetPassItemById(passId)?.nextID is { } next && GetPassItemById(next) != null ? next : passId;

    // Resets the flags for a won last stage if an update has added stages.
    bool DropStaleFlags()
    {
        bool normal = m_Data.passMaxPass && GetNextPassItem() != null,
            hard = m_Data.passMaxHardPass && GetNextHardPassItem() != null;
        if (normal)
            m_Data.passMaxPass = false;
        if (hard)
            m_Data.passMaxHardPass = false;
        return normal || hard;
    }

    /// <summary>1 when the last fight was won, 0 when it was lost. Vehicle missions don't count.</summary>
    public int GetCufFightResult() => m_Data.CurFightResult;

    public void EnterPass()
    {
        m_PassEnterTimes = ++m_Data.enterTimes;
        SaveData();
    }

    public int GetCurEnterTimes() => m_Data.enterTimes;

    public int GetPassEnterTimes() => m_Data.enterTimes > 0 ? m_Data.enterTimes : m_PassEnterTimes;

    public void PassTimesChange(int passId)
    {
        m_Data.passTimesDic[$"{passId}"] = GetPassTimes(passId) + 1;
        SaveData();
    }

    public int GetPassTimes(int passId) => m_Data.passTimesDic.GetValueOrDefault($"{passId}");

    public void HardPassChange(int passId, bool isSuccess)
    {
        if (!m_Data.hardPassDic.TryGetValue($"{passId}", out var times))
            m_Data.hardPassDic[$"{passId}"] = times = new(passId);
        times.totalTimes++;
        if (isSuccess)
            times.successTimes++;
        SaveData();
    }

    [Kept]
    public int GetHardPassTimes(int passId) => m_Data.hardPassDic.GetValueOrDefault($"{passId}")?.totalTimes ?? 0;

    public int GetHardPassSuccessTimes(int passId) => m_Data.hardPassDic.GetValueOrDefault($"{passId}")?.successTimes ?? 0;

    /// <summary>Whether a stage has junk piles: only the first time that it is played.</summary>
    public bool CheckCanDropGarbage(PassItem passItem) =>
        passItem.id == m_Data.curPassId
            ? m_Data.MaxDropGargabeNormalPassId < passItem.id
            : passItem.id == m_Data.curHardPassId && m_Data.MaxDropGargabeHardPassId < passItem.id;

    public void DropGarbage(PassItem passItem)
    {
        if (!CheckCanDropGarbage(passItem))
            return;
        if (passItem.id == m_Data.curPassId)
            m_Data.MaxDropGargabeNormalPassId = passItem.id;
        else
            m_Data.MaxDropGargabeHardPassId = passItem.id;
        SaveData();
    }

    // ---- texts and icons for the menu ----

    /// <summary>The next gun that will be unlocked by this kind of condition.</summary>
    public ItemItem? GetNextGun(float openType) =>
        TemplateHelper.OpenOrderGun.GetValueOrDefault(openType)?.Values.FirstOrDefault(gun => !SystemMgr.Current.m_WeaponMgr.GetWeaponOpenState(gun));

    /// <summary>The increase over a skill's initial value as text. Shares are shown in percent with one decimal.</summary>
    public string GetParamStr(SkillItem m_ShowSkillItem, float param)
    {
        float gain = param - m_ShowSkillItem.init;
        return m_ShowSkillItem.percentage == 1 ? NumberText.Percent(Math.Round((double)(gain * 1000)) / 10) : gain.ToString(NumberText.Format);
    }

    /// <summary>The increase over the initial value of a skill with several values, as text: that of the first, in whole percent.</summary>
    [Kept]
    public string GetParamStr(SkillItem m_ShowSkillItem, float[] param) =>
        m_ShowSkillItem.percentage == 1
            ? NumberText.Percent(Math.Round((double)((param[0] - m_ShowSkillItem.init) * 100)))
            : GetParamStr(m_ShowSkillItem, param[0]);
}
