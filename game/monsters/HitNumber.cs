namespace Vornic;

/// <summary>A damage number that rises from whoever was hit and fades out.</summary>
public sealed class HitNumber : EffectNode
{
    /// <summary>The largest number of damage numbers on screen, and the number of them above which new ones are small.</summary>
    const int MaxShown = 6,
        MaxLarge = 3;
    const float RiseHeight = .9f,
        SmallSize = .72f;

    /// <summary>The least distance between damage numbers: a new one removes older ones that began closer.</summary>
    const float MinDistance = .9f;

    /// <summary>The area around the hero that numbers keep out of: its half width, and its depth before and behind him.</summary>
    const float HeroHalfWidth = 1.3f,
        HeroDepth = 4;
    const uint White = 0xfff8ec,
        Gold = 0xffd24a;

    static readonly List<HitNumber> flying = [];

    static HitNumber() => Host.Ended += flying.Clear;

    WorldText m_Text = null!;
    Vector3 m_From;
    float m_Drift,
        m_Height;

    public static void Fly(Vector3 from, double damage, bool crit)
    {
        if (damage < 1)
            return;
        var number = (HitNumber?)General.mg.gGameCtrl.EffectCache.GetEffect(EffectConfig.HitNumber, MaxShown, limitReturnNull: true);
        number?.Show(from, Brief(UiTools.FormateMoney(damage)), crit);
    }

    /// <summary>Shortens an amount to two or three digits: 1.757m becomes 1.7m.</summary>
    static string Brief(string amount)
    {
        int point = amount.IndexOfAny(['.', ',']);
        return point < 0 ? amount : amount[..(point == 1 ? 3 : point)] + amount[^1];
    }

    void Show(Vector3 from, string text, bool crit)
    {
        (m_From, m_Drift) = (from, GameRandom.Cosmetic.Range(-.4f, .4f));
        KeepOffHero();
        foreach (var older in flying)
            if (older != this && Vector3.Distance(older.m_From, m_From) < MinDistance)
                older.m_CurTime = older.LiveTime;
        m_Height = (crit ? .42f : .3f) * (flying.Count > MaxLarge ? SmallSize : 1);
        m_Text.Text = text;
        m_Text.Tint = crit ? Gold : White;
        Place();
    }

    void KeepOffHero()
    {
        if (General.mg.CurScene.GetMainPlayer() is not { } hero || Camera.Main is not { } camera)
            return;
        var off = (m_From - hero.Position) with { Z = 0 };
        float aside = Vector3.Dot(off, camera.Node.Right),
            side = aside < 0 ? -1 : 1;
        if (off.Length() > HeroDepth || MathF.Abs(aside) > HeroHalfWidth)
            return;
        m_From += camera.Node.Right * (side * HeroHalfWidth - aside);
        m_Drift = side * MathF.Abs(m_Drift);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        m_Text = Get<WorldText>()!;
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        flying.Add(this);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        flying.Remove(this);
    }

    protected override void OnUpdate()
    {
        // Numbers fade during a pause too. Otherwise they would stay on screen through a boss's entrance or a dialogue.
        m_CurTime += Time.Delta - BaseScene.GetDtTime();
        base.OnUpdate();
        if (Enabled)
            Place();
    }

    void Place()
    {
        float part = m_CurTime / LiveTime,
            risen = Tween.ApplyEase(Ease.OutCubic, part);
        Node.Position = m_From + new Vector3(m_Drift * risen, 0, -RiseHeight * risen);
        m_Text.Height = m_Height * (1 + .5f * MathF.Max(0, 1 - part * 6));
        m_Text.Alpha = Math.Clamp((1 - part) * 2.5f, 0, 1);
    }
}
