namespace Vornic;

/// <summary>
/// Shows only the walls of the camp's present level. Stands on the map's top node and does so before path finding
/// reads the walls, which happens once, when the map has been loaded.
/// </summary>
public sealed class CampNavGraphTools : Component
{
    /// <summary>The walls of each level, from level 1 on.</summary>
    public List<Node> Walls = [];

    protected override void OnCreate()
    {
        int level = SystemMgr.Current.m_NpcMgr.CalCampLevel();
        foreach (var (i, walls) in Walls.Index())
            walls.Active = i == level - 1;
    }
}
