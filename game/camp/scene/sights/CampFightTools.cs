namespace Vornic;

/// <summary>The camp as the ground of a defence: its level, its wall and its hour. Stands three nodes below the map's controller.</summary>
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
