using System.Globalization;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>What has happened to a player, over all his days.</summary>
/// <param name="tellsAll">Prints a line for each fight and each thing of note.</param>
sealed class Diary(bool tellsAll)
{
    public readonly record struct Outcome(int Stage, PassType Kind, bool Won, float Seconds, int GunLevel, float InView, int Median, float Empty, int Day);

    /// <summary>What is kept of it for the tables.</summary>
    public sealed record Pages(List<Outcome> Fights, List<Evening> Evenings);

    public readonly List<Outcome> Fights = [];
    public readonly List<Evening> Evenings = [];

    /// <summary>The ids of the windows that he has looked at.</summary>
    public readonly HashSet<string> Windows = [];

    public int Day => Evenings.Count + 1;
    public IEnumerable<Outcome> Today => Fights.Where(fight => fight.Day == Day);

    /// <summary>How often he has lost a stage since he last won it.</summary>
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
