namespace Vornic;

/// <summary>Shows the player why something can't be done. The methods return false, so that callers can return their result.</summary>
[AsksForTips(NotEnoughTip, Places = 1)]
static class Refusal
{
    const int NotEnoughTip = 1008;

    public static bool Refuse(int tip, string? about = null)
    {
        if (about == null)
            Events.ShowGameTipsByID.Send(tip);
        else
            Events.ShowGameTipsByIDAndParam.Send(tip, about);
        return false;
    }

    /// <summary>Pays a price. If the player can't afford it, shows what is missing.</summary>
    public static bool Pay(ItemDTO price) =>
        GameItemFactory.GetInstance().ReduceItem(price) || Refuse(NotEnoughTip, TemplateHelper.GetNameInText(price.itemId));

    public static void Deny() => AudioManager.Instance.PlayOneShot(AudioConfig.Denied);
}
