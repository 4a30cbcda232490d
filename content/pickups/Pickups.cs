/*
 * Registers the templates of the pickups in a fight, and of the effects that show camp items
 * waiting and being taken. Register walks the tables below and hands Templates a builder for each
 * name. The builders share a few steps: Root makes the trigger, the prop and the name; Timed adds
 * the looks, a lifetime and a callback for the kind's own values; Find makes an item that is
 * thrown to the hero. Shown builds the floating model, and its node names and order of children
 * are relied on by BlinksAtLast and DarkToDriver.
 */
using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>The pickups in a fight: they float, turn and glow above a ring of light.</summary>
static class Pickups
{
    const string Folder = "Prefabs/Prop/",
        Effects = "Prefabs/Effect/prop/";
    const uint Red = 0xff5a5a,
        Blue = 0x5ac8ff,
        Gold = 0xffc83a,
        Green = 0x7de85a,
        Violet = 0xc06aff,
        Orange = 0xff8a3a,
        Steel = 0xdde4f0,
        White = 0xf2f6ff;
    const float GunSeconds = 16,
        BuffSeconds = 8,
        WaitSeconds = 35;

    const float RingRadius = .64f;

    /// <summary>The radius of the trigger. A pickup is taken before the rings touch: who runs close past it expects to have it.</summary>
    static readonly float reach = HeroRole.Reach(RingRadius) + .4f;

    /// <summary>
    /// A row becomes a template named after its Kind, and Value goes to the prop as it is. A new
    /// buff needs a row here, and more code in AddBuffs if it has further values.
    /// </summary>
    static readonly (GameProp Kind, BuffType Buff, float Value, string Shape, uint Color)[] buffs =
    [
        (GameProp.ShieldProp, BuffType.ShieldBuff, 0, "prop_shield", Blue),
        (GameProp.FireSpeedProp, BuffType.FireSpeed, .4f, "prop_rounds", Gold),
        (GameProp.FireSpeedXProp, BuffType.FireSpeedX, .2f, "prop_rounds", Gold),
        (GameProp.FireCountTimesProp, BuffType.FireCountTimes, 1, "prop_rounds", Green),
        (GameProp.FireCountTimesXProp, BuffType.FireCountTimesX, 1, "prop_rounds", Green),
        (GameProp.FireCurveIncProp, BuffType.FireCurveInc, 2, "prop_fan", Orange),
        (GameProp.FireCurveIncXProp, BuffType.FireCurveIncX, 1, "prop_fan", Orange),
        (GameProp.AtkProp, BuffType.Atk, .5f, "prop_power", Red),
        (GameProp.AtkXProp, BuffType.AtkX, .25f, "prop_flame", Red),
        (GameProp.MoveSpeedProp, BuffType.MoveSpeed, .35f, "prop_boot", Blue),
        (GameProp.MoveSpeedXProp, BuffType.MoveSpeedX, .2f, "prop_boot", Blue),
        (GameProp.NanoBoostProp, BuffType.NaNoboostBuff, .4f, "prop_syringe", Violet),
    ];

    /// <summary>
    /// A gun that the player doesn't own fires at level 1, with nothing built in. Its power makes up for both in the stages that lend it.
    /// </summary>
    static readonly (GameProp Kind, GameWeapon Gun, float Power)[] guns =
    [
        (GameProp.MGProp, GameWeapon.weapon_mg, 4),
        (GameProp.ShotGunProp, GameWeapon.weapon_shotgun, 7),
        (GameProp.FireCrossbowGunProp, GameWeapon.weapon_firecrossbow, 11),
        (GameProp.ScatterProp, GameWeapon.weapon_scatter, 14.4f),
        (GameProp.EleCrossbowGunProp, GameWeapon.weapon_elecrossbow, 48),
        (GameProp.IcecrossbowGunProp, GameWeapon.weapon_icecrossbow, 62),
        (GameProp.BounceGunProp, GameWeapon.weapon_bouncegun, 64),
        (GameProp.BoomcrossbowProp, GameWeapon.weapon_boomcrossbow, 70),
        (GameProp.FireGunProp, GameWeapon.weapon_firegun, 130),
        (GameProp.LaserProp, GameWeapon.weapon_laser, 150),
        (GameProp.AwpProp, GameWeapon.weapon_awp, 320),
        (GameProp.ElecGunProp, GameWeapon.weapon_elecgun, 760),
        (GameProp.RPGProp, GameWeapon.weapon_rpg, 560),
        (GameProp.LaserXProp, GameWeapon.weapon_laserX, 850),
    ];

