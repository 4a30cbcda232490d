/*
 * Runs one pooled effect from Init to ForceStop. Init enables updates and restarts the clock,
 * OnUpdate adds up scene time, and once LiveTime is exceeded Stop hands the effect back to
 * EffectCacheMgr. SetName has to come before that, because the name is the pool's key.
 */
namespace Vornic;

/// <summary>A pooled particle effect. Plays for its duration, then returns to the pool.</summary>
public class EffectNode : Component
{
    public float LiveTime = 1;

    [Kept]
    public bool m_IgnoreSceneTimeScale;
    Particles? m_ParticleSystem;
    Animator? m_Animator;
    string m_Name = "";
    Vector3 m_OriScale;
    protected float m_CurTime;

    /// <summary>Sets the name by which the pool keeps the effect.</summary>
    public void SetName(string name) => m_Name = name;

    public void SetCurTime(float time) => m_CurTime = time;

    [Kept]
    public float GetLiveTime() => LiveTime;

    protected override void OnCreate()
    {
        m_ParticleSystem = Node.Find(GameConstVal.ParticleName)?.Get<Particles>();
        m_Animator = Node.GetBelow<Animator>(includeInactive: true);
        m_OriScale = Node.LocalScale;
        Enabled = false;
    }

    public void Init()
    {
        Enabled = true;
        m_CurTime = 0;
        m_ParticleSystem?.Play();
        m_Animator?.Play("Effect");
    }

    [Kept]
    public void ResetEffect() => Init();

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime > LiveTime)
            Stop();
    }

    public virtual void Stop() => ForceStop();

    public void ForceStop()
    {
        Enabled = false;
        m_ParticleSystem?.Stop();
        General.mg.gGameCtrl.EffectCache.Recycle(m_Name, this);
        // The scale is restored after Recycle has changed the parent, so the next use starts with
        // the one saved in OnCreate.
        Node.LocalScale = m_OriScale;
    }
}
