/*
 * Keeps a small fight going at the camp's gate and shows the guard's waiting reward. UpdateGate
 * spends each frame's time on two clocks: one adds zombies to m_Monsters up to a limit, the other
 * refreshes the reward's display. GenerateGuardUi has to create that display first; until then
 * FreshGuardInfo does nothing.
 */
namespace Vornic;

// The guard at the gate and the zombies that he shoots. They are only for show: his gold comes with time.
public sealed partial class CampsiteUI
{
    const string m_EnemyPath = "Prefabs/Campsite/Role/Enemy10000001";
    const int m_MaxCount = 5;
    const float m_DtTime = .25f,
        m_CurFreshTime = 5;

    readonly List<Monster> m_Monsters = [];
    CampsitePerformer m_CampsitePerformerComp = null!;
    GuardRewardNode? m_GuardRewardNodeComp;
    float m_CurTime,
        m_CurGuandTime;

    void UpdateGate()
    {
        float dt = BaseScene.GetDtTime();
        // One fallen zombie at most leaves the list per call. Others keep their places among the
        // five until later calls.
        if (m_Monsters.FindIndex(static one => !one.IsAlive() || one.m_InDeath) is >= 0 and var fallen)
            m_Monsters.RemoveAt(fallen);
        if ((m_CurTime += dt) > m_DtTime)
        {
            m_CurTime = 0;
            CreateEnemys();
        }
        if ((m_CurGuandTime += dt) > m_CurFreshTime)
        {
            // Subtracting keeps the surplus: 5.02 leaves .02. The zombies' clock above simply
            // restarts from zero.
            m_CurGuandTime -= m_CurFreshTime;
            FreshGuardInfo();
        }
    }

    void CreateEnemys()
    {
        // If the template isn't there, nothing is created and the next tick asks again.
        if (m_Monsters.Count >= m_MaxCount || ResManager.Instance.LoadPrefab(m_EnemyPath) is not { } template)
            return;
        var zombie = template.Copy(m_FightNode).Get<CampsiteMonster>()!;
        zombie.Node.Position = Within(InScene("FightNode/BornNode"));
        zombie.Init(m_CampsitePerformerComp.Node.Position);
        m_Monsters.Add(zombie);
    }

    void DestroyMonster()
    {
        foreach (var zombie in m_Monsters)
            zombie.Node.Destroy();
        m_Monsters.Clear();
    }

    void GenerateGuardUi()
    {
        // An existing display is never doubled, and none is created while the reward is below 1.
        if (m_GuardRewardNodeComp.IsAlive() || Roster.GetGuardRewardCount() < 1)
            return;
        m_GuardRewardNodeComp = ResManager.Instance.LoadGameObject(Wndid.GuardRewardNode, m_TaskStateNode).Get<GuardRewardNode>()!;
        m_GuardRewardNodeComp.Init(m_CampsitePerformerComp.Node.Find("TaskNode")!);
    }

    void FreshGuardInfo()
    {
        if (m_GuardRewardNodeComp.IsAlive())
            m_GuardRewardNodeComp.Fresh(Roster.GetGuardRewardCount());
    }
}
