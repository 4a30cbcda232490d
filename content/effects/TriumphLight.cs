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
            if (!monster.IsBoss && monster.Get<AIPursueAct>() is { Enabled: true } chase)
                DriveBack(monster, chase, hero, step);
    }

    void DriveBack(Monster monster, AIPursueAct chase, Vector2 hero, float step)
    {
        var way = monster.Node.Position.AsVector2() - hero;
        float distance = way.Length();
        if (distance >= reach || distance == 0)
            return;
        var place = hero + way / distance * MathF.Min(distance + step, reach);
        if (NavGrid.IsWalkable(place))
        {
            monster.Node.Position = new(place, monster.Node.Position.Z);
            return;
        }
        // With its back to a wall it stands still. If it went on, it would be driven back again and again, and tremble.
        chase.Enabled = false;
        monster.SetSpeed(default);
    }
}
