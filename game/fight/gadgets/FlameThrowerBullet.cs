namespace Vornic;

/// <summary>The fire where a fireball has landed. It burns each monster that enters it once.</summary>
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
