/*
 * Assembles the road monsters, which differ in names, bone, size and where their dust rises. The
 * body takes one name for model and clips, and the carried object hangs from a bone as a node with
 * its own model. That node also holds the dust, so hiding it on death removes both.
 */
using static Vornic.Content.MonsterParts;

namespace Vornic.Content;

/// <summary>The monsters of vehicle stages, which come down the road. Each has an object that disappears when it dies.</summary>
static class RoadDead
{
    public static Node Build(string name, string thing, string bone, float size, float radius, Vector3 dustFrom)
    {
        var root = Bare<Monster0001>(name, name, size, radius);
        var carried = new Node("Thing", root.Riding(bone));
        carried.Add<Model>(m => m.ModelName = thing);
        // Bare was asked for this component, so the lookup finds it.
        var monster = root.Get<Monster0001>()!;
        (monster.m_DeadHideNode, monster.CtlParticle) = (carried, root.Emits("road_dust", "Root", dustFrom));
        // The emitter does not start by itself when the node is enabled; it has to be played.
        monster.CtlParticle.PlaysOnEnable = false;
        // Comes after Emits, which first places the emitter on Root.
        monster.CtlParticle.Node.SetParent(carried);
        return root;
    }

    [ParticleEffect("road_dust")]
    static ParticleEffect Dust =>
        new()
        {
            Sprite = ParticleSprite.Smoke,
            ParticlesPerSecond = 9,
            Loops = true,
            LifetimeRange = new(.25f, .45f),
            SpeedRange = new(.2f, .8f),
            Spread = 50,
            WidthOverLife = new(.22f, .6f),
            HasRandomRotation = true,
            ColorsOverLife = [0xa8a094],
            AlphasOverLife = [.45f, 0],
        };
}
