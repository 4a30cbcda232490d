namespace Vornic;

/// <summary>
/// Something that a monster does. Acts don't know each other: the monster switches them on and off, and lets only one at a time use its skill slot.
/// </summary>
public abstract class AiBase : Component
{
    protected Node m_Player = null!;
    protected Monster m_Monster = null!;
    protected Wave m_Wave = null!;

    /// <summary>Seconds since the act began or ended.</summary>
    protected float m_CurTime;

    /// <summary>True while the act runs.</summary>
    protected bool m_StartAct;

    protected Vector3 HeroPlace => m_Player.Position;

    /// <summary>The horizontal direction to a place, as a unit vector.</summary>
    protected Vector2 Toward(Vector3 place) =>
        (place - Node.Position).AsVector2() is var way && way.LengthSquared() > 1e-10f ? Vector2.Normalize(way) : default;

    /// <summary>Prepares the act for a new life of the monster.</summary>
    public virtual void Init(Node player, Wave wave, Monster monster)
    {
        (m_Player, m_Wave, m_Monster) = (player, wave, monster);
        m_CurTime = 0;
        m_StartAct = false;
    }

    /// <summary>Called when the monster dies. Undoes what the act has changed.</summary>
    public virtual void Death()
    {
        m_CurTime = 0;
        m_StartAct = false;
        Enabled = false;
        if (m_Monster.IsAlive())
            m_Monster.SetSpeed(default);
    }

    /// <summary>The duration of this frame, or 0 while the monster can't act: in a pause, frozen or stunned.</summary>
    public float GetDtTime() => !m_Monster.IsAlive() || m_Monster.HasSkillBrokenBuff() ? 0 : BaseScene.GetDtTime();

    /// <summary>The duration of this frame, or 0 while the monster can't act or is off screen.</summary>
    public float GetActDtTime() => m_Monster is { InCameraView: true } ? GetDtTime() : 0;

    [Kept]
    public void SetPlayer(Node player) => m_Player = player;
}
