/*
 * Builds the page in Init: each row of the buff table gets a cell placed on the button named after
 * its id, and a hidden popup that the button opens. Raise pays and raises through NpcMgr, then
 * redraws from new CampBuffInfo objects by way of two maps from id to cell and popup. At most one
 * popup is open; m_OpenPopup holds it, and a tap on another buff, the mask or scrolling closes it.
 */
namespace Vornic;

/// <summary>The camp's buffs. A tap on one opens its popup, where it is learnt and raised with hearts.</summary>
public sealed class CampBUFF : BaseUi
{
    // How far a popup appears above its buff, in units of the UI's camera.
    const float PopupRise = 1.5f;

    public Button CloseBtn = null!,
        maskBtn = null!;
    public Node Content = null!,
        title3 = null!,
        title4 = null!,
        lock1 = null!,
        lock2 = null!,
        lock3 = null!;
    public Text TopName = null!;
    public ListCells<CampBUFF_ItemBig> ItemBig = null!;
    public ListCells<CampBUFF_ItemSmall> ItemSmall = null!;
    public ListCells<CampBUFF_TopItemDetail> TopItemDetail = null!;
    public ListCells<CampBUFF_ItemDetail> ItemDetail = null!;

    readonly Dictionary<string, CampBUFF_ItemSmall> m_SmallMap = [];
    readonly Dictionary<string, CampBUFF_ItemDetail> m_DetailMap = [];
    Node? m_OpenPopup;

    // The list's scroll position when the popup was opened. Scrolling closes it.
    float m_CurY;

    static NpcMgr Survivors => SystemMgr.Current.m_NpcMgr;

    protected override void InitOnceInfo()
    {
        CloseBtn.AddClickListener(TouchClose);
        maskBtn.AddClickListener(CloseDetail);
    }

    public override void Init(object? arg)
    {
        Survivors.InitCampBuff(true);
        // At camp level 2, for example, lock1 and lock2 are hidden, lock3 stays, title3 is shown
        // and title4 is not.
        int campLevel = Survivors.CalCampLevel();
        (lock1.Active, lock2.Active, lock3.Active) = (campLevel < 1, campLevel < 2, campLevel < 3);
        (title3.Active, title4.Active) = (campLevel > 1, campLevel > 2);
        foreach (var row in TemplateHelper.CampBuffConfig.items)
        {
            // First throws when no button below Content bears the row's id, so a new row in the
            // table needs a button of that name too.
            var slot = Content.GetAll<Button>().First(button => button.Node.Name == row.id);
            var (cell, popup) = row.id == NpcMgr.CrowdBuff ? AddCrowdBuff(new(row)) : AddBuff(row);
            cell.SetParent(slot.Node, keepWorldTransform: false);
            cell.FillParent();
            popup.Active = false;
            slot.AddClickListener(() => ShowDetail(slot.Node, popup));
        }
        UIFresh();
    }

    (Node Cell, Node Popup) AddCrowdBuff(CampBuffInfo buff)
    {
        var (cell, popup) = (ItemBig.Add(), TopItemDetail.Add());
        TopName.Content = buff.Name;
        cell.Show(buff);
        popup.Show(buff);
        return (cell.Node, popup.Node);
    }

    (Node Cell, Node Popup) AddBuff(CampBuffItem row)
    {
        var (cell, popup) = (m_SmallMap[row.id], m_DetailMap[row.id]) = (ItemSmall.Add(), ItemDetail.Add());
        popup.Button.AddClickListener(() => Raise(row));
        return (cell.Node, popup.Node);
    }

    void UIFresh()
    {
        // The maps don't hold the crowd buff, which keeps what Init showed. The others are all
        // redrawn after a raise, since they are paid from the same hearts.
        foreach (string id in m_SmallMap.Keys)
            FreshItem(new(TemplateHelper.GetCampBuffById(id)!));
    }

    void FreshItem(CampBuffInfo buff)
    {
        m_SmallMap[buff.Row.id].Show(buff);
        m_DetailMap[buff.Row.id].Show(buff);
    }

    void Raise(CampBuffItem row)
    {
        if (!Survivors.RaiseBuff(row))
        {
            CampItemViews.TellNotEnough(SpecialItemIdConstVal.RED_HEART);
            return;
        }
        m_SmallMap[row.id].Celebrate(m_UiInfo.Order + 1);
        UIFresh();
        Events.UIFresh.Send();
    }

    // ---- popups ----

    void ShowDetail(Node slot, Node popup)
    {
        CloseDetail();
        popup.Position = slot.Position + Vector3.UnitY * PopupRise;
        popup.Active = true;
        (m_OpenPopup, m_CurY) = (popup, Content.LocalPosition.Y);
    }

    void CloseDetail()
    {
        m_OpenPopup?.Active = false;
        m_OpenPopup = null;
    }

    protected override void OnUpdate()
    {
        // With m_CurY at 100 the popup survives a drift to 100.8 and closes at 101.5, so tiny
        // movements of the list don't shut it.
        if (m_OpenPopup != null && MathF.Abs(Content.LocalPosition.Y - m_CurY) > 1)
            CloseDetail();
    }
}
