namespace Vornic.Tools;

/// <summary>Keeps a number of monsters in the running fight, on the whole street or near the hero, whom they can't hurt. Dead ones are replaced.</summary>
sealed class Crowd(int count, float around = float.MaxValue)
{
    // Mostly common ones, as in the stages.
    static readonly int[] kinds = [1001, 1001, 1002, 1001, 1003, 1001, 1004, 1002, 2012, 1001, 1005, 2004, 1001, 1002, 2003, 1004, 2008, 1001];

    readonly List<Monster> all = [];
    int born;

    public void Fill()
    {
        var scene = TimedRun.Fight!;
        if (born == 0)
            scene.m_MainPlayerComp.m_PlayerData.SetProtectTimeWithEffect(1e6f);
        var hero = scene.m_MainPlayer.Position;
        for (int missing = count - scene.m_WaveMgr.GetMonsters(all).Count; missing > 0; missing--)
        {
            var place = new Vector2(
                GameRandom.Range(MathF.Max(-9, hero.X - around), MathF.Min(9, hero.X + around)),
                GameRandom.Range(MathF.Max(scene.m_MinBorder.Y, hero.Y - around), MathF.Min(scene.m_MaxBorder.Y, hero.Y + around))
            );
            scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(kinds[born++ % kinds.Length], new(NavGrid.NearestWalkable(place), 0));
        }
    }
}
