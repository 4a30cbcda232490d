namespace Vornic.Content;

/// <summary>Colours of plates, buttons and bars.</summary>
public enum Look
{
    Slate,
    Dark,
    Cream,
    Orange,
    Green,
    Blue,
    Red,
    Grey,
    Purple,
    Gold,
}

/// <summary>
/// The parts that every window is made of, and the one place where their look is set. A window is built like this:
/// <code>
/// [Template("Prefabs/UI/RewardUI")]
/// static Node Reward()
/// {
///     // The screen, darkened, with the window's class, and in its middle a plate with a title and a close button.
///     var window = Kit.Popup&lt;RewardUI&gt;(out var frame, 860, 900, tip: 5101, close: "BtnC");
///     Kit.Icon(frame, "CmIcon", "gem", 200).PinTop(150);                        // placed from the frame's top edge
///     Kit.Text(frame, "CmNum", 400, 60, size: 48).PinTop(360);                  // filled by the window's code
///     Kit.Button(frame, "Btn1", Look.Green, 360, 120, tip: 5102).PinBottom(60);
///     return window;
/// }
/// </code>
/// Every part takes the node it stands in, the name that the window's field binds to, and its size in units of a screen 1080 wide; it
/// returns its node, to be placed with <see cref="Placement"/> (.PinCenter .PinTop .PinBottom .PinLeft .PinTopRight .FillParent …; without one it stands in the middle).
/// <c>tip</c> is the row of the text table with the words; texts that code fills have none. Hide what code shows later with .Hide().
/// </summary>
public static partial class Kit
{
    public const uint White = 0xffffff,
        Cream = 0xfff3d6,
        Gold = 0xffd24a,
        Pale = 0xd5ddf0,
        Ink = 0x191d29,
        Brown = 0x5a3a1c,
        Lime = 0x9bea6a;

    // ---- places ----

    /// <summary>An empty widget.</summary>
    public static Node Node(Node parent, string name, float width = 100, float height = 100)
    {
        var node = new Node(name, parent);
        node.Add<WidgetArea>().Size = new(width, height);
        return node;
    }

    /// <summary>
    /// The root of a window: the whole screen, with the window's class. Windows with canvases of their own add them with <see cref="Canvas"/>.
    /// </summary>
    public static Node Window<T>(Action<T>? set = null)
        where T : Component, new()
    {
        var node = new Node(typeof(T).Name);
        node.Add<WidgetArea>().FillParent();
        node.Add(set);
        return node;
    }

    /// <summary>How much of a page the main menu's frame covers at the top and at the bottom.</summary>
    public const float HeadHeight = 140,
        FootHeight = 190;

    /// <summary>
    /// The root of a page of the main menu: its things go into the child "Canvas1". Keep <see cref="HeadHeight"/> and <see cref="FootHeight"/> free.
    /// </summary>
    public static Node Page<T>(string backdrop = "Kit/Page", Action<T>? set = null)
        where T : Component, new()
    {
        var page = Window(set);
        Image(Canvas(page), "backdrop", backdrop, 1080, 1920).FillParent();
        return page;
    }

    /// <summary>A canvas that fills its parent, or the one on the parent itself when it has no name.</summary>
    public static Node Canvas(Node parent, string? name = "Canvas1", int order = 1)
    {
        var node = name == null ? parent : Node(parent, name).FillParent();
        node.Add<Canvas>().Order = order;
        return node;
    }

    // ---- plates and frames ----

    public static Node Image(Node parent, string name, string sprite, float width, float height, bool touch = false)
    {
        var node = Node(parent, name, width, height);
        var image = node.Add<Image>();
        (image.Sprite, image.TakesTouches) = (Sprites.Find(sprite), touch);
        return node;
    }

    /// <summary>A picture of the hero, in the clothes that he wears.</summary>
    public static Node HeroPicture(Node parent, string name, string sprite, float width, float height)
    {
        var node = Image(parent, name, sprite + "/hero", width, height);
        node.Add<HeroPicture>();
        return node;
    }

    /// <summary>The background of a group of widgets. It blocks touches.</summary>
    public static Node Plate(Node parent, string name, Look look, float width, float height) =>
        Image(parent, name, "Kit/Plate/" + look, width, height, touch: true);

    /// <summary>A recessed background on a plate, for lists and numbers.</summary>
    public static Node Well(Node parent, string name, float width, float height) => Image(parent, name, "Kit/Well", width, height);

