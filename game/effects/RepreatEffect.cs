namespace Vornic;

/// <summary>Stretches a row of arrows to a given length by repeating the texture.</summary>
public sealed class RepreatEffect : Component
{
    public float BaseLength = .7f;
    Renderer? m_Arrow;
    float m_Scale = 1;

    protected override void OnCreate() => m_Arrow = Node.Find("Arrow")?.Get<Renderer>();

    public void SetLength(float length)
    {
        m_Scale = length / BaseLength;
        Node.LocalScale = new(m_Scale, 1, 1);
    }

    protected override void OnUpdate() => m_Arrow?.SetShaderValue(GameConstVal.MainTex_ST, new Vector4(1, m_Scale, 1, 1));
}
