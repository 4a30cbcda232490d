namespace Vornic;

/// <summary>
/// Makes the map of a defence look like the player's camp: its level, its wall, day or night. Stands three nodes below the map's controller.
/// </summary>
public sealed class CampFightTools() : CampDayFader(5, 2)
{
    protected override void OnStart()
    {
        SynCampState.ShowLevel(Node, "Lv");
        SynCampState.ShowLevel(Node.Parent!.Parent!.Parent!, "FightNode/Collider");
        bool whole = SystemMgr.Current.m_CampNpcBhvrMgr.GetCampBuildActiveSelf() > 0;
        Node.Find("jianzhu_wanzheng")!.Active = whole;
        Node.Find("jianzhu_fuxu")!.Active = !whole;
        base.OnStart();
    }
}
