namespace Vornic;

/// <summary>An arrow on the ground that shows where a monster is going to rush. Its time stops while the monster is frozen.</summary>
public sealed class WarningEffect : Component
{
    /// <summary>The length of the template's arrow at scale 1.</summary>
    public float BaseLength = 1;
    Node m_ParticleTsf = null!;
    AiBase m_AIBase = null!;
    float m_CurTime,
        m_LiveTime = 1;

    public float Length => m_ParticleTsf.LocalScale.X * BaseLength;
    public float Width => m_ParticleTsf.LocalScale.Y;
    public float SecondsLeft => m_LiveTime - m_CurTime;

    public static void Show(float liveTime, float length, AiBase aiBase, float scaleY = 1) =>
        ResManager.Instance.LoadGameObject(EffectConfig.Yujing_3001, General.bulletLayer).Get<WarningEffect>()!.Init(liveTime, length, aiBase, scaleY);

    protected override void OnCreate() => m_ParticleTsf = Node.Find(GameConstVal.ParticleName)!;

    public void Init(float liveTime, float length, AiBase aiBase, float scaleY = 1)
    {
        m_ParticleTsf.LocalScale = m_ParticleTsf.LocalScale with { X = length / BaseLength, Y = scaleY };
        m_AIBase = aiBase;
        m_LiveTime = liveTime;
        Node.Position = aiBase.Node.Position;
        Node.Rotation = aiBase.Node.Rotation;
    }

    protected override void OnUpdate()
    {
        m_CurTime += m_AIBase.GetDtTime();
        // Also remove the arrow when the monster has died.
        if (m_CurTime >= m_LiveTime || !m_AIBase.IsAlive() || !m_AIBase.Enabled)
            Node.Destroy();
    }
}
