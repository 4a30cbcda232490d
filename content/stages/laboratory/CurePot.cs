/*
 * Places the flames, steam, lid and rain of the cure's pot and chimney, and defines their particle
 * effects. Brews sets up the burning pot. Lid returns the node that CureFalls needs later, so it
 * has to be called first. CureFalls hands that lid and a hidden group with the sounds, steam and
 * rain to Uncorking. Emit links each placed emitter to its effect by name.
 */
namespace Vornic.Content;

/// <summary>The great pot: the cure is brewed, rises through the chimney and falls as rain.</summary>
static class CurePot
{
    /// <summary>Lights the gas below the pot and lets its spout steam.</summary>
    public static Site Brews(this Site site, float x, float y)
    {
        const int burners = 9;
        for (int i = 0; i < burners; i++)
        {
            // Spreads the nine flames from -9 to 189 degrees in steps of 24.75. The sine is
            // subtracted from y, so the arc bulges towards lower y: flame 4, at 90 degrees, burns
            // at (x, y - 2.05).
            var (sin, cos) = MathF.SinCos(MathF.PI * (1.1f * i / (burners - 1) - .05f));
            site.Emit("pot_gas", x + 2.05f * cos, y - 2.05f * sin, .4f);
        }
        site.Emit("pot_steam", x + 2.1f, y, 3.2f);
        return site;
    }

    /// <summary>The lid that closes the chimney.</summary>
    public static Node Lid(this Site site, float x, float y)
    {
        var lid = site.Group("Lid", x, y).Node;
        // Height is negative z. Subtracting it keeps the x and y that Group has already converted
        // to the parent's coordinates.
        lid.LocalPosition -= new Vector3(0, 0, ChimneyThings.Mouth);
        GadgetParts.Stand(lid, "cure_lid");
        return lid;
    }

    /// <summary>For an objective that moves the camera: the lid flies off the chimney, steam rises, it rains, and the sun comes up.</summary>
    public static Site CureFalls(this Site look, Node lid, float x, float y)
    {
        look.Node.Add<Sunrise>();
        // Hidden returns the same site, so everything added to it below is inactive along with it.
        var open = look.Group("Open").Hidden();
        look.Node.Add<Uncorking>(u => (u.Lid, u.Steam) = (lid, open.Node));
        open.Group("Whistle", x, y).Node.Sounding("pot_whistle");
        open.Group("Birds", x, y).Node.Sounding("camp_birds");
        open.Emit("cure_steam", x, y, ChimneyThings.Mouth);
        open.Emit("cure_rain", x, y - 4, 9);
        open.Emit("cure_rain", x, y + 14, 9);
        return look;
    }

    /// <summary>
    /// The outer node takes the map position through Group, which has no height, and the inner one
    /// adds the height. The recipe must match the name in a ParticleEffect attribute.
    /// </summary>
    static void Emit(this Site site, string recipe, float x, float y, float height) =>
        new Node(recipe, site.Group("Air", x, y).Node) { LocalPosition = new(0, 0, -height) }.Add<Particles>(p => p.EffectName = recipe);

    [ParticleEffect("pot_gas")]
    static ParticleEffect Gas =>
        new()
        {
            ParticlesPerSecond = 14,
            Loops = true,
            LifetimeRange = new(.3f, .5f),
            SpeedRange = new(1.2f, 2.2f),
            Direction = GadgetParts.Skyward,
            Spread = 14,
            WidthOverLife = new(.75f, .15f),
            ColorsOverLife = [0xb0e8ff, 0x3878ff],
            AlphasOverLife = [.9f, 0],
        };

    /// <summary>
    /// Copies Steam but sets the burst of 14 to 0, which leaves a thin, steady stream.
    /// </summary>
    [ParticleEffect("pot_steam")]
    static ParticleEffect Spout =>
        Steam with
        {
            BurstCount = 0,
            ParticlesPerSecond = 6,
            LifetimeRange = new(1, 1.6f),
            Spread = 14,
            WidthOverLife = new(.25f, 1.4f),
        };

    /// <summary>
    /// Changes to the sprite, speed, direction, rotation, colours or alphas here also reach
    /// pot_steam, because Spout doesn't override them.
    /// </summary>
    [ParticleEffect("cure_steam")]
    static ParticleEffect Steam =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            BurstCount = 14,
            ParticlesPerSecond = 12,
            Loops = true,
            LifetimeRange = new(1.8f, 2.8f),
            SpeedRange = new(1.2f, 2.6f),
            Direction = GadgetParts.Skyward,
            Spread = 32,
            WidthOverLife = new(.8f, 3.4f),
            HasRandomRotation = true,
            SpinSpeed = 25,
            ColorsOverLife = [0xe0fff0, LabParts.Decaf],
            AlphasOverLife = [0, .6f, .35f, 0],
        };

    /// <summary>
    /// The rate counts for each emitter: CureFalls places two, 18 apart in y, which makes 840 drops
    /// per second.
    /// </summary>
    [ParticleEffect("cure_rain")]
    static ParticleEffect Rain =>
        HeroEffects.Drops with
        {
            ParticlesPerSecond = 420,
            WidthOverLife = new(.07f, .07f),
            ColorsOverLife = [0xa8ffd8],
            AlphasOverLife = [.6f],
        };
}
