using System.Diagnostics;
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>What a frame of a real fight costs without its picture, by the number of monsters on the street.</summary>
static class FightBench
{
    const int Frames = 400;

    // Mostly common ones, as in the stages.
    static readonly int[] kinds = [1001, 1001, 1002, 1001, 1003, 1001, 1004, 1002, 2012, 1001, 1005, 2004, 1001, 1002, 2003, 1004, 2008, 1001];

    public static void Run(IEnumerable<int> counts)
    {
        GameContent.Register();
        foreach (int count in counts) Fight(count);
    }

    static void Fight(int count)
    {
        using var host = new Host(new() { Seed = 1, DataFolder = Directory.CreateTempSubdirectory("bench").FullName });
        Game.Start();
        while (General.mg?.CurScene is not FightScene) host.Step(1 / 30f);   // a new player begins in the first stage
        host.Step(1 / 30f);
        var scene = (FightScene)General.mg.CurScene;
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTimeWithEffect(1e6f);
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        var all = new List<Monster>();

        var times = new double[Frames];
        long bytes = 0;
        for (int frame = -Frames; frame < Frames; frame++)
        {
            // The fallen are replaced, so that their number holds.
            for (int missing = count - scene.m_WaveMgr.GetMonsters(all).Count; missing > 0; missing--)
            {
                var place = Ground.Nearest(new(Chance.Range(-9f, 9f), Chance.Range(scene.m_MinBorder.Y, scene.m_MaxBorder.Y)));
                wave.CreateFassionMonster(kinds[missing % kinds.Length], new(place, 0));
            }
            if (frame == 0) bytes = GC.GetAllocatedBytesForCurrentThread();
            long before = Stopwatch.GetTimestamp();
            host.Step(1 / 30f);
            if (frame >= 0) times[frame] = Stopwatch.GetElapsedTime(before).TotalMilliseconds;
        }
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        // The middle one tells what a frame costs; what else the machine does shows only in the worst.
        Array.Sort(times);
        Console.WriteLine($"{count} monsters in a fight: {times[Frames / 2]:0.000} ms a frame, {times[^1]:0.0} at worst, {bytes / Frames} bytes, {scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum()} killed, {Guard.Faults} faults");
    }
}
