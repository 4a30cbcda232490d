/*
 * Compares the guns by what a frame costs while a crowd of each given size is kept up around them.
 * For each gun, round and size, Run starts a new game in which Measure has Arm equip the player,
 * then enters the stage, sets up the turrets and steps the host. Each gun gets one line with
 * medians over the rounds.
 */
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Measures a frame without drawing, while a crowd fights a super gun with other guns inserted, a second weapon, a pet and two turrets.</summary>
static class CrowdBench
{
    const int Frames = 600,
        Rounds = 3,
        Stage = 500031;
    /// <summary>
    /// Hard stage 31 lies beyond the first chapter, so its place is 75 - 40 + 31 = 66, which means
    /// gun level 132.
    /// </summary>
    static readonly Curve Top = Curve.OfHardStage(Stage % 100);

    static List<ItemItem> All(int kind) => TemplateHelper.ItemTypeMapData[kind];

    record Cost(double Milliseconds, long Bytes);

    public static void Run(int[] counts)
    {
        foreach (var (turn, gun) in NewGame.Run(seed: 1, () => All(ItemTypeConstVal.BASE_MAIN_WEAPON)).Index())
        {
            // The median of several rounds counts. The first round is slower, since it also creates what is made once and kept.
            var rounds = Enumerable.Range(1, Rounds).Select(seed => counts.Select(count => NewGame.Run(seed, () => Measure(turn, count))).ToArray()).ToList();
            // Sorts one figure of the three rounds and takes the middle one. Time and bytes are
            // chosen separately and may come from different rounds.
            T Middle<T>(Func<Cost[], T> figure) => rounds.Select(figure).Order().ElementAt(Rounds / 2);
            var costs = counts.Select((count, i) => $"{count}: {Middle(round => round[i].Milliseconds):0.00} ms, {Middle(round => round[i].Bytes), 5} bytes");
            // The last figure divides the time of the last count by that of the first within the
            // same round. With 200 and 500 monsters, 2.5 means that time grows in proportion.
            Console.WriteLine($"{gun.name, -22}{string.Join("; ", costs)}; {Middle(round => round[^1].Milliseconds / round[0].Milliseconds):0.0} times");
        }
    }

    // Second weapons and pets take turns.
    static void Arm(int turn)
    {
        var weapons = SystemMgr.Current.m_WeaponMgr;
        var guns = All(ItemTypeConstVal.BASE_MAIN_WEAPON);
        var gun = guns[turn];
        Outfit.Give(Top, companions: false);
        Outfit.Learn(buffs: int.MaxValue, level: 6);
        foreach (int kind in (int[])[ItemTypeConstVal.SUB_WEAPON, ItemTypeConstVal.PET])
            Outfit.Carry(All(kind)[turn % All(kind).Count].name, Top);
        // Counts down so that the measured gun is carried last, after the six that follow it in
        // the list. With ten guns and turn 8 the order is 4, 3, 2, 1, 0, 9, 8.
        for (int other = Curve.Steps.Length; other >= 0; other--)
            Outfit.Carry(guns[(turn + other) % guns.Count].name, Top);
        Shopper.Inlay();
        DevCommands.Grant((int)gun.supercondition[1], gun.supercondition[2]);
        DevCommands.Grant((int)gun.supercondition[3], gun.supercondition[4]);
        weapons.UpdateQualityLv(gun, _ => { });
        // Stops here, as otherwise an ordinary gun would be measured under the name of a super
        // one.
        if (weapons.GetQualityLv(gun) == 0)
            throw new InvalidOperationException($"{gun.name} can't be made super.");
    }

    static Cost Measure(int turn, int count)
    {
        Arm(turn);
        var host = Host.Current!;
        DevCommands.StartStage(Stage);
        new TimedRun(host).For(1);
        foreach (var (kind, x) in ((string, float)[])[(GameConstVal.WSFireTurret002, -2), (GameConstVal.WSFireBoomTurret, 2)])
        {
            var turret = ResManager.Instance.LoadGameObject(S_FireTurret.Folder + kind, General.bulletLayer);
            turret.Position = TimedRun.Fight!.m_MainPlayer.Position + new Vector3(x, 0, 0);
            turret.Get<S_FireTurret>()!.StartBorn(liveTime: 1000);
        }
        var (crowd, times) = (new Crowd(count), new Timings());
        long bytes = 0;
        for (int frame = -Frames; frame < Frames; frame++)
        {
            // Read before the crowd is filled up, so the bytes include the replacing of dead
            // monsters. Only this thread's allocations count.
            long before = GC.GetAllocatedBytesForCurrentThread();
            crowd.Fill();
            host.Step(1 / 30f);
            // The 600 frames below zero, 20 seconds of game time, only let the fight settle.
            if (frame < 0)
                continue;
            times.Add(FrameProfiler.LastUpdateMilliseconds);
            bytes += GC.GetAllocatedBytesForCurrentThread() - before;
        }
        return new(times.Median, bytes / Frames);
    }
}
