namespace Vornic;

/// <summary>The area that a pet's blade hits. It stays on the pet and is switched on for each strike.</summary>
public abstract class PetBlade : PetHitArea
{
    /// <summary>The effect of the blade's strike.</summary>
    public Node CtrolEffect = null!;

    public void Run(double damage)
    {
        (m_Damage, m_CurTime) = (damage, 0);
        Node.Active = CtrolEffect.Active = true;
    }

    public override void End() => Node.Active = CtrolEffect.Active = false;
}

public sealed class NinJaNormalBullet : PetBlade;

public sealed class DeadthNormalBullet : PetBlade
{
    public override void PlayAudio() => AudioManager.Instance.PlayOneShot(HittedEnemyClip, AudioConfig.PetFireAudioScale);
}
