using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A pad that switches gadgets, with cables to them.</summary>
static class SwitchPads
{
    const float Radius = 1,
        Top = .17f;

    /// <summary>
    /// Places a pad. Traps and turrets that are added to the result only work after the pad was used: <c>stage.Pad(0, 0).Saw(0, 4).FirePit(3, 0)</c>.
    /// </summary>
    /// <param name="charge">Seconds for which the hero has to stand on the pad.</param>
    /// <param name="works">Seconds for which the pad's gadgets then work.</param>
    public static Site Pad(this Site site, float x, float y, int uses = 2, float charge = 1, float works = 10)
    {
        var pad = new Node("SwitchPad") { Layer = GameConstVal.OnlyMainRoleLayer };
        pad.Trigger(Radius - .2f);
        pad.Add<NormalElementCtrl>(c => (c.ActiveTimes, c.ChargeTime, c.LiveTime) = (uses, charge, works));
        ProgressBar.Over(pad, PadLook.BarHeight);
        Stand(pad, "switch_pad");
        new Node(GameConstVal.ElementNode, pad);

        var glow = new Node(GameConstVal.EffectNode, pad);
        Marks.Lay(new("halo", glow), "Effect/halo", 3.3f, Ready, .7f).Add<PopInAndPulse>();
        Burst(new("rays", glow), "rise", Ready);

        var look = pad.Add<PadLook>();
        look.Button = Lid(pad, "button", "Effect/power", 1.25f, Top, glows: false).Get<SpriteView>()!;
        look.Clock = Dial.On(pad, 1.85f, Top, Busy);
        return site.Place(pad, x, y);
    }

    public static bool IsPad(this Site site) => site.Node.Get<ElementCtrl>() != null;

    /// <summary>Places a trap. If the site is a pad, connects the trap to it. Returns the site for further calls.</summary>
    public static Site Trap(this Site site, Node trap, float x, float y, float turn = 0)
    {
        site.Place(trap, x, y, turn);
        if (site.IsPad())
            Wire(site.Node, trap);
        return site;
    }

    /// <summary>Places a turret that works while the pad is active.</summary>
    public static Site SwitchedTurret(this Site pad, string kind, float x, float y)
    {
        var turret = pad.Turret(kind, x, y).Node;
        var timed = turret.Get<S_FireTurret>()!;
        turret.Add<CtrlEleFireTurret>(t => (t.m_AnimTurret, t.m_AtkRange) = (timed.m_AnimTurret, timed.m_AtkRange));
        timed.Destroy();
        turret.Get<DelayDestroy>()!.Destroy();
        Wire(pad.Node, turret);
        return pad;
    }

    static void Wire(Node pad, Node thing)
    {
        var element = new Node("Element", pad.Find(GameConstVal.ElementNode));
        element.Add<CElement>(e => e.m_CurEleState = CElement.EleState.Close);
        var way = thing.LocalPosition;
        thing.SetParent(element, keepWorldTransform: false);

        var cable = Marks
            .Lay(
                new("cable", pad) { LocalPosition = way / 2, LocalAngles = new(0, 0, EZMath.SignedAngleBetween(way, Vector3.UnitY)) },
                "Effect/cable",
                1,
                glows: false
            )
            .Get<SpriteView>()!;
        cable.Size = new(.34f, way.Length());
        pad.Get<PadLook>()!.Cables.Add(cable);
    }

    [Model("switch_pad")]
    static Sculpt Plate()
    {
        var s = Machine();
        s.Paint(Steel).Disc(V(0, .05f, 0), Radius + .1f, .05f, .03f, Flat); // rim
        s.Paint(DarkSteel).Disc(V(0, .1f, 0), Radius - .04f, .05f, .03f, Flat); // face
        for (int i = 0; i < 4; i++)
            s.At(default, V(0, 45 + 90 * i, 0)).Paint(Bright).Box(V(0, .09f, Radius + .08f), V(.16f, .09f, .12f), .03f); // clamps
        return s;
    }

    [Sprite("Effect/power", 128, 128)]
    static void Power(Brush b) =>
        b.Gradient(0xffffff, 0xb8b8b8, 0, 128).Dot(64, 64, 60).Ink(0x191d29, .85f).Arc(64, 67, 31, -52, 284, 12).Line(12, 64, 26, 64, 62);

    [Sprite("Effect/cable", 32, 32)]
    static void Cable(Brush b) => b.Ink(0x14161c).Box(2, 0, 28, 32).Ink(0xffffff).Box(11, 0, 10, 32);
}

/// <summary>
/// Shows the state of a pad and its cables: green while it can be used, orange with a clock while it works, dark when it can't be used again.
/// </summary>
public sealed class PadLook : Component
{
    public const float BarHeight = 3;
    const uint Spent = 0x4a505a;
    const float DoneSize = .6f;
    static readonly Vector3 DonePlace = new(0, -1.45f, -.2f);

    public SpriteView Button = null!,
        Clock = null!;
    public List<SpriteView> Cables = [];
    bool worked;

    protected override void OnLateUpdate()
    {
        var pad = Get<ElementCtrl>()!;
        bool works = pad.m_EleCtrlerState == ElementCtrl.EleCtrlState.Active;
        Button.Tint =
            works ? Busy
            : pad.m_EleCtrlerState == ElementCtrl.EleCtrlState.Close ? Spent
            : Ready;
        foreach (var cable in Cables)
            cable.Tint = Button.Tint;
        Dial.Show(Clock, works ? pad.LiveLeft : 0);
        if (works == worked)
            return;
        worked = works;
        PositionalSound.Play(works ? "pad_on" : "pad_off", Node);
        var bar = Get<HoldProgress>()!.m_ProgressNode;
        bar.LocalScale = new(works ? DoneSize : 1);
        bar.LocalPosition = works ? DonePlace : new(0, 0, -BarHeight); // a full bar isn't needed any more and would hide the fight
    }
}
