/*
 * Builds a turret that is a person: a bare gun root gets an animated figure with a rifle under the
 * gun's node, and a ring of sandbags under the root. Moves gives the figure its clips, and Guard
 * and Sandbags sculpt models that Template names.
 */
using Vornic.Weapon;
using static Vornic.Content.People;
using static Vornic.Content.Turrets;

namespace Vornic.Content;

/// <summary>A survivor behind sandbags who helps to defend the camp.</summary>
static class GuardTurret
{
    const float Size = 1.35f;

    [Template(Folder + "S_RoleTurret")]
    static Node Template()
    {
        // This point is given for the unscaled figure and multiplied by Size, just as the figure's
        // node is: 1.02 becomes 1.377. A new Size therefore moves both.
        var root = Bare<S_RoleTurretGun>(
            V(.09f, 1.02f, -.97f) * Size,
            range: 5.5f,
            "turret_fire",
            gun => (gun.BulletName, gun.FireEffect) = (BulletConfig.Bullet_Ak47, Weapons.Flash(.6f))
        );
        var turret = root.Get<S_FireTurret>()!;
        var figure = new Node("guard", root.GetBelow<Gun>()!.Node) { LocalAngles = new(-90, 0, 0), LocalScale = new(Size) };
        figure.Add<Model>(m => m.ModelName = "turret_guard");
        (turret.m_AnimTurret, turret.m_Borned) = (figure.Add<Animator>(a => a.ClipSetName = "turret_guard"), true);
        // As a child of the figure the rifle inherits its turn and scale, so this position is in
        // unscaled units.
        new Node("rifle", figure) { LocalPosition = new(.09f, .97f, .5f) }.Add<Model>(m => m.ModelName = "ak47");
        new Node("sandbags", root) { LocalAngles = new(-90, 0, 0), LocalScale = new(1.15f) }.Add<Model>(m => m.ModelName = "turret_sandbags");
        return root;
    }

    [ClipSet("turret_guard")]
    static ClipSet Moves() =>
        new ClipSet(Rig.TwoLegs)
            .Add(GameConstVal.Idle, 2.4f, Motions.AimIdle, loops: true)
            .Add(GameConstVal.Idle_Deploy, 2.4f, Motions.AimIdle, loops: true)
            .Add(GameConstVal.Shoot, .2f, Motions.Shoot, loops: true);

    [Model("turret_guard")]
    static Sculpt Guard()
    {
        var s = Body(new(0xd9a078, 0x3f5f9a, 0x39404e, 0x22262b) { Dead = false, LongSleeves = true }).Detail(.035f).Vest(0x2b3446, 0xe8c23a);
        s.On("Head").Blend(.004f).Paint(0xeef2f8).Ball(V(0, 1.47f, -.01f), V(.235f, .16f, .235f)); // helmet
        s.Paint(0x3f78d8).Box(V(0, 1.56f, -.01f), V(.045f, .08f, .2f), .04f); // stripe of the helmet
        return s;
    }

    [Model("turret_sandbags")]
    static Sculpt Sandbags()
    {
        const int bags = 9;
        var s = new Sculpt().Detail(.06f).Blend(.01f);
        for (int i = 0; i < 2 * bags; i++)
        {
            int row = i / bags;
            // Nine bags make steps of 40 degrees, and the upper row is shifted by half a step to
            // cover the joints: bag 9 has row 1, so 40 * 9.5 = 380, which is 20 degrees.
            s.At(default, V(0, 360f / bags * (i + row * .5f), 0));
            s.Paint(i % 3 == 0 ? 0xb8a070u : 0xcdb684u).Box(V(0, .12f + .21f * row, .85f), V(.28f, .12f, .17f), .11f);
        }
        return s;
    }
}
