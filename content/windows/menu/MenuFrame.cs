/*
 * Builds the frame that stays around the pages: Head lays out the counters at the top and Foot the
 * tabs at the bottom. Foot collects a TabItem from Tab for each page, hands them to a TabGroup and
 * then lets PageMarks add views and marks to the finished tabs. A tab's name ties these steps
 * together, because it names the node, its picture under Kit/Page and the node that PageMarks
 * looks up.
 */
namespace Vornic.Content;

/// <summary>The frame around the pages of the main menu.</summary>
static class MenuFrame
{
    const int ArsenalTip = 6002,
        CampTip = 6005,
        HeartsTip = 6614;

    /// <summary>
    /// Five tabs of this width fill the 1080 units of the foot exactly.
    /// </summary>
    const float TabWidth = 216;

    [Template("Prefabs/UI/CommonUI")]
    static Node Frame()
    {
        var window = Kit.Window<CommonUI>();
        var canvas = Kit.Canvas(window);
        Head(Kit.Canvas(canvas, "purse"));
        Foot(canvas);
        return window;
    }

    // ---- counters ----

    static void Head(Node canvas)
    {
        var badge = Kit.Bare(canvas, "UserMsg", "Kit/Plate/Slate", 216, 108).PinTopLeft(16, 20);
        Kit.HeroPicture(badge, "face", "Kit/Face", 84, 84).PinLeft(9, 4);
        Kit.Text(badge, "level", 108, 40, 31, Kit.Gold).PinCenter(46, 21);
        Kit.Bar(badge, "exp", Look.Blue, 106, 26).PinCenter(46, -17);

        // Counter places a pill here and moves this on by its width and 8, so the order of the
        // calls is the order on screen. The first five pills end at 1068, within the 1080 units.
        float left = 244;
        Kit.Icon(Counter("Energybg", "Energy", "bolt", "Energytxt", 190), "EneryCount", "clock", 36).PinBottomRight(-2, -12);
        Counter("Coinbg", "coin", "coin", "Cointxt", 178);
        Counter("Moneybg", "money", "gem", "Moneytxt", 148);
        Counter("MDTbg", "MDT", "medal", "MDTtxt", 138);
        Counter("WeaponChipbg", "WC", "UI/Icon/t_7006", "WCtxt", 138);
        // Pinned again, to a second row on the right, which overrides the place from Counter. It
        // comes last, so its step of `left` shifts no other pill.
        Counter("RedHeartNode", "Heart", "heartPink", "Hearttxt", 148)
            .PinTopRight(16, 112)
            .Hide()
            .Add<BubbleTip>(b => (b.TipId, b.m_X, b.m_Y, b.m_ArrowY, b.m_ArrowRotationZ) = (HeartsTip, -190, -150, -48, 180));
        Kit.Node(canvas, "EffectPos").PinTop(300);

        Node Counter(string name, string icon, string picture, string number, float width)
        {
            var pill = Kit.Bare(canvas, name, "Kit/Pill", width, 66).PinTopLeft(left, 34);
            Kit.Icon(pill, icon, picture, 60).PinLeft(-4, 3);
            Kit.Text(pill, number, width - 68, 46, 33).PinCenter(25, 3);
            left += width + 8;
            return pill;
        }
    }

    [Sprite("Kit/Face/*", 84, 84)]
    static void Face(Brush b)
    {
        b.Ink(0x191d29).Dot(42, 42, 42).Gradient(0x8fc4ff, 0x3c6fc8, 4, 80).Dot(42, 42, 37);
        // The wildcard is the name of the model. The clip, a square of 74 with corners of 37, is a
        // circle that matches the blue disc. The model is centred at 92, below the picture, so its
        // upper part fills the circle.
        b.Clipped(5, 5, 74, 74, 37, b => b.Model(b.WildcardMatch, 42, 92, 200, yaw: 14, pitch: 4));
    }

    // ---- buttons for the pages ----

