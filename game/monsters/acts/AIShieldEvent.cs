/*
 * Answers each reported hit with the shield sound and, if set, a particle effect.
 */
namespace Vornic;

/// <summary>A shield that stops bullets.</summary>
public sealed class AIShieldEvent : Component
{
    public Particles? m_Particle;

    public void AddHittedEffect(Vector3 place)
    {
        AudioManager.Instance.PlayOneShot(AudioConfig.Shield, 1);
        m_Particle?.Play();
    }
}
