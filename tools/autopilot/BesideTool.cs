using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Measures everything beside the normal line, with the equipment that the curve expects there.</summary>
static class BesideTool
{
    const int FirstHard = Career.FirstStage + HardLine.StageShift;

    /// <summary>What comes back every day is measured with the equipment of the place where it opens, and of two later ones.</summary>
    static readonly (int First, int Last, int[] Ahead)[] Runs =
    [
        (FirstHard, FirstHard + Curve.Stages - 1, [0]),
        (600001, Balance.Chairman, [0, 20, 40]),
        (ConfirmCampFightUI.FullDefence, ConfirmCampFightUI.FullDefence, [0, 20, 40]),
        (300002, 300002, [0]),
    ];

    public static Command Offer(Option<int> seed, Option<int> seeds, Option<int> jobs)
    {
        var table = new Option<string>("--table") { Description = "Writes the figures into this file." };
        var command = new Command("beside", "Plays the hard line, the challenges and the defences, moving and standing still.") { seed, seeds, jobs, table };
        command.SetAction(said =>
        {
            List<StageReport> Play(bool still)
            {
                var plans =
                    from run in Runs
                    from ahead in run.Ahead
                    from one in Enumerable.Range(said.GetValue(seed), said.GetValue(seeds))
                    select new Careers.Plan(run.First, run.Last, one, Buys: true, still, ahead);
                return [.. Careers.Play([.. plans], Math.Max(1, said.GetValue(jobs))).SelectMany(outcome => outcome.Reported)];
            }

            var (moving, standing) = (Play(still: false), Play(still: true));
            if (said.GetValue(table) is { } file)
                BalanceTable.WriteBeside(file, moving, standing);
            return moving.Concat(standing).Any(report => report.End == StageReport.Ending.Stuck) ? 1 : 0;
        });
        return command;
    }
}
