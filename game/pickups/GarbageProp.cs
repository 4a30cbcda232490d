/*
 * Fills a progress bar while the hero stays in the circle and drains it otherwise. Once it is
 * full, CircleProp calls Completed, which moves the pile away and starts Scatter. That coroutine
 * draws m_DropTimes times from row m_DropId, throws the results around the old place, and only
 * then removes the pile.
 */
namespace Vornic;

/// <summary>A junk pile. The hero searches it, and then its contents are thrown around it.</summary>
[AsksForTips(SearchingTip, Places = 1)]
public sealed class GarbageProp : CircleProp, ISpawner
{
    /// <summary>The size of its circle, as a multiple of the usual one.</summary>
    public const float CircleScale = 2.2f;

    const int SearchingTip = 5335;
    const float BetweenThrows = .01f,
        NearestThrow = .2f,
        FarthestThrow = 3,
        FlightSeconds = .2f;
    static readonly Vector3 OutOfSight = new(1000, 1000, 0);

    public int m_DropId = 600001,
        m_DropTimes = 2;
    HoldProgress progress = null!;

    IEnumerable<string> ISpawner.Spawned => PropMgr.PathsOf(m_DropId);

    public GarbageProp() => m_Npc = FightNpcPlayer.FightDropNPC.RubbishDumpProp;

    protected override void OnStart()
    {
        base.OnStart();
        m_CircleEffect.LocalScale = new(CircleScale);
        progress = Get<HoldProgress>()!;
    }

    protected override void ShowProgress(float part)
    {
        // After the hero leaves, the bar stays until the progress has run down to 0, and the name
        // stays hidden meanwhile.
        bool busy = m_StartRecue || part > 0;
        if (busy)
            progress.Show(part, SearchingTip);
        else
            progress.Hide();
        if (m_NameMesh != null)
            m_NameMesh.Active = !busy;
    }

    protected override void Completed()
    {
        // Read before the pile moves, because the throws start here.
        var place = Node.Position;
        BroadGainProp();
        Node.Position = OutOfSight;
        StartCoroutine(Scatter(place));
    }

    IEnumerator Scatter(Vector3 from)
    {
        var props = General.mg.CurScene.GetPropMgr()!;
        for (int i = 0; i < m_DropTimes; i++)
        {
            yield return Wait.Seconds(BetweenThrows);
            // A draw without a result uses up its turn; going on would throw an older pickup from
            // GetLastProp.
            if (!props.AddProp(from, m_DropId, 1))
                continue;
            var (sin, cos) = MathF.SinCos(GameRandom.Range(0, MathF.Tau));
            var aim = from.AsVector2() + new Vector2(cos, sin) * GameRandom.Range(NearestThrow, FarthestThrow);
            var street = NavGrid.NearestReachable(aim, from.AsVector2()); // keeps it from landing inside a building
            var thrown = props.GetLastProp()!;
            // LandingOf records the landing, so later pickups keep clear of it during the flight.
            thrown.Add<PropMoveAct>().SetMoveInfo(from.X, from.Y, props.LandingOf(thrown, new(street, from.Z)), FlightSeconds);
        }
        Remove();
    }
}
