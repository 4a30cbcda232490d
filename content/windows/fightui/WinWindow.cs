/*
 * Builds the page for the path Prefabs/UI/FightWin and draws the star that it shows. Build stacks
 * the shared parts from OutcomeParts around its own row of gains, whose tiles StageGains fills or
 * hides.
 */
using static Vornic.Content.OutcomeParts;

namespace Vornic.Content;

/// <summary>The window after a won stage.</summary>
static class WinWindow
{
    const int LevelUpTip = 15001;

    [Template("Prefabs/UI/FightWin"), InFight]
    static Node Build()
    {
        var window = Outcome<FightWin>(.62f);
        Victory(window);
        Gains(window);
        // Lower than on the lost page, because the gains reach down to -20; the list begins at
        // -50.
        Finds(window, -395);
        // Confetti gets a node of its own, because it destroys the node it sits on.
        Kit.Node(window, "confetti", 0, 0).PinCenter(0, 440).Add<Confetti>();
        return window;
    }

    static void Gains(Node window)
    {
        var row = Kit.Row(window, "gains", 900, 300, gap: 20).PinCenter(0, 130);
        // StageGains can hide the tiles for level and prize; those that remain then stay in the
        // middle.
        row.Get<Layout>()!.Alignment = .5f;
        row.Add<StageGains>();
        Tile("goldTile", "gold", "UI/Icon/Shop/gold2", 4);
        var level = Tile("levelTile", "level", "Fight/Star", 2);
        Kit.Badge(level, "levelUp", Look.Green, 230, 56, tip: LevelUpTip).PinTop(-18).Add<PressMePulse>();
        var prize = Tile("prizeTile", "prize", "UI/Icon/gift1", 3);
        Kit.Badge(prize, "new", Look.Red, 150, 56, tip: CommonTips.New).PinTop(-18).Add<PressMePulse>();

        // The names repeat the fields of StageGains: "prize" as what gives the nodes prizeIcon and
        // prize. Keep both sides in step.
        Node Tile(string name, string what, string picture, int rarity)
        {
            var tile = Kit.Rarity(row, name, rarity, 280, 290);
            tile.Get<Image>()!.TakesTouches = false; // a tap anywhere closes the window
            tile.Add<Opening>().Seconds = .45f;
            Kit.Icon(tile, what + "Icon", picture, 200).PinCenter(0, 30);
            Kit.Text(tile, what, 252, 58, 44).PinBottom(18);
            return tile;
        }
    }

    [Model("prize_star")]
    static Sculpt Star()
    {
        var s = new Sculpt().Detail(.014f).Blend(.02f);
        for (int i = 0; i < 5; i++)
        {
            // Sine goes to x and cosine to y, so the first ray, at angle 0, points straight up and
            // the others follow in steps of 72 degrees.
            var (x, y) = MathF.SinCos(i * MathF.Tau / 5);
            s.Paint(0xffc83a, .2f).Cone(new(x * .1f, y * .1f, 0), new(x * .46f, y * .46f, 0), .15f, .04f); // ray
        }
        s.Paint(0xffe47a, .3f).Ball(default, new Vector3(.2f, .2f, .17f)); // boss
        return s;
    }

    [Sprite("Fight/Star", 200, 200)]
    static void StarPicture(Brush b) => b.Model("prize_star", 100, 100, 190, yaw: 14, pitch: 6);
}
