/*
 * Registers the sparkles of the user interface as templates under one folder. Most are a row in
 * Register: a name, a particle recipe, a tint and a size, from which Add makes a factory that
 * builds a new node tree on each call. The recipes ui_glow, which loops, and ui_burst, which plays
 * once, are described below in white, so that the tint alone decides the colour. The beam is
 * different: it is a stretched picture on a widget, drawn by BeamPicture.
 */
using static Vornic.Content.EffectParts;

namespace Vornic.Content;

/// <summary>Sparkles on widgets. One unit of a particle effect is 100 units of the canvas.</summary>
static class WindowEffects
{
    const string Folder = "Prefabs/Effect/UI/";
    /// <summary>
    /// Multiplied with the size in Add: a card burst of size .9 gets a scale of 90.
    /// </summary>
    const float Unit = 100;
    const int Order = 15;

    /// <summary>Rotates effects that rise from the ground, so that they rise on the screen.</summary>
    static readonly Vector3 Standing = new(90, 0, 0);
    /// <summary>
    /// The index is part of the template names, as in quality_3, and sub_1 and sub_2 take entries 2
    /// and 4. Reordering the colours changes them all; a new entry at the end adds three templates.
    /// </summary>
    static readonly uint[] qualities = [0xffffff, 0x7ce36b, 0x55b7ff, 0xc77bff, 0xffb03b, 0xff5a4e];
    const uint Gold = 0xffd05a;

    [Registers]
    static void Register()
    {
        for (int i = 0; i < qualities.Length; i++)
        {
            uint color = qualities[i];
            Add($"quality_{i}", "ui_glow", color);
            Add($"qualitybg_{i}", "ui_glow", color, 1.5f);
            Add($"card_burst_{i}", "ui_burst", color, .9f);
        }
        Add("quality_common", "ui_glow", Gold);
        Add("sub_1", "ui_glow", qualities[2], .7f);
        Add("sub_2", "ui_glow", qualities[4], .7f);
        // The three sizes are .95, 1.2 and 1.45, so the glow grows with the number.
        for (int i = 1; i < 4; i++)
            Add($"shopgold_{i}", "ui_glow", Gold, .7f + .25f * i);
        Add("select_hard", "ui_burst", 0xff6a4a, 4);
        Add("select_normal", "ui_burst", 0x7fe8ff, 4);
        Add("weapon_inherit_start", "ui_glow", 0x7fe8ff, 1.4f);
        Add("weapon_inherit_end", "ui_glow", Gold, 1.6f);

        // These three use a recipe that rises from the ground, hence the turn; without it the
        // particles would move along the line of sight. White leaves the recipe's own colours as
        // they are.
        Add("big_levelup", "levelup", 0xffffff, 3.4f, Standing);
        Add("weapon_levelup", "levelup", 0xffffff, 1.7f, Standing);
        Add("skin_change", "levelup", 0x9fe4ff, 2.4f, Standing);
        Add("weapon_unlock", "ui_burst", Gold, 1.6f);
        Add("ui_skill_1", "ui_burst", 0xff7a8a, 1.3f);
        Add("ui_skill_2", "ui_burst", Gold, 1.3f);
        Add("ui_buff_skill_2", "ui_burst", 0x8af07a, 1.3f);
        Add("ui_anniuchuxian_1", "ui_burst", Gold, 1);
        Add("ui_anniuchuxian_2", "ui_burst", Gold, 1.3f);
    }

    /// <summary>
    /// Nothing is built here, only when the template is asked for. The parameters are captured per
    /// call, so each name keeps its own recipe, tint and size.
    /// </summary>
    static void Add(string name, string recipe, uint tint, float size = 1, Vector3 turn = default) =>
        Templates.Register(
            Folder + name,
            () =>
            {
                var root = new Node { Layer = Layers.Ui };
                // Scale and turn belong to the innermost node alone. The root stays neutral, and
                // whoever places the effect can move or scale it without losing the factor of 100.
                var middle = new Node("Particle", root) { Layer = Layers.Ui };
                Burst(
                    new(GameConstVal.ParticleName, middle)
                    {
                        Layer = Layers.Ui,
                        LocalScale = new(Unit * size),
                        LocalAngles = turn,
                    },
                    recipe,
                    tint
                ).Order = Order;
                return root;
            }
        );

