namespace Vornic;

/// <summary>The explosion of a monster. It hurts the hero and monsters.</summary>
public sealed class Al2014Bullet : LyingMissile
{
    /// <summary>The explosion's damage to monsters, multiplied by the stage's factor on the health of elites.</summary>
    public double Damage = 5;
    double HpPram = 5;

    protected override void OnCreate()
    {
        m_BulletId = WeaponBulletId.Al2014Bullet;
        AddEffect(EffectConfig.Skill01_2014);
    }

    protected override void OnStart()
    {
        var scene = General.mg.CurScene;
        if (scene.GetPassData() == null)
            return;
        PlayAudio();
        HpPram = scene.GetWaveMgr()!.GetHpParam((int)Monster.MonsterType.Elites);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        base.OnTriggerEnter(other);
        MonsterOf(other)?.OnHit_Pos(Damage * HpPram, Node, true);
    }
}
