using System.Globalization;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>The record of everything that a simulated player has done.</summary>
/// <param name="tellsAll">Prints a line for each fight and purchase.</param>
sealed class Diary(bool tellsAll)
{
    public readonly record struct Outcome(int Stage, PassType Kind, bool Won, float Seconds, int GunLevel, float InView, int Median, float Empty, int Day);

    /// <summary>The part of the record that is saved for the balance tables.</summary>
    public sealed record Pages(List<Outcome> Fights, List<Evening> Evenings);

    public readonly List<Outcome> Fights = [];
    public readonly List<Evening> Evenings = [];

    /// <summary>The ids of the windows that have been opened.</summary>
    public readonly HashSet<string> Windows = [];

    public int Day => Evenings.Count + 1;
    public IEnumerable<Outcome> Today => Fights.Where(fight => fight.Day == Day);

    /// <summary>The number of times in a row that a stage was lost.</summary>
    public int Losses(int stage) => Fights.Where(fight => fight.Stage == stage).Reverse().TakeWhile(fight => !fight.Won).Count();

    public void Note(FormattableString what)
    {
        if (tellsAll)
            Console.WriteLine($"  {Time.Now:HH:mm} {what.ToString(CultureInfo.InvariantCulture)}");
    }

    public void EndDay()
    {
        var evening = Evening.Now([.. Today]);
        Console.WriteLine($"day {Day}: {evening}");
        Evenings.Add(evening);
    }
}
