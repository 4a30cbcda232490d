/*
 * Supplies the two halves of the windows for shop boxes, and the icons that fly out of the boxes.
 * Window builds the dark background and the layer with the cards, and Box fills a node of the
 * caller with a closed and an open box. Cards and boxes carry one hidden light for each level,
 * made by Light and tinted by Colour. Flights registers its templates separately, under names that
 * end in the item's id.
 */
namespace Vornic.Content;

/// <summary>Parts that the windows for one and for ten boxes from the shop share.</summary>
static class MixBoxParts
{
    const string Effects = "Prefabs/Effect/UI/";
    const float CardWidth = 232,
        CardHeight = 290;
    /// <summary>
    /// Levels run from 0 to 5. Each one needs its own card burst effect, and those above 2 a
    /// quality effect too.
    /// </summary>
    const int Levels = 6;

    /// <summary>
    /// A window with a dark background and, above the boxes, cards for the content. <paramref name="cardsAt"/> is the height of their center.
    /// </summary>
    public static Node Window<T>(float cardsAt)
        where T : MixBoxUi, new()
    {
        var window = Kit.Window<T>();
        Kit.Canvas(window, null);
        Kit.Veil(window, alpha: .92f);
        // The cards get a second canvas because the models of the boxes are drawn above the
        // widgets of their own canvas and would otherwise cover them.
        var over = Kit.Canvas(window, "over");
        // Four cards of 232 with three gaps of 20 take 988 of the 1020 units.
        var cards = Kit.Grid(over, "cards", 1020, 600, 4, CardWidth, CardHeight, 20).PinCenter(0, cardsAt);
        (cards.Get<Layout>()!.Alignment, cards.Get<Layout>()!.ResizesToContent) = (.5f, true);
        Card(cards);
        Kit.Node(over, "flights");
        Kit.Text(over, "hint", 800, 64, 44, Kit.Pale, tip: CommonTips.TapToContinue).PinBottom(210).Hide().Add<FadePulse>();
        return window;
    }

    static void Card(Node list)
    {
        var card = Kit.Cell<OpenMixBoxUI_card>(list, "card", CardWidth, CardHeight);
        var lights = Kit.Node(card, "EffectNode");
        // Each level gets a burst and a lasting light, which grows by 36 per level from 330 to
        // 510. All start hidden, so that the level drawn can be switched on by its name.
        for (int level = 0; level < Levels; level++)
        {
            Kit.Node(lights, $"10_chuxian_{level}").Hide().Add<Bursting>().Effect = $"{Effects}card_burst_{level}";
            Light(lights, $"10_chixu_{level}", level, 330 + level * 36);
        }
        var back = Kit.Image(card, "back", "Kit/Plate/Slate", CardWidth, CardHeight);
        Kit.Icon(back, "mark", "question", 110).PinCenter(0, 4).Get<Image>()!.Alpha = .35f;
        var face = Kit.Image(card, "Show", "Kit/Rarity/0", CardWidth, CardHeight).Hide();
        // The card starts with its back visible and its face hidden. Flipping needs a reference to
        // the back to turn from one to the other.
        face.Add<Flipping>().Back = back;
        face.Add<SoundAndShake>().Sound = "card_turn";
        Kit.Icon(face, "icon", "coin", 124).PinTop(24);
        Kit.Text(face, "num", CardWidth - 30, 56, 50).PinTop(150);
        Kit.Text(face, "title", CardWidth - 28, 64, 28, wraps: true).PinBottom(18);
    }

    /// <summary>Adds a closed and an open box with their lights to a node.</summary>
    public static Node Box(Node box, float size)
    {
        var closed = LiveBox.Make(box, "box_close", "UI/Icon/boxclose3", size);
        var open = LiveBox.Make(box, "box_open", "UI/Icon/boxopen3", size).Hide();
        for (int level = 0; level < Levels; level++)
        {
            // The lights are children of the box pictures, so they vanish together with the closed
            // or the open box.
            Light(closed, $"{level}", level, size * 1.5f);
            Kit.Rays(Light(open, $"{level}", level, size * 1.9f), "rays", size * 2.3f, Colour(level));
        }
        Kit.Node(open, "burst").Add<Bursting>().Effect = size > 300 ? Effects + "weapon_unlock" : Effects + "card_burst_0";
        return box;
    }

    static Node Light(Node parent, string name, int level, float size)
    {
        var light = Kit.Image(parent, name, "Kit/Glow", size, size).Hide();
        light.Get<Image>()!.Color = Colour(level);
        light.Add<Opening>();
        if (level > 2)
            light.Add<Bursting>().Effect = $"{Effects}quality_{level}";
        return light;
    }

    static uint Colour(int level) => KitPaint.Rarity($"{level}").Top;

    /// <summary>The icon of a currency or chip that flies out of the box.</summary>
    [Registers]
    static void Flights()
    {
        // This relies on the ids from GOLD to COLORCHIP being consecutive.
        for (int id = SpecialItemIdConstVal.GOLD; id <= SpecialItemIdConstVal.COLORCHIP; id++)
        {
            // The factory runs later, and all passes of a for loop share one variable. Without
            // this copy each template would be built with the id after COLORCHIP.
            int item = id;
            Templates.Register($"{Effects}prop_{item}", () => Flight(item));
        }
    }

    static Node Flight(int item)
    {
        var root = new Node { Layer = Layers.Ui };
        root.Add<WidgetArea>();
        // Items with a level above 0 glow in the colour of that level, and others in cream. The
        // opacity is .5 in both cases.
        var glow = Kit.Image(root, "glow", "Kit/Glow", 170, 170).Get<Image>()!;
        (glow.Color, glow.Alpha) = (OpenTenMixBoxUI.LevelOf(item) is > 0 and var level ? Colour(level) : Kit.Cream, .5f);
        Kit.Icon(root, "icon", string.Format(ResPathDef.RESOURCE_PATH, item), 88);
        return root;
    }
}
