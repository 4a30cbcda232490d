using SkiaSharp;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>The shared parts of the templates of all pets. Each pet's own file adds its model and its skills.</summary>
static class PetParts
{
    public const string Folder = "Prefabs/Pet/",
        MenuFolder = "Prefabs/Weapon/MainUI/pet/";

    /// <summary>The path from the animator to the child nodes of <see cref="Effects"/>.</summary>
    public const string InEffects = "Effects/";
    const uint Friend = 0x7fe8ff;

    public static Sculpt Figure(Rig? rig = null) => new Sculpt(rig).Detail(.028f, .0125f).Blend(.006f);

    public static string Side(int d) => d > 0 ? "R" : "L";

    public static float Sin(float t) => MathF.Sin(t * MathF.Tau);

    /// <summary>A large friendly eye that looks along z.</summary>
    public static void Eye(this Sculpt s, Vector3 at, float radius)
    {
        s.Blend(.004f).Paint(0xffffff).Ball(at, V(radius, radius * 1.1f, radius * .7f));
        s.Blend(.002f).Paint(0x231a18).Ball(at + V(0, 0, radius * .42f), V(radius * .68f, radius * .8f, radius * .42f));
        s.Paint(0xffffff, .4f).Ball(at + V(-radius * .2f, radius * .3f, radius * .78f), radius * .2f);
    }

    // ---- templates ----

    /// <summary>A pet with the normal states. It is heavy, so that monsters can't push it away.</summary>
    public static Node Pet<T>(string shape, string clips, float size, float radius, float height)
        where T : BasePet, new() => Pet<T, PetLockMonsterState, PetAtkState>(shape, clips, size, radius, height);

    public static Node Pet<T, TLock, TAttack>(string shape, string clips, float size, float radius, float height)
        where T : BasePet, new()
        where TLock : PetLockMonsterState, new()
        where TAttack : PetAtkState, new()
    {
        var root = new Node { Layer = GameConstVal.PetLayer };
        root.Add<Body>(b => (b.Mass, b.Drag) = (60, 1));
        root.Add<CircleCollider>(c => c.Radius = radius);
        var skin = new Node("Skin", root) { LocalAngles = V(-90, 0, 0), LocalScale = new(size) };
        skin.Add<Model>(m => (m.ModelName, m.Glow) = (shape, .06f));
        skin.Add<Animator>(a => a.ClipSetName = clips);
        new Node("Effects", skin) { LocalAngles = V(90, 0, 0), LocalScale = new(1 / size) };
        Marks.Lay(new("Mark", root), "Effect/stand", .7f + radius * 1.5f, Friend, .4f);
        new Node(GameConstVal.NameNode, root) { LocalPosition = V(0, 0, -height * size - .65f), LocalScale = new(.8f) };
        root.Add<T>();
        root.Add<PetFlashToFollowState>();
        root.Add<PetPursueState>(s => s.AtkCheckTime = .25f);
        root.Add<TLock>(s => s.LockMoveSpeed = 6.5f);
        root.Add<TAttack>();
        return root;
    }

    /// <summary>Lets a pet with legs stand or run while it follows the hero.</summary>
    public static Node Walking(this Node pet)
    {
        pet.Get<PetPursueState>()!.m_StateDtTime = .1f;
        return pet;
    }

    /// <summary>Lets the pet run to any monster in sight at once.</summary>
    public static Node Brawling(this Node pet, float clipSeconds)
    {
        var pursue = pet.Get<PetPursueState>()!;
        (pursue.LooksOnlyAtRest, pursue.AtkCheckTime, pursue.m_StateDtTime) = (true, 0, clipSeconds);
        pet.Get<PetLockMonsterState>()!.Runs = true;
        return pet;
    }

    /// <summary>Lets the pet fly above the monsters, with its gun at that height.</summary>
    public static Node Flying(this Node pet, float height, float ahead)
    {
        pet.Layer = GameConstVal.Pet2Layer;
        return new("Gun", Muzzle(pet, GameConstVal.FirePoint, V(0, ahead, -height)));
    }

    /// <summary>The place where bullets start. They fly along the y axis of the parent node.</summary>
    public static Node Muzzle(Node bearer, string name, Vector3 at) => new(name, bearer) { LocalPosition = at, LocalAngles = V(0, 0, 90) };

    /// <summary>Adds a gun that turns on the pet's back and has a recoil.</summary>
    public static Node Turret(this Node pet, string shape, float size, float height)
    {
        var turret = new Node("Gun", pet) { LocalPosition = V(0, 0, -height) };
        turret.Add<PetGunRotateTools>();
        var model = new Node("Model", turret) { LocalAngles = V(-90, 0, 0), LocalScale = new(size) };
        model.Add<Model>(m => (m.ModelName, m.Glow) = (shape, .06f));
        pet.Get<GunPet>()!.m_GunAnimator = model.Add<Animator>(a => a.ClipSetName = "recoil");
        return turret;
    }

