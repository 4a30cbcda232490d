/*
 * Paints the pictures of carried items and the icons of materials and of some buffs. A name that
 * matches one of the wildcard sprites goes through Carried, which tries the Props table, then
 * companions, then second weapons, then gun models, and throws when none of them fits.
 * CarriedInFight takes the same route at half size. The other painters are fixed drawings on a
 * grid of 128, and the chips share one shape, Shard. Props also borrows painters such as Volley,
 * Shoe and Heart from the rest of the partial class, so a change to one of those shows in both
 * places.
 */
namespace Vornic.Content;

/// <summary>Icons of items. Their names are those in the tables.</summary>
static partial class KitIcons
{
    // ---- weapons and pets: pictures of their models ----

    // A fight shows them small, and has their models' pictures prepared for the sprite's own size.
    [Sprite(ResPathDef.FightUIAtlas + "/*", 128, 128)]
    static void CarriedInFight(Brush b)
    {
        // Carried lays its picture out on 256 × 256 and this sprite is 128 × 128, so the canvas is
        // halved first. Without it only the upper left quarter of the picture would fit.
        b.Canvas.Scale(.5f);
        Carried(b);
    }

    /// <summary>
    /// The order of the tests matters. Exact names in Props win, companions are looked up with
    /// their full name, and only then are the suffix and prefix of a weapon cut off.
    /// </summary>
    [Sprite("UI/Icon/Weapon/*", 256, 256)]
    static void Carried(Brush b)
    {
        // This copy is trimmed below, while b.WildcardMatch keeps the full name. Later tests for
        // "_s" therefore have to ask b.WildcardMatch.
        string name = b.WildcardMatch;
        if (Props.TryGetValue(name, out var prop))
        {
            // The painters in Props draw on 128 × 128, so they are doubled to fill 256. In a fight
            // the two scales cancel out: .5 × 2 = 1.
            b.Canvas.Scale(2);
            prop(b);
            return;
        }
        if (IsCompanion(name))
        {
            // The name serves three times here: as the model, as the source of the clips and as
            // what IsCompanion looked for.
            b.Model(name, 128, 128, 250, yaw: 35, pitch: 18, clips: name, clip: GameConstVal.IdleUi);
            return;
        }
        if (name.EndsWith("_s"))
        {
            // Cuts the two characters of "_s", so that "weapon_ak47_s" goes on as "weapon_ak47".
            // The glow comes next because the weapon has to lie on top of it. It fades to nothing
            // at radius 124, just inside the edge of the 256 canvas.
            name = name[..^2];
            b.RadialGradient(Brush.Rgb(0xffd24a, .75f), Brush.Rgb(0xffd24a, 0), 128, 128, 124).Dot(128, 128, 124);
        }
        // Models are looked up without the prefix: "weapon_ak47" becomes "ak47". A name without
        // the prefix passes unchanged.
        name = name.Replace("weapon_", "");
        // A true result means that the picture has been painted, so nothing else may be drawn over
        // it.
        if (SecondWeapons.Picture(b, name, raised: b.WildcardMatch.EndsWith("_s")))
            return;
        // Guns are shown from the side, bows and fans from above.
        bool wide = name.EndsWith("crossbow") || name == "scatter";
        // The test uses the plain name even for an "_s" item, whose picture then asks for the name
        // with GameConstVal.Golden added. A new weapon with an "_s" item needs both models.
        if (Models.Exists(name))
        {
            b.Model(b.WildcardMatch.EndsWith("_s") ? name + GameConstVal.Golden : name, 128, 128, 250, yaw: wide ? 62 : 90, pitch: wide ? 48 : 10);
            return;
        }
        // A misspelt or new item name ends here with an exception instead of an empty icon. To add
        // an item, give it an entry in Props, a template, a second weapon's picture or a model.
        throw new KeyNotFoundException($"Nobody paints {b.SpriteName}.");
    }

    /// <summary>Pets and vehicles are shown from the front. Their models and clips have the item's name.</summary>
    static bool IsCompanion(string name) => Templates.Find(FightPetMgr.PathOf(name)) != null || name is Car.Shape or Tank.Shape;

    /// <summary>
    /// Items without a weapon's model, by their exact name. A painter that fits as it is stands
    /// here directly, and the lambdas add the plus of OneMore or, for the turret, a model. The
    /// turret is set out on 128 × 128 like the rest, since Carried doubles whatever comes from this
    /// table.
    /// </summary>
    static readonly Dictionary<string, Action<Brush>> Props = new()
    {
        ["FireSpeedXProp"] = b => OneMore(b, Volley),
        ["FireCountTimesProp"] = TwinRounds,
        ["FireCountTimesXProp"] = b => OneMore(b, TwinRounds),
        ["FireCurveIncProp"] = FanOfRounds,
        ["FireCurveIncXProp"] = b => OneMore(b, FanOfRounds),
        ["AtkXProp"] = Flame,
        ["MoveSpeedXProp"] = b => OneMore(b, Shoe),
        ["NanoBoostProp"] = Syringe,
        ["CureProp"] = Heart,
        ["MedicalKitProp"] = MedicalKit,
        ["ShieldProp"] = Shield,
        ["FireSpeedProp"] = Volley,
        ["AtkProp"] = Bullet,
        ["MoveSpeedProp"] = Shoe,
        ["PlayerEnergyProp"] = Bolt,
        ["S_FireTurret"] = b => b.Model("turret_rifle_whole", 64, 64, 136, yaw: 50, pitch: 24),
    };

