namespace Vornic.Content;

/// <summary>
/// The light of a won fight throws down the crowd, which would cover the winner in a stage that ends on a clock. Who isn't in the picture is gone, and nobody
/// attacks the winner any more. What helps only in a fight disappears, except for vehicles.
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
        Node.Add<FallingCrowd>();
    }

    protected override void OnUpdate()
    {
        // Again in each frame: a jet in the air still leaves a puddle, and a sleeper may wake up.
        foreach (var monster in General.mg.CurScene.GetWaveMgr()!.GetMonsters(left))
        {
            foreach (var skill in monster.Node.Components.OfType<SkillAct>())
                skill.GiveUp();
            // He would run into the picture and still stand there behind the result.
            if (monster is { IsBoss: false, InCameraView: false } && monster.Get<AIPursueAct>() != null)
                monster.OnHittedDeathByEndBorder();
        }
        foreach (var missile in General.bulletLayer.GetAll<MonsterMissile>())
            missile.EndSoon();
        foreach (var mark in General.bulletLayer.GetAll<DangerMark>())
            mark.Node.Destroy();
        // Hearts, boosts, lent guns and pets: who saw one lie would run for it, and think that he has missed a find. A parked vehicle is part of the street.
        foreach (
            var help in ((FightScene)General.mg.CurScene)
                .Pickups.Where(static prop => prop.Get<TimedProp>() is not (null or CarProp) && prop.Get<Collider>()!.Enabled)
                .ToList()
        )
            help.Destroy();
    }
}
