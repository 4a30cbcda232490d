namespace Vornic;

/// <summary>The explosion of the heavy laser's super shot. It pushes monsters in the direction of the beam.</summary>
public sealed class LasserXExplode : HitArea
{
    protected override void Hurt(Monster monster)
    {
        PlayAudio();
        base.Hurt(monster);
        AddHittedEffect(monster, false, false);
    }
}
