using static Vornic.Refusal;

namespace Vornic;

// After a few levels in a row, a second button offers all remaining levels of the step at once.
[AsksForTips(OfferedLevelTip, Places = 1)]
public sealed partial class WeaponPlate
{
    const int OfferedLevelTip = 16052,
        m_ShowClickTimes = 3;
    const float m_HideUpMore = 3,
        SlideSeconds = .1f;

    /// <summary>The price of all remaining levels of the step, or null if nothing is offered.</summary>
    ItemDTO? m_UpMoreConsumItem;
    double m_ShowUpMoreTime;
    int m_ClickTimes;
    Vector2 m_LeftPos;

    Vector2 m_RightPos => m_UpBtn.Area.Offset;
    int OfferedLevel => Math.Min(GunRaise.GetMaxLv(gun!), gun!.maxlv);

    /// <param name="from">The level that the gun is about to reach.</param>
    void ShowUpMoreBtn(int from)
    {
        if (GunRaise.Price(gun!, from, OfferedLevel) is not { } price)
            return;
        if (!price.IsPayable())
        {
            HideUpMoreBtn();
            return;
        }
        bool isOut = m_UpMoreConsumItem != null;
        (m_UpMoreConsumItem, m_ShowUpMoreTime) = (price, Time.Total);
        m_UpMoreCmNum.ShowPrice(price, m_UpMoreCmIcon);
        m_UpMoreDoTxt.ShowTip(OfferedLevelTip, OfferedLevel);
        Log.Info(FormattableString.Invariant($"m_UpMoreConsumItem = {price.num}"));
        if (isOut)
            return;
        (m_UpMoreBtn.Node.Active, m_UpMoreBtn.Area.Offset) = (true, m_RightPos);
        Slide(m_LeftPos);
    }

    protected override void OnUpdate()
    {
        if (m_UpMoreConsumItem != null && (Time.Total - m_ShowUpMoreTime > m_HideUpMore || !m_UpMoreConsumItem.IsPayable()))
            HideUpMoreBtn();
    }

    // The button can't be pressed while it moves, because the tap may be meant for the one below it.
    Tween Slide(Vector2 to)
    {
        var from = m_UpMoreBtn.Area.Offset;
        m_UpMoreBtn.Enabled = false;
        Tween.StopAll(m_UpMoreBtn.Node);
        return Tween
            .Run(m_UpMoreBtn.Node, SlideSeconds, t => m_UpMoreBtn.Area.Offset = Vector2.Lerp(from, to, t))
            .Easing(Ease.OutCubic)
            .Then(() => m_UpMoreBtn.Enabled = true);
    }

    void HideUpMoreBtn()
    {
        if (m_UpMoreConsumItem != null)
            Slide(m_RightPos).Then(() => m_UpMoreBtn.Node.Active = false);
        (m_UpMoreConsumItem, m_ClickTimes) = (null, 0);
    }

    void OnUpMore()
    {
        if (m_UpMoreConsumItem == null)
            return;
        int level = Guns.GetWeaponLevel(gun!.name);
        bool raised = GunRaise.LevelUp(gun, OfferedLevel);
        HideUpMoreBtn();
        if (raised)
            Raised(level);
        else
            Deny();
    }
}
