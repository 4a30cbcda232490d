using static Vornic.GameConstVal;

namespace Vornic;

/// <summary>Which physics layers collide. Layer 0 and all that aren't listed here collide with everything.</summary>
public static class Layers
{
    /// <summary>Effects in the UI. The scene's cameras don't draw this layer.</summary>
    public const int Ui = 5,
        Scene = ~(1 << Ui);

    /// <summary>Bullets and explosions. They don't collide with each other. Those of the hero's side fly over free-standing obstacles such as cars.</summary>
    public const int Bullet = 8,
        HeroBullet = 9;

    /// <summary>The hero's hit box, which monsters touch. His solid body walks through them.</summary>
    public const int HeroHitBox = 15;

    /// <summary>Survivors in a fight. They collide only with walls.</summary>
    public const int People = 22;

    static readonly int[] Walls = [StaticMapLayer, StaticMapLayer2];
    static readonly int[] Monsters = [MonsterLayer, BossLayer, CrossMonsterLayer, FlyMonsterLayer];

    // The pairs of layers that don't collide.
    static readonly (int[] These, int[] Those)[] Apart =
    [
        ([Bullet, HeroBullet], [Bullet, HeroBullet]),
        // The hero aims at the nearest monster, even one behind a car. If the car stopped his shots, the monsters beside it could attack him meanwhile.
        ([HeroBullet], [StaticMapLayer2]),
        (Walls, [.. Walls, HeroHitBox]),
        ([MainRoleLayer], [.. Monsters, PetLayer, Pet2Layer]),
        // Flying pets.
        ([Pet2Layer], [.. Monsters, PetLayer]),
        // Monsters outside of the view walk through walls and through each other. Flying ones always do.
        ([CrossMonsterLayer, FlyMonsterLayer], [.. Walls, .. Monsters]),
    ];

    public static int Mask(params ReadOnlySpan<int> layers)
    {
        int mask = 0;
        foreach (int layer in layers)
            mask |= 1 << layer;
        return mask;
    }

    public static void Apply()
    {
        foreach (var (these, those) in Apart)
        foreach (int a in these)
        foreach (int b in those)
            Physics.SetLayersCollide(a, b, false);
        for (int other = 0; other < 32; other++)
            Physics.SetLayersCollide(OnlyMainRoleLayer, other, other is HeroHitBox or MainRoleLayer or OnlyMainRoleLayer);
        for (int other = 0; other < 32; other++)
            Physics.SetLayersCollide(People, other, Walls.Contains(other));
        NavGrid.WallMask = Mask(Walls);
    }
}
