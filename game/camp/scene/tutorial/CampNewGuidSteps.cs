namespace Vornic;

// The steps of the camp's introduction, in their order. Each begins with a conversation.

/// <summary>The first step of the camp's introduction: the old woman's welcome.</summary>
public sealed class CampNewGuidOne : CampNewGuidBase
{
    protected override void EndCampStep()
    {
        base.EndCampStep();
        Camp.FreshOldWomanTaskState();
    }
}

/// <summary>The step in which the first roofs go up, everybody cheers, and the first hearts fall.</summary>
public sealed class CampNewGuidTwo : CampNewGuidBase
{
    SoundSource? m_CheerAudioSource;

    protected override void AfterFirstPlot() => Build(Profile.m_CampGuidMgr.GetBuidPoss(), Cheer);

    void Cheer()
    {
        m_CheerAudioSource = AudioManager.Instance.PlayLoopSource(AudioConfig.CAMP_GUID_CHEER);
        Camp.PlayNPCheerAnimAndAddDropRes();
        EndCampStep();
        Camp.FreshBuild(true);
        AddPlot(1, CalmDown);
    }

    void CalmDown()
    {
        Camp.ResetOriAnim();
        AudioManager.Instance.DestroyLoopSource(m_CheerAudioSource);
        EndCampRender();
    }

    protected override void EndCampStep()
    {
        base.EndCampStep();
        Profile.m_NpcMgr.ResetHeartTime();
    }

    public override void BrageClose()
    {
        if (this.IsAlive())
            Camp.FreshBadgeByGuid();
        DestroySelf();
    }

    protected override void OnDestroy() => AudioManager.Instance.DestroyLoopSource(m_CheerAudioSource);
}

/// <summary>The step that builds the wall.</summary>
public sealed class CampNewGuidThree : CampNewGuidBase
{
    protected override void AfterFirstPlot() => Build(Profile.m_CampGuidMgr.GetBuidWallPoss(), ShowWall);

    void ShowWall()
    {
        Camp.FreshCampLvState(true);
        AddPlot(1, Finish);
    }
}

/// <summary>The step that brings supplies and the junk dealer.</summary>
public sealed class CampNewGuidFour : CampNewGuidBase
{
    protected override void AfterFirstPlot()
    {
        Camp.FreshRecycleAndResState(true);
        AddPlot(1, Finish);
    }

    protected override void EndCampStep()
    {
        base.EndCampStep();
        Profile.m_NpcMgr.ResetConsumeTime();
    }
}

/// <summary>The step that brings tasks, the bonfire, and from then on attacks.</summary>
public sealed class CampNewGuidFive : CampNewGuidBase
{
    protected override void AfterFirstPlot()
    {
        Camp.FreshTaskIconState(true);
        AddPlot(1, Finish);
    }

    protected override void EndCampStep()
    {
        base.EndCampStep();
        Profile.m_CampNpcBhvrMgr.CalcCampFightTimeAndSaveData();
        Camp.FreshAllNpcTaskState();
        Profile.m_CampNpcBhvrMgr.CampBoneFireActStart();
    }
}

/// <summary>The step in which the boy is missing. Who has found him before sees him again right after it.</summary>
public sealed class CampNewGuidSix : CampNewGuidBase
{
    protected override void EndCampStep()
    {
        base.EndCampStep();
        Camp.FreshBoy();
    }
}

/// <summary>The step in which the boy is back. The badge comes between its two conversations.</summary>
public sealed class CampNewGuidSeven : CampNewGuidBase
{
    protected override void AfterFirstPlot() => AddBrage();

    public override void BrageClose()
    {
        if (this.IsAlive())
            AddPlot(1, End);
    }

    void End()
    {
        EndCampStep();
        DestroySelf();
    }
}

/// <summary>The step that brings the cooking stall.</summary>
public sealed class CampNewGuidEight : CampNewGuidBase
{
    static readonly Vector3 Site = new(5, -26, 0);

    protected override void AfterFirstPlot() => Build([Site], ShowStall);

    void ShowStall()
    {
        Camp.FreshCakeBuild(true);
        AddPlot(1, Finish);
    }

    protected override void EndCampStep()
    {
        base.EndCampStep();
        Profile.m_CampNpcBhvrMgr.CampCookActStart();
    }
}

public sealed class CampNewGuidNine : CampNewGuidBase;

/// <summary>All later steps of the introduction: a conversation, and perhaps a badge.</summary>
public sealed class CampNewGuidTenToFifteen : CampNewGuidBase;
