/*
 * Makes the pieces from which the pages for a won and a lost fight are put together. Outcome comes
 * first, because it creates the window that the others take as parent. Victory or Defeat then
 * fills the upper part, both by way of Ribbon, and Finds adds the list of items at the height its
 * caller has room for.
 */
namespace Vornic.Content;

/// <summary>Parts that the windows after won and lost fights share.</summary>
static class OutcomeParts
{
    const int FoundTip = 6111;

    public static void Progress(Node parent, float up)
    {
        var bar = Kit.Bar(parent, "m_passProgress", Look.Green, 720, 56).PinCenter(0, up);
        Kit.Text(bar, "m_prNum", 300, 50, 38);
    }

    // Nothing in it blocks touches, because a tap anywhere closes the window.
    public static Node Outcome<T>(float dark)
        where T : FightEnd, new()
    {
        var window = Kit.Window<T>();
        Kit.Veil(window, alpha: dark).Get<Image>()!.TakesTouches = false;
        Kit.Text(window, "tap", 900, 60, 42, Kit.Pale, tip: CommonTips.TapToContinue).PinBottom(120).Add<FadePulse>().Seconds = 1.4f;
        return window;
    }

    public static void Victory(Node parent)
    {
        Kit.Rays(parent, "rays", 1150, 0xffd876).PinCenter(0, 480);
        Kit.HeroPicture(parent, "victor", "Fight/Victor", 760, 480).PinCenter(0, 660).Add<Opening>().Seconds = .5f;
        // Stamp reads Sparks only when its tween has ended, so it is early enough to set it after
        // Ribbon has added the component.
        Ribbon(parent, Look.Orange, CommonTips.Victory, "win").Sparks = "Prefabs/Effect/UI/weapon_unlock";
        parent.Add<OutcomeMusic>();
    }

    /// <summary>
    /// What stands for the asterisk names the model in the middle. The two others mirror each
    /// other: 150 and 610 are both 230 from the middle of the 760 wide picture, with opposite tilt
    /// and yaw.
    /// </summary>
    [Sprite("Fight/Victor/*", 760, 480)]
    static void Victor(Brush b)
    {
        b.Transformed(150, 350, 1, -24, b => b.Model("walker", 0, 0, 300, yaw: 30, pitch: 4, clips: "dead", clip: "idle"));
        b.Transformed(610, 350, 1, 24, b => b.Model("worker", 0, 0, 300, yaw: -30, pitch: 4, clips: "dead", clip: "idle"));
        b.Model(b.WildcardMatch, 380, 280, 540, yaw: 8, pitch: 2, clips: "hero", clip: "cheer", progress: .02f);
    }

    public static void Defeat(Node parent, int words)
    {
        Kit.Icon(parent, "heart", "heartBroken", 280).PinCenter(0, 610).Add<Opening>().Seconds = .5f;
        Ribbon(parent, Look.Slate, words, "loss");
        parent.Add<OutcomeMusic>();
    }

    /// <summary>
    /// The look's name ends the sprite's path, so a new look needs a ribbon picture of that name.
    /// The stamp is returned so that a caller can add sparks; Defeat leaves them empty and gets
    /// none.
    /// </summary>
    public static Stamp Ribbon(Node window, Look look, int words, string sound)
    {
        var ribbon = Kit.Image(window, "ribbon", "Fight/Ribbon/" + look, 900, 220).PinCenter(0, 420);
        Kit.Text(ribbon, "title", 640, 120, 92, tip: words).PinCenter(0, 12);
        return ribbon.Add<Stamp>(s => s.Sound = sound);
    }

    /// <summary>The items found. Three rows have room, more can be scrolled to.</summary>
    public static void Finds(Node window, float up)
    {
        var found = Kit.Node(window, "found", 900, 690).PinCenter(0, up);
        Kit.Text(found, "label", 800, 56, 40, Kit.Gold, tip: FoundTip).PinTop(0);
        // Four cells of 204 with three gaps of 14 take 858 of the 880 in width, and three rows of
        // 190 with two gaps take 598 of the 612 in height.
        var list = Kit.Scroll(found, "m_ScrollNode", 880, 612, cell: new(204, 190), columns: 4, gap: 14);
        list.Parent!.PinBottom(10).Add<TouchEvents>();
        var cell = Kit.Cell<FightWin_ResIcon>(list, "m_ResIcon", 204, 190);
        var content = Kit.Image(cell, "m_Content", "Kit/Rarity/0", 204, 190);
        content.Add<Opening>();
        Kit.Icon(content, "m_Icon", "", 114).PinCenter(0, 24);
        Kit.Text(content, "m_Num", 180, 46, 40).PinBottom(14);
    }
}
