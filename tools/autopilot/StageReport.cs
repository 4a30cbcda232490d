using System.Globalization;

namespace Vornic.Tools;

/// <summary>How a stage went for the pilot.</summary>
public sealed record StageReport(int Stage, int GunLevel, double Damage)
{
    public bool Won,
        Revived;
    public float Seconds,
        Hearts,
        MostHearts;
    public int Kills,
        Crowd,
        Level;

    /// <summary>The task that was too much.</summary>
    public string LostIn = "";

    /// <summary>In the purse afterwards, before anything is bought.</summary>
    public double Gold;

    public override string ToString() =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{Stage} {(Won ? "won" : "lost")} {Seconds:0} s health {Hearts}/{MostHearts} level {Level}{(Revived ? ", revived" : "")}, gun {GunLevel}, {Kills} kills, {Crowd} at once, {Gold:0} gold{(Won ? "" : ", in " + LostIn)}"
        );
}
