/*
 * Builds the dog pet with a twin gun on a turret. As the gun turns apart from the body, they are
 * two models, and Whole merges them into one under the pet's own name. Pant and Gallop give the
 * poses, with Pant also serving as the base of the menu idle. Template creates the gun with two
 * fire points and the name of its bullet, then hands it to the skill, and Round registers the
 * bullet under that same name.
 */
using Vornic.Weapon;
using static Vornic.Content.Motions;
using static Vornic.Content.People;
using static Vornic.Content.PetParts;

namespace Vornic.Content;

/// <summary>A dog with two guns on his harness. Their bullets pass through several monsters.</summary>
static class Dog
{
    const string Name = GameConstVal.WDog;
    const uint Fur = 0xf09a3c,
        Cream = 0xfff1d8,
        Harness = 0x1fa89a,
        Steel = 0x3a424e;
    const float Size = 1.2f,
        Saddle = .84f;

    [Model("dog_body")]
    static Sculpt Body()
    {
        var s = Figure(Rig.FourLegs);
        s.On("Body").Blend(.07f).Paint(Fur).Cone(V(0, .53f, -.30f), V(0, .55f, .24f), .20f, .23f); // trunk
        s.Paint(Cream).Ball(V(0, .50f, .34f), V(.17f, .19f, .16f)); // bib
        s.Blend(.006f).Paint(Harness).Disc(V(0, .55f, -.02f), .245f, .16f, .04f); // harness
        s.Paint(Steel).Disc(V(0, .79f, -.02f), .12f, .04f, .02f, V(90, 0, 0)); // saddle
        s.On("Head").Blend(.06f).Paint(Fur).Ball(V(0, .86f, .52f), V(.235f, .21f, .215f)); // skull
        s.Blend(.03f).Paint(Cream).Cone(V(0, .80f, .62f), V(0, .795f, .79f), .125f, .085f); // muzzle
        s.Blend(.004f).Paint(0x231a18).Ball(V(0, .835f, .865f), V(.05f, .038f, .035f)); // nose
        s.Paint(0xe8402e).Ring(V(0, .70f, .41f), .185f, .042f, V(-50, 0, 0)); // collar
        // Only the tongue hangs on "Jaw", so the jaw angles in Pant and Gallop move the tongue
        // while the muzzle stays still.
        s.On("Jaw").Blend(.01f).Paint(0xff7a8a).Ball(V(0, .70f, .78f), V(.05f, .024f, .085f)); // tongue
        s.On("Tail").Blend(.05f).Paint(Fur).Cone(V(0, .62f, -.45f), V(0, .80f, -.64f), .07f, .10f); // tail
        s.Paint(Cream).Cone(V(0, .86f, -.66f), V(0, .98f, -.60f), .09f, .04f); // tip of the tail
        return s.BothSides(
            (s, d) =>
            {
                s.On("Head").Blend(.03f).Paint(Fur).Cone(V(.14f * d, .99f, .48f), V(.21f * d, 1.21f, .47f), .09f, .025f); // ear
                s.Blend(.004f).Paint(0xffc0b0).Cone(V(.15f * d, 1.04f, .525f), V(.195f * d, 1.16f, .50f), .042f, .016f); // inside of the ear
                s.Blend(.03f).Paint(Cream).Ball(V(.13f * d, .79f, .60f), V(.10f, .08f, .09f)); // cheek
                s.Eye(V(.10f * d, .915f, .69f), .05f);
                s.On("Leg" + Side(d)).Blend(.04f).Paint(Fur).Cone(V(.15f * d, .46f, .28f), V(.16f * d, .16f, .30f), .09f, .062f); // foreleg
                s.Blend(.02f).Paint(Cream).Ball(V(.16f * d, .07f, .33f), V(.075f, .07f, .10f)); // paw
                s.On("Hind" + Side(d)).Blend(.04f).Paint(Fur).Cone(V(.14f * d, .46f, -.31f), V(.16f * d, .16f, -.35f), .12f, .062f); // hind leg
                s.Blend(.02f).Paint(Cream).Ball(V(.16f * d, .07f, -.31f), V(.075f, .07f, .10f)); // paw
            }
        );
    }

    static Sculpt WithGun(Sculpt s)
    {
        // The gun is modelled around its own origin, so the same shapes serve alone in Gun and
        // raised by Saddle in Whole.
        s.Blend(.006f).Paint(Harness).Box(V(0, .07f, -.04f), V(.24f, .06f, .11f), .04f); // yoke
        s.Paint(0xffd23a).Box(V(0, .15f, -.07f), V(.09f, .05f, .10f), .03f); // magazine
        return s.BothSides(
            (s, d) =>
            {
                s.Paint(Steel).Box(V(.30f * d, .09f, -.04f), V(.07f, .075f, .19f), .035f); // breech
                s.Paint(0xb8c4d4).Disc(V(.30f * d, .09f, .28f), .042f, .16f, .01f); // barrel
                s.Paint(0xff8a2a).Disc(V(.30f * d, .09f, .44f), .06f, .04f, .015f); // muzzle
            }
        );
    }

