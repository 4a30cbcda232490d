namespace Vornic;

/// <summary>
/// The map of a line: its chapters up to the player's, each a header with its stages below it, two in a row, and the next one locked.
/// A stage that gives a weapon has a row of its own. Past chapters are folded and make their rows when they are opened.
/// </summary>
[AsksForTips(1004)]
public sealed class LevelDetail : BaseUi
{
    const int NormalLine = 1,
        HardLine = 5,
        NotReachedTip = 1004;
    const float LineEffectSeconds = 1.3f;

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

    /// <summary>Its rows are made when it is first opened.</summary>
    sealed class Chapter(int first, int last, LevelDetail_step header)
    {
        public readonly int First = first,
            Last = last;
        public readonly LevelDetail_step Header = header;
        public List<Node>? Rows;
        public bool Open;
    }

    Dictionary<int, QuestItem> passQuestDic = [];
    readonly MapEffects effects = new();
    Node? currentRow;

    static PassMgr Passes => SystemMgr.Current.m_PassMgr;
    static int Current => Passes.GetCurPassTypeId();
    static bool IsNormal => Passes.MainPassType == NormalLine;

    protected override void InitOnceInfo()
    {
        m_CloseBtn.AddClick(TouchClose);
        m_HardBtn.AddClick(OnHard);
        m_EasyBtn.AddClick(OnEasy);
        m_topTip.Get<Button>()!.AddClick(OnToCur);
        m_bottomTip.Get<Button>()!.AddClick(OnToCur);
    }

    public override void Init(object? arg)
    {
        m_bg.Active = m_easyChooseEffect.Active = IsNormal;
        m_bgHard.Active = m_hardChooseEffect.Active = !IsNormal;
        m_HardBtn.Node.Active = m_EasyBtn.Node.Active = Passes.GetCurPassId() > Config.Int(ConfigKey.HARD_OPENNUM);
        // By the stages' numbers, which both lines share.
        foreach (var quest in TemplateHelper.QuestTypeMapData.GetValueOrDefault(QuestConst.TYPE_LEVEL_DETAIL) ?? [])
            passQuestDic.TryAdd((int)quest.condition[1], quest);
        ShowChapters();
        ToCurrent(atOnce: true);
    }

    void ShowChapters()
    {
        List<int> ends = Passes.GetPassStep() is { Count: > 0 } chapters ? chapters : [Passes.GetMaxPassId()];
        int now = Passes.GetUserStep(),
            first = Passes.GetMinPassId();
        for (int i = 0; i < ends.Count && i <= now + 1; first = ends[i++] + 1)
        {
            var header = Last(m_step);
            header.Show(Passes.GetPassItemById(ends[i]), first, ends[i], locked: i > now);
            if (i > now)
                break;
            var chapter = new Chapter(first, ends[i], header);
            header.m_UnfoldBtn.AddClick(() => UnfoldStep(chapter, !chapter.Open));
            UnfoldStep(chapter, i >= now - 1);
        }
    }

    static T Last<T>(T cell)
        where T : Component
    {
        var copy = cell.Node.Copy(cell.Node.Parent);
        copy.Active = true;
        return copy.Get<T>()!;
    }

    // ---- stages ----

    void UnfoldStep(Chapter chapter, bool open)
    {
        chapter.Open = open;
        chapter.Header.ShowOpen(open);
        if (open)
            chapter.Rows ??= ShowStepUI(chapter);
        foreach (var row in chapter.Rows ?? [])
            row.Active = open;
    }

    List<Node> ShowStepUI(Chapter chapter)
    {
        var rows = new List<Node>();
        LevelDetail_progress? half = null; // waits for its right side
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
                row.m_GunRetry.AddClick(() => OnStartGame(stage));
                rows.Add(row.Node);
                half = null;
            }
            else
            {
                bool right = half != null;
                var row = half ?? Last(m_progress);
                var side = row.Take(right, id, Current);
                side.Show(stage, quest, award, Current, IsNormal);
                effects.OnStage(stage, quest != null, side.card.BgImg.Node);
                side.Retry.AddClick(() => OnStartGame(stage));
                half = right ? null : row;
                if (!right)
                    rows.Add(row.Node);
            }
            if (id == Current)
                currentRow = rows[^1];
        }
        int at = chapter.Header.Node.Index;
        foreach (var row in rows)
            row.Index = ++at;
        return rows;
    }

    /// <summary>Plays a stage once more, after a question.</summary>
    void OnStartGame(PassItem stage)
    {
        if (stage.id > Current)
            Events.ShowGameTipsByID.Send(NotReachedTip);
        else
            UIManager.Instance.Show(Wndid.ConfirmEnterPassUI, stage);
    }

    // ---- the other line ----

    void OnHard() => ChangeLine(HardLine, EffectConstVal.SELECT_HARD_TYPE);

    void OnEasy() => ChangeLine(NormalLine, EffectConstVal.SELECT_NORMAL_TYPE);

    void ChangeLine(int line, string effect)
    {
        if (Passes.MainPassType == line)
            return;
        Passes.MainPassType = line;
        Events.PassTypeChange.Send();
        UIManager.Instance.Show(Wndid.LevelDetail);
        UIManager.Instance.Show(Wndid.EmptyPage, effect);
        UIManager.Instance.GetUICompent<EmptyPage>(Wndid.EmptyPage)?.ShowEffect(LineEffectSeconds);
    }

    // ---- the way back to the current stage ----

    void OnToCur() => ToCurrent(atOnce: false);

    void ToCurrent(bool atOnce)
    {
        if (currentRow is { Active: true })
            m_ScrollView.Show(currentRow, atOnce);
    }

    protected override void OnLateUpdate()
    {
        float away = currentRow is { Active: true } ? m_ScrollView.Node.ToLocal(currentRow.Position).Y : 0,
            reach = m_ScrollView.Area.Actual.Y / 2;
        m_topTip.Active = away > reach;
        m_bottomTip.Active = away < -reach;
    }
}
