using Vornic.Weapon;

namespace Vornic;

/// <summary>Sits on a vehicle's root, and starts its engine, its ram and its guns.</summary>
public sealed class BaseCarrie : Component
{
    /// <summary>The key of the effect that is shown when the vehicle appears.</summary>
    public string m_AppearEffectName = "";

    /// <summary>The exhaust in normal stages, and the one in vehicle stages.</summary>
    public Node? m_Smoke01,
        m_Smoke02;

    /// <summary>
    /// The engine's sound. It jumps back to the start time at random intervals, which are up to the range longer than the given one.
    /// </summary>
    public Sound? m_LoopClip;
    public float m_LoopStartTime = .5f,
        m_LoopClipDt = .3f,
        m_LoopClipRange = .3f;

    public void Init(float damageCoefficient)
    {
        if (EffectConfig.EffectPath.TryGetValue(m_AppearEffectName, out string? effect))
            ResManager.Instance.LoadGameObject(effect).Position = Node.Position;
        AudioManager.Instance.PlayLoop(m_LoopClip, m_LoopStartTime, m_LoopClipDt, m_LoopClipRange);
        foreach (var ram in Node.GetAll<BaseCarrierWeapon>())
            ram.init(damageCoefficient);
        foreach (var gun in Node.GetAll<Gun>())
        {
            gun.Init(null);
            gun.SetDamageCoefficient(damageCoefficient);
        }
    }

    public void SelectCarModeEffect()
    {
        m_Smoke01?.Active = false;
        m_Smoke02?.Active = true;
    }
}
