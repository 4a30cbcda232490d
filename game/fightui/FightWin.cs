/*
 * Adds OfWins to the finds that the base result window lists.
 */
namespace Vornic;

public sealed class FightWin : FightEnd
{
    protected override IEnumerable<(ItemItem, int)> Finds() => base.Finds().Concat(OfWins);
}
