namespace Vornic;

/// <summary>
/// On the top node of a map whose walls differ by the camp's level. Paths are worked out from the walls that stand
/// when the map has been made, before anything starts: so those of the level are put up here, and no others.
/// </summary>
public sealed class CampNavGraphTools : Component
{
    /// <summary>One set for each level, the lowest first.</summary>
    public List<Node> Walls = [];

    protected override void OnCreate()
    {
        int level = SystemMgr.Current.m_NpcMgr.CalCampLevel();
        foreach (var (i, walls) in Walls.Index())
            walls.Active = i == level - 1;
    }
}