    /// <summary>
    /// The name of a chip plus "Prop" must also be a member of GameProp, as AddChips parses it.
    /// </summary>
    static readonly (GameWeapon Chip, uint Color)[] chips =
    [
        (GameWeapon.greenChip, Green),
        (GameWeapon.blueChip, Blue),
        (GameWeapon.purpleChip, Violet),
        (GameWeapon.orangeChip, Orange),
        (GameWeapon.colorChip, 0xff7ac8),
    ];

    /// <summary>
    /// Name is the first part of the effect names, as in "wood_chixu" and "wood_xiaoshi", so it
    /// must match what asks for them.
    /// </summary>
    static readonly (string Name, string Shape, uint Color)[] finds =
    [
        ("energy", "prop_bolt", Blue),
        ("MDT", "prop_medal", Violet),
        ("bread", "prop_bread", Orange),
        ("wood", "prop_wood", Orange),
        ("stone", "prop_stone", White),
        ("iron", "prop_iron", Blue),
        ("water", "prop_water", Blue),
        ("medicalKits", "prop_pills", White),
        ("photo", "prop_photo", White),
    ];

    [Registers]
    static void Register()
    {
        AddBuffs();
        AddWeapons();
        Add(GameProp.CureProp, () => Timed<CureProp>(GameProp.CureProp, "prop_heart", Red, Heals));
        Add(GameProp.MedicalKitProp, () => Timed<MedicalKitProp>(GameProp.MedicalKitProp, "prop_medkit", Red, Heals));
        Add(GameProp.CollectProp, () => Wanted("prop_fuel"));
        AddChips();
        AddFinds();
    }

    static void AddBuffs()
    {
        // The loop variable is new in each pass, so each builder keeps its own row.
        foreach (var b in buffs)
            Add(
                b.Kind,
                () =>
                    Timed<BuffProp>(
                        b.Kind,
                        b.Shape,
                        b.Color,
                        p =>
                        {
                            (p.m_BuffType, p.m_Val, p.EffectTime) = (b.Buff, b.Value, b.Buff == BuffType.ShieldBuff ? GunSeconds : BuffSeconds);
                            // This buff has three values, but the table has room for one.
                            if (b.Buff == BuffType.NaNoboostBuff)
                                (p.m_Val2, p.m_Val3) = (.6f, .8f);
                        }
                    )
            );
    }

    static void AddWeapons()
    {
        // The model's name is the gun's without its prefix: weapon_laserX shows "laserX". A gun
        // whose name doesn't start with "weapon_" would lose its first seven letters.
        foreach (var g in guns)
            Add(
                g.Kind,
                () =>
                    Timed<WeaponProp>(
                        g.Kind,
                        $"{g.Gun}"["weapon_".Length..],
                        Gold,
                        p =>
                        {
                            (p.m_WamponName, p.EffectTime, p.DamageCoefficient) = (g.Gun, GunSeconds, g.Power);
                            p.Appear.GetBelow<TurnAndFloat>()!.Front = 90; // guns are recognised from the side
                        },
                        1.5f
                    )
            );
        // Not in the table, since its model isn't named after the weapon and it is a second
        // weapon.
        Add(
            GameProp.MineProp,
            () =>
                Timed<WeaponProp>(
                    GameProp.MineProp,
                    "second_mine",
                    Orange,
                    p => (p.m_WamponName, p.SecondWeapon, p.EffectTime, p.DamageCoefficient) = (GameWeapon.weapon_mine, true, GunSeconds, 8),
                    1.3f
                )
        );
    }

