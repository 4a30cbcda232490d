namespace Vornic;

/// <summary>A monster's pistol bullet. Its tag makes <see cref="MainRoleDamageRange"/> hurt the hero.</summary>
public sealed class DesertEagleBullet : FlyingMissile
{
    protected override void OnWall() => Burst();

    protected override void OnHero(Player hero, Node body) => Burst();

    void Burst()
    {
        PlayAudio();
        Disarm();
        PlayEnd(EffectPlace);
    }
}