    /// <summary>
    /// A window's frame with its title and, if <paramref name="close"/> gives it a name, a close button. Put the content into the returned node.
    /// </summary>
    public static Node Frame(Node parent, float width, float height, int tip = 0, string title = "title", string? close = null, string name = "Frame")
    {
        var frame = Image(parent, name, "Kit/Frame", width, height, touch: true);
        frame.Add<Opening>();
        var banner = Image(frame, "banner", "Kit/Banner", MathF.Min(width - 140, 620), 104).PinTop(-34);
        Text(banner, title, MathF.Min(width - 140, 620) - 70, 70, 46, tip: tip).PinCenter(0, 3);
        if (close != null)
            Close(frame, close).PinTopRight(-18, -18);
        return frame;
    }

    /// <summary>A popup: a window with a frame in the middle of a darkened screen. Put the content into <paramref name="frame"/>; the other arguments are those of <see cref="Frame"/>.</summary>
    public static Node Popup<T>(out Node frame, float width, float height, int tip = 0, string title = "title", string? close = null, string name = "Frame")
        where T : Component, new()
    {
        var window = Window<T>();
        Veil(window);
        frame = Frame(window, width, height, tip, title, close, name);
        return window;
    }

    public static Node Close(Node parent, string name) => IconButton(parent, name, Look.Red, "close", 92);

    /// <summary>A dark layer over the whole parent. Touches go through it to the window's own touch mask, unless <paramref name="touch"/> is true.</summary>
    public static Node Veil(Node parent, string name = "veil", float alpha = .6f, bool touch = false)
    {
        var node = Image(parent, name, "Kit/Flat", 100, 100, touch).FillParent(-400);
        node.Get<Image>()!.Color = 0x0b0e16;
        node.Get<Image>()!.Alpha = alpha;
        return node;
    }

    // ---- text ----

    public static Node Text(
        Node parent,
        string name,
        float width,
        float height,
        float size = 36,
        uint color = White,
        TextAlignment align = TextAlignment.Center,
        int tip = 0,
        string text = "",
        bool wraps = false,
        float outline = -1
    )
    {
        var node = Node(parent, name, width, height);
        var made = node.Add<Text>();
        (made.FontSize, made.Color, made.Alignment, made.WrapsBeforeShrinking) = (size, color, align, wraps);
        made.OutlineWidth =
            outline >= 0 ? outline
            : color is Brown or Ink ? 0
            : size * .085f;
        made.Content = tip != 0 ? "txt" : text;
        if (tip != 0)
            node.Add<LanguageTip>().TipId = tip;
        return node;
    }

    // ---- buttons ----

    /// <summary>
    /// A button with words from the text table, or with a text that code fills through the node named by <paramref name="label"/>, and an icon before them.
    /// Prices go on it with <see cref="Price"/>.
    /// </summary>
    public static Node Button(
        Node parent,
        string name,
        Look look,
        float width,
        float height,
        int tip = 0,
        string? label = null,
        string? icon = null,
        string text = "",
        float size = 0
    )
    {
        var node = Bare(parent, name, "Kit/Button/" + look, width, height);
        if (size == 0)
            size = MathF.Min(46, height * .4f);
        float room = icon != null ? height * .7f : 0;
        if (icon != null)
            Icon(node, "icon", icon, height * .62f).PinLeft(height * .2f, 2);
        if (tip != 0 || label != null || text != "")
            Text(node, label ?? "label", width - room - height * .45f, height * .72f, size, tip: tip, text: text)
                .PinCenter(icon != null ? room / 2 : 0, height * .03f);
        return node;
    }

    /// <summary>A button that consists of any picture.</summary>
    public static Node Bare(Node parent, string name, string sprite, float width, float height)
    {
        var node = Image(parent, name, sprite, width, height, touch: true);
        node.Add<Button>();
        return node;
    }

    /// <summary>An invisible button.</summary>
    public static Node Hotspot(Node parent, string name, float width = 100, float height = 100) => Bare(parent, name, "", width, height);

    public static Node IconButton(Node parent, string name, Look look, string icon, float size)
    {
        var node = Bare(parent, name, "Kit/Button/" + look, size, size);
        Icon(node, "icon", icon, size * .62f).PinCenter(0, size * .02f);
        return node;
    }

    /// <summary>Icon and number on the lower part of a button; its label moves up. The number's node is named <paramref name="number"/>.</summary>
    public static Node Price(Node button, string number, string icon, string? iconName = null)
    {
        var size = button.Area!.Size;
        float middle = 0; // the center of the label, which an icon shifts
        foreach (var child in button.Children)
            if (child.Get<Text>() != null)
            {
                middle = child.Area!.Offset.X;
                child.Area.Offset += new Vector2(0, size.Y * .155f);
                child.Area.Size *= new Vector2(1, .62f);
                child.Get<Text>()!.FontSize *= .86f;
            }
        var row = Amount(button, number + "Row", number, icon, size.X - 40 - 2 * middle, size.Y * .36f, iconName);
        return row.PinCenter(middle, -size.Y * .185f);
    }

