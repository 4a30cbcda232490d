namespace Vornic.Tools;

/// <summary>Counts how much of a fight is visible on the screen.</summary>
public sealed class ViewTally : IDisposable
{
    /// <summary>The least number of monsters on the screen; with fewer it counts as a lull.</summary>
    const int Few = 3;

    readonly List<Monster> monsters = [];

    // The number of living monsters on the screen, for each frame in which the objective was to kill or to survive.
    readonly List<int> crowds = [];
    int kills,
        killsSeen,
        frames,
        lullFrames;

    public ViewTally() => Events.MonsterDead.Listen(Died);

    public void Dispose() => Events.MonsterDead.Forget(Died);

    public float PercentInView => kills == 0 ? 100 : 100f * killsSeen / kills;
    public int Median => crowds.Count == 0 ? 0 : crowds.Order().ElementAt(crowds.Count / 2);
    public float PercentEmpty => crowds.Count == 0 ? 0 : 100f * crowds.Count(crowd => crowd == 0) / crowds.Count;
    public ViewFigures Figures => new(PercentInView, Median, PercentEmpty, 100f * lullFrames / Math.Max(1, frames));

    public void Watch(FightScene scene)
    {
        if (BaseScene.TimeScale == 0)
            return;
        int crowd = scene.m_WaveMgr.GetMonsters(monsters).Count(monster => !monster.m_InDeath && IsSeen(monster));
        if (scene.m_TaskModeMgr.GetCurTaskMode() is HuntMode or CountDownMode or KillForPropMode or CollectMode or HoldOutMode)
            crowds.Add(crowd);
        if (!General.mg.gGameCtrl.GetHasGlobalTouchMask())
            (frames, lullFrames) = (frames + 1, lullFrames + (crowd < Few ? 1 : 0));
    }

    // Those who fall with a boss, in the pause for the camera's ride to him, or at the victory aren't the hero's kills.
    void Died(int guid, int monsterId, Monster monster)
    {
        if (BaseScene.TimeScale == 0 || General.mg.CurScene is FightScene { Ended: true })
            return;
        kills++;
        if (IsSeen(monster))
            killsSeen++;
    }

    // Tests the centre of its body. For the game's rules a hand at the edge is enough.
    static bool IsSeen(Monster monster) => Camera.Main?.IsInView(monster.m_BodyNode.Position) ?? false;
}
