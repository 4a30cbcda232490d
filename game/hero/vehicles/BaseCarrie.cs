using Vornic.Weapon;

namespace Vornic;

/// <summary>On a vehicle's root: starts its engine, its ram and its guns.</summary>
public sealed class BaseCarrie : Component
{
    /// <summary>Key of the effect with which it comes.</summary>
    public string m_AppearEffectName = "";

    /// <summary>Its exhaust in a street, and on the open road.</summary>
    public Node? m_Smoke01,
        m_Smoke02;

    /// <summary>The engine: it jumps back to the start time after so many seconds, and up to the range more.</summary>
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
