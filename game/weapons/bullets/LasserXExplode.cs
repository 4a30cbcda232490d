namespace Vornic;

/// <summary>Where a reinforced beam of the heavy laser ends: throws all around on along the beam.</summary>
public sealed class LasserXExplode : HitArea
{
    protected override void Hurt(Monster monster)
    {
        PlayAudio();
        base.Hurt(monster);
        AddHittedEffect(monster, false, false);
    }
}
