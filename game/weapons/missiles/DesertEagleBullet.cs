namespace Vornic;

/// <summary>A monster's pistol shot. It hurts by its tag.</summary>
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
