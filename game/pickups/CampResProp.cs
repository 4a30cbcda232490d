namespace Vornic;

/// <summary>A pickup that contains materials for the camp. The amount depends on the player's progress.</summary>
public sealed class CampResProp : ResProp
{
    public FightNpcPlayer.FightDropNPC m_Npc = FightNpcPlayer.FightDropNPC.bread;

    public override string GetItemName() => $"{m_Npc}";

    protected override int DrawCount()
    {
        var scene = General.mg.CurScene;
        var stage = scene.GetSceneType() == PassType.MainPass ? scene.GetPassData() : SystemMgr.Current.m_PassMgr.GetCurNormalPassItem();
        if (stage?.sourceParam1 is not { } pairs || pairs.Length % 2 != 0)
            return 1;
        return pairs.Chunk(2).FirstOrDefault(pair => pair[0] == (int)m_Npc)?[1] ?? 1;
    }
}