    static void Foot(Node canvas)
    {
        var foot = Kit.Image(canvas, "button", "Kit/Foot", 1080, Kit.FootHeight, touch: true).PinBottom(0).FillWidth();
        var tabs = new TabItem[]
        {
            Tab("shop", CommonTips.Shop),
            Tab("weapon", ArsenalTip, 1, 21, 31, 41),
            Tab("combat", CommonTips.Fight),
            Tab("skill", CommonTips.Skills, 11),
            Tab("role", CampTip),
        };
        foot.Add<TabGroup>(group => group.m_TabItems = tabs);
        // Has to follow the tabs, since it looks them up by name.
        PageMarks(foot);

        TabItem Tab(string name, int words, params int[] guideSteps)
        {
            // Counts the tabs made so far, before this one is added: -2 for the first and 2 for
            // the fifth, so they sit at -432 to 432 around the middle. Another child added to the
            // foot earlier would shift them all.
            int place = foot.Children.Count - 2;
            var tab = Kit.Node(foot, name, TabWidth, Kit.FootHeight).PinBottom(0, place * TabWidth);
            var plate = Kit.Image(tab, "chosen", "Kit/FootChosen", TabWidth + 4, 216).PinBottom(0);
            var button = Kit.Hotspot(tab, "icon").FillParent();
            button.Add<NewbieGuideButton>(b => b.m_NewbieGuideIds = guideSteps);
            // The skill tab shows a hero, so its picture comes from the wildcard path in Skills.
            // The others have one fixed picture.
            var picture =
                name == "skill" ? Kit.HeroPicture(button, "picture", "Kit/Page/skill", 132, 132) : Kit.Icon(button, "picture", "Kit/Page/" + name, 132);
            picture.PinCenter(0, 18);
            var label = Kit.Text(button, "label", TabWidth - 20, 46, 33, Kit.Pale, tip: words).PinBottom(14);

            // The rest values below have to agree with the layout above, such as 18 for the
            // picture's height. The plate is 216 high, so 108 puts its lower edge on the foot's,
            // and -110 sinks it just out of sight.
            var (rest, up) = (new Vector4(1, 1, 1, 0), new Vector4(1.24f, 1.24f, 1, 0));
            return new()
            {
                button = button.Get<Button>(),
                itemEffects =
                [
                    Effect(eTabItemEffectType.AnchoredPosition, plate, new(0, -110, 0, 0), new(0, 108, 0, 0)),
                    Effect(eTabItemEffectType.Scale, picture, rest, up),
                    Effect(eTabItemEffectType.AnchoredPosition, picture, new(0, 18, 0, 0), new(0, 42, 0, 0)),
                    Effect(eTabItemEffectType.Scale, label, rest, new(1.14f, 1.14f, 1, 0)),
                    Effect(eTabItemEffectType.ColorOnGraphic, label, new Vector4(0xd5, 0xdd, 0xf0, 255) / 255, Vector4.One),
                ],
            };
        }
    }

    static void PageMarks(Node foot)
    {
        // Adds a view to four of the tabs and keeps their nodes. The combat tab gets neither a
        // view nor marks.
        var (shop, weapon, skill, camp) = (
            Page<CommonUI_shop>("shop"),
            Page<CommonUI_weapon>("weapon"),
            Page<CommonUI_skill>("skill"),
            Page<CommonUI_role>("role")
        );
        Kit.Text(Dot(shop, "newHas"), "num", 44, 34, 27).PinCenter(0, 2);
        Dot(weapon, "Newbg");
        Dot(camp, "newHas");
        Corner(weapon, "CanUpgrade", "arrowUp");
        Corner(skill, "CanUpgrade", "arrowUp");
        Corner(camp, "NpcIcon", "people");
        Lock(skill);
        Lock(camp);

        Node Page<T>(string name)
            where T : UIView, new() => foot.Find(name)!.Add<T>().Node;
        // Dot, Corner and Lock hide what they make, so a new frame starts without marks. Equal
        // names such as "CanUpgrade" don't collide, as they lie under different tabs.
        static Node Dot(Node tab, string name) => Kit.RedDot(tab, name, 52).PinTopRight(20, 8).Hide();
        static void Corner(Node tab, string name, string icon) => Kit.Icon(tab, name, icon, 50).PinTopLeft(22, 10).Hide();
        static void Lock(Node tab) => Kit.Icon(tab, "Lockimg", "lock", 62).PinCenter(0, 12).Hide();
    }

    /// <summary>
    /// Left and right get the same value, so a tab that isn't chosen looks alike on either side of
    /// the chosen one.
    /// </summary>
    static TabItemEffect Effect(eTabItemEffectType type, Node target, Vector4 rest, Vector4 chosen) =>
        new()
        {
            m_ItemEffectType = type,
            Target = target,
            valueLeft = rest,
            valueHighlight = chosen,
            valueRight = rest,
        };

    [Sprite("Kit/Page/shop", 160, 160)]
    static void Shop(Brush b) => b.Model("box_treasure", 80, 80, 150, Boxes.Yaw, Boxes.Pitch);

    [Sprite("Kit/Page/weapon", 160, 160)]
    static void Weapons(Brush b) => b.Transformed(80, 84, 1, -18, b => b.Model("ak47", 0, 0, 176, yaw: 90, pitch: 8, zoom: 1.1f));

    [Sprite("Kit/Page/combat", 160, 160)]
    static void Combat(Brush b) => b.Model("walker", 80, 80, 160, yaw: 24, pitch: 8, clips: "dead", clip: "run", progress: .2f);

    /// <summary>
    /// Takes the model's name from the path, as Face does, and holds the clip "cheer" at a quarter
    /// of its length.
    /// </summary>
    [Sprite("Kit/Page/skill/*", 160, 160)]
    static void Skills(Brush b) => b.Model(b.WildcardMatch, 80, 80, 160, yaw: 24, pitch: 8, clips: "hero", clip: "cheer", progress: .25f);

    [Sprite("Kit/Page/role", 160, 160)]
    static void Camp(Brush b) => b.Model("camp_house_yellow", 80, 80, 160, yaw: 26, pitch: 14, zoom: 1.08f);
}
