namespace Vornic.DataMgr;

/// <summary>The steps that introduce the camp.</summary>
public class CampGuidMgr : BaseDataMgr<CampGuidDTO>
{
    public CampGuidMgr() => OnInit();

    public override void OnInit()
    {
        Init("campGuid");
        m_Data ??= new();
    }

    /// <summary>The step that waits to be shown, or -1. The next one begins to wait as soon as its condition is met.</summary>
    public int GetCurGuidStep()
    {
        if (
            m_Data.curStepFinished
            && TemplateHelper.CampStepConfig.items.ElementAtOrDefault(m_Data.curStep + 1) is { } next
            && FilterFactory.m_Instance.Filter(next.condition)
        )
        {
            m_Data.curStep++;
            m_Data.curStepFinished = false;
            SaveData();
        }
        return m_Data.curStepFinished ? -1 : m_Data.curStep;
    }

    public void ResetGuid()
    {
        (m_Data.curStep, m_Data.curStepFinished) = (-1, true);
        SaveData();
    }

    public bool GetStepFinished(int step) => step < m_Data.curStep || step == m_Data.curStep && m_Data.curStepFinished;
}
