using static Vornic.Refusal;

namespace Vornic;

// After some levels in a row, a second button offers all the rest of the step at once.
public sealed partial class WeaponPlate
{
    const int ClicksToOffer = 3;
    const float OfferSeconds = 3, SlideSeconds = .12f;

    ItemDTO? m_UpMoreConsumItem;
    float offerLeft;
    int clicks, offerLevel;
    Vector2 offerPlace;

    void ShowOffer()
    {
        offerLevel = Math.Min(GunRaise.TopLevel(gun!), gun!.maxlv);
        if (GunRaise.PriceTo(gun, offerLevel) is not { } price)
            return;
        if (!price.IsPayable())
        {
            HideOffer();
            return;
        }
        m_UpMoreConsumItem = price;
m_UpMoreCmNum.ShowPrice(price, m_UpMoreCmIcon);
        m_UpMoreDoTxt.Content = $"lv{offerLevel}";
        offerLeft = OfferSeconds;
        var node = m_UpMoreBtn.Node;
        if (node.Active)
            return;
        node.Active = m_UpMoreBtn.Usable = true;
        Slide(m_UpBtn.Node.Area!.Place, offerPlace);
    }

    protected override void OnUpdate()
    {
        if (offerLeft > 0 && ((offerLeft -= Time.Delta) <= 0 || m_UpMoreConsumItem?.IsPayable() == false))
            HideOffer();
    }

    Tween Slide(Vector2 from, Vector2 to) =>
        Tween.Run(m_UpMoreBtn.Node, SlideSeconds, t => m_UpMoreBtn.Node.Area!.Place = Vector2.Lerp(from, to, t)).Easing(Ease.OutCubic);

    void HideOffer(bool atOnce = false)
    {
        (clicks, offerLeft) = (0, 0);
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
        HideOffer();
        if (raised)
            Raised(level);
        else
            Deny();
    }

}