    static void AddChips()
    {
        foreach (var (chip, color) in chips)
        {
            Templates.Register(
                $"{Folder}{chip}Prop",
                () =>
                {
                    // The parse runs in the builder, so a chip without a matching GameProp throws
                    // when its template is built, not at registration.
                    var root = Find(Enum.Parse<GameProp>($"{chip}Prop"), out CampChipProp prop);
                    prop.m_ChipName = chip;
                    return root;
                }
            );
            // The colour is passed twice, for the halo and for the pale model. Other finds leave
            // the tint white and keep their painted colours.
            Waiting($"{chip}_chixu", "prop_chip", color, color);
            Taken($"{chip}_xiaoshi", color);
        }

        Templates.Register(Folder + "WeaponChipProp", () => Find(GameProp.WeaponChipProp, out WeaponChipProp _));
        Waiting("suipian_chixu", "prop_chip", Gold, Steel);
        Waiting("weaponChip_chixu", "prop_chip", Steel, Steel); // as it looks in the camp
        Taken("weaponChip_xiaoshi", Steel);
        Templates.Register(Effects + "suipian_xiaoshi", () => Single("take", 1, tint: Gold, height: .5f));
        Templates.Register(Effects + "suipian_xishou", () => Single("take", 1, tint: Gold));
        Templates.Register(Effects + "suipian_diaoluo", FlyingChip);
        Templates.Register(Effects + "suipian_diaoluotail", () => Single("twinkle", 1, tint: Gold));
    }

    static void AddFinds()
    {
        foreach (var find in finds)
        {
            Waiting(find.Name + "_chixu", find.Shape, find.Color);
            Taken(find.Name + "_xiaoshi", find.Color);
        }
        // All of these share the kind DropRes, and m_BaseProp tells them apart. A new member of
        // the enum gets its template here without further work.
        foreach (var kind in Enum.GetValues<BasePropType>())
            Templates.Register(
                $"{Folder}{kind}Prop",
                () =>
                {
                    var root = Find(GameProp.DropRes, out BaseResProp prop);
                    prop.m_BaseProp = kind;
                    return root;
                }
            );
    }

    static void Add(GameProp kind, Func<Node> build) => Templates.Register($"{Folder}{kind}", build);

    static void Waiting(string name, string shape, uint color, uint tint = 0xffffff) =>
        Templates.Register(Effects + name, () => Shown(shape, color, tint: tint));

    static void Taken(string name, uint color) => Templates.Register(Effects + name, () => Single("take", tint: color, height: .5f));

    // ---- appearance ----

    public static Node Root<T>(float radius, GameProp kind, out T prop)
        where T : BaseProp, new()
    {
        // The root carries what the game logic needs and no looks; the callers add those.
        var root = new Node { Tag = GameConstVal.PropTag, Layer = GameConstVal.OnlyMainRoleLayer };
        root.Add<CircleCollider>(c =>
        {
            c.Radius = radius;
            c.IsTrigger = true;
        });
        prop = root.Add<T>();
        prop.m_PropName = kind;
        // Up is negative z here, so the name floats 1.9 above the ground.
        var name = new Node(GameConstVal.TextMeshName, root) { LocalPosition = new(0, .45f, -1.9f) };
        name.Add<WorldText>(t => t.Height = .28f);
        name.Add<PickupName>();
        return root;
    }

    /// <summary>An item that the hero takes home.</summary>
    public static Node Find<T>(GameProp kind, out T prop)
        where T : BaseProp, new()
    {
        var root = Root(reach, kind, out prop);
        root.Add<ThrownToHero>();
        return root;
    }

    /// <summary>
    /// Builds a pickup that is offered for a limited time. The callback comes last, so that it can
    /// replace the defaults and reach into Appear and Disappear.
    /// </summary>
    public static Node Timed<T>(GameProp kind, string shape, uint color, Action<T>? set = null, float size = 1)
        where T : TimedProp, new()
    {
        var root = Root(reach, kind, out T prop);
        (prop.Appear, prop.Disappear, prop.KeepTime) = (Shown(shape, color, size), Single("take", tint: color, height: .5f), WaitSeconds);
        // DarkToDriver looks for "blinking/halo" and "glitter" from its own node, so it has to sit
        // on the node that Shown returns.
        prop.Appear.Add<DarkToDriver>();
        // The mask drops the alpha byte, as tints are given as plain RGB.
        root.GetBelow<WorldText>()!.Tint = (uint)Brush.Shade(color, .35f) & 0xffffff;
        set?.Invoke(prop);
        return root;
    }

