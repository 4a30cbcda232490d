/*
 * Takes drop counts through setters that ignore them, and leaves the rest of its behaviour to
 * BaseTaskMode.
 */
namespace Vornic;

/// <summary>Clear a set of waves.</summary>
public sealed class KillMonstersMode : BaseTaskMode
{
    public void SetWpnChipDropCount(int dropId, int dropCount) { }
    public void SetSourceDropCount(int dropId, int dropCount) { }
    public void SetCampWpnChipResDropCount(int[] dropInfo, int dropCount) { }
    public void SetGarbagePropCount(int dropCount) { }
}