    /// <summary>A beam from above, which can be stretched where it is used.</summary>
    [Template(Folder + "weapon_inherit_fly")]
    static Node Beam()
    {
        var root = new Node { Layer = Layers.Ui };
        root.Add<WidgetArea>(a => a.Size = default);
        // With a height of 0 the beam can't be seen until its user sets the Y scale.
        root.LocalScale = new(1, 0, 1);
        var beam = new Node("beam", root);
        beam.Add<WidgetArea>(a =>
        {
            a.Size = new(90, 567);
            // Half of the height of 567, so that the beam hangs from the root's origin and grows
            // away from it when stretched, not to both sides.
            a.Offset = new(0, -283);
        });
        beam.Add<Image>(i =>
        {
            i.Sprite = Sprites.Find("Effect/beam");
            i.TakesTouches = false;
        });
        return root;
    }

    [Sprite("Effect/beam", 90, 567)]
    static void BeamPicture(Brush b)
    {
        // Nine boxes lie on each other, each 9.2 narrower and shifted by half of that, so all are
        // centred on 45. The first is 82 wide and the last, a nearly opaque white core, 8.4. The
        // eight faint ones add up to a soft edge.
        for (int i = 0; i < 9; i++)
            b.Ink(i < 8 ? 0x7fe8ffu : 0xffffffu, i < 8 ? .12f : .9f).Box(4 + i * 4.6f, 0, 82 - i * 9.2f, 567, 20);
    }

    /// <summary>
    /// Stars appear on a ring of .75 units, which is 75 units of the canvas at size 1, so the
    /// middle of the widget stays readable. About four are alive at once.
    /// </summary>
    [ParticleEffect("ui_glow")]
    static ParticleEffect Glow =>
        new()
        {
            Sprite = ParticleSprite.Star,
            ParticlesPerSecond = 5,
            Loops = true,
            LifetimeRange = new(.6f, 1.1f),
            SpeedRange = new(.02f, .12f),
            EmitterShape = EmitterShape.Ring,
            EmitterSize = .75f,
            WidthOverLife = new(.08f, .34f),
            ColorsOverLife = [0xffffff],
            AlphasOverLife = [0, 1, 0],
            Additive = true,
            MovesWithNode = true,
            SubEffects =
            [
                new()
                {
                    Sprite = ParticleSprite.SoftDot,
                    ParticlesPerSecond = 3,
                    Loops = true,
                    LifetimeRange = new(.9f, 1.3f),
                    SpeedRange = default,
                    EmitterShape = EmitterShape.Ring,
                    EmitterSize = .45f,
                    WidthOverLife = new(.9f, 1.1f),
                    ColorsOverLife = [0xffffff],
                    AlphasOverLife = [0, .28f, 0],
                    Additive = true,
                    MovesWithNode = true,
                },
            ],
        };

    /// <summary>
    /// No loop: the last star is gone after .7 seconds. Drag brakes the fast start, and the ring
    /// grows to 3 units, so 270 on the canvas for a card burst of size .9.
    /// </summary>
    [ParticleEffect("ui_burst")]
    static ParticleEffect Pop =>
        new()
        {
            Sprite = ParticleSprite.Star,
            BurstCount = 14,
            LifetimeRange = new(.35f, .7f),
            SpeedRange = new(1.5f, 3.5f),
            Drag = 3,
            WidthOverLife = new(.4f, .08f),
            HasRandomRotation = true,
            ColorsOverLife = [0xffffff],
            Additive = true,
            MovesWithNode = true,
            SubEffects =
            [
                Flash(ParticleSprite.Ring, life: new(.35f, .35f), width: new(.5f, 3), 0xffffff) with
                {
                    MovesWithNode = true,
                },
                Flash(ParticleSprite.SoftDot, life: new(.25f, .25f), width: new(1.5f, 2.6f), 0xffffff) with
                {
                    AlphasOverLife = [.9f, 0],
                    MovesWithNode = true,
                },
            ],
        };
}
