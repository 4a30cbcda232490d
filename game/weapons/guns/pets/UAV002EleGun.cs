namespace Vornic.Weapon;

/// <summary>The second drone's lightning gun.</summary>
public sealed class UAV002EleGun : SecondPetGun
{
    protected override bool HasBeamRhythm => true;

    protected override void OnBeamShot() => PlayFireSound();
}
