namespace Vornic;

/// <summary>The flames where a fireball came down. They burn each monster that gets into them once.</summary>
public sealed class FlameThrowerBullet : GroundPatch
{
    protected override float Seconds => m_LiveTime;
    protected override bool Pulses => false;

    protected override void Touch(Monster monster)
    {
        PlayAudio();
        monster.OnHit_Simple(GetDamage(monster), Node, false);
        AddHittedEnemyEffect(monster);
    }

    public override void Recycle()
    {
        InstanceDisappear();
        base.Recycle();
    }

    void InstanceDisappear() => General.mg.gGameCtrl.EffectCache.GetEffect(EffectConfig.Shirenhua_huo_xiaoshi).Node.Position = Node.Position;
}
