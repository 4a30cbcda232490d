using System.Globalization;

namespace Vornic.Tools;

/// <summary>How a stage went for the pilot.</summary>
public sealed record StageReport(int Stage, int GunLevel, double Damage)
{
    /// <summary>Stuck: it neither was won nor lost in the time that any stage may take.</summary>
    public enum Ending
    {
        Won,
        Lost,
        Stuck,
    }

    public Ending End;
    public bool Revived;
    public float Seconds,
        Hearts,
        MostHearts;
    public int Kills,
        Crowd,
        Level,
        Bites;

    /// <summary>The second of the fight in which the first heart was lost.</summary>
    public float? FirstBite;
    public ViewTally View = null!;

    /// <summary>The objective that was too much.</summary>
    public string LostIn = "";

    /// <summary>In the purse afterwards, before anything is bought.</summary>
    public double Gold;

    public bool Won => End == Ending.Won;

    public override string ToString()
    {
        string[] parts =
        [
            Text($"{Stage} {$"{End}".ToLowerInvariant()} {Seconds:0} s health {Hearts}/{MostHearts} level {Level}"),
            Text($"in view {View.PercentInView:0}% median {View.Median} empty {View.PercentEmpty:0}%"),
            FirstBite == null ? "" : Text($"{Bites} {(Bites == 1 ? "bite" : "bites")} from {FirstBite:0} s"),
            Revived ? "revived" : "",
            Text($"gun {GunLevel}, {Kills} kills, {Crowd} at once, {Gold:0} gold"),
            Won ? "" : $"in {LostIn}",
        ];
        return string.Join(", ", parts.Where(part => part != ""));
    }

    static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
