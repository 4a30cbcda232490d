/*
 * Fills the window once, on opening, from what NpcMgr reports: the level reached, the number of
 * survivors and the capacity of a level.
 */
namespace Vornic;

/// <summary>Shows the camp's levels and how many survivors each needs.</summary>
[AsksForTips(NowTip, MostTip, FromTip, Places = 1)]
public sealed class CampDetailUI : BaseUi
{
    const int NowTip = 4391,
        MostTip = 4392,
        FromTip = 4393;

    public Button m_CloseBtn = null!;
    public Text m_LevelText = null!,
        m_Cur = null!,
        m_Max = null!;
    public ListCells<CampDetailUI_DetailItemUI> m_DetailItemUI = null!;

    protected override void InitOnceInfo() => m_CloseBtn.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        var survivors = SystemMgr.Current.m_NpcMgr;
        int reached = survivors.CalCampLevel();
        m_LevelText.ShowCampLevel(reached);
        m_Cur.ShowTip(NowTip, survivors.GetTotalNum(true));
        // A null capacity hides the maximum, so the 0 put in its place below is not seen.
        m_Max.Node.Active = survivors.GetCapacity(reached) != null;
        m_Max.ShowTip(MostTip, survivors.GetCapacity(reached) ?? 0);
        // NpcMax is read as two entries per level: ten entries give levels 1 to 5, and an odd one
        // left over is dropped.
        for (int level = 1; level <= TemplateHelper.NpcMax.Length / 2; level++)
        {
            var cell = m_DetailItemUI.Add();
            bool locked = level > reached;
            cell.m_DName.ShowCampLevel(level);
            cell.m_Icon.ShowCampLevel(level);
            cell.m_Icon.Alpha = locked ? .5f : 1;
            cell.m_Lock.Active = cell.m_LockText.Node.Active = locked;
            // A level is entered when the one below it is full, so a locked level 3 shows
            // GetCapacity(2), which must not be null.
            if (locked)
                cell.m_LockText.ShowTip(FromTip, survivors.GetCapacity(level - 1)!);
        }
    }
}

public sealed class CampDetailUI_DetailItemUI : UIView
{
    public Image m_Icon = null!;
    public Node m_Lock = null!;
    public Text m_LockText = null!,
        m_DName = null!;
}
