using static Vornic.Refusal;

namespace Vornic;

// After some levels in a row, a second button offers all the rest of the step at once.
public sealed partial class WeaponPlate
{
    const int m_ShowClickTimes = 3;
    const float m_HideUpMore = 3,
        SlideSeconds = .12f;

    ItemDTO? m_UpMoreConsumItem;
    float offerLeft;
    int m_ClickTimes,
        offerLevel;
    Vector2 m_LeftPos;

    void ShowUpMoreBtn()
    {
        offerLevel = Math.Min(GunRaise.GetMaxLv(gun!), gun!.maxlv);
        if (GunRaise.PriceTo(gun, offerLevel) is not { } price)
            return;
        if (!price.IsPayable())
        {
            HideUpMoreBtn();
            return;
        }
        m_UpMoreConsumItem = price;
        m_UpMoreCmNum.ShowPrice(price, m_UpMoreCmIcon);
        m_UpMoreDoTxt.Content = $"lv{offerLevel}";
        offerLeft = m_HideUpMore;
        var node = m_UpMoreBtn.Node;
        if (node.Active)
            return;
        node.Active = m_UpMoreBtn.Usable = true;
        Slide(m_UpBtn.Node.Area!.Place, m_LeftPos);
    }

    protected override void OnUpdate()
    {
        if (offerLeft > 0 && ((offerLeft -= Time.Delta) <= 0 || m_UpMoreConsumItem?.IsPayable() == false))
            HideUpMoreBtn();
    }

    Tween Slide(Vector2 from, Vector2 to) =>
        Tween.Run(m_UpMoreBtn.Node, SlideSeconds, t => m_UpMoreBtn.Node.Area!.Place = Vector2.Lerp(from, to, t)).Easing(Ease.OutCubic);

    void HideUpMoreBtn(bool atOnce = false)
    {
        (m_ClickTimes, offerLeft) = (0, 0);
        var node = m_UpMoreBtn.Node;
        if (!node.Active)
            return;
        Tween.StopAll(node);
        if (atOnce)
            node.Active = false;
        else
            Slide(node.Area!.Place, m_UpBtn.Node.Area!.Place).Then(() => node.Active = false);
    }

    void OnUpMore()
    {
        if (offerLeft <= 0)
            return;
        int level = Guns.GetWeaponLevel(gun!.name);
        bool raised = GunRaise.LevelUp(gun, offerLevel);
        HideUpMoreBtn();
        if (raised)
            Raised(level);
        else
            Deny();
    }
}
