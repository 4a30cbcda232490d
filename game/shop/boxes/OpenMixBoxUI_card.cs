namespace Vornic;

/// <summary>One thing that came out of the boxes. It lies face down until the thing has landed on it.</summary>
public sealed class OpenMixBoxUI_card : View
{
    public Image icon = null!,
        Show = null!;
    public Text num = null!,
        title = null!;
    public Node EffectNode = null!;

    int level;

    public void Fill(int itemId, string amount)
    {
        level = OpenTenMixBoxUI.LevelOf(itemId);
        icon.ShowItem(itemId);
        (num.Content, title.Content) = (amount, CampItemViews.ItemName(itemId));
        AssetHelper.SetSpriteByName(Show, string.Format(ResPathDef.WEAPON_BG_PATH, level));
    }

    public void Flash() => Light("10_chuxian_");

    public void TurnOver()
    {
        Show.Node.Active = true;
        Light("10_chixu_");
    }

    void Light(string name) => EffectNode.Find(name + level)?.Active = true;
}
