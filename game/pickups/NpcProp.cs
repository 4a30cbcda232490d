namespace Vornic;

/// <summary>A trapped survivor. After his rescue he runs off, and the player meets him in the camp.</summary>
public sealed class NpcProp : CircleProp, ISpawner
{
    /// <summary>Whether the survivor stays where he is after his rescue.</summary>
    public bool m_ForceTrapState;
    FightNpcPlayer m_NPCPlayer = null!;

    IEnumerable<string> ISpawner.Spawned => [FightNpcPlayer.PathOf(m_Npc), EffectConfig.Npc_chixuEffect];

    protected override void OnStart()
    {
        base.OnStart();
        ResManager.Instance.LoadGameObject(EffectConfig.Npc_chixuEffect, Node);
        m_NPCPlayer = FightNormalNpcPlayer.Create(m_Npc, Node.Position);
        m_NPCPlayer.Node.SetParent(Node);
        if (!m_ForceTrapState)
            m_NPCPlayer.Node.Angles = new(0, 0, GameRandom.Cosmetic.Range(0, 360));
        m_NPCPlayer.SetBehavior(FightNpcPlayer.NpcBehaviorType.Trapped);
    }

    protected override void ShowProgress(float part) => m_NPCPlayer.FreshProgress(part);

    protected override void Completed()
    {
        m_NPCPlayer.Node.SetParent(General.bulletLayer);
        if (!m_ForceTrapState)
            m_NPCPlayer.SetBehavior(FightNpcPlayer.NpcBehaviorType.Rescued);
        General.mg.CurScene.GetMainPlayerComp()!.m_PlayerData.AddDropRes(GetItemName(), 1);
        BroadGainProp();
        Remove();
    }
}
