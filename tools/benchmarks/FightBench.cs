using System.Diagnostics;

namespace Vornic.Tools;

/// <summary>What a frame of a real fight costs without its picture, by the number of monsters on the street.</summary>
static class FightBench
{
    const int Frames = 400;

    /// <summary>The first stage, where nobody can hurt the hero.</summary>
    public static Host Begin(bool window)
    {
        var host = new Host(
            new()
            {
                Window = window,
                Width = 540,
                Height = 960,
                Seed = 1,
                DataFolder = Directory.CreateTempSubdirectory("bench").FullName,
            }
        );
        Game.Start();
        while (General.mg?.CurScene is not FightScene)
        {
            host.Step(1 / 30f);
            if (window)
                Thread.Sleep(1);
        } // a new player begins in the first stage
        host.Step(1 / 30f);
        ((FightScene)General.mg.CurScene).m_MainPlayerComp.m_PlayerData.SetProtectTimeWithEffect(1e6f);
        return host;
    }

    /// <summary>So many monsters, on the whole street or so near to the hero. The fallen are replaced.</summary>
    public sealed class Crowd(int count, float around = float.MaxValue)
    {
        // Mostly common ones, as in the stages.
        static readonly int[] kinds = [1001, 1001, 1002, 1001, 1003, 1001, 1004, 1002, 2012, 1001, 1005, 2004, 1001, 1002, 2003, 1004, 2008, 1001];

        public readonly FightScene Scene = (FightScene)General.mg.CurScene;
        readonly List<Monster> all = [];

        public void Fill()
        {
            var hero = Scene.m_MainPlayer.Position;
            for (int missing = count - Scene.m_WaveMgr.GetMonsters(all).Count; missing > 0; missing--)
            {
                var place = new Vector2(
                    Chance.Range(MathF.Max(-9, hero.X - around), MathF.Min(9, hero.X + around)),
                    Chance.Range(MathF.Max(Scene.m_MinBorder.Y, hero.Y - around), MathF.Min(Scene.m_MaxBorder.Y, hero.Y + around))
                );
                Scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(kinds[missing % kinds.Length], new(Ground.Nearest(place), 0));
            }
        }
    }

    public static void Run(int count)
    {
        using var host = Begin(window: false);
        var crowd = new Crowd(count);
        var times = new double[Frames];
        long bytes = 0;
        for (int frame = -Frames; frame < Frames; frame++)
        {
            crowd.Fill();
            if (frame == 0)
            {
                bytes = GC.GetAllocatedBytesForCurrentThread();
                Costs.Reset();
            }
            long before = Stopwatch.GetTimestamp();
            host.Step(1 / 30f);
            if (frame >= 0)
                times[frame] = Stopwatch.GetElapsedTime(before).TotalMilliseconds;
        }
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        // The middle one tells what a frame costs; what else the machine does shows only in the worst.
        Array.Sort(times);
        Console.WriteLine(
            $"{count} monsters in a fight: {times[Frames / 2]:0.000} ms a frame, {times[^1]:0.0} at worst, {bytes / Frames} bytes, {crowd.Scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum()} killed, {Guard.Faults} faults"
        );
        Console.WriteLine($"    {string.Join(", ", Costs.All(Frames))}");
    }
}
