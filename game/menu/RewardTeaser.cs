namespace Vornic;

/// <summary>Shows in the main menu what the player gets next, and when.</summary>
public sealed class RewardTeaser : UIView
{
    public Image down = null!,
        icon = null!;
    public Node effect = null!,
        RedPoint = null!;
    public Text name = null!;

    string shown = "";
    Tween? jumping;

    public Button Button => Node.Get<Button>()!;

    /// <summary>Shows a weapon's own picture, or the picture of the box for other rewards.</summary>
    /// <param name="condition">The condition that isn't met yet, or null if the reward can be taken.</param>
    public void Show(ItemItem? item, string boxIcon, float[]? condition)
    {
        bool weapon = item != null && Prize.IsWeapon(item);
        string picture = weapon ? item!.image_grow : boxIcon;
        RedPoint.Active = condition == null;
        name.Node.Active = condition != null;
        if (condition != null)
            name.Content = FilterFactory.m_Instance.GetTinyUnfinishTips(condition) ?? "";
        Jump(condition == null);
        if (shown == picture)
            return;
        shown = picture;
        AssetHelper.SetSpriteByName(icon, picture);
        AssetHelper.SetSpriteByName(down, Prize.Stand(item));
        foreach (var old in effect.Children)
            old.Destroy();
        if (weapon)
            Prize.Light(item!, effect);
    }

    void Jump(bool on)
    {
        if (on == (jumping != null))
            return;
        jumping?.Stop(finish: true);
        var rest = icon.Node.LocalPosition;
        jumping = !on
            ? null
            : Tween.Run(icon.Node, .5f, t => icon.Node.LocalPosition = rest + new Vector3(0, 14 * t, 0)).Easing(Ease.OutQuad).Loop(backAndForth: true);
    }
}
