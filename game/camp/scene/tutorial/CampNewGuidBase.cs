namespace Vornic;

/// <summary>
/// Plays one step of the camp's introduction on the camp's window: its conversations, what changes between them, and its badge.
/// A step that is interrupted before <see cref="EndCampStep"/> plays again from its beginning.
/// </summary>
public abstract class CampNewGuidBase : Component
{
    const float BuildSeconds = 3;

    CampStepItem m_CampStepItem = null!;

    protected CampsiteUI Camp => Get<CampsiteUI>()!;
    protected static SystemMgr Profile => SystemMgr.Current;

    /// <summary>Starts a step of the camp's introduction on the camp's window.</summary>
    public static void Begin(int step)
    {
        if (CampsiteUI.Current?.Node is not { } window)
            return;
        CampNewGuidBase guide = step switch
        {
            0 => window.Add<CampNewGuidOne>(),
            1 => window.Add<CampNewGuidTwo>(),
            2 => window.Add<CampNewGuidThree>(),
            3 => window.Add<CampNewGuidFour>(),
            4 => window.Add<CampNewGuidFive>(),
            5 => window.Add<CampNewGuidSix>(),
            6 => window.Add<CampNewGuidSeven>(),
            7 => window.Add<CampNewGuidEight>(),
            8 => window.Add<CampNewGuidNine>(),
            _ => window.Add<CampNewGuidTenToFifteen>(),
        };
        guide.StartCampStep(step);
    }

    public CampStepItem GetCampStepItem() => m_CampStepItem;

    public void StartCampStep(int step)
    {
        m_CampStepItem = TemplateHelper.CampStepConfig.items[step];
        if (TemplateHelper.CampBadgeConfig.Get(m_CampStepItem.brageId) is { } badge)
            Sprites.Prepare([badge.activeIcon]).LogFailure();
        AddPlot(0, AfterFirstPlot);
    }

    /// <summary>Plays all that follows the step's first conversation.</summary>
    protected virtual void AfterFirstPlot() => Finish();

    protected void Finish()
    {
        EndCampStep();
        EndCampRender();
    }

    /// <summary>Marks the step as done. A done step won't play again.</summary>
    protected virtual void EndCampStep() => Profile.m_CampGuidMgr.StepGuidEnd();

    protected void EndCampRender() => AddBrage();

    /// <summary>Plays one of the step's conversations, or goes on at once when there is none.</summary>
    protected void AddPlot(int index, Action endCallBack) =>
        CampDialogue.Play(
            m_CampStepItem.dialogue.ElementAtOrDefault(index),
            () =>
            {
                if (this.IsAlive())
                    endCallBack();
            }
        );

    /// <summary>Shows dust at building sites, starting one in each frame. Input is blocked until the work is done.</summary>
    protected void Build(IEnumerable<Vector3> sites, Action done)
    {
        AudioManager.Instance.PlayOneShot(AudioConfig.CAMP_BUILD);
        General.mg.gGameCtrl.AddGlobalTouchMask(this);
        StartCoroutine(Work());

        System.Collections.IEnumerator Work()
        {
            double end = Time.Total + BuildSeconds;
            foreach (var site in sites)
            {
                Camp.PlayEffect(EffectConfig.Build_1, site);
                yield return null;
            }
            while (Time.Total <= end)
                yield return null;
            General.mg.gGameCtrl.RemoveGlobalTouchMask(this);
            done();
        }
    }

    /// <summary>Grants and shows the step's badge, then calls <see cref="BrageClose"/>; at once where there is no badge.</summary>
    protected void AddBrage()
    {
        int badge = m_CampStepItem.brageId;
        if (badge <= 0)
        {
            BrageClose();
            return;
        }
        var items = GameItemFactory.GetInstance();
        if (items.GetItem(badge) == 0)
            items.AddItem(new ItemDTO(badge, 1, BehaviorTypeConstVal.OPT_CAMP_GENBADGE));
        UIManager.Instance.Show(Wndid.CampBadgeSuccessUI, this);
    }

    /// <summary>Called when the badge's window has closed.</summary>
    public virtual void BrageClose() => DestroySelf();

    /// <summary>Ends the step, then starts or claims an achievement that had to wait for it.</summary>
    protected void DestroySelf()
    {
        if (!this.IsAlive())
            return;
        var (roster, from) = (Profile.m_NpcMgr, Camp.m_OldWamonIcon.Position);
        Destroy();
        if (roster.CheckAchievement() is { } firstWords)
            firstWords();
        else if (roster.CheckAchieve() is { } achievement)
            roster.CheckReceiveAchieve(achievement, from);
    }
}
