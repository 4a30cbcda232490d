namespace Vornic;

/// <summary>The result window of the daily challenge, for wins and losses. After a win, the next stage begins at once.</summary>
[AsksForTips(5342, Places = 2)]
public sealed class FightWin_Challenge : FightEnd
{
    const int StepTip = 5342;

    /// <summary>The parts that are only shown after a win, and only after a loss.</summary>
    public Node won = null!,
        lost = null!;
    public Text m_Step = null!,
        m_prNum = null!;
    public Image m_passProgress = null!;

    /// <summary>The mark for a new record: the player got further than ever before.</summary>
    public Node m_newRecord = null!;

    bool m_GameWin;

    static int Stage => General.mg.CurScene.GetPassData()!.id;

    /// <summary>The next stage, or null after a loss or the last stage.</summary>
    PassItem? Next
    {
        get
        {
            var passes = SystemMgr.Current.m_PassMgr;
            return m_GameWin && !PassMgr.IsLastChallenge(Stage) ? passes.GetPassItemById(passes.GetNextChallengePassId()) : null;
        }
    }

    protected override IEnumerable<(ItemItem, int)> Finds() => FightResultManager.instance.m_Win ? base.Finds().Concat(OfWins) : base.Finds();

    public override void Init(object? arg)
    {
        base.Init(arg);
        m_GameWin = FightResultManager.instance.m_Win;
        won.Active = m_GameWin;
        lost.Active = !m_GameWin;
        m_Step.Content = PassMgr.PlaceOfChallenge(StepTip, Stage);
        var fight = General.mg.CurScene as ChallengeFightScene;
        float progress = m_GameWin ? 1 : fight?.GetFightProgress() ?? 0;
        int percent = (int)(progress * 100);
        m_passProgress.FillAmount = progress;
        m_prNum.Content = NumberText.Percent(percent);
        m_newRecord.Active = fight is { m_ChallengePassed: false } && percent > fight.m_PreChallengeProgress;
        StartCoroutine(Preloader.ExpectStage(Next));
    }

    protected override void GoOn()
    {
        if (Next is not { } next)
        {
            base.GoOn();
            return;
        }
        FightResultManager.instance.SelectAward(1);
        UIManager.Instance.ClossAllUI(false);
        General.mg.gGameCtrl.ChangeToFightScene(next.id, 0);
    }
}
