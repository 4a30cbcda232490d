/*
 * Builds the survivors of a fight as templates. For each survivor Register adds two: a person with
 * the behaviours for being trapped, rescued and fleeing, and a pickup at the camp that refers to
 * the same survivor by its enum value. The debris, the burst on being freed and the tears are
 * separate templates, registered under names from EffectConfig. Model names and paths come from
 * the enum names.
 */
using static Vornic.Content.EffectParts;
using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Survivors in a fight: trapped ones, ones who wave from a distance, and ones who run to the hero with a tip.</summary>
static class FightPeople
{
    /// <summary>
    /// Other members of the enum are left out by the prefix. The name also selects the figure and
    /// ends the camp path, so renaming a member changes both.
    /// </summary>
    static IEnumerable<FightNpcPlayer.FightDropNPC> All => Enum.GetValues<FightNpcPlayer.FightDropNPC>().Where(who => $"{who}".StartsWith("Npc_"));

    [Registers]
    static void Register()
    {
        foreach (var who in All)
        {
            // Each pass of the loop has its own variable, so a factory that runs much later still
            // builds its own survivor.
            Templates.Register(FightNpcPlayer.PathOf(who), () => Person(who));
            Templates.Register($"Prefabs/Prop/Camp_{who}", () => Trapped(who));
        }
    }

    static Node Person(FightNpcPlayer.FightDropNPC who)
    {
        var root = new Node($"{who}") { Layer = Layers.People };
        root.Add<Body>();
        root.Add<CircleCollider>(c => c.Radius = .35f);
        Survivors.Figure(root, $"{who}", 1.4f);
        Above(root, FightNpcPlayer.TaskNodeName, 4.6f);
        root.Add<FightNormalNpcPlayer>();
        root.Add<FightTrappedBehavior>();
        root.Add<FightRescuingBehavior>();
        root.Add<FightRescuedBehavior>(b => b.m_FleeSpeed = 7.5f);
        root.Add<FightFoolAppearBehavior>(b => b.m_FleeSpeed = 7.5f);
        // Only the boy gets the two further behaviours below, which react to the distance to the
        // hero.
        if (who != FightNpcPlayer.FightDropNPC.Npc_boy)
            return root;
        root.Add<CloseToMainRoleBehavior>();
        root.Add<FarFromMainRoleBehavior>(b => b.m_FleeSpeed = 7.5f);
        return root;
    }

    /// <summary>
    /// The registered templates leave stays at false; whoever wants the trapped state forced has to
    /// call this method directly.
    /// </summary>
    public static Node Trapped(FightNpcPlayer.FightDropNPC who, bool stays = false)
    {
        var root = Pickups.Root(GoalMarks.Reach(GoalMarks.CircleRadius), GameProp.DropRes, out NpcProp prop);
        (prop.m_Npc, prop.m_ForceTrapState) = (who, stays);
        root.Add<ReachedByVictory>();
        // The pickup root must already have a child of this name, or this line throws. The text is
        // raised to clear the figure.
        root.Find(GameConstVal.TextMeshName)!.LocalPosition = Skyward * 3.3f;
        return root;
    }

    /// <summary>The fallen beams that trap the survivor.</summary>
    [Template(EffectConfig.Npc_chixuEffect)]
    static Node Debris()
    {
        var root = new Node();
        Stand(root, "debris").LocalScale = new(1.2f);
        // The scale of 1.2 applies to the model alone, so this radius and the halo keep their
        // sizes in world units.
        Solid(root, .45f);
        Marks.Lay(new("halo", root), "Effect/halo", 2.2f, GoalMarks.Gold, .5f);
        return root;
    }

    [Model("debris")]
    static Sculpt Beams()
    {
        var s = Machine();
        for (int i = 0; i < 5; i++)
        {
            // Five directions 72 degrees apart, at 10, 82, 154, 226 and 298, close the circle.
            // Each gets a beam and, further out, a piece of rubble.
            s.At(default, V(0, i * 72 + 10, 0));
            s.Paint(i % 2 == 0 ? 0xa87848u : 0x8a5c38).Box(V(0, .3f, .42f), V(.62f, .07f, .06f), .02f, V(0, 8, 20)); // beam
            s.Paint(i % 2 == 0 ? 0xb0563cu : 0x9a9690).Box(V(.2f, .1f, .58f), V(.17f, .1f, .12f), .03f, V(0, i * 40, 0)); // rubble
        }
        return s;
    }

    [Template(EffectConfig.Npc_xiaoshiEffect)]
    static Node Freed()
    {
        var root = Single("take", size: 1.4f, tint: GoalMarks.Gold, height: .5f).Sounding("rescued");
        Burst(new("dust", root) { LocalScale = new(1.8f) }, "dust");
        return root;
    }

    [Template(EffectConfig.Npc_BoyCry)]
    static Node Crying() => Single("tears", height: 1.5f);

    /// <summary>
    /// A tear starts upwards at 1.6 to 2.4 units per second, turns after about .2 seconds and is
    /// back at its starting height after .3 to .5, so it lives just long enough to arc over and
    /// drop.
    /// </summary>
    [ParticleEffect("tears")]
    static ParticleEffect Tears =>
        new()
        {
            Sprite = ParticleSprite.Dot,
            ParticlesPerSecond = 16,
            Loops = true,
            LifetimeRange = new(.4f, .55f),
            SpeedRange = new(1.6f, 2.4f),
            Direction = Skyward,
            Spread = 60,
            Gravity = 10,
            WidthOverLife = new(.2f, .12f),
            ColorsOverLife = [0xd8f4ff, 0x6ac0f4],
            AlphasOverLife = [1, 1, 0],
        };
}
