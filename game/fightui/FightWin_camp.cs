namespace Vornic;

/// <summary>
/// The result window of a won defence of the camp. The number of boxes depends on the shelter's health. Their contents are shown one by one.
/// </summary>
public sealed class FightWin_camp : FightEnd
{
    /// <summary>The number of boxes, and the shelter's remaining health.</summary>
    public Node m_CampRewardProgress = null!;
    public Image m_passProgress = null!;
    public Text m_prNum = null!,
        m_boxNum = null!;

    int m_DropCount;
    float m_CurProgress;

    public FightWin_camp() => (m_StartDelayTime, m_DtDelayTime) = (.8f, .35f);

    protected override IEnumerable<(ItemItem, int)> Finds()
    {
        var each = base.Finds().Concat(OfWins).SelectMany(find => Enumerable.Repeat((find.Item, 1), find.Count)).ToArray();
        for (int i = each.Length - 1; i > 0; i--)
        {
            int other = GameRandom.Cosmetic.Range(0, i + 1);
            (each[i], each[other]) = (each[other], each[i]);
        }
        return each;
    }

    protected override void GoOn() => FightResultManager.instance.ShowCampResultPopup();

    public override void Init(object? arg)
    {
        if (General.mg.CurScene is CampFightScene defence)
            (m_CurProgress, m_DropCount) = (defence.ShelterLeft, defence.Boxes);
        base.Init(arg);
        ShowBoxes();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        ShowBoxes();
    }

    // Counts the numbers up while the first items appear.
    void ShowBoxes()
    {
        float since = m_CurTime - m_StartDelayTime,
            span = m_DtDelayTime * (m_DropCount - 1);
        m_CampRewardProgress.Active = since >= 0 || m_DropCount == 0;
        float part = since >= span || m_DropCount == 0 ? 1 : MathF.Max(0, since / span);
        m_boxNum.Content = $"{(int)(part * m_DropCount)}";
        m_passProgress.FillAmount = part * m_CurProgress;
        m_prNum.Content = NumberText.Percent(MathF.Ceiling(part * m_CurProgress * 100));
    }
}
