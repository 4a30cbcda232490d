/*
 * Builds the node trees of the windows that pause a fight, offer to go on or show how it ended.
 * The methods marked Template make a window through Kit, hang named parts on it and return its
 * root. The outcome windows start from Outcome, get their headline from Victory or Defeat, which
 * share Ribbon, and their list from Finds. Heights are fixed offsets, so Finds and Progress take
 * theirs from the caller, who must keep the parts apart. Breath and Heartbeat are put on single
 * nodes and set their scale from the clock at each update.
 */
namespace Vornic.Content;

/// <summary>What interrupts a fight, and what comes after it.</summary>
static class FightEnds
{
    [Template("Prefabs/UI/FightPause")]
    static Node Pause()
    {
        var window = Kit.Window<FightPause>();
        Kit.Veil(window).Get<Image>()!.TakesTouches = false;
        var frame = Kit.Frame(window, 900, 1040, tip: 6101, close: "BtnC");
        var choices = Kit.Column(frame, "choices", SettingsWindows.Wide, 430, 22).Top(110);
        choices.Add<SoundChoices>();
        SettingsWindows.SoundChoices(choices);
        Kit.Button(frame, "Btn2", Look.Green, 620, 160, tip: 6102, icon: "play", size: 60).Bottom(290);
        Kit.Button(frame, "Btn1", Look.Red, 420, 120, tip: 6103).Bottom(130);
        Kit.Text(frame, "loss", 800, 60, 32, Kit.Pale, tip: 6121).Bottom(50);
        return window;
    }

    [Template("Prefabs/UI/FightRespawn")]
    static Node Revive()
    {
        var window = Kit.Window<FightRespawn>();
        Kit.Veil(window, alpha: .5f);
        var frame = Kit.Frame(window, 900, 900, tip: 6115);
        Kit.Image(frame, "glow", "Kit/Glow", 520, 520).At(0, 120).Get<Image>()!.Color = 0xff4a4a;
        Kit.Icon(frame, "heart", "heart", 330).At(0, 120).Add<Heartbeat>();
        // Ticking reads the Text of its own node, so it has to sit on the number itself, which
        // then jumps whenever it changes.
        Kit.Text(frame, "RemainSec", 200, 170, 150).At(0, 130).Add<Ticking>();
        Kit.Price(Kit.Button(frame, "Btn1", Look.Blue, 380, 170, tip: 6116, size: 54).BottomLeft(50, 60), "Btn1txt", "medal");
        Kit.Button(frame, "ADBtn", Look.Green, 380, 170, tip: 6012, icon: "ad", size: 54).BottomRight(50, 60);
        return window;
    }

    // ---- the outcome ----

    [Template("Prefabs/UI/FightWin")]
    static Node Win()
    {
        var window = Outcome<FightWin>(.62f);
        Victory(window);
        Finds(window, -30);
        // Confetti destroys its node when it is over, so it gets one of its own; on the window it
        // would take the whole window along.
        Kit.Node(window, "confetti", 0, 0).At(0, 440).Add<Confetti>();
        return window;
    }

    [Template("Prefabs/UI/FightLose")]
    static Node Lose()
    {
        var window = Outcome<FightLose>(.74f);
        Defeat(window, 6108);
        Kit.Text(window, "comfort", 900, 70, 44, Kit.Cream, tip: 6122).At(0, 290);
        Finds(window, -60);
        var hint = Kit.Bare(window, "hint", "Kit/Button/Blue", 900, 150).Bottom(230);
        Kit.Icon(hint, "gun", "UI/Icon/Weapon/weapon_ak47", 170).Left(24, 4);
        // Place it before adding Nudge, which takes the position it finds on enabling as its
        // start. By may be set afterwards, because the tween reads it anew at each step.
        Kit.Icon(hint, "up", "arrowUp", 74).Left(158, -22).Add<Nudge>().By = new(0, 12, 0);
        Kit.Text(hint, "words", 620, 110, 40, align: TextAlign.Left, tip: 6123, wraps: true).Right(30, 4);
        return window;
    }

    [Template("Prefabs/UI/FightWin_Challenge")]
    static Node Challenge()
    {
        var window = Outcome<FightWin_Challenge>(.66f);
        // Both headlines are built at the same spot, and neither is hidden here. Separate parents
        // let one be switched off whole. Both hold a node called ribbon, so a search by name
        // should start from won or lost.
        var won = Kit.Node(window, "won", 0, 0);
        Victory(won);
        var lost = Kit.Node(window, "lost", 0, 0);
        Defeat(lost, 6109);
        Kit.Text(window, "m_Step", 900, 70, 50, Kit.Cream).At(0, 280);
        Progress(window, 205);
        Kit.Badge(window, "m_newRecord", Look.Red, 300, 70, tip: 6110).At(330, 265);
        // The list is 560 high, so at -150 its upper edge is at 130, clear of the bar, which
        // reaches down to 177. Win has no bar and can keep the list at -30.
        Finds(window, -150);
        return window;
    }

    [Template("Prefabs/UI/FightWin_camp")]
    static Node CampHeld()
    {
        var window = Outcome<FightWin_camp>(.62f);
        Victory(window);
        var shelter = Kit.Node(window, "m_CampRewardProgress", 900, 170).At(0, 225);
        Kit.Text(shelter, "label", 500, 60, 44, Kit.Cream, tip: 6119).At(-80, 50);
        Kit.Icon(shelter, "box", "gift", 90).At(190, 52);
        Kit.Text(shelter, "m_boxNum", 120, 70, 56, Kit.Gold).At(290, 50);
        // Counted from the shelter node at 225, so the bar stands at 195 in the window.
        Progress(shelter, -30);
        Finds(window, -150);
        return window;
    }

