/*
 * Builds the helicopter as a tree of nodes and holds its flight, model and effects. Fetching and
 * Bringing both start from Make, which returns an inactive root with one of two clip sets on its
 * animator, so activating it is left to the caller. The clips find their nodes by name, so the
 * names given in Make and Bringing must match those in the tracks. Both clips turn time into an
 * "away" value through Coming, and Fly turns that into position and tilt.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The helicopter that picks up the hero or brings him turrets. It comes from the right and lands with its side to the camera.</summary>
static class Helicopter
{
    /// <summary>
    /// Comes and DropSeconds are seconds. Comes must stay below the 1.8 seconds at which Dropping
    /// starts to leave, or the helicopter departs before it has arrived.
    /// </summary>
    const float Comes = 1,
        Hovers = 2.2f,
        DropSeconds = 4;
    const string Cabin = "cabin",
        Load = "load";

    /// <summary>Lands and waits with its door open. The zone in front of it is hidden until then.</summary>
    public static Node Fetching(int triggerId)
    {
        var root = Make(RetreatAMode.HelicopterName, "helicopter_landing");
        var zone = GoalMarks.Zone(RetreatAMode.LandingZoneName, 2.8f, triggerId);
        zone.SetParent(root);
        zone.Active = false;
        Solid(root, 1);
        GoalMarks.Arrow(zone, 3.4f, Ready);
        return root;
    }

    /// <summary>Places turrets in a ring and leaves.</summary>
    public static Node Bringing(params Node[] turrets)
    {
        var root = Make(ActiveTurretMode.HelicopterName, "helicopter_drop");
        var load = new Node(Load, root);
        for (int i = 0; i < turrets.Length; i++)
        {
            // Four turrets stand at 0, 90, 180 and 270 degrees, 1.7 from the middle. A single one
            // gets the factor 0 and stands in the middle itself. With none the loop doesn't run,
            // so nothing is divided by zero.
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / turrets.Length);
            turrets[i].SetParent(load);
            turrets[i].LocalPosition = new Vector3(cos, sin, 0) * (turrets.Length > 1 ? 1.7f : 0);
        }
        return root;
    }

    /// <summary>The painted circle where it will land.</summary>
    public static void Pad(Node parent) => Marks.Lay(new("paint", parent), "Effect/helipad", 5.4f, alpha: .75f, glows: false);

    [Sprite("Effect/helipad", 256, 256)]
    static void Helipad(Brush b) => b.Ink(0xb0b0b0).Ring(128, 128, 118, 8).Box(82, 68, 22, 120).Box(152, 68, 22, 120).Box(82, 117, 92, 22);

    static Node Make(string name, string clips)
    {
        var root = new Node(name) { Active = false }.Sounding("helicopter");
        var cabin = new Node(Cabin, root);
        // Puts the cabin at the start of its approach, so it isn't at the landing place before a
        // clip moves it.
        Fly(cabin, 1, 0);
        Stand(cabin, "helicopter");
        var rotor = Above(cabin, "rotor", 2.45f);
        rotor.Add<TurnAndFloat>(t => t.Speed = 1130);
        Stand(rotor, "rotor");
        Lid(rotor, "blur", "Effect/rotor", 6.4f, 0, glows: false).Get<SpriteView>()!.Order = 30;
        Burst(new("wash", root), "downwash");
        root.Add<Animator>(a => a.ClipSetName = clips);
        return root;
    }

    /// <param name="away">1 is high up in the sky, 0 at its place, and below 0 on the way out.</param>
    static void Fly(Node cabin, float away, float height)
    {
        // Up is negative z here. With height 0, away 1 gives (7, 3, -6) and away -1 gives (-7, 3,
        // -6): only x changes its sign, so the cabin leaves on the other side but climbs again.
        cabin.LocalPosition = new(7 * away, 3 * MathF.Abs(away), -height - 6 * MathF.Abs(away));
        cabin.LocalRotation = Rotations.FromEuler(new(0, 0, 105)) * Rotations.FromEuler(new(-16 * away, 0, 0));
    }

    /// <summary>
    /// Falls from 1 to 0, quickly at first: after half of Comes it is 1 - .875 = .125. The Min then
    /// holds it at 0, which the longer drop clip needs.
    /// </summary>
    static float Coming(float seconds) => 1 - Tween.ApplyEase(Ease.OutCubic, MathF.Min(seconds / Comes, 1));

    [ClipSet("helicopter_landing")]
    static ClipSet Landing() => new ClipSet().Add(HoldOutMode.LandingClip, Comes).AddTrack(Cabin, (node, t) => Fly(node, Coming(t * Comes), 0));

    /// <summary>
    /// The load follows the same approach as the cabin but without the hover height, so it touches
    /// down after one second with the cabin 2.2 above it. It hangs under the root, not the cabin,
    /// and so stays behind.
    /// </summary>
    [ClipSet("helicopter_drop")]
    static ClipSet Dropping() =>
        new ClipSet()
            .Add(HoldOutMode.LandingClip, DropSeconds)
            .AddTrack(
                Cabin,
                (node, t) =>
                {
                    // t is a share of the clip, so it is first turned into seconds. At the end
                    // leaving is 2.2, and away reaches -2.2 * 2.2 * .6, about -2.9.
                    float leaving = MathF.Max(0, t * DropSeconds - 1.8f);
                    Fly(node, Coming(t * DropSeconds) - leaving * leaving * .6f, Hovers);
                    node.Active = t < 1;
                }
            )
            .AddTrack(Load, (node, t) => node.LocalPosition = new Vector3(7, 3, -6) * Coming(t * DropSeconds))
            .AddTrack("wash", (node, t) => node.Active = t < .8f);

    [Model("helicopter")]
    static Sculpt Body()
    {
        var s = new Sculpt().Detail(.075f, .04f).Blend(.3f);
        s.Paint(0xf0762a).Ball(V(0, 1.2f, .3f), V(.92f, .85f, 1.55f)); // cabin
        s.Cone(V(0, 1.4f, -.9f), V(0, 1.65f, -3.5f), .42f, .14f); // boom
        s.Blend(.12f).Paint(0xc8c6c0).Box(V(0, 2, -.1f), V(.42f, .22f, .8f), .2f); // engine
        s.Box(V(0, 2.05f, -3.6f), V(.07f, .55f, .26f), .06f, V(-22, 0, 0)).Box(V(0, 1.62f, -2.9f), V(.75f, .06f, .2f), .05f); // fin and tailplane
        s.Blend(.01f).Paint(0x5ab8e0, .35f).Ball(V(0, 1.42f, 1.02f), V(.72f, .56f, .82f)); // windscreen
        // Half as wide as .93 against the cabin's .92, so the dark box just shows through on both
        // sides.
        s.Paint(0x1e232c).Box(V(0, 1.2f, 0), V(.93f, .44f, .42f), .14f); // open doors
        s.Paint(0xf2f0e8).Cone(V(0, 1.5f, -1.9f), V(0, 1.53f, -2.15f), .33f, .3f); // band
        s.Paint(DarkSteel).Cone(V(0, 2.1f, 0), V(0, 2.42f, 0), .14f, .11f); // mast
        s.BothSides(
            (s, side) =>
            {
                s.Paint(DarkSteel).Cone(V(.9f * side, .1f, -.9f), V(.9f * side, .1f, 1.4f), .085f, .085f); // skid
                s.Cone(V(.9f * side, .1f, -.4f), V(.55f * side, .7f, -.4f), .07f, .07f).Cone(V(.9f * side, .1f, .9f), V(.55f * side, .7f, .9f), .07f, .07f); // struts
            }
        );
        s.Paint(0xff3a2a, 1.6f).Ball(V(0, 2.6f, -3.82f), .1f); // tail light
        return s;
    }

    [Model("rotor")]
    static Sculpt Rotor()
    {
        var s = Machine().Paint(Bright).Disc(default, .24f, .08f, .04f, Flat);
        // Blade tips end 2.95 + .16 = 3.11 from the axis. A change of length also concerns the
        // "blur" lid in Make.
        for (int i = 0; i < 4; i++)
            s.At(default, V(0, 90 * i, 0))
                .Paint(DarkSteel)
                .Box(V(0, 0, 1.45f), V(.1f, .02f, 1.35f), 0)
                .Paint(Warning)
                .Box(V(0, 0, 2.95f), V(.1f, .02f, .16f), 0);
        return s;
    }

    [Sprite("Effect/rotor", 256, 256)]
    static void Blur(Brush b) => b.Ink(0xffffff, .08f).Dot(128, 128, 124).Ink(Warning, .3f).Ring(128, 128, 118, 10);

    [ParticleEffect("downwash")]
    static ParticleEffect Downwash =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 30,
            Loops = true,
            LifetimeRange = new(.5f, .9f),
            SpeedRange = new(3, 5),
            EmitterShape = EmitterShape.Ring,
            EmitterSize = 1.8f,
            Drag = 1.5f,
            WidthOverLife = new(.5f, 1.4f),
            HasRandomRotation = true,
            ColorsOverLife = [0xd8d0c0],
            AlphasOverLife = [0, .3f, 0],
        };
}