    [ClipSet("recoil")]
    static ClipSet Recoil()
    {
        static void Jump(Node gun, float t) => gun.LocalPosition = V(0, -.2f * Motions.Swell(t, 0, .15f, 1), 0);
        return new ClipSet().Add("rest", 1).Add(GameConstVal.Fire, .24f).AddTrack("", Jump).Add(GameConstVal.Attack, .5f).AddTrack("", Jump);
    }

    /// <summary>Adds the pet's model that stands beside the hero in the menu.</summary>
    public static Node InMenu(string name, float size)
    {
        var pet = new Node { LocalAngles = V(0, 0, 22) };
        var model = new Node("Model", pet) { LocalAngles = V(-90, 0, 0), LocalScale = new(size) };
        model.Add<Model>(m => (m.ModelName, m.AlwaysDetailed) = (name, true));
        model.Add<Animator>(a => a.ClipSetName = name);
        return pet;
    }

    // ---- attacks ----

    /// <summary>The parent of the effects that animations show around the pet, on the ground plane.</summary>
    public static Node Effects(this Node pet) => pet.Find("Skin/Effects")!;

    /// <summary>The round area of an attack. It throws monsters along its x axis.</summary>
    public static Node Reach<T>(WeaponBulletId id, float radius, float seconds, Bullets.Push push, string hit, string sound)
        where T : PetHitArea, new()
    {
        var area = Bullets.Bare<T>(b =>
        {
            (b.m_BulletId, b.m_LiveTime, b.HittedEffectName, b.HittedEnemyClip) = (id, seconds, hit, Sounds.Find(sound));
            (b.BackStartSpeed, b.BackEndSpeed, b.BackTime) = (push.From, push.To, push.Seconds);
        });
        area.Add<CircleCollider>(c => (c.IsTrigger, c.Radius) = (true, radius));
        return area;
    }

    /// <summary>Attaches an attack's area to the pet, at this distance in front of it.</summary>
    public static Node Before(this Node area, Node pet, float ahead)
    {
        area.SetParent(pet, keepWorldTransform: false);
        (area.LocalPosition, area.LocalAngles) = (V(0, ahead, 0), V(0, 0, 90));
        return area;
    }

    /// <summary>The arc that a blade draws in the air. An animation moves it by <see cref="Sweep"/>.</summary>
    public static Node Arc(Node parent, float radius, float height, uint color)
    {
        var arc = new Node("Arc", parent) { LocalPosition = V(0, 0, -height) };
        foreach (var (tint, width, glows) in (ReadOnlySpan<(uint, float, bool)>)[(color, 1, false), (0xffffff, .93f, true)])
            new Node("Light", arc).Add<SpriteView>(s =>
                (s.Sprite, s.Size, s.Tint, s.Additive, s.Alpha, s.Order) = (
                    Sprites.Find(glows ? "Effect/arc_edge" : "Effect/arc"),
                    new(2 * radius * width),
                    tint,
                    glows,
                    0,
                    glows ? 12 : 11
                )
            );
        return arc;
    }

    /// <summary>
    /// Moves the arc's head from one angle to another, counter-clockwise from the pet's front. The arc fades as <paramref name="part"/> approaches 1.
    /// </summary>
    public static void Sweep(Node arc, float part, float from, float to)
    {
        float t = Math.Clamp(part, 0, 1);
        arc.LocalAngles = V(0, 0, float.Lerp(from, to, 1 - (1 - t) * (1 - t)));
        arc.LocalScale = V(MathF.Sign(to - from), 1, 1) * (.85f + .15f * t);
        foreach (var light in arc.Children)
            light.Get<SpriteView>()!.Alpha = part < 0 ? 0 : 1 - Motions.Rise(t, .55f, 1);
    }

    [Sprite("Effect/arc", 256, 256)]
    static void WideArc(Brush b) => Crescent(b, 58);

    [Sprite("Effect/arc_edge", 256, 256)]
    static void ThinArc(Brush b) => Crescent(b, 14);

    // The head is at the top. The tail gets thinner and fades clockwise.
    static void Crescent(Brush b, float thick)
    {
        const int steps = 48;
        const float tail = 4.2f;
        var outline = new SKPoint[2 * steps];
        for (int i = 0; i < steps; i++)
        {
            float t = i / (steps - 1f),
                inner = 124 - thick * MathF.Sqrt(MathF.Min(1, t * 7)) * (1 - t);
            var (sin, cos) = MathF.SinCos(t * tail);
            (outline[i], outline[^(i + 1)]) = (new(128 + 124 * sin, 128 - 124 * cos), new(128 + inner * sin, 128 - inner * cos));
        }
        using var path = SKPath.ParseSvgPathData("M" + string.Join(" L", outline.Select(p => FormattableString.Invariant($"{p.X} {p.Y}"))) + " Z");
        using var fade = SKShader.CreateSweepGradient(
            new(128, 128),
            [SKColors.White, Brush.Rgb(0xffffff, .7f), Brush.Rgb(0xffffff, 0)],
            [0, .3f, tail / MathF.Tau],
            SKMatrix.CreateRotationDegrees(-91, 128, 128)
        );
        using var paint = new SKPaint { Shader = fade, IsAntialias = true };
        b.Canvas.DrawPath(path, paint);
    }
}