    [Template("Prefabs/UI/FightLose_camp")]
    static Node CampLost()
    {
        var window = Outcome<FightLose_camp>(.74f);
        Defeat(window, 6108);
        Kit.Text(window, "comfort", 900, 70, 44, Kit.Cream, tip: 6122).At(0, 290);
        Finds(window, -60);
        return window;
    }

    static void Progress(Node parent, float up)
    {
        var bar = Kit.Bar(parent, "m_passProgress", Look.Green, 720, 56).At(0, up);
        Kit.Text(bar, "m_prNum", 300, 50, 38);
    }

    // Taps go through all of it to what closes the window.
    static Node Outcome<T>(float dark) where T : FightEnd, new()
    {
        var window = Kit.Window<T>();
        Kit.Veil(window, alpha: dark).Get<Image>()!.TakesTouches = false;
        Kit.Text(window, "tap", 900, 60, 42, Kit.Pale, tip: 6017).Bottom(120).Add<Beating>().Seconds = 1.4f;
        return window;
    }

    static void Victory(Node parent)
    {
        Kit.Rays(parent, "rays", 1150, 0xffd876).At(0, 480);
        Kit.Icon(parent, "trophy", "trophy", 330).At(0, 610).Add<Opening>().Seconds = .5f;
        // Ribbon hands back the Stamp so that the sparks can be named here. It reads them only
        // when it has landed, so this is not too late.
        Ribbon(parent, Look.Orange, 6107, "win").Sparks = "Prefabs/Effect/UI/weapon_unlock";
    }

    static void Defeat(Node parent, int words)
    {
        Kit.Icon(parent, "heart", "heartBroken", 280).At(0, 610).Add<Opening>().Seconds = .5f;
        Ribbon(parent, Look.Slate, words, "loss");
    }

    static Stamp Ribbon(Node window, Look look, int words, string sound)
    {
        var ribbon = Kit.Image(window, "ribbon", "Fight/Ribbon/" + look, 900, 220).At(0, 420);
        Kit.Text(ribbon, "title", 640, 120, 92, tip: words).At(0, 12);
        return ribbon.Add<Stamp>(s => s.Sound = sound);
    }

    static void Finds(Node window, float up)
    {
        var found = Kit.Node(window, "found", 900, 560).At(0, up);
        Kit.Text(found, "label", 800, 56, 40, Kit.Gold, tip: 6111).Top(0);
        var list = Kit.Scroll(found, "m_ScrollNode", 880, 470, cell: new(204, 220), columns: 4, gap: 14);
        // Scroll returns the node that holds the cells, so placing the list goes through its
        // parent.
        list.Parent!.Bottom(10).Add<Pointer>();
        var cell = Kit.Cell<FightWin_ResIcon>(list, "m_ResIcon", 204, 220);
        var content = Kit.Image(cell, "m_Content", "Kit/Rarity/0", 204, 220);
        content.Add<Opening>();
        Kit.Icon(content, "m_Icon", "", 136).At(0, 26);
        Kit.Text(content, "m_Num", 180, 50, 42).Bottom(16);
    }

    // ---- the award ----

    [Template("Prefabs/UI/FightResult")] static Node Result() => Result<FightResult>();
    [Template("Prefabs/UI/FightResult_camp")] static Node CampResult() => Result<FightResult_camp>();

    static Node Result<T>() where T : FightResult, new()
    {
        var window = Kit.Window<T>();
        Kit.Veil(window);
        Kit.Rays(window, "rays", 1100).At(0, 300);
        var frame = Kit.Frame(window, 860, 960, tip: 6124);
        Kit.Icon(frame, "gold", "UI/Icon/Shop/gold3", 330).Top(110);
        Kit.Node(frame, "waitAdDelay", 0, 0);
        var triple = Kit.Button(frame, "Btn1", Look.Green, 700, 200, tip: 6112, icon: "ad", size: 62).Bottom(270);
        Kit.Price(triple, "CmNum3", "coin", "AdIcon");
        // Breath writes the scale at each update and Opening tweens it, so a node should carry one
        // or the other: the ad button breathes, the one below just opens.
        triple.Add<Breath>();
        var single = Kit.Button(frame, "Btn2", Look.Blue, 480, 160, tip: 6113, size: 50).Bottom(80);
        Kit.Price(single, "CmNum", "coin", "NormalIcon");
        single.Add<Opening>();
        Kit.Text(frame, "waitAdTxt", 780, 44, 32, Kit.Pale, tip: 6114).Bottom(28);
        return window;
    }
}

/// <summary>Grows and shrinks a little all the time: press me.</summary>
public sealed class Breath : Component
{
    /// <summary>
    /// One breath takes 2π / 5, about 1.26 seconds, and goes between .978 and 1.022. Nodes that
    /// breathe share the clock and so keep step.
    /// </summary>
    protected override void OnUpdate() => Node.LocalScale = new(1 + .022f * MathF.Sin((float)Time.Total * 5));
}

public sealed class Heartbeat : Component
{
    protected override void OnUpdate()
    {
        float t = (float)Time.Total % 1;
        // A sharp beat at the start of the second reaches about 1.12, and a weaker one at .22
        // about 1.09. Both have died away before the second is over, so the next beat starts from
        // the plain size.
        Node.LocalScale = new(1 + .12f * MathF.Exp(-t * 9) + .07f * MathF.Exp(-MathF.Abs(t - .22f) * 14));
    }
}
