namespace Vornic.Content;

/// <summary>Parts that the shop's cards and small windows share. The whole card is one button. The buttons drawn on it only show the price.</summary>
static class ShopParts
{
    const int FreeTip = 6013,
        LeftTodayTip = 17002,
        TomorrowTip = 17003;

    /// <summary>
    /// The look of a button for an advertisement. Code shows the node <paramref name="offered"/> while there is one, and above it the node
    /// <paramref name="waiting"/> with the time until the next. If both are hidden it says that there are no more today.
    /// </summary>
    public static Node AdFace(Node face, string offered, string left, string waiting, string time, int tip = FreeTip)
    {
        var (width, height) = (face.Area!.Size.X, face.Area.Size.Y);
        Kit.Text(Kit.Well(face, "usedUp", width, height - 8), "label", width - 40, height * .7f, height * .3f, Kit.Pale, tip: TomorrowTip, wraps: true);
        var green = Kit.Image(face, offered, "Kit/Button/Green", width, height);
        Line(green, "ad", "label", tip);
        Line(Kit.Image(green, waiting, "Kit/Button/Slate", width, height).Hide(), "clock", time, 0);
        Kit.Text(Kit.RedDot(green, "dot", 52).PinTopRight(-10, -14), left, 44, 36, 30).PinCenter(0, 2);
        return face;

        void Line(Node button, string icon, string label, int words)
        {
            var row = Centred(button, "line", width, height * .56f, 12).PinCenter(0, height * .05f);
            Kit.Icon(row, "icon", icon, height * .52f);
            Hugging(Kit.Text(row, label, 100, height * .56f, height * .38f, tip: words), width - height * .52f - 56);
        }
    }

    /// <summary>Shows a price on a button.</summary>
    public static Node Priced(Node face, string number, string? icon = null)
    {
        var size = face.Area!.Size;
        Kit.Amount(face, "price", number, "medal", size.X - 40, size.Y * .56f, icon).PinCenter(0, size.Y * .05f);
        return face;
    }

    /// <summary>Shows how many of the day's advertisements are left.</summary>
    public static Node LeftToday(Node parent, float width, float size)
    {
        var row = Centred(parent, "leftToday", width, size * 1.3f, size * .25f);
        Hugging(Kit.Text(row, "label", 100, size * 1.3f, size, Kit.Pale, tip: LeftTodayTip), width - size * 3);
        Count(row, size);
        return row;
    }

    public static void Count(Node row, float size)
    {
        Hugging(Kit.Text(row, "leftChance", 60, size * 1.3f, size, Kit.Gold), 80);
        Hugging(Kit.Text(row, "totalChance", 60, size * 1.3f, size, Kit.Pale), 80);
    }

    public static Node Centred(Node parent, string name, float width, float height, float gap)
    {
        var row = Kit.Row(parent, name, width, height, gap);
        row.Get<Layout>()!.Alignment = .5f;
        return row;
    }

    public static Node Hugging(Node text, float widest)
    {
        text.Get<Text>()!.MaxAutoWidth = widest;
        return text;
    }

    /// <summary>An item in front of turning rays.</summary>
    public static Node Lit(Node parent, string name, string picture, float size, uint light = 0xffd876)
    {
        var place = Kit.Node(parent, name + "Place", size, size);
        Kit.Rays(place, "rays", size * 1.45f, light);
        Kit.Icon(place, name, picture, size);
        return place;
    }

    /// <summary>An item with its amount on a dark background. Code sets the amount.</summary>
    public static Node Gift(Node parent, string field, string icon, string number, string picture, float size)
    {
        var well = Kit.Well(parent, field, size, size);
        Kit.Icon(well, icon, picture, size * .56f).PinTop(size * .08f);
        Kit.Text(well, number, size - 24, size * .26f, size * .2f).PinBottom(size * .07f);
        return well;
    }
}
