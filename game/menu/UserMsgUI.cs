using static Vornic.SpecialItemIdConstVal;

namespace Vornic;

/// <summary>The hero's level and the player's things.</summary>
public sealed class UserMsgUI : BaseUi
{
    const float BubbleGuard = .1f;
    static readonly int[] m_ShowItemIds = [ENERGY, GOLD, MDT, WEAPON_CHIP, GREENCHIP, BLUECHIP, PURPLECHIP, ORANGECHIP, COLORCHIP];

    public Button Btn1 = null!;
    public Image expBg = null!;
    public Text curLevelExp = null!, nextLevelExp = null!,
        level = null!,
        desc = null!;
    public Cells<UserMsgUI_MatItemUI> MatItemUI = null!;
    public Node Bubble = null!,
        Frame = null!,
        well = null!;

    const float RowHeight = 250;

    float m_CurTime;

    protected override void InitOnceInfo() => Btn1.AddClick(TouchClose);

    public override void Init(object? arg)
    {
        ShowLevel();
        int[] owned = [.. m_ShowItemIds.Where(id => Owned(id) >= 1)];
        foreach (int id in owned)
            ShowItem(TemplateHelper.ItemData.Get(id)!, Owned(id));
        Fit((owned.Length + 2) / 3);
    }

    static double Owned(int id) => GameItemFactory.GetInstance().GetItem(id);

    // The frame is as high as its rows.
    void Fit(int rows)
    {
        float less = well.Area!.Size.Y - rows * RowHeight - 30;
        foreach (var part in (Node[])[well, Frame])
            part.Area!.Size -= new Vector2(0, less);
    }

    void ShowItem(ItemItem item, double amount)
    {
        var cell = MatItemUI.Add();
        AssetHelper.SetSpriteByName(cell.MatIcon, item.image_grow);
        cell.CurCount.Content = UiTools.FormateMoney(amount);
        cell.MatName.Content = TemplateHelper.GetTipsInCurLanguage(item.sourceLanguage);
        cell.MatItemBtn.AddClick(() => AddBubble(cell, item));
    }

    void ShowLevel()
    {
        var hero = SystemMgr.Current.m_AttrMgr;
        int now = hero.GetLevel();
        double from = now > 1 ? TemplateHelper.HeroDataConfig.Get(now - 1)!.expRequire : 0,
            need = TemplateHelper.HeroDataConfig.Get(now)!.expRequire - from,
            gained = hero.GetExp() - from;
        level.Content = $"{now}";
        expBg.FillAmount = need > 0 ? (float)(gained / need) : 1;
        curLevelExp.Content = UiTools.FormateMoney(gained);
nextLevelExp.Content = $"/ {UiTools.FormateMoney(need)}";
    }

    void AddBubble(UserMsgUI_MatItemUI cell, ItemItem item)
    {
        Bubble.Active = true;
        desc.Content = TemplateHelper.GetTipsInCurLanguage(item.detailTip);
        Bubble.Position = cell.bubblePos.Position;
        m_CurTime = 0;
    }

    // The next touch takes the bubble away.
    protected override void OnUpdate()
    {
        m_CurTime += Time.Delta;
        if (m_CurTime > BubbleGuard && Input.Touches is [{ Phase: TouchPhase.Began }, ..])
            Bubble.Active = false;
    }
}

public sealed class UserMsgUI_MatItemUI : View
{
    public Node bubblePos = null!;
    public Button MatItemBtn = null!;
    public Text MatName = null!,
        CurCount = null!;
    public Image MatIcon = null!;
}
