namespace Vornic;

/// <summary>Tells the player why something is not done. Each answers false, to be returned at once.</summary>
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

    /// <summary>Takes the price, or says what is missing.</summary>
    public static bool Pay(ItemDTO price) => GameItemFactory.GetInstance().ReduceItem(price) || Refuse(NotEnoughTip, CampItemViews.ItemName(price.itemId));

    public static void Deny() => AudioManager.Instance.PlayOneShot(AudioConfig.Denied);
}