    /// <summary>
    /// A tab's button. The child "on" is its look while the tab is chosen, and hidden otherwise. The label is drawn above both.
    /// </summary>
    public static Node Tab(Node row, string name, float width, float height = 92, int tip = 0, string? icon = null)
    {
        var node = Bare(row, name, "Kit/Button/Slate", width, height);
        Image(node, "on", "Kit/Button/Orange", width, height).FillParent().Hide();
        if (icon != null)
            Icon(node, "icon", icon, height * .62f).PinCenter(tip != 0 ? -width * .5f + height * .6f : 0, 2);
        if (tip != 0)
            Text(node, "label", width - (icon != null ? height * 1.2f : 36), height * .7f, height * .38f, tip: tip)
                .PinCenter(icon != null ? height * .3f : 0, 3);
        return node;
    }

    // ---- pictures ----

    /// <summary>One of the icons painted in KitIcons. Without a name for the icon, the window's code has to set the picture.</summary>
    public static Node Icon(Node parent, string name, string icon, float size)
    {
        var node = Image(parent, name, icon == "" || icon.Contains('/') ? icon : "Kit/Icon/" + icon, size, size);
        node.Get<Image>()!.KeepsAspectRatio = true;
        return node;
    }

    /// <summary>Slowly turning rays behind a reward.</summary>
    public static Node Rays(Node parent, string name, float size, uint color = 0xffd876)
    {
        var node = Image(parent, name, "Kit/Rays", size, size);
        (node.Get<Image>()!.Color, node.Get<Image>()!.Alpha) = (color, .55f);
        node.Add<Spin>();
        return node;
    }

    /// <summary>An icon with a number beside it, centered together.</summary>
    public static Node Amount(Node parent, string name, string number, string icon, float width, float height, string? iconName = null)
    {
        var row = Row(parent, name, width, height, height * .12f);
        row.Get<Layout>()!.Alignment = .5f;
        Icon(row, iconName ?? "icon", icon, height);
        Text(row, number, width - height * 1.2f, height, height * .8f).Get<Text>()!.MaxAutoWidth = width - height * 1.2f;
        return row;
    }

    /// <summary>A counter for an owned item, as at the top of the screen.</summary>
    public static Node Money(Node parent, string name, string icon, string number, float width = 220, bool plus = false)
    {
        var plate = Image(parent, name, "Kit/Pill", width, 68);
        Icon(plate, "icon", icon, 62).PinLeft(4, 2);
        Text(plate, number, width - (plus ? 130 : 84), 50, 34).PinCenter(plus ? 6 : 28, 2);
        if (plus)
            Icon(plate, "plus", "plus", 42).PinRight(12, 2);
        return plate;
    }

    public static Node RedDot(Node parent, string name, float size = 40) => Image(parent, name, "Kit/Dot", size, size).PinTopRight(-size * .3f, -size * .3f);

    /// <summary>A small tag with a number or a word on it.</summary>
    public static Node Badge(Node parent, string name, Look look, float width, float height, string? label = null, int tip = 0)
    {
        var node = Image(parent, name, "Kit/Badge/" + look, width, height);
        if (label != null || tip != 0)
            Text(node, label ?? "label", width - 16, height * .8f, height * .56f, tip: tip).PinCenter(0, 1);
        return node;
    }

    /// <summary>The background of an item with a rarity from 0 to 5.</summary>
    public static Node Rarity(Node parent, string name, int rarity, float width, float height) =>
        Image(parent, name, "Kit/Rarity/" + rarity, width, height, touch: true);

    // ---- bars, sliders, fields ----

    /// <summary>A progress bar. <paramref name="name"/> is the name of the filled image. The dark bar around it is returned.</summary>
    public static Node Bar(Node parent, string name, Look look, float width, float height, FillDirection fill = Engine.FillDirection.FromLeft)
    {
        var trough = Image(parent, name + "Trough", "Kit/Trough", width, height);
        var bar = Image(trough, name, "Kit/Bar/" + look, width, height).FillParent(4);
        (bar.Get<Image>()!.FillDirection, bar.Get<Image>()!.FillAmount) = (fill, .6f);
        return trough;
    }

