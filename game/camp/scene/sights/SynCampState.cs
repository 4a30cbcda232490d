namespace Vornic;

// Components that read the camp's state once, when they are created.

/// <summary>On the top node of a scene: shows the buildings and walls of the camp's level.</summary>
public sealed class SynCampState : Component
{
    const int Levels = 3;

    protected override void OnCreate()
    {
        ShowLevel(Node, "buildNode/binansuo/LightMapNode/Lv");
        ShowLevel(Node, "FightNode/FightNode/Collider");
    }

    /// <summary>Shows only the camp's level of several nodes, whose paths end in 1, 2 and 3.</summary>
    public static void ShowLevel(Node root, string path)
    {
        int level = SystemMgr.Current.m_NpcMgr.CalCampLevel();
        for (int n = 1; n <= Levels; n++)
            root.Find(path + n)?.Active = n == level;
    }
}

/// <summary>Shows its node only at one level of the camp.</summary>
public sealed class CampBuildStateTools : Component
{
    public int CheckLv = 1;

    protected override void OnCreate() => Node.Active = SystemMgr.Current.m_NpcMgr.CalCampLevel() == CheckLv;
}

/// <summary>Sets a node to day or night once, for effects that are too short to see it change.</summary>
public sealed class SynCampDay : Component
{
    protected override void OnCreate()
    {
        foreach (var renderer in Node.GetAll<Renderer>(includeInactive: true))
            renderer.SetShaderValue(Model.NightLight, CampDayFader.IsNight ? 1 : 0);
    }
}
