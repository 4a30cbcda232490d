namespace Vornic;

/// <summary>An additional explosion of a grenade. It follows a moment later at a random place near the grenade.</summary>
public sealed class HgrenadeExplode : RocketExplode
{
    /// <summary>The longest delay of the additional explosion, and the range of distances from the grenade.</summary>
    public float DelayExplodeTime = 1,
        MinRadio = 1,
        MaxRadio = 2;

    public void AddExplodeEffect(double damage, Vector3 start)
    {
        Node.Active = false;
        SetDamage(damage);
        float distance = GameRandom.Range(MinRadio, MaxRadio);
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(GameRandom.Range(0, 360)));
        Node.Parent!.Position = start + new Vector3(cos, sin, 0) * distance;
        Node.Parent.After(GameRandom.Range(0, DelayExplodeTime), Clock.Game, AddExplodeEffectImp);
    }

    protected override void AddExplodeEffectImp()
    {
        Node.Active = true;
        base.AddExplodeEffectImp();
    }

    public override void PlayAudio() =>
        AudioManager.Instance.PlayOneShot(AudioConfig.DestroyAudios[GameRandom.Cosmetic.Range(0, AudioConfig.DestroyAudios.Count)]);
}
