namespace Vornic.Content;

/// <summary>
/// The light of a won fight throws down the crowd, which would cover the winner in a stage that ends on a clock. Nobody attacks him any more, not even from
/// outside the picture, where nobody falls. The peddler stops, pays and waves, and the hero no longer shoots him: what he drops would come too late.
/// </summary>
public sealed class TriumphLight : Component
{
    readonly List<Monster> left = [];

    protected override void OnStart()
    {
        if (General.mg?.CurScene is not FightScene fight || !fight.IsNormalHandlePass())
        {
            Enabled = false;
            return;
        }
        // Otherwise others would run into the picture only to fall. What waits for the end of another wave would begin now, and a boss even with a warning.
        fight.m_WaveMgr.Stop();
        foreach (var peddler in fight.m_WaveMgr.GetMonsters([]).OfType<Monster3004>())
            Halt(peddler);
        fight.m_MainPlayerComp.m_Fight.FindLockEnemy();
        Node.Add<FallingCrowd>();
    }

    /// <summary>Nobody aims at a monster that belongs to no wave, and nothing hits one without collisions. It can't walk either.</summary>
    void Halt(Monster monster)
    {
        monster.EndBuffs(); // or a burning one would fall while he waves
        if (monster.InDeath)
            return; // breaking ice hurts
        monster.m_Wave.RemoveMonster(monster, ingoreBroad: true);
        Events.MonsterHpStateChange.Send(monster.m_Guid, false);
        monster.SetCollisionEnable(false);
        monster.SetActEnable(false);
        monster.Face(Node.Position);
        monster.PlayAnim(GameConstVal.Greet, -1, 0);
        if (monster.InCameraView)
            General.mg.CurScene.GetPropMgr()?.AddGold(monster.Node.Position, monster.m_MonsterItem.dropCoinCount);
    }

    protected override void OnUpdate()
    {
        // Again in each frame: a jet in the air still leaves a puddle, and a sleeper may wake up.
        foreach (var skill in General.mg.CurScene.GetWaveMgr()!.GetMonsters(left).SelectMany(static monster => monster.Node.Components.OfType<SkillAct>()))
            skill.GiveUp();
        foreach (var missile in General.bulletLayer.GetAll<MonsterMissile>())
            missile.EndSoon();
        foreach (var mark in General.bulletLayer.GetAll<DangerMark>())
            mark.Node.Destroy();
    }
}
