/*
 * Fills its window in Init: first the level bar, then one cell for each owned currency or chip,
 * and last the frame is fitted to the rows. The cells share one bubble, which a tap moves to its
 * cell. The tap also restarts m_CurTime, which OnUpdate counts up to decide whether a touch may
 * hide the bubble. Amounts are read only in Init, so later changes don't show by themselves.
 */
using static Vornic.SpecialItemIdConstVal;

namespace Vornic;

/// <summary>Shows the hero's level and the owned currencies and chips.</summary>
public sealed class UserMsgUI : BaseUi
{
    const float BubbleGuard = .1f;
    static readonly int[] m_ShowItemIds = [ENERGY, GOLD, MDT, WEAPON_CHIP, GREENCHIP, BLUECHIP, PURPLECHIP, ORANGECHIP, COLORCHIP];

    public Button m_Btn1 = null!;
    public Image m_expBg = null!;
    public Text m_curLevelExp = null!,
        m_nextLevelExp = null!,
        m_level = null!,
        m_desc = null!;
    public ListCells<UserMsgUI_MatItemUI> m_MatItemUI = null!;
    public Node m_Bubble = null!,
        m_Frame = null!,
        m_well = null!;

    const float RowHeight = 250;

    float m_CurTime;

    protected override void InitOnceInfo() => m_Btn1.AddClickListener(TouchClose);

    public override void Init(object? arg)
    {
        ShowLevel();
        // Keeps the order of m_ShowItemIds. An amount below 1 counts as not owned.
        int[] owned = [.. m_ShowItemIds.Where(id => Owned(id) >= 1)];
        foreach (int id in owned)
            ShowItem(TemplateHelper.ItemData.Get(id)!, Owned(id));
        // Rounds up to rows of three: 3 items give 1 row, 4 give 2.
        Fit((owned.Length + 2) / 3);
    }

    static double Owned(int id) => GameItemFactory.GetInstance().GetItem(id);

    // Makes the frame as high as its rows.
    void Fit(int rows)
    {
        // The well becomes 250 per row plus 30 high, so 530 for two rows, and the frame changes by
        // the same difference. A negative value makes both grow.
        float less = m_well.Area!.Size.Y - rows * RowHeight - 30;
        foreach (var part in (Node[])[m_well, m_Frame])
            part.Area!.Size -= new Vector2(0, less);
    }

    void ShowItem(ItemItem item, double amount)
    {
        var cell = m_MatItemUI.Add();
        AssetHelper.SetSpriteByName(cell.m_MatIcon, item.image_grow);
        cell.m_CurCount.Content = UiTools.FormateMoney(amount);
        cell.m_MatName.Content = TemplateHelper.GetTipsInCurLanguage(item.sourceLanguage);
        cell.m_MatItemBtn.AddClickListener(() => AddBubble(cell, item));
    }

    void ShowLevel()
    {
        var hero = SystemMgr.Current.m_AttrMgr;
        int now = hero.GetLevel();
        // expRequire is a running total. If it is 100 for level 2 and 300 for level 3, a hero at
        // level 3 with 150 has gained 50 of 200, a quarter of the bar.
        double from = now > 1 ? TemplateHelper.HeroDataConfig.Get(now - 1)!.expRequire : 0,
            need = TemplateHelper.HeroDataConfig.Get(now)!.expRequire - from,
            gained = Math.Min(hero.GetExp() - from, need); // at the last level, experience goes on growing
        m_level.Content = $"{now}";
        m_expBg.FillAmount = need > 0 ? (float)(gained / need) : 1;
        m_curLevelExp.Content = UiTools.FormateMoney(gained);
        m_nextLevelExp.Content = $"/ {UiTools.FormateMoney(need)}";
    }

    void AddBubble(UserMsgUI_MatItemUI cell, ItemItem item)
    {
        m_Bubble.Active = true;
        m_desc.Content = TemplateHelper.GetTipsInCurLanguage(item.detailTip);
        m_Bubble.Position = cell.m_bubblePos.Position;
        m_CurTime = 0;
    }

    // The next touch hides the bubble.
    protected override void OnUpdate()
    {
        // A touch that begins within .1 s of the bubble's opening doesn't hide it.
        m_CurTime += Time.Delta;
        if (m_CurTime > BubbleGuard && Input.Touches is [{ Phase: TouchPhase.Began }, ..])
            m_Bubble.Active = false;
    }
}

public sealed class UserMsgUI_MatItemUI : UIView
{
    public Node m_bubblePos = null!;
    public Button m_MatItemBtn = null!;
    public Text m_MatName = null!,
        m_CurCount = null!;
    public Image m_MatIcon = null!;
}
