namespace Vornic.DataMgr;

/// <summary>The steps of the camp's introduction, one after the other. A step that was interrupted plays again from its beginning.</summary>
public class CampGuidMgr : BaseDataMgr<CampGuidDTO>
{
    /// <summary>The step in which the old woman says that the boy Milo is missing. The next one waits until he has been found.</summary>
    public const int BoyIsLostStep = 5;
    const int BoyIsBackStep = 6;

    // csharpier-ignore-start
    /// <summary>Where the main building shows effects of construction.</summary>
    public readonly Vector3[] m_PosDst = [new(0, 2.46f, 0), new(-4.17f, -15.4f, 0), new(4.51f, -15.42f, 0), new(-4.41f, -24.88f, 0)];

    /// <summary>Where the wall shows effects of construction.</summary>
    public readonly Vector3[] m_CampWallDst =
    [
        new(-12.8f, 14.8f, 0), new(-2.4f, 15.6f, 0), new(4.75f, 18, 0), new(14.2f, 16, 0), new(14.34f, 5, 0), new(15.2f, -2.45f, 0),
        new(13.48f, -24.2f, 0), new(11.27f, -36.56f, 0), new(-11.4f, -35, 0), new(-12.5f, -21.8f, 0), new(-12.8f, -8, 0), new(-14, 0, 0),
    ];
    // csharpier-ignore-end

    public CampGuidMgr() => OnInit();

    public override void OnInit()
    {
        Init("campGuid");
        m_Data ??= new();
    }

    protected override void Mend(CampGuidDTO record)
    {
        if (TemplateHelper.CampStepConfig.Get(record.curStep) == null)
            (record.curStep, record.curStepFinished) = (Math.Clamp(record.curStep, -1, TemplateHelper.CampStepConfig.items.Count - 1), true);
    }

    /// <summary>Grants missing badges: the game may have been closed after a step was done and before its badge was granted.</summary>
    public void AfterInit()
    {
        var items = GameItemFactory.GetInstance();
        foreach (var step in TemplateHelper.CampStepConfig.items)
            if (GetStepFinished(step.id) && step.brageId > 0 && items.GetItem(step.brageId) == 0)
                items.AddItem(new ItemDTO(step.brageId, 1, BehaviorTypeConstVal.OPT_CAMP_GENBADGE));
    }

    public Vector3[] GetBuidPoss() => m_PosDst;

    public Vector3[] GetBuidWallPoss() => m_CampWallDst;

    public bool GetStepFinished(int step) => step < m_Data.curStep || step == m_Data.curStep && m_Data.curStepFinished;

    /// <summary>Whether the step is playing or waits for the player to visit the camp.</summary>
    public bool IsUnderWay(int step) => step == m_Data.curStep && !m_Data.curStepFinished;

    /// <summary>The step of the introduction that is to be played now, or -1. Moves on to the next one if its condition is met.</summary>
    public int GetCurGuidStep()
    {
        if (m_Data.curStepFinished && MayBegin(m_Data.curStep + 1))
        {
            m_Data.curStep++;
            m_Data.curStepFinished = false;
            SaveData();
        }
        return m_Data.curStepFinished ? -1 : m_Data.curStep;
    }

    static bool MayBegin(int step) =>
        TemplateHelper.CampStepConfig.Get(step) is { } row
        && FilterFactory.m_Instance.Filter(row.condition)
        && (step != BoyIsBackStep || SystemMgr.Current.m_NpcMgr.GetShowBoyNpcState());

    public void StartCurGuidStep() => StartCurGuidImp(GetCurGuidStep());

    public void StartCurGuidImp(int step)
    {
        if (step >= 0)
            CampNewGuidBase.Begin(step);
    }

    public void StepGuidEnd()
    {
        m_Data.curStepFinished = true;
        SaveData();
        SystemMgr.Current.m_NpcMgr.CampStepEnd(m_Data.curStep);
    }

    public void ResetGuid() => SetData(new());
}