    /// <summary>An item that an objective counts. It doesn't disappear, and has an arrow above it.</summary>
    public static Node Wanted(string shape) =>
        Timed<CollectProp>(
            GameProp.CollectProp,
            shape,
            Gold,
            prop =>
            {
                // Replaces the 35 seconds from Timed. Infinity stays infinite however much is
                // taken from it.
                prop.KeepTime = float.PositiveInfinity;
                GoalMarks.Arrow(prop.Appear, 2.8f);
            },
            1.2f
        );

    /// <summary>
    /// Hangs under Disappear, so it plays along with the effect of taking.
    /// </summary>
    static void Heals(TimedProp prop) => Burst(new("heal", prop.Disappear), "heal");

    /// <summary>
    /// Builds the floating look, also for effects without a TimedProp above them, where
    /// BlinksAtLast does nothing.
    /// </summary>
    static Node Shown(string shape, uint color, float size = 1, uint tint = 0xffffff)
    {
        var root = new Node("shown");
        root.Add<BlinksAtLast>();
        // Must stay the first child, because BlinksAtLast switches Children[0]. The component sits
        // on the parent, so it keeps running in the dark moments and can switch the node on again.
        var blinking = new Node("blinking", root);
        Marks.Lay(new("halo", blinking), "Effect/halo", 1.7f, color);
        Burst(new("glitter", root), "twinkle", color);
        // Seen from above, an upright heart or shield would only be a line, so it leans back.
        var leaning = new Node("leaning", blinking) { LocalAngles = new(35, 0, 0) };
        // Turns inside the leaning node, so the lean keeps its direction while the model spins.
        var turning = new Node("turning", leaning);
        turning.Add<TurnAndFloat>(t => (t.Speed, t.Bob, t.Height, t.Linger) = (110, .08f, .1f, 1));
        // Models have y up and the world has negative z up, hence the quarter turn. A gun of size
        // 1.5 gets a scale of 2.55.
        new Node("model", turning) { LocalAngles = new(-90, 0, 0), LocalScale = new(1.7f * size) }.Add<Model>(m =>
        {
            m.ModelName = shape;
            m.Glow = .12f;
            m.Tint = tint;
        });
        root.Add<PopInAndPulse>();
        return root;
    }

    /// <summary>The chip flies to the counter, in front of the windows' camera.</summary>
    static Node FlyingChip()
    {
        var root = new Node();
        var chip = new Node("chip", root);
        chip.Add<SpriteView>(s =>
        {
            s.Sprite = Sprites.Find("Effect/chip");
            s.Size = new(.5f);
            s.Order = 80;
        });
        root.Add<Animator>(a => a.ClipSetName = "chip");
        // Comes after the child is added, or the chip would stay on its default layer.
        root.SetLayerRecursively(Layers.Ui);
        return root;
    }

    /// <summary>
    /// The track finds its node by name, so "chip" must match the child in FlyingChip.
    /// </summary>
    [ClipSet("chip")]
    static ClipSet ChipFlight() =>
        new ClipSet()
            .Add("fly", .8f)
            .AddTrack(
                "chip",
                (node, t) =>
                {
                    // Stays 0 until t = .3 and then speeds up: at t = .65 half of the rest has
                    // passed, which gives .5 * .5 = .25.
                    float away = Tween.ApplyEase(Ease.InQuad, MathF.Max(0, t - .3f) / .7f);
                    // Rises to .8 by t = .3, then leaves from there and ends at (-2, 5.8).
                    node.LocalPosition = new(-2 * away, .8f * MathF.Sin(MathF.Min(t / .3f, 1) * MathF.PI / 2) + 5 * away, 0);
                    // Pops up to full size by t = .2, with a slight overshoot, and shrinks to .4
                    // on the way.
                    node.LocalScale = new((1 - .6f * away) * Tween.ApplyEase(Ease.OutBack, MathF.Min(t / .2f, 1)));
                }
            );

    /// <summary>
    /// Drawn from the pickup's own model, so the flying chip matches the one on the ground.
    /// </summary>
    [Sprite("Effect/chip")]
    static void ChipSign(Brush b) => b.Model("prop_chip", 64, 64, 120);
}
