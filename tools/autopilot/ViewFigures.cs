using System.Globalization;

namespace Vornic.Tools;

/// <summary>How much of a fight was in the picture.</summary>
/// <param name="PercentInView">Of the kills.</param>
/// <param name="Median">Of the living monsters in view, while an objective asked to kill or to hold out.</param>
/// <param name="PercentEmpty">Of that time, with none in view.</param>
/// <param name="PercentLull">Of all the time in which the player had the stick, with fewer than three in view.</param>
public readonly record struct ViewFigures(float PercentInView, int Median, float PercentEmpty, float PercentLull)
{
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"in view {PercentInView:0}% median {Median} empty {PercentEmpty:0}% lull {PercentLull:0}%");
}
