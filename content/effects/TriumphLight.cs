namespace Vornic.Content;

/// <summary>
/// The light of a won fight throws down the monsters in the picture. Otherwise they would go on attacking the winner, and a crowd would cover him in a
/// stage that ends on a clock. The fallen pay as if he had shot them. A boss stays on his feet. So does the pedlar, who stops, and whom the hero no longer
/// shoots: his reward would come too late.
/// </summary>
public sealed class TriumphLight : Component
{
    /// <summary>Faster than the ring that is seen, so that a monster lies when the ring passes: falling takes it a moment.</summary>
    const float Speed = 22;

    /// <summary>Who stands nearer than this to the hero flies through the air.</summary>
    const float Strong = 5;

    readonly List<Monster> around = [];
    FightScene? fight;
    float reach;

    protected override void OnStart()
    {
        fight = General.mg?.CurScene as FightScene;
        Enabled = fight?.IsNormalHandlePass() == true;
        if (!Enabled)
            return;
        // Otherwise others would run into the picture only to fall. What waits for the end of another wave would begin now, and a boss even with a warning.
        fight!.m_WaveMgr.Stop();
        foreach (var pedlar in fight.m_WaveMgr.GetMonsters(around).OfType<Monster3004>())
            Halt(pedlar);
        fight.m_MainPlayerComp.m_Fight.FindLockEnemy();
    }

    /// <summary>Nobody aims at a monster that belongs to no wave, and nothing hits one without collisions. It can't walk either.</summary>
    static void Halt(Monster monster)
    {
        monster.m_Wave.RemoveMonster(monster, ingoreBroad: true);
        Events.MonsterHpStateChange.Send(monster.m_Guid, false);
        monster.SetCollisionEnable(false);
        monster.SetActEnable(false);
        monster.PlayAnim(GameConstVal.Idle, -1, 0);
    }

    protected override void OnUpdate()
    {
        reach += Speed * BaseScene.GetDtTime();
        foreach (var monster in fight!.m_WaveMgr.GetMonsters(around))
            if (!monster.IsBoss && monster.InCameraView && monster.Get<AIPursueAct>() != null && Distance(monster) < reach)
                ThrowDown(monster);
        // Again in each frame: a jet in the air still leaves a puddle, and a boss goes on throwing.
        foreach (var missile in General.bulletLayer.GetAll<MonsterMissile>())
            missile.EndSoon();
    }

    float Distance(Monster monster) => Vector3.Distance(monster.Node.Position, Node.Position);

    void ThrowDown(Monster monster)
    {
        monster.Face(Node.Position); // so that whoever flies does so away from the light
        monster.Fall(Distance(monster) < Strong ? double.MaxValue : 0);
    }
}