    public static Node Slider(Node parent, string name, float width, Look look = Look.Orange)
    {
        var node = Image(parent, name, "Kit/Trough", width, 36, touch: true);
        var bar = Image(node, "filled", "Kit/Bar/" + look, width, 36).FillParent(4);
        bar.Get<Image>()!.FillDirection = Engine.FillDirection.FromLeft;
        var knob = Image(node, "knob", "Kit/Knob", 72, 72);
        var slider = node.Add<Slider>();
        (slider.FillImage, slider.Knob) = (bar.Get<Image>(), knob);
        return node;
    }

    public static Node Input(Node parent, string name, float width, float height = 80)
    {
        var node = Image(parent, name, "Kit/Well", width, height, touch: true);
        var text = Text(node, "typed", width - 40, height - 16, height * .45f, align: TextAlignment.Left);
        node.Add<InputField>().Text = text.Get<Text>();
        return node;
    }

    /// <summary>The area for steering with a thumb. The stick appears where the thumb touches it.</summary>
    public static Node Stick(Node parent, string name, float width, float height)
    {
        var zone = Image(parent, name, "", width, height, touch: true);
        var ring = Image(zone, "base", "Kit/StickBase", 290, 290);
        var knob = Image(ring, "knob", "Kit/StickKnob", 126, 126);
        var stick = zone.Add<Joystick>();
        (stick.Base, stick.Knob, stick.KnobReach) = (ring, knob, 96);
        return zone;
    }

    // ---- lists ----

    public static Node Row(Node parent, string name, float width, float height, float gap = 16) =>
        Flow(parent, name, width, height, Engine.Arrangement.Row, gap);

    public static Node Column(Node parent, string name, float width, float height, float gap = 16) =>
        Flow(parent, name, width, height, Engine.Arrangement.Column, gap);

    public static Node Grid(Node parent, string name, float width, float height, int columns, float cellWidth, float cellHeight, float gap = 16)
    {
        var node = Flow(parent, name, width, height, Engine.Arrangement.Grid, gap);
        var layout = node.Get<Layout>()!;
        (layout.ColumnCount, layout.CellSize) = (columns, new(cellWidth, cellHeight));
        return node;
    }

    static Node Flow(Node parent, string name, float width, float height, Arrangement flow, float gap)
    {
        var node = Node(parent, name, width, height);
        var layout = node.Add<Layout>();
        (layout.Arrangement, layout.Gap) = (flow, new(gap));
        return node;
    }

    /// <summary>
    /// A scrolling list. Put the cells into the returned node. They form a column, or a grid if <paramref name="cell"/> gives the cells' size.
    /// The returned node is called <paramref name="content"/>. Its parent, called <paramref name="name"/>, is the visible area.
    /// </summary>
    public static Node Scroll(
        Node parent,
        string name,
        float width,
        float height,
        Vector2 cell = default,
        int columns = 0,
        float gap = 16,
        string content = "Content",
        bool sideways = false
    )
    {
        var view = Image(parent, name, "", width, height, touch: true);
        var list = Node(view, content, width, height);
        if (sideways)
            list.SetPivot(0, .5f).FillHeight().PinLeft(0);
        else
            list.SetPivot(.5f, 1).FillWidth().PinTop(0);
        var layout = list.Add<Layout>();
        layout.Arrangement =
            cell != default && !sideways ? Engine.Arrangement.Grid
            : sideways ? Engine.Arrangement.Row
            : Engine.Arrangement.Column;
        (layout.Gap, layout.CellSize, layout.ColumnCount, layout.ResizesToContent, layout.Padding) = (new(gap), cell, columns, true, new(gap / 2));
        if (layout.Arrangement == Engine.Arrangement.Grid)
            layout.Alignment = .5f;
        var scroll = view.Add<ScrollView>();
        (scroll.Content, scroll.ScrollsHorizontally, scroll.ScrollsVertically) = (list, sideways, !sideways);
        return list;
    }

    /// <summary>The hidden template of a list's cells, with the cells' class. The window's code makes copies of it.</summary>
    public static Node Cell<T>(Node list, string name, float width, float height, string sprite = "", Action<T>? set = null)
        where T : Component, new()
    {
        var node = Image(list, name, sprite, width, height, touch: sprite != "");
        node.Add(set);
        return node.Hide();
    }

    /// <summary>The box of a speech bubble. The sprite "Kit/BubbleArrow" is the arrow below it.</summary>
    public static Node Bubble(Node parent, string name, float width, float height) => Image(parent, name, "Kit/Bubble", width, height);
}
