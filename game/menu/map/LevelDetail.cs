/*
 * Builds a scrolling list from copies of template rows and leads the player back to the current
 * stage. Init creates the headers first, because ShowStepUI looks up its chapter among them, then
 * the rows of the player's chapter, and leaves earlier chapters to a coroutine. ShowStepUI also
 * sets currentRow, from which Here finds the target for scrolling. OnLateUpdate compares that
 * target with the visible area and runs the glide that a click on either tip starts. Switching
 * between normal and hard changes MainPassType and shows the window again.
 */
namespace Vornic;

/// <summary>
/// The map of the normal or hard stages. Each chapter has a header, and below it its stages, two in a row. A stage that gives a weapon has
/// its own row. The chapter after the present one is shown locked. Earlier chapters are created after opening, one in each frame.
/// </summary>
[AsksForTips(1004)]
public sealed class LevelDetail : BaseUi
{
    const int NormalLine = 1,
        HardLine = 5,
        NotReachedTip = 1004;
    const float LineEffectSeconds = 1.3f,
        GlideSeconds = .15f,
        NearEnough = 30;

    /// <summary>How long the list keeps moving after a swipe.</summary>
    const float m_DR = .135f;

    public Node m_bg = null!,
        m_bgHard = null!,
        m_hardChooseEffect = null!,
        m_easyChooseEffect = null!,
        m_topTip = null!,
        m_bottomTip = null!;
    public ScrollView m_ScrollView = null!;
    public LevelDetail_step m_step = null!;
    public LevelDetail_progress m_progress = null!;
    public LevelDetail_gun m_gun = null!;
    public Button m_CloseBtn = null!,
        m_HardBtn = null!,
        m_EasyBtn = null!;

    /// <summary>
    /// Rows stays empty until ShowStepUI has run for the chapter, which it never does for the
    /// locked one.
    /// </summary>
    sealed record Chapter(int First, int Last, LevelDetail_step Header)
    {
        public readonly List<Node> Rows = [];
        public bool Open;
    }

    readonly List<Chapter> chapters = [];
    /// <summary>
    /// The key is the stage number that players see. A stage without a quest here gets neither a
    /// reward nor a weapon row.
    /// </summary>
    readonly Dictionary<int, QuestItem> passQuestDic = [];
    readonly MapEffects effects = new();
    Node? currentRow;
    int m_UserStep,
        m_BgIndex;
    bool m_NeedMove;
    float m_MoveSpeed;

    static PassMgr Passes => SystemMgr.Current.m_PassMgr;
    static int Current => Passes.GetCurPassTypeId();
    static bool IsNormal => Passes.MainPassType == NormalLine;

    protected override void InitOnceInfo()
    {
        m_CloseBtn.AddClickListener(TouchClose);
        m_HardBtn.AddClickListener(OnHard);
        m_EasyBtn.AddClickListener(OnEasy);
        m_topTip.Get<Button>()!.AddClickListener(OnToCur);
        m_bottomTip.Get<Button>()!.AddClickListener(OnToCur);
    }

    public override void Init(object? arg)
    {
        m_bg.Active = m_easyChooseEffect.Active = IsNormal;
        m_bgHard.Active = m_hardChooseEffect.Active = !IsNormal;
        m_HardBtn.Node.Active = m_EasyBtn.Node.Active = Passes.GetCurPassId() > Config.Int(ConfigKey.HARD_OPENNUM);
        // Only the normal stages give rewards.
        if (IsNormal)
            foreach (var quest in TemplateHelper.QuestTypeMapData.GetValueOrDefault(QuestConst.TYPE_LEVEL_DETAIL) ?? [])
                passQuestDic.TryAdd((int)quest.condition[1], quest);
        ShowHeaders();
        ShowStepUI(m_UserStep);
        m_ScrollView.ScrollTo(Here);
        if (m_UserStep >= 1)
            StartCoroutine(ShowEarlierSteps());
    }

