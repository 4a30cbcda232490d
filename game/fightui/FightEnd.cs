namespace Vornic;

/// <summary>
/// The first window after a fight: the result, and the items found, which appear one after the other. A tap shows the remaining items at once, the
/// next tap goes on. The fight is paused, so the animation uses frame time.
/// </summary>
public abstract class FightEnd : BaseUi
{
    const float CloseDelay = 1;

    public ScrollView m_ScrollNode = null!;
    public ListCells<FightWin_ResIcon> m_ResIcon = null!;

    /// <summary>The part of the window that lists the items found. Hidden if there are none.</summary>
    public Node found = null!;

    /// <summary>"Tap to continue". Shown once a tap closes the window.</summary>
    public Node tap = null!;

    protected float m_StartDelayTime = .5f,
        m_DtDelayTime = .25f;
    readonly List<FightWin_ResIcon> m_FightWinIcons = [];
    protected float m_CurTime;
    float m_CalcDelayTime,
        m_DelayCloseTime;

    // The items count frames, and come later on a slow device.
    bool AllShown => m_FightWinIcons.TrueForAll(static icon => icon.IsShown);
    bool m_CanClose => m_CurTime > m_DelayCloseTime && AllShown;

    /// <summary>The items found, in the order in which they appear.</summary>
    protected virtual IEnumerable<(ItemItem Item, int Count)> Finds() => FightResultManager.Found(SpecialItemIdConstVal.FIGIT_END_RES);

    /// <summary>The items that the player only keeps after a win.</summary>
    protected static IEnumerable<(ItemItem Item, int Count)> OfWins => FightResultManager.Found(SpecialItemIdConstVal.FIGIT_WIN_RES);

    /// <summary>Opens the window that follows the result.</summary>
    protected virtual void GoOn() => FightResultManager.instance.ShowResultPopup();

    protected override void InitOnceInfo() => m_ScrollNode.Get<TouchEvents>()!.Clicked += _ => TouchClose();

    public override void Init(object? arg)
    {
        foreach (var (item, count) in Finds())
            AddResIcon(item, count);
        found.Active = m_FightWinIcons.Count > 0;
        tap.Active = false;
        m_CalcDelayTime = m_StartDelayTime + m_DtDelayTime * (m_FightWinIcons.Count - 1);
        m_DelayCloseTime = m_CalcDelayTime + CloseDelay;
    }

    void AddResIcon(ItemItem item, int count)
    {
        var icon = m_ResIcon.Add();
        icon.Init(m_StartDelayTime + m_DtDelayTime * m_FightWinIcons.Count, count, item);
        m_FightWinIcons.Add(icon);
    }

    protected override void OnUpdate()
    {
        m_CurTime += Time.Delta;
        tap.Active = m_CanClose;
    }

    public override void TouchClose()
    {
        if (m_CanClose)
        {
            if (!this.IsAlive())
                return; // two fingers can tap in the same frame
            base.TouchClose();
            GoOn();
        }
        else if (m_CurTime < m_CalcDelayTime || !AllShown)
        {
            m_CurTime = m_CalcDelayTime;
            foreach (var icon in m_FightWinIcons)
                icon.SetDelayTimeZero();
        }
    }
}
