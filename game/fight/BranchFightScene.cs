/*
 * Runs a fight with the branch versions of player data, drops and waves, and calls AddTipNpc after
 * the base setup.
 */
namespace Vornic;

public sealed class BranchFightScene(PassItem passData, int passMode) : FightScene(passData, passMode)
{
    public override void Init()
    {
        base.Init();
        AddTipNpc();
    }

    protected override void InitPlayerData() => m_MainPlayerComp.InitBranchPlayerInfo();

    protected override void GeneratePassResDropMgr() => m_PassResDropMgr.InitBranch(m_PassData);

    protected override void InitWaves() => m_WaveMgr.InitBranchPassInfo();
}
