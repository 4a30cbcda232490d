namespace Vornic;

/// <summary>The electric wall between two pylons. It hurts monsters at regular intervals, but not the hero.</summary>
public sealed class PylonWallBullet : Pitfall
{
    const float Period = .2f;

    protected override WeaponBulletId Id => WeaponBulletId.Office_electrom;
    protected override double[] Damage => Gadget.Damages.Office__electrom;

    protected override void OnUpdate() => Pulse(Period);

    protected override void OnTriggerEnter(Collider other)
    {
        if (MonsterOf(other) is not { } monster)
            return;
        monster.OnHit_Simple(GetDamage(monster), Node, false);
        AddHittedEnemyEffect(monster);
    }
}