    void ShowHeaders()
    {
        List<int> ends = Passes.GetPassStep() is { Count: > 0 } steps ? steps : [Passes.GetMaxPassId()];
        m_UserStep = Math.Min(Passes.GetUserStep(), ends.Count - 1);
        int first = Passes.GetMinPassId();
        // Takes one chapter more than the player has reached, to show it locked: index 1 gives 0,
        // 1 and 2. In the last chapter there is none left to take.
        foreach (var (step, last) in ends.Take(m_UserStep + 2).Index())
        {
            var header = Last(m_step);
            header.Show(Passes.GetPassItemById(last), first, last, locked: step > m_UserStep, IsNormal);
            header.m_UnfoldBtn.AddClickListener(() => UnfoldStep(step));
            chapters.Add(new(first, last, header));
            first = last + 1;
        }
    }

    // Creates the earlier chapters, newest first, then folds all but the previous one. The current stage stays in place on the screen.
    IEnumerator ShowEarlierSteps()
    {
        AddTouchMask();
        for (int step = m_UserStep - 1; step >= 0; step--)
        {
            yield return null;
            ShowStepUI(step);
            // The new rows lie above the current stage and push it down, so the position is set
            // again.
            m_ScrollView.ScrollTo(Here);
        }
        yield return null;
        // With m_UserStep at 3, chapters 2, 1 and 0 were created and this folds 1 and 0.
        // UnfoldStep toggles, so it relies on ShowStepUI having left them open.
        for (int step = m_UserStep - 2; step >= 0; step--)
        {
            yield return null;
            UnfoldStep(step);
            m_ScrollView.ScrollTo(Here);
        }
        RemoveTouchMask();
    }

    static T Last<T>(T cell)
        where T : Component
    {
        var copy = cell.Node.Copy(cell.Node.Parent);
        copy.Active = true;
        return copy.Get<T>()!;
    }

    // ---- stages ----

    /// <summary>Folds or unfolds a chapter.</summary>
    void UnfoldStep(int stepId)
    {
        Log.Info("OnClick UnfoldBtn");
        var chapter = chapters[stepId];
        chapter.Header.ShowOpen(chapter.Open = !chapter.Open);
        foreach (var row in chapter.Rows)
            row.Active = chapter.Open;
    }

    /// <summary>
    /// Creates the rows of a chapter and leaves it unfolded. A second run for the same chapter
    /// would add its rows again. Ids without a stage are skipped.
    /// </summary>
    void ShowStepUI(int stepId)
    {
        var chapter = chapters[stepId];
        var rows = chapter.Rows;
        LevelDetail_progress? half = null; // a row whose right half is still free
        for (int id = chapter.First; id <= chapter.Last; id++)
        {
            if (Passes.GetPassItemById(id) is not { } stage)
                continue;
            var quest = passQuestDic.GetValueOrDefault(StageMark.Number(id));
            var award = quest == null ? null : TemplateHelper.ItemData.Get((int)quest.award[0]);
            if (award != null && Prize.IsWeapon(award))
            {
                var row = Last(m_gun);
                row.Show(stage, award, Current);
                row.m_GunRetry.AddClickListener(() => OnStartGame(stage));
                rows.Add(row.Node);
                // A weapon row ends the pair, so the next stage starts a new row on the left. If
                // stage 3 gives a weapon, stages 1 to 4 make the rows 1–2, 3 and 4.
                half = null;
            }
            else
            {
                bool right = half != null;
                var row = half ?? Last(m_progress);
                var side = row.Take(right, id, Current);
                // Plain stages get the grounds 2, 3, 1, 2 and so on. The count goes on across
                // chapters, and stages with a quest don't advance it.
                int ground = quest != null ? StageCard.RewardGround : ++m_BgIndex % StageCard.PlainGrounds + 1;
                side.Show(stage, ground, quest, award, Current);
                effects.OnStage(stage, ground, side.card.BgImg.Node);
                side.Retry.AddClickListener(() => OnStartGame(stage));
                half = right ? null : row;
                if (!right)
                    rows.Add(row.Node);
            }
            // The last row is the right one even for a stage on the right, because its row was
            // added together with the left half.
            if (id == Current)
                currentRow = rows[^1];
        }
        // Later headers may already exist, so the rows are moved directly below their own: with
        // the header at 4, three rows get 5, 6 and 7.
        int at = chapter.Header.Node.Index;
        foreach (var row in rows)
            row.Index = ++at;
        chapter.Header.ShowOpen(chapter.Open = true);
    }

