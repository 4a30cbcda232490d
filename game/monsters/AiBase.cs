namespace Vornic;

/// <summary>Something a monster does. Its acts know nothing of each other: the monster switches them on and off and lends its skill slot to one at a time.</summary>
public abstract class AiBase : Component
{
    protected Node m_Player = null!;
    protected Monster m_Monster = null!;
    protected Wave m_Wave = null!;
    protected float m_CurTime;
    protected bool m_StartAct;

    public virtual void Init(Node player, Wave wave, Monster monster) => (m_Player, m_Wave, m_Monster, m_CurTime, m_StartAct) = (player, wave, monster, 0, false);
    public virtual void Death() { }

    /// <summary>The seconds of this frame in which the monster can act: none in a pause, frozen or stunned.</summary>
    public float GetDtTime() => !m_Monster.IsAlive() || m_Monster.HasSkillBrokenBuff() ? 0 : BaseScene.GetDtTime();
    /// <summary>The same, but only while it is on screen.</summary>
    public float GetActDtTime() => m_Monster.IsAlive() && m_Monster.InCameraView ? GetDtTime() : 0;
}
