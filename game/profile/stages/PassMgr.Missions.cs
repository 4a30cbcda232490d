namespace Vornic.DataMgr;

// Vehicle missions wait in a pool. It fills over time, or at once as soon as the camp is unlocked.
public partial class PassMgr
{
    static bool IsCampOpen => SystemMgr.Current.m_CampNpcBhvrMgr.GetCampSystemOpen();

    // The chapter of the current normal stage, even while the hard stages are selected: the first hard chapter has no missions.
    SceneItem? Chapter => (GetCurNormalPassItem() ?? GetPreNormalPassItem()) is { } pass ? TemplateHelper.SceneDate.Get(pass.sceneID) : null;

    public int GetLeftEnterCarPassCount() => Math.Max(0, Config.Int(ConfigKey.CARPASS_DAYLIMITTIMES) - m_Data.enterCarPassTimes);

    public int FreshAndGetBranchPassCountByCamp()
    {
        if (!IsCampOpen || GetLeftEnterCarPassCount() == 0 || Chapter is not { } chapter)
            return 0;
        if (chapter.missionWaveRate.Sum() > 0)
            while (m_Data.branchPass.Count < Math.Min(chapter.missionLimit, GetLeftEnterCarPassCount()))
                DrawMission(chapter);
        SaveData();
        return m_Data.branchPass.Count;
    }

    public int FreshAndGetBranchPassCountByMainUi()
    {
        if (IsCampOpen || GetLeftEnterCarPassCount() == 0 || Chapter is not { } chapter)
            return 0;
        double interval = chapter.missionInterval * 1000.0,
            left = m_Data.recordTime > 0 ? Calendar.Since(ref m_Data.recordTime) : 0;
        for (; interval > 0 && left >= interval && m_Data.branchPass.Count < chapter.missionLimit; left -= interval)
            DrawMission(chapter);
        m_Data.recordTime = DateTimeUtil.Now - (m_Data.branchPass.Count < chapter.missionLimit ? left : 0);
        SaveData();
        return m_Data.branchPass.Count;
    }

    void DrawMission(SceneItem chapter)
    {
        if (Chances.Draw(chapter.missionWaveRate) is >= 0 and var won)
            m_Data.branchPass.Add(chapter.missionWaveID[won]);
    }

    /// <summary>Takes a random mission out of the pool. Returns its stage, or −1 when the pool is empty.</summary>
    public int EnterBranchPass()
    {
        if (m_Data.branchPass.Count == 0)
            return -1;
        int passId = m_Data.branchPass[GameRandom.Range(0, m_Data.branchPass.Count)];
        return EnterBranchPassImp(passId) ? passId : -1;
    }

    public bool EnterBranchPassImp(int passId)
    {
        if (Chapter is not { } chapter || !m_Data.branchPass.Contains(passId))
            return false;
        if (m_Data.branchPass.Count >= chapter.missionLimit)
            m_Data.recordTime = DateTimeUtil.Now;
        m_Data.branchPass.Remove(passId);
        SaveData();
        return true;
    }

    public void EnterCarPass()
    {
        m_Data.enterCarPassTimes++;
        SaveData();
    }
}
