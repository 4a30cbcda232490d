/*
 * Builds a support enemy that heals the monsters within Range, with the effects that show it.
 * AIAddHpAct on the prefab does the healing, Dose poses the "skill01" clip, and Circle and Healed
 * supply effects under the paths that EffectConfig names. The "aura" effect declared here also
 * serves the Marshaller. It is drawn at a radius of about 1, so the users pass their range as its
 * size.
 */
using static Vornic.Content.Gaits;
using static Vornic.Content.MonsterParts;
using static Vornic.Content.Motions;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A nurse who heals all monsters around her, but not herself.</summary>
static class Nurse
{
    /// <summary>
    /// Range sizes both the drawn circle and the reach of the act. Use the constant in both places,
    /// or the circle will show a wrong reach.
    /// </summary>
    const float Size = 1.18f,
        Range = 4;
    /// <summary>
    /// The eyes, the sign, the syringe and both effects share this colour, which marks them as
    /// belonging to the healing.
    /// </summary>
    const uint Cure = 0x48f090;

    [Model("dead_nurse")]
    static Sculpt Shape()
    {
        const uint skin = 0x90b080,
            linen = 0xd0d8dc;
        var s = Body(new(skin, linen, skin, linen) { Eyes = Cure }).BareShoulder(skin, -1).OpenSkull();
        s.On("Hips").Blend(.03f).Paint(linen).Cone(V(0, .68f, 0), V(0, .46f, 0), .16f, .22f); // skirt
        // No new Paint here, so the cap keeps the linen colour of the skirt.
        s.On("Head").Blend(.004f).Box(V(-.07f, 1.56f, .1f), V(.14f, .07f, .035f), .02f, V(-15, 0, 14)); // cap
        s.On("Chest").Blend(.01f).Paint(0x38c878, .7f).Cone(V(0, .8f, -.33f), V(0, 1.14f, -.35f), .18f, .18f); // tank
        s.Blend(.004f).Paint(0x9aa4b0).Disc(V(0, .96f, -.34f), .195f, .03f, .01f, V(90, 0, 0)).Cone(V(0, 1.3f, -.35f), V(0, 1.8f, -.38f), .028f, .028f); // pole of the tank
        // Two boxes with the same centre and tilt, and with width and height exchanged, form a
        // cross.
        s.Paint(Cure, 1.4f).Box(V(0, 1.92f, -.39f), V(.2f, .065f, .05f), .015f, V(-35, 0, 0)).Box(V(0, 1.92f, -.39f), V(.065f, .2f, .05f), .015f, V(-35, 0, 0)); // and sign
        // On the forearm, so that the syringe rises with the arm in Dose. The needle in the next
        // statement stays on this bone and begins just beyond the barrel, at 1.05 after 1.
        s.On("ForeR").Paint(Cure, .9f).Cone(V(.76f, 1.05f, 0), V(1, 1.05f, 0), .075f, .075f); // syringe
        return s.Paint(0xc8ccd4).Cone(V(1.05f, 1.05f, 0), V(1.26f, 1.05f, 0), .03f, .018f);
    }

    /// <summary>
    /// Dose gets seconds, and the hold of the syringe in it is written for this length of 2.2.
    /// Change both together.
    /// </summary>
    [ClipSet("dead_nurse")]
    static ClipSet Moves() => Walks(2, Size, Lurch).Timed("skill01", 2.2f, Dose);

    /// <summary>Holds up the syringe and turns around once.</summary>
    static void Dose(Pose p, float s)
    {
        // The hold lasts for the whole clip, but the turn is over after 1.3 seconds. A full turn
        // ends facing the same way as it began, so the hips need no way back.
        float up = During(s, 0, 2.2f, .2f);
        // The small hop is highest at .5 and over at 1.2, shortly before the turn ends.
        p.BodyOffset = V(0, .1f * Swell(s, 0, .5f, 1.2f), 0);
        (p["Hips"], p["Chest"], p["Head"], p["Jaw"]) = (V(0, MathF.Tau * Rise(s, 0, 1.3f), 0), V(-.2f * up, 0, 0), V(-.4f * up, 0, .2f), V(.6f * up, 0, 0));
        (p["ArmR"], p["ForeR"], p["ArmL"]) = (V(0, .2f, 1.1f * up), V(0, 0, .3f * up), V(0, 0, -.3f));
    }

    /// <summary>
    /// The last stars of the aura can live until .8 + .7 = 1.5 seconds and the last rings until
    /// about .6 + .7 = 1.3, both under the 1.6 given here.
    /// </summary>
    [Template(EffectConfig.Skill01_2018_1)]
    static Node Circle() => EffectParts.Single("aura", 1.6f, Range, Cure, height: .06f);

    [Template(EffectConfig.Skill01_2018_2)]
    static Node Healed() => EffectParts.Single("rise", .9f, .7f, Cure);

    /// <summary>Rings that expand to a radius of 1 and show the range of a monster's help.</summary>
    [ParticleEffect("aura")]
    static ParticleEffect Aura =>
        new()
        {
            Sprite = ParticleSprite.Ring,
            BurstCount = 1,
            ParticlesPerSecond = 4,
            EmissionSeconds = .6f,
            LifetimeRange = new(.7f, .7f),
            SpeedRange = default,
            FlatOnGround = true,
            WidthOverLife = new(.2f, 2.2f),
            AlphasOverLife = [.7f, .55f, 0],
            Additive = true,
            SubEffects =
            [
                new()
                {
                    // The stars start within .95 of the centre, so they rise inside the widest
                    // ring, which reaches 2.2 / 2 = 1.1.
                    Sprite = ParticleSprite.Star,
                    ParticlesPerSecond = 36,
                    EmissionSeconds = .8f,
                    LifetimeRange = new(.4f, .7f),
                    SpeedRange = new(.3f, .6f),
                    Spread = 5,
                    EmitterShape = EmitterShape.Disc,
                    EmitterSize = .95f,
                    WidthOverLife = new(.1f, .03f),
                    Additive = true,
                },
            ],
        };

    [Template("Prefabs/Monster/Enemy2018")]
    static Node Build()
    {
        var root = Enemy<Monster2018>("dead_nurse", "dead_nurse", Size, height: 2.4f, set: m => m.Weight = 2);
        // The act gets a share of health in percent, here 25, and the same Range as Circle.
        root.Add<AIAddHpAct>(a => (a.DtTime, a.TriggerRange, a.HpPercentage, a.Cry) = (1.5f, Range, 25, "dead_dose"));
        return root;
    }
}