    /// <summary>The icon of a buff that adds to the one that the hero has.</summary>
    static void OneMore(Brush b, Action<Brush> buff)
    {
        // The buff goes first so that the plus covers its lower right corner. Both bars of the
        // plus are centred on (100, 100) and end at 124, which leaves room for the outline.
        buff(b);
        b.Outlined(Edge, b => b.Gradient(0xc8ff8a, 0x4fae46, 76, 124).Box(92, 76, 16, 48, 4).Box(76, 92, 48, 16, 4));
    }

    /// <summary>
    /// The grooves and the highlight are chained after Outlined, so they lie on the finished body
    /// and get no dark outline of their own.
    /// </summary>
    [Sprite("UI/Icon/Camp/Buff/second")]
    static void Grenade(Brush b) =>
        b.Outlined(
                Edge,
                b =>
                    b.Gradient(0xd5dce8, 0x8d99af, 8, 40)
                        .Box(50, 14, 28, 24, 4)
                        .PathLine("M76 20 C104 22 108 48 102 74", 9)
                        .Gradient(0x8fc46a, 0x3d7038, 34, 118)
                        .Oval(60, 78, 38, 42),
                drop: 3
            )
            .Ink(0x2d5a30)
            .Line(5, 26, 66, 94, 66)
            .Line(5, 26, 92, 94, 92)
            .Line(5, 48, 40, 46, 116)
            .Line(5, 74, 40, 76, 116)
            .Ink(White(.45f))
            .Transformed(42, 58, 1, -30, b => b.Oval(0, 0, 10, 6));

    /// <summary>
    /// A round about its own origin, where bullet and case meet: the tip is at -34 and the case
    /// ends at 30. Callers move, scale and turn it. It brings its own outline, unlike the overload
    /// that takes a position and a size.
    /// </summary>
    static void Round(Brush b, uint top, uint low) =>
        b.Outlined(
            Edge,
            b =>
                b.Gradient(top, low, -34, 0)
                    .Path("M-13 0 C-13 -18 -8 -28 0 -34 C8 -28 13 -18 13 0 Z")
                    .Gradient(0xffe27a, 0xe8921a, 0, 30)
                    .Box(-14, 0, 28, 30, 3),
            drop: 3
        );

    static void TwinRounds(Brush b)
    {
        // The rounds stand at (42, 51) and (86, 79), one higher than the other.
        foreach (float way in (float[])[-1, 1])
            b.Transformed(64 + way * 22, 65 + way * 14, 1.25f, 0, b => Round(b, 0xa8f07a, 0x2f8f3c));
    }

    static void FanOfRounds(Brush b)
    {
        // The middle round comes last so that it lies over the other two. With way = -1 a round
        // stands at (30, 74) turned by -30, with 1 at (98, 74) turned by 30, and with 0 upright at
        // (64, 56). Squaring way lowers both outer rounds by the same 18.
        foreach (float way in (float[])[-1, 1, 0])
            b.Transformed(64 + way * 34, 56 + way * way * 18, 1.05f, way * 30, b => Round(b, 0xffb070, 0xd8501a));
    }

    static void Syringe(Brush b) =>
        b.Transformed(
            64,
            64,
            1,
            45,
            b =>
            {
                // The syringe is drawn upright about the origin, and the enclosing transform tilts
                // all of it by 45 degrees. Needle and plunger come before the white barrel, which
                // covers their ends.
                b.Outlined(
                    Edge,
                    b =>
                        b.Ink(0xd5dce8)
                            .Box(-2, 28, 5, 36, 2)
                            .Box(-5, -56, 10, 28)
                            .Box(-17, -62, 34, 9, 4)
                            .Box(-25, -36, 50, 9, 4)
                            .Ink(0xffffff)
                            .Box(-16, -30, 32, 62, 8),
                    drop: 3
                );
                // Drawn after the outline but still inside the tilt, so it stays within the
                // barrel: 22 wide in 32, and from -14 to 27 in -30 to 32.
                b.Gradient(0xe0a0ff, 0x7434c8, -14, 28).Box(-11, -14, 22, 41, 5); // the dose
            }
        );

    // ---- materials ----

    [Sprite("UI/Icon/t_7003")]
    static void Experience(Brush b) =>
        b.Outlined(Edge, b => b.Gradient(0x8fd6ff, 0x2a62d0, 10, 118).Polygon(8, 64, 8, 114, 36, 114, 92, 64, 120, 14, 92, 14, 36), drop: 3)
            .Ink(0x1e4aa8)
            .Polygon(6, Star(64, 68, 37))
            .Ink(0xffffff)
            .Polygon(6, Star(64, 65, 34));

