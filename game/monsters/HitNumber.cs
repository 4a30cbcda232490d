namespace Vornic;

/// <summary>Damage that flies up from what is hit, and fades.</summary>
public sealed class HitNumber : EffectNode
{
    /// <summary>A crowd under fire shows no more numbers than one can read.</summary>
    const int Most = 40;
    const float Rise = 1.1f;
    const uint White = 0xfff8ec,
        Gold = 0xffd24a;

    WorldText m_Text = null!;
    Vector3 m_From;
    float m_Drift,
        m_Height;

    public static void Fly(Vector3 from, double damage, bool crit)
    {
        if (Host.Simulated || damage < 1)
            return;
        var number = (HitNumber?)General.mg.gGameCtrl.EffectCache.GetEffect(EffectConfig.HitNumber, Most, limitReturnNull: true);
        number?.Show(from, UiTools.FormateMoney(damage), crit);
    }

    void Show(Vector3 from, string text, bool crit)
    {
        m_From = from;
        m_Drift = Chance.Looks.Range(-.5f, .5f);
        m_Height = crit ? .62f : .42f;
        m_Text.Text = text;
        m_Text.Tint = crit ? Gold : White;
        Place();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        m_Text = Get<WorldText>()!;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Enabled)
            Place();
    }

    void Place()
    {
        float part = m_CurTime / LiveTime,
            risen = Tween.Curve(Ease.OutCubic, part);
        Node.Position = m_From + new Vector3(m_Drift * risen, 0, -Rise * risen);
        m_Text.Height = m_Height * (1 + .5f * MathF.Max(0, 1 - part * 6));
        m_Text.Alpha = MathF.Min(1, (1 - part) * 2.5f);
    }
}
