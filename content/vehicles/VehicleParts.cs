/*
 * Assembles what Car and Tank have in common, before they add their own parts. Vehicle makes a
 * root with the body, the collider and the BaseCarrie, and below it the model and a trigger box
 * for ramming. Exhausts adds a mirrored pair of particle nodes and returns their parent, so a
 * caller can switch both at once.
 */
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Functions that build the templates of vehicles.</summary>
static class VehicleParts
{
    public const string Folder = "Prefabs/Carrie/";

    /// <summary>Like the hero, a vehicle is only stopped by walls. Its ram hurts monsters and takes pickups.</summary>
    public static Node Vehicle<TRam>(string shape, string clips, Vector2 size, string appears, string engine)
        where TRam : BaseCarrierWeapon, new()
    {
        var root = new Node { Tag = GameConstVal.CarrierTag, Layer = GameConstVal.MainRoleLayer };
        root.Add<Body>(b => b.Mass = 20);
        root.Add<CircleCollider>(c => c.Radius = size.X * .42f);
        // Carrier sits between the root and the model because Suspension writes its lean into the
        // parent of its own node; without it, the lean would overwrite the heading of the root.
        var model = new Node("Model", new Node("Carrier", root)) { LocalAngles = V(-90, 0, 0) };
        model.Add<Model>(m => (m.ModelName, m.Glow) = (shape, .05f));
        model.Add<Animator>(a => a.ClipSetName = clips);
        model.Add<Suspension>();
        var ram = new Node("Ram", root) { Tag = GameConstVal.CarrierTag, Layer = Layers.HeroHitBox };
        ram.Add<BoxCollider>(c => (c.IsTrigger, c.Size) = (true, size));
        ram.Add<TRam>();
        root.Add<BaseCarrie>(c => (c.m_AppearEffectName, c.m_LoopClip) = (appears, Sounds.Find(engine)));
        return root;
    }

    /// <summary>Adds the same exhaust on both sides of the rear, blowing backwards along the x axis.</summary>
    public static Node Exhausts(Node vehicle, string recipe, Vector3 right)
    {
        var pair = new Node("Exhausts", vehicle);
        // The turn by -90 degrees about z points the recipe's x axis along negative y, which is
        // backwards.
        foreach (int d in (int[])[1, -1])
            EffectParts.Burst(new("Pipe", pair) { LocalPosition = right with { X = right.X * d }, LocalAngles = V(0, 0, -90) }, recipe);
        return pair;
    }

    [ParticleEffect("exhaust")]
    static ParticleEffect Exhaust =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 16,
            Loops = true,
            LifetimeRange = new(.4f, .7f),
            SpeedRange = new(1, 2),
            Direction = Vector3.UnitX,
            Spread = 20,
            Drag = 2,
            Gravity = -1,
            HasRandomRotation = true,
            WidthOverLife = new(.2f, .8f),
            ColorsOverLife = [0xc8c2bc, 0x8e8a90],
            AlphasOverLife = [.55f, 0],
        };
}
