/*
 * Answers destruction by a monster with the inherited BroadDestroy alone.
 */
namespace Vornic;

public sealed class NormalCrystal : BaseCrystal
{
    protected override void DestroyByMonster() => BroadDestroy();
}
