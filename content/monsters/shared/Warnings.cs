using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The marks on the ground that announce attacks.</summary>
static class Warnings
{
    const uint Red = 0xff2a1a,
        Edge = 0xffd0a0,
        Core = 0xffe6c4,
        Dark = 0x4a0c06;

    /// <summary>The smallest width of a line. A thinner one would be hidden by monsters, however small the bullet is.</summary>
    const float MinWidth = .4f;
    const float PathWidth = .5f;

    /// <summary>What is added to the order of a warning, so that even the widest lies on other marks: a live puddle would hide it.</summary>
    const int OnOtherMarks = 10;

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

    /// <summary>Shows which way a missile flies: arrows before it, as long as given and equally wide however large it is. They don't end where it does.</summary>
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
        return mark.NarrowOnWide();
    }

    /// <summary>Puts a mark under those that are narrower. Otherwise a boss's circle would hide where a stone is about to fly.</summary>
    static Node NarrowOnWide(this Node mark)
    {
        var sign = mark.Get<SpriteView>()!;
        sign.Order += OnOtherMarks - (int)MathF.Min(sign.Size.X, sign.Size.Y);
        return mark;
    }

    static SpriteView Lay(Node node, string sprite, Vector2 size)
    {
        Marks.Lay(node, sprite, 1, glows: false).Position = node.Position with { Z = -.03f };
        var sign = node.Get<SpriteView>()!;
        (sign.Size, sign.Enabled) = (size, false);
        node.SeenThroughMonsters();
        return sign;
    }

    /// <summary>A mark where something is about to land.</summary>
    [Template(EffectConfig.HarmRangeEffect)]
    static Node Danger() => Danger(1.5f);

    public static Node Danger(float radius)
    {
        var root = new Node();
        var rim = Marks.Lay(new("rim", root), "Effect/danger", radius * 2.1f, glows: false).SeenThroughMonsters().Get<SpriteView>()!;
        var filling = Marks.Lay(new("filling", root), "Effect/danger_filling", radius * 2.1f, glows: false).NarrowOnWide().Get<SpriteView>()!;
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
        b.Ink(Red, .48f).Box(2, 6, 508, 84, 22);
        foreach (int y in (int[])[8, 88])
            b.Ink(Dark, .5f).Line(14, 16, y, 492, y).Ink(Edge, .95f).Line(6, 16, y, 492, y);
        b.Ink(0xffa060, .9f);
        for (int x = 40; x < 480; x += 72)
            b.Polygon(2, x, 24, x + 16, 24, x + 36, 48, x + 16, 72, x, 72, x + 20, 48);
    }

    /// <summary>The dark rim and the light core keep it visible on a red circle.</summary>
    [Sprite("Effect/aim", 512, 32)]
    static void AimSign(Brush b) =>
        b.Ink(Red, .3f).Box(0, 1, 512, 30, 15).Ink(Dark, .6f).Box(0, 5, 512, 22, 11).Ink(Red).Box(0, 8, 512, 16, 8).Ink(Core).Box(0, 13, 512, 6, 3);

    /// <summary>
    /// Arrows that fade. A solid line would look like a beam that hurts. The dark rim keeps them visible on sand, the light core on a red circle.
    /// </summary>
    [Sprite("Effect/path", 512, 64)]
    static void PathSign(Brush b)
    {
        for (int i = 0; i < 8; i++)
        {
            string arrow = $"M{16 + i * 62} 12 L{38 + i * 62} 32 L{16 + i * 62} 52";
            b.Ink(Dark, .75f - i * .08f).PathLine(arrow, 22).Ink(0xff4a22, 1 - i * .09f).PathLine(arrow, 15).Ink(Core, 1 - i * .09f).PathLine(arrow, 4.5f);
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
