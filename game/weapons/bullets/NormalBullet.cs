namespace Vornic;

/// <summary>A normal bullet.</summary>
public class NormalBullet : FlyingBullet
{
    public enum NormalBulletTriggerType
    {
        None,
        Normal,
        Penetrate,
    }

    /// <summary>Whether the bullet ends at the first monster or passes through all.</summary>
    public NormalBulletTriggerType BulletType = NormalBulletTriggerType.Normal;

    protected override void OnMonster(Monster monster)
    {
        PlayAudio();
        monster.OnHit_Vec(DamageTo(monster), Node, false);
        AddHittedEffect(monster, false, false);
        if (BulletType == NormalBulletTriggerType.Normal)
            End();
    }

    protected virtual double DamageTo(Monster monster) => GetDamage(monster);
}
