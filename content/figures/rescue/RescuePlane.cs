/*
 * Builds two templates, the plane's shadow crossing the scene and a single bomb, and the clips
 * that move them. An Animator names its clip set, and the tracks name the child nodes they move,
 * so a node renamed in a template must be renamed in its clip too.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The shadow and the bombs of the plane that brings the rescue squad.</summary>
static class RescuePlane
{
    /// <summary>
    /// Used both as the length of the bomb's clip and as ExplodeTime, which keeps the two in step.
    /// </summary>
    const float FallSeconds = .5f,
        BlastRadius = 2.4f;

    /// <summary>All bombs fall within the width of the screen.</summary>
    [Template(CampRescueCtrl.Path)]
    static Node Call()
    {
        var root = new Node().Sounding("squad_plane");
        root.Add<CampRescueCtrl>(squad => (squad.SoldierMinRadius, squad.SoldierMaxRadius, squad.BombDropRadio) = (2.4f, 3.6f, 5));
        // The shadow only moves along its local y axis, from -18 to 26; this turn makes it cross
        // the scene at a slant.
        var course = new Node("Course", root) { LocalAngles = V(0, 0, -42) };
        course.Add<Animator>(a => a.ClipSetName = "rescue_plane");
        course.Add<OnGameClock>();
        Marks.Lay(new("Shadow", course), "Effect/plane", 15, 0x080c18, .42f, glows: false);
        return root;
    }

    [ClipSet("rescue_plane")]
    static ClipSet Passes() =>
        new ClipSet()
            .Add("pass", 1.5f)
            .AddTrack("Shadow", (shadow, t) => (shadow.LocalPosition, shadow.Active) = (shadow.LocalPosition with { Y = float.Lerp(-18, 26, t) }, t < 1));

    [Sprite("Effect/plane", 128, 128)]
    static void Outline(Brush b)
    {
        b.Ink(0xffffff).Box(56, 10, 16, 106, 8).Box(3, 42, 122, 17, 8).Box(40, 104, 48, 11, 5); // fuselage, wings, tail
        // Mirrored about the middle, x = 64: the engine from 22 to 29 matches the one from 99 to
        // 106.
        foreach (int x in (int[])[22, 39, 82, 99])
            b.Box(x, 31, 7, 20, 3); // engines
    }

    [Template(CampRescueCtrl.BombPath)]
    static Node Bomb()
    {
        var root = new Node();
        // Starts inactive, like the blast below; CampSoldierExplod is given both.
        var fall = new Node("Fall", root) { Active = false }.Sounding("squad_bomb");
        fall.Add<Animator>(a => a.ClipSetName = "rescue_bomb");
        fall.Add<OnGameClock>();
        Marks.Lay(new("Mark", fall), "Effect/lock", 1, Turrets.Friendly, .9f);
        new Node("Bomb", fall) { LocalScale = new(1.5f) }.Add<Model>(m => (m.ModelName, m.Glow) = ("goods_bomb", .2f));
        var blast = Rockets.Area<RocketExplode>(root, BlastRadius, EffectConfig.RPG_Hit);
        blast.Active = false;
        blast.Get<RocketExplode>()!.m_BulletId = WeaponBulletId.S_SoldierExplod;
        root.Add<CampSoldierExplod>(bomb => (bomb.ExplodEffect, bomb.ExplodeTime, bomb.MRocketExplode) = (fall, FallSeconds, blast.Get<RocketExplode>()!));
        return root;
    }

    /// <summary>
    /// Up is negative z, so the bomb drops from 9 above the ground to 0, while the mark shrinks
    /// from 4.8 to the blast radius of 2.4. Both vanish at t = 1.
    /// </summary>
    [ClipSet("rescue_bomb")]
    static ClipSet Falls() =>
        new ClipSet()
            .Add("fall", FallSeconds)
            .AddTrack("Bomb", (bomb, t) => (bomb.LocalPosition, bomb.LocalAngles, bomb.Active) = (V(0, 0, -9 * (1 - t)), V(0, 0, 200 * t), t < 1))
            .AddTrack("Mark", (mark, t) => (mark.LocalScale, mark.Active) = (new(BlastRadius * (2 - t)), t < 1));
}