    /// <summary>Asks whether to play a stage again.</summary>
    void OnStartGame(PassItem stage)
    {
        Log.Info($"OnStartGame passId = {stage.id}");
        if (stage.id > Current)
            Events.ShowGameTipsByID.Send(NotReachedTip);
        else
            UIManager.Instance.Show(Wndid.ConfirmEnterPassUI, stage);
    }

    // ---- switching between normal and hard ----

    void OnHard() => ChangeLine(HardLine, EffectConstVal.SELECT_HARD_TYPE);

    void OnEasy() => ChangeLine(NormalLine, EffectConstVal.SELECT_NORMAL_TYPE);

    void ChangeLine(int line, string effect)
    {
        if (Passes.MainPassType == line)
            return;
        // Has to be set before the window is shown, since Init reads it to choose the line.
        Passes.MainPassType = line;
        Events.PassTypeChange.Send();
        UIManager.Instance.Show(Wndid.LevelDetail);
        UIManager.Instance.Show(Wndid.EmptyPage, effect);
        UIManager.Instance.GetUICompent<EmptyPage>(Wndid.EmptyPage)?.ShowEffect(LineEffectSeconds);
    }

    // ---- scrolling back to the current stage ----

    /// <summary>The row of the current stage, or the header of its chapter if that is folded.</summary>
    Node Here => currentRow is { Active: true } ? currentRow : chapters[m_UserStep].Header.Node;

    /// <summary>
    /// Without inertia, the rest of a swipe can't disturb the glide. Glide restores it on arrival.
    /// </summary>
    void OnToCur() => (m_NeedMove, m_ScrollView.Inertia) = (true, 0);

    protected override void OnLateUpdate()
    {
        // Holding the list only pauses the glide, because m_NeedMove stays set.
        if (m_NeedMove && !m_ScrollView.IsHeld)
            Glide();
        // This is the target's lower edge. The upper tip therefore appears once the target is
        // wholly above the view, the lower one as soon as its foot is cut off.
        float foot = m_ScrollView.Node.ToLocal(Here.ToWorld(new(Here.Area!.LowerLeft, 0))).Y;
        m_topTip.Active = foot > m_ScrollView.Area.UpperRight.Y;
        m_bottomTip.Active = foot < m_ScrollView.Area.LowerLeft.Y - 1; // the last row ends exactly at the edge
    }

    // Moves like a critically damped spring.
    void Glide()
    {
        const float pull = 2 / GlideSeconds;
        float left = m_ScrollView.GetScrollNeededFor(Here).Y;
        if (MathF.Abs(left) < NearEnough)
        {
            m_ScrollView.ScrollTo(Here);
            (m_NeedMove, m_MoveSpeed, m_ScrollView.Inertia) = (false, 0, m_DR);
            return;
        }
        // Solves the spring exactly for the length of the frame, so the path is the same at any
        // frame rate. From rest with 300 left, a frame of 1/60 s gives a fade of .80 and a push of
        // -67: the list moves by about 6 and the speed becomes about 710.
        float fade = MathF.Exp(-pull * Time.Delta),
            push = (m_MoveSpeed - pull * left) * Time.Delta;
        m_MoveSpeed = (m_MoveSpeed - pull * push) * fade;
        m_ScrollView.ScrollBy(new(0, left + (push - left) * fade));
    }
}
