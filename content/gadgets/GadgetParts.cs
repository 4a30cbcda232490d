using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Shared parts of a stage's gadgets. Green marks a place for the hero to stand on, yellow and black stripes mark danger.</summary>
static class GadgetParts
{
    public const uint Steel = 0x6f7884,
        DarkSteel = 0x2f353e,
        Bright = 0xaab4c0,
        Warning = 0xf4bf2a,
        Ready = 0x6dff7a,
        Busy = 0xffb03a,
        Shock = 0x5ad8ff;

    /// <summary>The rotation in degrees that lays a disc or a ring on the ground.</summary>
    public static readonly Vector3 Flat = new(90, 0, 0);
    public static readonly Vector3 Skyward = -Vector3.UnitZ;

    /// <summary>The duration of traps in seconds, longer than any stage.</summary>
    const float WholeStage = 1e6f;

    /// <summary>Multiplies the damage of all traps placed so far, for a stage whose monsters are stronger than its row of damages expects.</summary>
    public static void TrapsTimes(this Site site, float factor)
    {
        site.Node.GetAll<Pitfall>(includeInactive: true).ForEach(trap => trap.DamageCoefficient *= factor);
        site.Node.GetAll<FlamethrowerCtrl>(includeInactive: true).ForEach(trap => trap.DamageCoefficient *= factor);
        site.Node.GetAll<OilDrum>(includeInactive: true).ForEach(drum => drum.DamageCoefficient *= factor);
        site.Node.GetAll<RandomShowOil>(includeInactive: true).ForEach(drums => drums.DamageCoefficient *= factor);
    }

    public static Sculpt Machine() => new Sculpt().Faceted();

    /// <summary>Adds a model that stands on the ground. The y axis of its child nodes points up.</summary>
    public static Node Stand(Node parent, string shape, string name = "model")
    {
        var node = new Node(name, parent) { LocalAngles = new(-90, 0, 0) };
        node.Add<Model>(m => m.ModelName = shape);
        return node;
    }

    /// <summary>Adds a moving part to a standing model.</summary>
    public static Node Part(Node model, string name, string shape, Vector3 at = default)
    {
        var node = new Node(name, model) { LocalPosition = at };
        node.Add<Model>(m => m.ModelName = shape);
        return node;
    }

    public static Node Above(Node parent, string name, float height) => new(name, parent) { LocalPosition = Skyward * height };

    public static CircleCollider Trigger(this Node node, float radius) => node.Add<CircleCollider>(c => (c.Radius, c.IsTrigger) = (radius, true));

    /// <summary>Adds an obstacle. Pathfinding ignores it, so it should be small.</summary>
    public static void Solid(Node parent, float radius) => new Node("solid", parent).Add<CircleCollider>(c => c.Radius = radius);

    /// <summary>Adds the collider of a trap. Without a depth it is a circle, and the width is its radius.</summary>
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

    /// <summary>Adds a picture that stands upright and faces the camera.</summary>
    public static Node Sign(Node node, string sprite, float size, uint tint = 0xffffff)
    {
        node.Add<SpriteView>(s => (s.Sprite, s.Size, s.Tint, s.FacesCamera, s.Order) = (Sprites.Find(sprite), new(size), tint, true, 40));
        return node;
    }

    /// <summary>Adds a picture on top of something.</summary>
    public static Node Lid(Node parent, string name, string sprite, float width, float height, uint tint = 0xffffff, bool glows = true)
    {
        var node = Marks.Lay(new(name, parent), sprite, width, tint, glows: glows);
        node.LocalPosition = Skyward * height;
        return node;
    }

    /// <summary>Plays a sound whenever the node is shown, more quietly the farther the hero is away.</summary>
    public static Node Sounding(this Node node, string sound)
    {
        node.Add<PositionalSound>(player => player.Sound = sound);
        return node;
    }

    /// <summary>Adds a yellow and black border around a plate with these half sides.</summary>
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
                s.BothSides(
                    (s, side) =>
                        s.Paint(i % 2 == 0 ? Warning : 0x23262c, .1f)
                            .Box(V(along * ((2 * i + 1f) / count - 1), .05f + turn / 9000, away * side), V(along / count, .05f, .09f), 0)
                );
        }
    }

    /// <summary>Adds a yellow and black border around something round.</summary>
    public static Sculpt Stripes(this Sculpt s, float radius, float height, int count)
    {
        for (int i = 0; i < count; i++)
            s.At(default, V(0, 360f * i / count, 0))
                .Paint(i % 2 == 0 ? Warning : 0x23262c, .1f)
                .Box(V(0, height + i % 2 * .005f, radius - .08f), V(radius * MathF.PI / count, .06f, .08f), 0);
        return s.At(default);
    }
}
