namespace Vornic.Content;

/// <summary>Sits on an objective that moves the camera. Makes it fly to the place where the boss dies, and hides the names of pickups until the fight goes on: they would lie over him.</summary>
public sealed class AtFallenBoss : Component
{
    readonly List<Node> names = [];
    bool watches;

    protected override void OnEnable()
    {
        if (General.roleLayer.GetAll<Monster>().Find(monster => monster is { Enabled: true, FallsThroughPauses: true }) is not { } boss)
            return;
        Node.Position = boss.Node.Position;
        watches = true;
        HideNames();
    }

    void HideNames() => names.AddRange((General.mg.CurScene as FightScene)?.HideNames() ?? []);

    protected override void OnUpdate()
    {
        if (!watches)
            return;
        if (BaseScene.TimeScale == 0)
        {
            HideNames(); // again, because who fell together with him drops things, too
            return;
        }
        watches = false;
        foreach (var name in names.Where(static name => name.IsAlive()))
            name.Active = true;
        names.Clear();
    }
}