    [Model("dog_gun")]
    static Sculpt Gun() => WithGun(Figure());

    /// <summary>
    /// Body finishes on a hind leg, so "Body" has to be selected again before the gun is added, or
    /// it would not be fastened to the trunk.
    /// </summary>
    [Model(Name)]
    static Sculpt Whole() => WithGun(Body().On("Body").At(V(0, Saddle, 0)));

    [ClipSet(Name)]
    static ClipSet Clips() =>
        new ClipSet(Rig.FourLegs)
            .Add("idle", 1.6f, Pant, loops: true)
            .Add("run", .34f, Gallop, loops: true)
            .Add(
                "idle_ui",
                4.8f,
                (p, t) =>
                {
                    // Three rounds of the 1.6 second idle fill these 4.8 seconds, so he pants at
                    // his usual speed and the loop still closes.
                    Pant(p, t * 3);
                    float curious = Swell(t, .3f, .42f, .7f),
                        hop = Swell(t, .8f, .86f, .92f);
                    // Added to Pant's head movement, so he goes on panting while he tilts his
                    // head. The body is assigned anew instead, which drops Pant's sway for this
                    // whole clip.
                    p["Head"] += V(-.15f * curious, -.3f * curious, .4f * curious);
                    (p["Body"], p.BodyOffset) = (V(-.3f * hop, 0, 0), V(0, .14f * hop, 0));
                    p["LegR"] = p["LegL"] = V(-.7f * hop, 0, 0);
                },
                loops: true
            );

    /// <summary>
    /// Sin counts in whole turns, so each factor of t has to be a whole number or the loop would
    /// jump at its end. Head and jaw share the factor 4, which keeps them in one rhythm, and the
    /// jaw angle stays between .05 and .35.
    /// </summary>
    static void Pant(Pose p, float t)
    {
        (p["Head"], p["Jaw"]) = (V(.03f * Sin(t * 4), .12f * Sin(t), 0), V(.2f + .15f * Sin(t * 4), 0, 0));
        (p["Body"], p["Tail"]) = (V(0, .03f * Sin(t * 5), 0), V(0, 0, .55f * Sin(t * 5)));
    }

    /// <summary>
    /// The offsets are shares of the stride. The left leg of each pair follows the right one by .1,
    /// which is 34 milliseconds in the .34 second clip, and the hind legs run .4 ahead of the
    /// forelegs. Body and head tilt in opposite directions at the same moment, so the head stays
    /// nearly level.
    /// </summary>
    static void Gallop(Pose p, float t)
    {
        (p["LegR"], p["LegL"]) = (V(Sin(t), 0, 0), V(Sin(t - .1f), 0, 0));
        (p["HindR"], p["HindL"]) = (V(Sin(t + .4f), 0, 0), V(Sin(t + .3f), 0, 0));
        (p["Body"], p["Head"]) = (V(-.1f * Sin(t + .2f), 0, 0), V(.14f * Sin(t + .2f), 0, 0));
        (p["Jaw"], p["Tail"]) = (V(.3f, 0, 0), V(-.5f + .25f * Sin(t), 0, 0));
        p.BodyOffset = V(0, .04f * Sin(t + .1f), 0);
    }

    [Template(Folder + Name)]
    static Node Template()
    {
        var dog = Pet<DogPet>("dog_body", Name, Size, radius: .55f, height: 1.2f).Walking();
        var turret = dog.Turret("dog_gun", Size, Saddle * Size);
        // The fire points are children of the turret and turn with it. Nodes have forward on y and
        // up on negative z, so (.3, .5, -.1) is a spot just in front of the modelled muzzle, which
        // ends at .48. Size scales it like the model.
        var gun = turret.Add<DogGun>(g =>
        {
            (g.m_BulletId, g.BulletName, g.FireClip, g.FireEffect) = (WeaponBulletId.Dog, BulletConfig.Bullet_Dog, Sounds.Find("dog_fire"), Weapons.Flash(.6f));
            (g.FirePoint1, g.FirePoint2) = (Muzzle(turret, "Right", V(.3f, .5f, -.1f) * Size), Muzzle(turret, "Left", V(-.3f, .5f, -.1f) * Size));
        });
        dog.Add<DogSkillAct>(a => (a.m_Gun, a.m_RotateTools) = (gun, turret.Get<PetGunRotateTools>()!));
        return dog;
    }

    /// <summary>
    /// Uses the same constant as BulletName in Template, and both must change together for the gun
    /// to find its bullet.
    /// </summary>
    [Template(Bullets.BulletFolder + BulletConfig.Bullet_Dog)]
    static Node Round() =>
        Bullets
            .Shot<NormalBullet>(24, Bullets.Piercing, new(0x2fe8c8, 1.3f, .2f), new(2.5f, .6f, .1f), EffectConfig.Dog_Hit, EffectConfig.Dog_HitWall)
            .Through();

    [Template(MenuFolder + Name)]
    static Node Menu() => InMenu(Name, .62f);
}
