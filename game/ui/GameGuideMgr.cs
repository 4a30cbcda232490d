/*
 * Answers that there is no guide, and clearing has no effect.
 */
namespace Vornic;

public sealed class GameGuideMgr
{
    public void ClearAll() { }
    public bool IsHaveGuide() => false;
}
