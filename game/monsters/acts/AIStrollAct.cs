/*
 * Alternates standing and walking on its own timer, without taking the monster's skill slot.
 * OnUpdate lets ChangeAct pick each phase, then reapplies the stored velocity.
 */
namespace Vornic;

/// <summary>Walks in random directions with short stops. Takes no notice of the hero.</summary>
public sealed class AIStrollAct : AiBase
{
    const float m_StrollTime = 3.5f,
        m_IdleTime = 1;

    public float Speed;
    Vector2 m_SpeedVec;
    float m_ActTime;

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        m_SpeedVec = default;
        // The first stop lasts 5 seconds; m_StartAct is false here, so the first ChangeAct starts
        // a walk.
        m_ActTime = 5;
        m_Monster.PlayAnim(GameConstVal.Idle, -1, 0);
    }

    protected override void OnUpdate()
    {
        float dt = GetDtTime();
        m_CurTime += dt;
        if (dt > 0 && m_CurTime >= m_ActTime)
            ChangeAct();
        // While dt is 0 the monster stands, but m_SpeedVec is kept, so the walk resumes in the
        // same direction.
        m_Monster.SetSpeed(dt > 0 && m_Player.IsAlive() ? m_SpeedVec : default);
    }

    void ChangeAct()
    {
        m_CurTime = 0;
        m_StartAct = !m_StartAct;
        m_Monster.PlayAnim(m_StartAct ? GameConstVal.Run : GameConstVal.Idle, -1, 0);
        // Walks last 3 to 4 seconds, stops .8 to 1.1.
        m_ActTime = m_StartAct ? GameRandom.Range(m_StrollTime - .5f, m_StrollTime + .5f) : GameRandom.Range(m_IdleTime - .2f, m_IdleTime + .1f);
        if (!m_StartAct)
        {
            m_SpeedVec = default;
            return;
        }
        var (sin, cos) = MathF.SinCos(GameRandom.Range(0, 360) * MathF.PI / 180);
        m_SpeedVec = new Vector2(cos, sin) * Speed;
        m_Monster.FaceAlong(m_SpeedVec);
    }
}
