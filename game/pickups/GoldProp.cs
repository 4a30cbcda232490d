namespace Vornic;

/// <summary>A coin. It jumps out, waits for a moment and flies to the hero, accelerating.</summary>
public sealed class GoldProp : BaseProp
{
    /// <summary>A coin this near to the hero is his.</summary>
    const float Reach = 1;
    const float HopSeconds = .35f,
        HopHeight = 1.1f,
        Turns = 300;

    public Particles m_Partical = null!;

    /// <summary>The coin's model, below the root.</summary>
    public Node m_Coin = null!;

    /// <summary>How many seconds a coin flies at the most, from any distance.</summary>
    public float m_Time = 1;
    float m_StartTime = .8f,
        m_CurTime;
    Vector3 landing;
    Node? m_MainPlayerTsf;
    Player? m_Player;

    protected override void OnStart()
    {
        m_MainPlayerTsf = General.mg.CurScene.GetMainPlayer();
        m_Player = General.mg.CurScene.GetMainPlayerComp();
    }

    public void Init()
    {
        Enabled = true;
        m_StartTime = GameRandom.Range(.4f, .8f);
        m_CurTime = 0;
        m_Partical.SkipTo(GameRandom.Cosmetic.Fraction);
        landing = new(GameRandom.Cosmetic.PointInCircle() * .9f, 0);
    }

    public void Stop()
    {
        Enabled = false;
        m_Partical.Stop(vanish: true);
    }

    protected override void OnUpdate()
    {
        m_CurTime += Time.Delta;
        float t = (m_CurTime - m_StartTime) / m_Time;
        AnimateCoin(t);
        if (t <= 0 || !m_MainPlayerTsf.IsAlive())
            return;
        var (here, hero) = (Node.Position, m_MainPlayerTsf.Position);
        if (t < 1 && Vector3.Distance(here, hero) > Reach)
        {
            Node.Position = Vector3.Lerp(here, hero, t) with { Z = 0 };
            return;
        }
        m_Player!.m_PlayerData.AddGold(1);
        CoinChime.Ring();
        General.mg.CurScene.GetPropMgr()?.RemoveGoldProp(this);
    }

    // Only the model hops to the side; the root keeps its position, and the model returns to it in flight.
    void AnimateCoin(float flight)
    {
        float hop = MathF.Min(m_CurTime / HopSeconds, 1);
        m_Coin.LocalPosition = landing * (hop * Math.Clamp(1 - 4 * flight, 0, 1)) - Vector3.UnitZ * (.35f + HopHeight * 4 * hop * (1 - hop));
        m_Coin.LocalAngles = new(0, 0, (float)Time.Total * Turns + landing.X * 400);
    }
}
