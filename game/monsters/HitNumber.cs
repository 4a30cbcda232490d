namespace Vornic;

/// <summary>Damage that flies up from what is hit, and fades.</summary>
public sealed class HitNumber : Component
{
    const float Seconds = .55f, Rise = 1.1f;
    const int Most = 40;
    const uint White = 0xfff8ec, Gold = 0xffd24a;

    static readonly Queue<HitNumber> idle = [];
    static int flying;

    WorldText m_Text = null!;
    Vector3 m_From;
    float m_Time, m_Drift, m_Height;

    /// <summary>A crowd under fire shows no more numbers than one can read.</summary>
    public static void Fly(Vector3 from, double damage, bool crit)
    {
        if (Host.Simulated || flying >= Most || damage < 1) return;
        HitNumber? number = null;
        while (number == null && idle.TryDequeue(out var old)) if (old.IsAlive()) number = old;
        number ??= new Node("HitNumber", General.bulletLayer).Add<HitNumber>();
        number.Begin(from, UiTools.FormateMoney(damage), crit);
    }

    void Begin(Vector3 from, string text, bool crit)
    {
        m_From = from;
        m_Time = 0;
        m_Drift = Chance.Looks.Range(-.5f, .5f);
        m_Height = crit ? .62f : .42f;
        m_Text.Text = text;
        m_Text.Tint = crit ? Gold : White;
        Node.Active = true;
        Place();
    }

    protected override void OnCreate() => m_Text = Node.Add<WorldText>();
    protected override void OnEnable() => flying++;

    protected override void OnDisable()
    {
        flying--;
        idle.Enqueue(this);
    }

    protected override void OnUpdate()
    {
        m_Time += BaseScene.GetDtTime();
        if (m_Time >= Seconds) Node.Active = false;
        else Place();
    }

    void Place()
    {
        float part = m_Time / Seconds, risen = Tween.Curve(Ease.OutCubic, part);
        Node.Position = m_From + new Vector3(m_Drift * risen, 0, -Rise * risen);
        m_Text.Height = m_Height * (1 + .5f * MathF.Max(0, 1 - part * 6));
        m_Text.Alpha = MathF.Min(1, (1 - part) * 2.5f);
    }
}
