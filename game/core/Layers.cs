using static Vornic.GameConstVal;

namespace Vornic;

/// <summary>Which layers of bodies meet. Layer 0 and all that aren't named meet everything.</summary>
public static class Layers
{
    /// <summary>Effects among widgets. The cameras of the scene draw all but these.</summary>
    public const int Ui = 5,
        Scene = ~(1 << Ui);

    /// <summary>Shots, blasts and claws. They never meet each other. The hero's side has its own: those fly over all that stands free in a street.</summary>
    public const int Bullet = 8,
        HeroBullet = 9;

    /// <summary>The hero's hit box: monsters touch it, while his solid body walks through them.</summary>
    public const int HeroHitBox = 15;

    /// <summary>Survivors in a fight: only walls stop them.</summary>
    public const int People = 22;

    static readonly int[] Walls = [StaticMapLayer, StaticMapLayer2];
    static readonly int[] Monsters = [MonsterLayer, BossLayer, CrossMonsterLayer, FlyMonsterLayer];

    // The pairs that pass through each other.
    static readonly (int[] These, int[] Those)[] Apart =
    [
        ([Bullet, HeroBullet], [Bullet, HeroBullet]),
        // He aims at whoever is nearest, also across a car, and would be bitten meanwhile by those beside it.
        ([HeroBullet], [StaticMapLayer2]),
        (Walls, [.. Walls, HeroHitBox]),
        ([MainRoleLayer], [.. Monsters, PetLayer, Pet2Layer]),
        // Pets in the air.
        ([Pet2Layer], [.. Monsters, PetLayer]),
        // Monsters outside the view come through walls and through each other; flying ones always do.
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
