/*
 * Builds the windows that hand something to the player: flying pieces, opened boxes, the seven
 * days, energy, medals and the last thanks. The box windows start from Box, which leaves a hidden
 * node Burst for what comes out and a node Choices for buttons; Prize and TakeOnceOrThrice find
 * these by name, so Box has to run first. Day and Ladder build parts to the size they are given.
 * Bursting throws its sparks when its node is enabled.
 */
namespace Vornic.Content;

/// <summary>What shows the player what he is given.</summary>
static class Rewards
{
    [Template("Prefabs/UI/RewardEffectUi")]
    static Node FlyIn()
    {
        var window = Kit.Window<RewardEffectUi>();
        Kit.Canvas(window, null);
        var piece = Kit.Cell<RewardEffectUi_RewardItem>(window, "RewardItem", 84, 84);
        Kit.Icon(piece, "Icon", "coin", 84).Hidden();
        return window;
    }

    // ---- boxes ----

    /// <summary>The box on its dark ground, with room for buttons in the node "Choices"; what is in "Burst" comes when it opens.</summary>
    static Node Box<T>(string kind) where T : BoxUi, new()
    {
        var window = Kit.Window<T>();
        Kit.Veil(window, alpha: .86f);
        // Bursting and the prize's Opening act on enabling, so keeping Burst hidden holds both
        // back until the box opens.
        var burst = Kit.Node(window, "Burst", 0, 0).At(0, 60).Hidden();
        Kit.Rays(burst, "rays", 1250).At(0, 120);
        Kit.Image(burst, "glow", "Kit/Glow", 900, 900).At(0, 60).Get<Image>()!.Color = 0xffd876;
        burst.Add<Bursting>();

        var box = Kit.Node(window, "box", 460, 460).At(0, 0);
        box.Add<Opening>().Seconds = .35f;
        // Opening tweens the scale of box while Breath sets that of inner at each update. On one
        // node they would overwrite each other.
        var inner = Kit.Node(box, "inner", 460, 460);
        inner.Add<Breath>();
        // The kind ends both paths, so 3 needs boxclose3 and boxopen3. The pivot is a tenth up
        // from the foot, so a change of scale or angle works from near the ground.
        Kit.Icon(inner, "box_close", "UI/Icon/boxclose" + kind, 460).Pivot(.5f, .1f);
        Kit.Icon(inner, "box_open", "UI/Icon/boxopen" + kind, 460).Hidden();
        Kit.Node(window, "Choices", 1080, 420).Bottom(250);
        return window;
    }

    /// <summary>What was in the box, over it.</summary>
    static void Prize(Node window, string icon, string number, string picture)
    {
        var prize = Kit.Node(window.Find("Burst")!, "prize", 500, 330).At(0, 400);
        prize.Add<Opening>().Seconds = .4f;
        // Here icon and number are the names of the nodes; the path of the sprite is picture.
        Kit.Icon(prize, icon, picture, 230).Top(0);
        Kit.Text(prize, number, 500, 90, 84).Bottom(0);
    }

    /// <summary>
    /// Btn2 is the ad button here and Btn1 the plain one, the other way round from
    /// FightEnds.Result, though the texts 6112 and 6113 are the same. Choices is 420 high, so
    /// buttons of 190 and 150 leave 80 between them.
    /// </summary>
    static void TakeOnceOrThrice(Node window)
    {
        var choices = window.Find("Choices")!;
        var more = Kit.Button(choices, "Btn2", Look.Green, 640, 190, tip: 6112, icon: "ad", size: 60).Top(0);
        Kit.Price(more, "CmNumAd", "coin");
        more.Add<Breath>();
        Kit.Price(Kit.Button(choices, "Btn1", Look.Blue, 440, 150, tip: 6113, size: 50).Bottom(0), "CmNum", "coin");
    }

    [Template("Prefabs/UI/OpenBoxUI")]
    static Node StageReward()
    {
        var window = Box<OpenBoxUI>("3");
        Prize(window, "ConsumeIcon", "ConsumeValue", "UI/Icon/t_7001");
        TakeOnceOrThrice(window);
        return window;
    }

    [Template("Prefabs/UI/GetRewardUI")]
    static Node FallenGold()
    {
        var window = Box<GetRewardUI>("2");
        Prize(window, "gold", "Num", "UI/Icon/Shop/gold3");
        TakeOnceOrThrice(window);
        return window;
    }