    /// <summary>
    /// The second ribbon crosses over the first, and the disc then hides the lower ends of both.
    /// The darker star two units lower makes the pale one look raised.
    /// </summary>
    [Sprite("UI/Icon/t_7005")]
    [Sprite("Kit/Icon/medal")]
    static void Medal(Brush b) =>
        b.Outlined(
                Edge,
                b =>
                    b.Gradient(0x6db4ff, 0x2a62d0, 6, 60)
                        .Polygon(2, 26, 8, 52, 8, 78, 58, 50, 62)
                        .Gradient(0xff8a7a, 0xcf3434, 6, 60)
                        .Polygon(2, 102, 8, 76, 8, 50, 58, 78, 62)
                        .Gradient(0xffe27a, 0xe8921a, 48, 122)
                        .Dot(64, 82, 35),
                drop: 3
            )
            .Ink(0xd08312)
            .Dot(64, 82, 26)
            .Gradient(0xf7b52c, 0xffd960, 58, 108)
            .Dot(64, 83, 24.5f)
            .Ink(0xc97a0e)
            .Polygon(3, Star(64, 85, 18))
            .Ink(0xfff6cf)
            .Polygon(3, Star(64, 83, 18));

    /// <summary>
    /// The chips pass only a light and a dark colour. Shard derives the tones of its hub and
    /// crosshair from them, so another chip needs no further colours.
    /// </summary>
    [Sprite("UI/Icon/t_7006")]
    static void GreyChip(Brush b) => Shard(b, 0xdde4f0, 0x7d8aa4);

    [Sprite("UI/Icon/t_7008")]
    static void GreenChip(Brush b) => Shard(b, 0xa8f07a, 0x2f8f3c);

    [Sprite("UI/Icon/t_7009")]
    static void BlueChip(Brush b) => Shard(b, 0x8fd0ff, 0x2460c8);

    [Sprite("UI/Icon/t_7010")]
    static void PurpleChip(Brush b) => Shard(b, 0xe0a0ff, 0x7434c8);

    [Sprite("UI/Icon/t_7011")]
    static void OrangeChip(Brush b) => Shard(b, 0xffc860, 0xd8601a);

    [Sprite("UI/Icon/t_7012")]
    static void PrismChip(Brush b)
    {
        // The coloured facets are translucent and go on top, so the shard's hub and crosshair
        // still show through.
        Shard(b, 0xff9ad0, 0x4a6cf0);
        b.Ink(0xffe066, .75f).Polygon(0, 40, 42, 64, 34, 64, 70).Ink(0x6ff0d0, .8f).Polygon(0, 64, 70, 88, 42, 92, 78);
    }

    // A piece of a cog wheel with a crosshair.
    static void Shard(Brush b, uint top, uint low) =>
        b.Outlined(
                Edge,
                b =>
                    b.Gradient(top, low, 12, 116)
                        .Polygon(
                            5,
                            64,
                            10,
                            82,
                            20,
                            104,
                            22,
                            108,
                            46,
                            118,
                            64,
                            108,
                            82,
                            104,
                            106,
                            82,
                            108,
                            64,
                            118,
                            46,
                            108,
                            24,
                            106,
                            20,
                            82,
                            10,
                            64,
                            20,
                            46,
                            24,
                            22,
                            46,
                            20
                        ),
                drop: 3
            )
            .Ink(Brush.Shade(low, -.25f))
            .Dot(64, 64, 31)
            .Gradient(Brush.Shade(low, .1f), Brush.Shade(top, .15f), 36, 92)
            .Dot(64, 65.5f, 28)
            .Ink(Brush.Shade(low, -.4f))
            .Box(60, 42, 8, 44, 4)
            .Box(42, 60, 44, 8, 4)
            .Ink(White(.5f))
            .Arc(64, 64, 44, 205, 50, 5);

    /// <summary>
    /// Has no sprite name of its own and is reached only through Props.
    /// </summary>
    static void MedicalKit(Brush b) =>
        b.Outlined(Edge, b => b.Ink(0xb9c4d8).PathLine("M44 36 V22 H84 V36", 11).Gradient(0xffffff, 0xccd6e6, 32, 114).Box(10, 34, 108, 78, 14), drop: 3)
            .Gradient(0xff8071, 0xd02f2f, 46, 102)
            .Box(54, 46, 20, 56, 4)
            .Box(36, 64, 56, 20, 4);

    /// <summary>
    /// A bare glow without an outline. It is fully transparent at radius 64, so no edge shows where
    /// the canvas ends.
    /// </summary>
    [Sprite("UI/Icon/Shop/light")]
    static void Light(Brush b) => b.RadialGradient(Brush.Rgb(0xffe9a0, .95f), Brush.Rgb(0xffc040, 0), 64, 64, 64).Dot(64, 64, 64);
}
