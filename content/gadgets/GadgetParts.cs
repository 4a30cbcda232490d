using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>What the things of a stage are made of. Green says "stand here", yellow and black say "this hurts".</summary>
static class GadgetParts
{
    public const uint Steel = 0x6f7884,
        DarkSteel = 0x2f353e,
        Bright = 0xaab4c0,
        Warning = 0xf4bf2a,
        Ready = 0x6dff7a,
        Busy = 0xffb03a,
        Shock = 0x5ad8ff;

    /// <summary>Degrees that lay a disc or a ring on the ground.</summary>
    public static readonly Vector3 Flat = new(90, 0, 0);
    public static readonly Vector3 Skyward = -Vector3.UnitZ;

    /// <summary>Traps last as long as any stage.</summary>
    const float WholeStage = 1e6f;

    /// <summary>Makes the traps that have been placed so far stronger, for a stage whose monsters are tougher than its number says.</summary>
    public static void TrapsTimes(this Site site, float factor)
    {
        site.Node.GetAll<Pitfall>(hidden: true).ForEach(trap => trap.DamageCoefficient *= factor);
        site.Node.GetAll<FlamethrowerCtrl>(hidden: true).ForEach(trap => trap.DamageCoefficient *= factor);
        site.Node.GetAll<OilDrum>(hidden: true).ForEach(drum => drum.DamageCoefficient *= factor);
        site.Node.GetAll<RandomShowOil>(hidden: true).ForEach(drums => drums.DamageCoefficient *= factor);
    }

    public static Sculpt Machine() => new Sculpt().Faceted();

    /// <summary>A model that stands on the ground. Below it, y is up.</summary>
    public static Node Stand(Node parent, string shape, string name = "model")
    {
        var node = new Node(name, parent) { LocalAngles = new(-90, 0, 0) };
        node.Add<Model>(m => m.Shape = shape);
        return node;
    }

    /// <summary>A part of a standing model that moves by itself.</summary>
    public static Node Part(Node model, string name, string shape, Vector3 at = default)
    {
        var node = new Node(name, model) { LocalPosition = at };
        node.Add<Model>(m => m.Shape = shape);
        return node;
    }

    public static Node Above(Node parent, string name, float height) => new(name, parent) { LocalPosition = Skyward * height };

    public static CircleCollider Trigger(this Node node, float radius) => node.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (radius, true));

    /// <summary>Nobody walks through it. Paths don't know it, so keep it small.</summary>
    public static void Solid(Node parent, float radius) => new Node("solid", parent).Add<CircleCollider>(c => c.Radius = radius);

    /// <summary>The hit box of a trap; a size without a depth is a radius.</summary>
    public static T HitBox<T>(Node parent, float width, float depth = 0)
        where T : BaseBullet, new()
    {
        var node = new Node("hit", parent) { Layer = Layers.Bullet };
        node.Rotation = Quaternion.Identity;
        if (depth > 0)
            node.Add<BoxCollider>(c => (c.Size, c.IsTrigger) = (new(width, depth), true));
        else
            node.Trigger(width);
        return node.Add<T>(hit => (hit.m_LiveTime, hit.BackStartSpeed, hit.BackEndSpeed) = (WholeStage, 4, 1));
    }

    /// <summary>A picture that stands in the air and faces the player.</summary>
    public static Node Sign(Node node, string sprite, float size, uint tint = 0xffffff)
    {
        node.Add<SpriteView>(s => (s.Sprite, s.Size, s.Tint, s.FacesCamera, s.Order) = (Sprites.Find(sprite), new(size), tint, true, 40));
        return node;
    }

    /// <summary>A picture that lies on top of something.</summary>
    public static Node Lid(Node parent, string name, string sprite, float width, float height, uint tint = 0xffffff, bool glows = true)
    {
        var node = Marks.Lay(new(name, parent), sprite, width, tint, glows: glows);
        node.LocalPosition = Skyward * height;
        return node;
    }

    /// <summary>Sounds whenever its node is shown.</summary>
    public static Node Sounding(this Node node, string sound)
    {
        node.Add<Cue>(cue => cue.Sound = sound);
        return node;
    }

    /// <summary>A border of yellow and black around a plate, by half its sides.</summary>
    public static Sculpt Stripes(this Sculpt s, float x, float z)
    {
        Side(x, z, 0);
        Side(z, x, 90);
        return s.At(default);

        void Side(float along, float away, float turn)
        {
            int count = 2 * (int)MathF.Max(1, along / .3f) + 1;
            s.At(default, V(0, turn, 0));
            for (int i = 0; i < count; i++)
                s.Sides(
                    (s, side) =>
                        s.Paint(i % 2 == 0 ? Warning : 0x23262c, .1f)
                            .Box(V(along * ((2 * i + 1f) / count - 1), .05f + turn / 9000, away * side), V(along / count, .05f, .09f), 0)
                );
        }
    }

    /// <summary>The same around something round.</summary>
    public static Sculpt Stripes(this Sculpt s, float radius, float height, int count)
    {
        for (int i = 0; i < count; i++)
            s.At(default, V(0, 360f * i / count, 0))
                .Paint(i % 2 == 0 ? Warning : 0x23262c, .1f)
                .Box(V(0, height, radius - .08f), V(radius * MathF.PI / count, .06f, .08f), 0);
        return s.At(default);
    }
}