    [Template("Prefabs/UI/GetRewardUI2")]
    static Node FallenGoods()
    {
        var window = Box<GetRewardUI2>("4");
        // A centred row of cells takes the place of Prize, so there is room for several goods. It
        // hangs on the window, not in Burst, and so is not switched along with it.
        var row = Kit.Row(window, "things", 1000, 250, 24).At(0, 400);
        row.Get<Layout>()!.Align = .5f;
        var cell = Kit.Cell<GetRewardUI2_item>(row, "item", 210, 250, "Kit/Rarity/2");
        Kit.Icon(cell, "icon", "bolt", 140).At(0, 30);
        Kit.Text(cell, "num", 180, 56, 46).Bottom(18);
        var choices = window.Find("Choices")!;
        Kit.Button(choices, "Btn2", Look.Green, 600, 180, tip: 6012, icon: "ad", size: 60).Top(0).Add<Breath>();
        Kit.Button(choices, "Btn", Look.Slate, 380, 130, tip: 6008).Bottom(20);
        return window;
    }

    // ---- a reward a day ----

    [Template("Prefabs/UI/SevenDayUI")]
    static Node SevenDays()
    {
        var window = Kit.Window<SevenDayUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 960, 1480, tip: 3085, close: "Btn1");
        // Whole division gives the row and the remainder the column: i = 4 goes to the second row,
        // at 430, and the middle column. The steps of 326 and 292 are a cell and a gap of 16, so
        // the second row ends at 740 and day 7 starts 16 below it.
        for (int i = 0; i < 6; i++) Day(frame, i + 1, 276, 310, 170, "Kit/Plate/Slate").Top(104 + i / 3 * 326, (i % 3 - 1) * 292);
        var last = Day(frame, 7, 860, 400, 290, "Kit/Plate/Gold").Top(756);
        var light = Kit.Node(last, "light", 0, 0).At(-190, -14);
        // Set just after current, the light covers the plates but stays behind the icon, texts and
        // mask that come later in Day.
        light.Index = last.Find("current")!.Index + 1;
        Kit.Rays(light, "rays", 560, 0xffffff);
        Kit.Image(light, "glow", "Kit/Glow", 460, 460);
        last.Find("middle")!.At(-190, -14).Add<Breath>();
        last.Find("Num")!.Sized(380, 170).At(190, -14).Get<Text>()!.Size = 130;
        last.Find("day")!.Get<Text>()!.Size = 50;
        Kit.Button(frame, "NormalBtn", Look.Blue, 360, 150, tip: 6011, size: 50).BottomLeft(50, 100);
        Kit.Button(frame, "AdBtn", Look.Green, 480, 150, tip: 6042, icon: "ad", size: 50).BottomRight(50, 100).Add<Breath>();
        return window;
    }

    static Node Day(Node frame, int number, float width, float height, float icon, string plate)
    {
        var day = Kit.Node(frame, $"day{number}", width, height);
        day.Add<SevenDayUI_day>();
        // Later children lie over earlier ones, so the three plates come first and getMask last,
        // to dim the whole day.
        Kit.Image(day, "plate", plate, width, height).Fill();
        Kit.Image(day, "gunPlate", "Kit/Plate/Purple", width, height).Fill().Hidden();
        Kit.Image(day, "current", "Kit/Plate/Orange", width, height).Fill().Hidden();
        Kit.Text(day, "day", width - 40, 60, 38).Top(12);
        var middle = Kit.Node(day, "middle", icon, icon).At(0, 4);
        Kit.Icon(middle, "reward", "coin", icon);
        Kit.Icon(middle, "quality", "UI/bg/quality_2", icon * 1.3f);
        Kit.Node(middle, "effect", 0, 0);
        Kit.Icon(middle, "rewardGun", "", icon * 1.5f).At(0, 12);
        Kit.Text(day, "Num", width - 40, 54, 46).Bottom(18);
        var taken = Kit.Image(day, "getMask", "Kit/Plate/Dark", width, height).Fill().Hidden();
        taken.Get<Image>()!.Alpha = .6f;
        Kit.Icon(taken, "check", "check", 130);
        return day;
    }

    // ---- energy ----

    [Template("Prefabs/UI/EnergyShow")]
    static Node Energy()
    {
        var window = Kit.Window<EnergyShow>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 920, 1130, tip: 6037, close: "Btn2");
        Kit.Text(Kit.Bar(frame, "Pronum", Look.Blue, 700, 84).Top(130, 30), "Energytxt", 560, 62, 50).At(0, 2);
        Kit.Icon(frame, "bolt", "bolt", 150).TopLeft(56, 96);
        Kit.Text(frame, "next", 470, 60, 40, Kit.Pale, TextAlign.Right, tip: 6032).Top(246, -130);
        Kit.Text(frame, "Timeneed", 300, 66, 52, Kit.Gold, TextAlign.Left).Top(243, 280);

        // Offer builds on the frame made above. Two plates of 400 and margins of 50 leave 20 of
        // the 920 between them.
        var buy = Offer(Look.Blue, "EnergyNum").BottomLeft(50, 60);
        var buyButton = Kit.Button(buy, "Btn1", Look.Blue, 344, 150, tip: 6015, size: 50).Bottom(30);
        Kit.Price(buyButton, "Btn1txt", "medal");
        var ad = Offer(Look.Green, "AdEnergyNum").BottomRight(50, 60);
        Kit.Button(ad, "AdBtn", Look.Green, 368, 136, label: "AdBtntxt", icon: "ad", size: 42).Bottom(30);
        Kit.Badge(ad, "left", Look.Orange, 220, 56, "AdText").Top(-24);
        return window;

        Node Offer(Look look, string number)
        {
            var plate = Kit.Plate(frame, number + "Plate", Look.Dark, 400, 700);
            Kit.Rays(plate, "rays", 360, look == Look.Green ? 0x9bea6au : 0x7fd0ffu).Top(30);
            Kit.Icon(plate, "energy", "bolt", 230).Top(96);
            Kit.Text(plate, number, 340, 90, 76).Top(370);
            return plate;
        }
    }

    // ---- medals ----

    [Template("Prefabs/UI/NoMDTUI")]
    static Node Medals()
    {
        var window = Kit.Window<NoMDTUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 900, 1080, tip: 6040, close: "CloseBtn");
        Ladder(frame, 800, 680).Top(110);
        Kit.Button(frame, "GetMDTBtn", Look.Green, 560, 180, tip: 6012, icon: "ad", size: 60).Bottom(70).Add<Breath>();
        return window;
    }

    /// <summary>The medals of the day's advertisements, which is a button itself.</summary>
    public static Node Ladder(Node parent, float width, float height)
    {
        var ladder = Kit.Bare(parent, "Ad4Mdt", "Kit/Plate/Dark", width, height);
        ladder.Add<MdtLadder>();
        // Sizes are mostly shares of the width and height, so the ladder can be built for
        // different places; at 680 high the medal is about 286.
        float medal = height * .42f;
        Kit.Rays(ladder, "rays", height * .72f).Top(0);
        Kit.Icon(ladder, "medal", "medal", medal).Top(height * .09f);
        Kit.Text(ladder, "mdtNum", width * .5f, height * .15f, height * .13f).Top(height * .52f);
        // The slots are sized by the height but the row by the width, so a narrow ladder would run
        // out of room. At 800 by 680, five slots of 81.6 and four gaps of 14 need 464 of 640.
        var pips = Kit.Row(ladder, "pips", width * .8f, height * .12f, 14).Bottom(height * .155f);
        pips.Get<Layout>()!.Align = .5f;
        // The medal is a child of its slot, so hiding m3 leaves an empty well and the row keeps
        // its spacing.
        for (int i = 1; i <= 5; i++) Kit.Icon(Kit.Image(pips, $"slot{i}", "Kit/Well", height * .12f, height * .12f), $"m{i}", "medal", height * .1f);
        var count = Kit.Row(ladder, "count", width * .4f, height * .08f, 8).Bottom(height * .045f);
        count.Get<Layout>()!.Align = .5f;
        Kit.Text(count, "leftChance", 80, height * .08f, height * .065f, Kit.Gold).Get<Text>()!.Hugs = 120;
        Kit.Text(count, "totalChance", 80, height * .08f, height * .065f, Kit.Pale).Get<Text>()!.Hugs = 120;
        Kit.Text(Kit.RedDot(ladder, "newHas", 64), "num", 54, 44, 36).At(0, 2);
        Kit.Badge(ladder, "MdtCDbg", Look.Slate, width * .45f, height * .1f, "MdtCDText").TopLeft(24, 24).Hidden();
        return ladder;
    }

    // ---- the end of the road ----

    [Template("Prefabs/UI/ThanksUI")]
    static Node Thanks()
    {
        var window = Kit.Window<ThanksUI>();
        Kit.Veil(window);
        // The title is text 6107, the one Victory puts on its ribbon, so a new wording changes
        // both.
        var frame = Kit.Frame(window, 880, 940, tip: 6107);
        Kit.Rays(frame, "rays", 560).Top(60);
        Kit.Icon(frame, "trophy", "trophy", 330).Top(170);
        Kit.Text(frame, "Tips", 740, 190, 46, tip: 6034, wraps: true).Top(540);
        Kit.Button(frame, "Btn2", Look.Green, 420, 140, tip: 6006).Bottom(60);
        return window;
    }
}

/// <summary>Sparks fly when it is shown.</summary>
public sealed class Bursting : Component
{
    /// <summary>
    /// Read at each enabling, so another effect has to be set before the node is shown.
    /// </summary>
    public string Effect = "Prefabs/Effect/UI/weapon_unlock";
    protected override void OnEnable() => UiTools.GetEffect(Effect, Node);
}
