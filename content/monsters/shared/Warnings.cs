using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The marks on the ground that announce attacks.</summary>
static class Warnings
{
    const uint Red = 0xff2a1a,
        Edge = 0xffd0a0;

    /// <summary>The smallest width of a line. A thinner one would be hidden by monsters, however small the bullet is.</summary>
    const float MinWidth = .4f;
    const float PathWidth = .5f;

    /// <summary>Shows a lane from a muzzle, turned by an angle in degrees, while the skill is about to hit.</summary>
    public static void Lane(this Node muzzle, SkillAct act, float length, float width, float strikes, float ends, float degrees = 0)
    {
        var lane = new Node("Lane", muzzle) { LocalAngles = V(0, 0, degrees) };
        var picture = new Node("sign", lane) { LocalPosition = V(length / 2, 0, 0) };
        var sign = width < MinWidth ? Lay(picture, "Effect/aim", new(length, MinWidth)) : Lay(picture, "Effect/lane", new(length, width));
        lane.Add<AttackSign>(s => (s.Act, s.Sign, s.Length, s.Radius, s.Strikes, s.Ends) = (act, sign, length, width / 2, strikes, ends));
    }

    /// <summary>Shows a circle around a muzzle, or at a distance in front of it, while the skill is about to hit.</summary>
    public static void Circle(this Node muzzle, SkillAct act, float radius, float strikes, float ends, float ahead = 0)
    {
        var circle = new Node("Circle", muzzle) { LocalPosition = V(ahead, 0, 0) };
        var sign = Lay(new("sign", circle), ahead == 0 ? "Effect/sweep" : "Effect/danger", new(radius * 2));
        circle.Add<AttackSign>(s => (s.Act, s.Sign, s.Radius, s.Strikes, s.Ends) = (act, sign, radius, strikes, ends));
    }

    /// <summary>Shows the next piece of a missile's path, as long as given and equally wide however large the missile is.</summary>
    public static Node Path(this Node flying, float length)
    {
        float size = flying.LocalScale.X;
        var path = new Node("path", flying) { LocalPosition = V(length / 2 / size, 0, 0), LocalScale = new(1 / size) };
        var sign = Lay(path, "Effect/path", new(length, PathWidth));
        sign.Enabled = true;
        sign.Node.Add<OnTheGround>();
        return flying;
    }

    /// <summary>Shows the length of a leap before it begins.</summary>
    public static void Lane(this Node muzzle, AIBiteAct act, float width)
    {
        float length = (act.StartSpeed + act.EndSpeed) / 2;
        var lane = new Node("Lane", muzzle);
        var sign = Lay(new("sign", lane) { LocalPosition = V(length / 2, 0, 0) }, "Effect/lane", new(length, width));
        lane.Add<LungeSign>(s => (s.Act, s.Sign) = (act, sign));
    }

    /// <summary>Lets a mark shine through monsters. Otherwise a boss would hide the ground on which the hero stands.</summary>
    public static Node SeenThroughMonsters(this Node mark)
    {
        mark.Get<SpriteView>()!.ShinesThrough = .4f;
        return mark;
    }

    static SpriteView Lay(Node node, string sprite, Vector2 size)
    {
        Marks.Lay(node, sprite, 1, glows: false).SeenThroughMonsters().Position = node.Position with { Z = -.03f };
        var sign = node.Get<SpriteView>()!;
        (sign.Size, sign.Enabled) = (size, false);
        return sign;
    }

    /// <summary>A mark where something is about to land.</summary>
    [Template(EffectConfig.HarmRangeEffect)]
    static Node Danger() => Danger(1.5f);

    public static Node Danger(float radius)
    {
        var root = new Node();
        var rim = Marks.Lay(new("rim", root), "Effect/danger", radius * 2.1f, glows: false).SeenThroughMonsters().Get<SpriteView>()!;
        var filling = Marks.Lay(new("filling", root), "Effect/danger_filling", radius * 2.1f, glows: false).Get<SpriteView>()!;
        root.Add<DangerMark>(m => (m.BaseRadius, m.Rim, m.Filling) = (radius, rim, filling));
        root.Add<DelayDestroy>(d => d.LiveTime = 60); // usually set by whoever places the mark
        return root;
    }

    [Sprite("Effect/danger", 256, 256)]
    static void DangerRim(Brush b)
    {
        b.Ink(Red, .3f).Dot(128, 128, 120).RadialGradient(Brush.Rgb(Red, 0), Brush.Rgb(Red, .35f), 128, 128, 120).Dot(128, 128, 120);
        b.Ink(Edge, .95f).Ring(128, 128, 120, 5);
        for (int i = 0; i < 4; i++)
            b.Arc(128, 128, 104, i * 90 + 25, 40, 5);
    }

    [Sprite("Effect/danger_filling", 256, 256)]
    static void DangerFilling(Brush b) => b.Ink(0xff4a1a, .42f).Dot(128, 128, 120).Ink(0xffa050, .8f).Ring(128, 128, 118, 4);

    [Sprite("Effect/lane", 512, 96)]
    static void LaneSign(Brush b)
    {
        b.Ink(Red, .48f).Box(2, 6, 508, 84, 22).Ink(Edge, .9f).Line(4, 16, 7, 492, 7).Line(4, 16, 89, 492, 89).Ink(0xff7a3a, .85f);
        for (int x = 40; x < 480; x += 72)
            b.Polygon(2, x, 24, x + 16, 24, x + 36, 48, x + 16, 72, x, 72, x + 20, 48);
    }

    [Sprite("Effect/aim", 512, 32)]
    static void AimSign(Brush b) => b.Ink(Red, .3f).Box(0, 1, 512, 30, 15).Ink(Red, .9f).Box(0, 9, 512, 14, 7).Ink(Edge).Box(0, 14, 512, 4, 2);

    /// <summary>Arrows that fade. A solid line would look like a beam that hurts. The dark rim keeps them visible on sand.</summary>
    [Sprite("Effect/path", 320, 64)]
    static void PathSign(Brush b)
    {
        for (int i = 0; i < 5; i++)
        {
            string arrow = $"M{16 + i * 62} 12 L{38 + i * 62} 32 L{16 + i * 62} 52";
            b.Ink(0x4a0c06, .75f - i * .13f).PathLine(arrow, 22).Ink(0xff4a22, 1 - i * .15f).PathLine(arrow, 12);
        }
    }

    /// <summary>The arrows show the direction in which the arm swings.</summary>
    [Sprite("Effect/sweep", 512, 512)]
    static void SweepSign(Brush b)
    {
        b.Ink(Red, .18f)
            .Dot(256, 256, 250)
            .RadialGradient(Brush.Rgb(Red, 0), Brush.Rgb(Red, .34f), 256, 256, 250)
            .Dot(256, 256, 250)
            .Ink(Edge, .95f)
            .Ring(256, 256, 250, 6);
        for (int i = 0; i < 12; i++)
            b.Transformed(256, 256, 1, i * 30, b => b.Ink(0xff8a40, .9f).Polygon(2, -16, -234, -2, -234, 18, -214, -2, -194, -16, -194, 4, -214));
    }

    /// <summary>The ring around a monster that will explode.</summary>
    [Sprite("Effect/blast_ring", 256, 256)]
    static void BlastRing(Brush b)
    {
        b.RadialGradient(Brush.Rgb(0xff6a1a, 0), Brush.Rgb(0xff6a1a, .16f), 128, 128, 122).Dot(128, 128, 122).Ink(0xffb040, .75f);
        for (int i = 0; i < 16; i++)
            b.Arc(128, 128, 122, i * 22.5f, 12, 4);
    }
}
