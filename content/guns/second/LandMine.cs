using Vornic.Weapon;
using static Vornic.Content.Guns;
using static Vornic.Content.People;
using static Vornic.Content.SecondWeapons;
using static Vornic.WeaponBulletId;

namespace Vornic.Content;

/// <summary>Mines that the hero leaves behind him. They can also be picked up in a fight.</summary>
static class LandMine
{
    [Template(Folder + "weapon_mine")]
    static Node Plain() => Layer<MineGun>(Laid("second_mine", radius: 1.9f), gun => Lend(gun, weapon_Mine));

    [Template(Folder + "weapon_mine_1")]
    static Node Raised() => Layer<MineGun>(Laid("second_mine_1", radius: 2.5f), gun => Lend(gun, weapon_Min_s));

    // Mines from a pickup must not replace the second weapon's icon. Their ids are outside the range of second weapons, so their hits are never
    // critical.
    static void Lend(MineGun gun, WeaponBulletId id) => (gun.m_BulletId, gun.m_PowerShowType) = (id, SecondGun.ShowPowerIncreaseIcon.UnShow);

    static Node Laid(string shape, float radius) =>
        Mine<MineBullet>(
            shape,
            size: 1.6f,
            0xff6a3a,
            reach: .55f,
            seconds: Waits,
            Blast<RocketExplode>(radius, Burst("mine_burst", radius / 2), "explosion", push: 11)
        );

    [Model("second_mine", 0x6f7f44), Model("second_mine_1", Gold)]
    static Sculpt Model(uint paint)
    {
        var s = Thing();
        s.Paint(paint).Disc(V(0, .06f, 0), .23f, .06f, .04f, V(90, 0, 0)); // case
        s.Paint(Dark).Disc(V(0, .12f, 0), .125f, .025f, .012f, V(90, 0, 0)); // collar
        s.Paint(0xff3a2a, 1.2f).Ball(V(0, .14f, 0), V(.085f, .055f, .085f)); // button
        for (int i = 0; i < 6; i++)
            s.At(default, V(0, 60 * i, 0)).Paint(Steel).Box(V(0, .065f, .2f), V(.028f, .066f, .045f), .014f); // clamps
        return s;
    }
}
