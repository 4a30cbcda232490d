namespace Vornic;

/// <summary>Shows gusts of wind around the hero: a few in a row, then a pause.</summary>
public sealed class WindEffect : Component
{
    /// <summary>The templates of the rare gust and the common one. They have to destroy themselves.</summary>
    public Node m_Wind01 = null!,
        m_Wind02 = null!;

    /// <summary>Seconds between two rows of gusts.</summary>
    public float m_MinTime = 8,
        m_MaxTime = 16;

    /// <summary>Seconds between the gusts of a row.</summary>
    public float m_MinTime2 = .5f,
        m_MaxTime2 = 3;

    /// <summary>The distance of a gust from the hero.</summary>
    public float m_MinRadio = 4,
        m_MaxRadio = 8;
    public int m_MinCount = 1,
        m_MaxCount = 3;
    int m_CurCount;
    float untilGust;

    protected override void OnStart() => BeginLull();

    void BeginLull() => (m_CurCount, untilGust) = (GameRandom.Cosmetic.Range(m_MinCount, m_MaxCount + 1), GameRandom.Cosmetic.Range(m_MinTime, m_MaxTime));

    protected override void OnUpdate()
    {
        if ((untilGust -= BaseScene.GetDtTime()) > 0)
            return;
        if (General.mg.CurScene.GetMainPlayer() is not { } hero)
        {
            Enabled = false;
            return;
        }
        Blow(hero.Position);
        if (--m_CurCount > 0)
            untilGust = GameRandom.Cosmetic.Range(m_MinTime2, m_MaxTime2);
        else
            BeginLull();
    }

    void Blow(Vector3 hero)
    {
        var dice = GameRandom.Cosmetic;
        var gust = (dice.Range(0, 101) < 70 ? m_Wind02 : m_Wind01).Copy();
        var (sin, cos) = MathF.SinCos(dice.Range(0, 360));
        gust.Position = hero + new Vector3(sin, cos, 0) * dice.Range(m_MinRadio, m_MaxRadio);
        gust.LocalAngles = new(dice.Range(0, 360), -90, -90);
    }
}
