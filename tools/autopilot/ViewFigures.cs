using System.Globalization;

namespace Vornic.Tools;

/// <summary>How much of a fight was visible on the screen.</summary>
/// <param name="PercentInView">The share of the monsters that were on the screen when they were killed.</param>
/// <param name="Median">The median number of living monsters on the screen, while the objective was to kill or to survive.</param>
/// <param name="PercentEmpty">The share of that time in which none was on the screen.</param>
/// <param name="PercentLull">The share of the time under the player's control with fewer than three on the screen.</param>
public readonly record struct ViewFigures(float PercentInView, int Median, float PercentEmpty, float PercentLull)
{
    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"in view {PercentInView:0}% median {Median} empty {PercentEmpty:0}% lull {PercentLull:0}%");
}
