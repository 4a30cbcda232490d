namespace Vornic.Content;

/// <summary>
/// The light of a won fight drives back the monsters around the hero. Otherwise a crowd would cover him in a stage that ends on a clock. They stay alive, so whoever he still shoots is worth as much as ever.
/// </summary>
public sealed class TriumphLight : Component
{
    /// <summary>How far from the hero the monsters are held, and how fast they are driven there.</summary>
    const float Room = 4,
        Speed = 11;

    readonly List<Monster> around = [];
    FightScene? fight;
    float reach;

    protected override void OnStart()
    {
        fight = General.mg?.CurScene as FightScene;
        Enabled = fight?.IsNormalHandlePass() == true;
    }

    protected override void OnUpdate()
    {
        float step = Speed * BaseScene.GetDtTime();
        reach = MathF.Min(reach + step, Room);
        var hero = fight!.m_MainPlayer.Position.AsVector2();
        foreach (var monster in fight.m_WaveMgr.GetMonsters(around))
            if (!monster.IsBoss && monster.Get<AIPursueAct>() is { Enabled: true })
                DriveBack(monster.Node, hero, step);
    }

    void DriveBack(Node monster, Vector2 hero, float step)
    {
        var way = monster.Position.AsVector2() - hero;
        float distance = way.Length();
        if (distance >= reach || distance == 0)
            return;
        var place = hero + way / distance * MathF.Min(distance + step, reach);
        if (NavGrid.IsWalkable(place))
            monster.Position = new(place, monster.Position.Z);
    }
}
