/*
 * Loads the hard player info, which base.Init requests through InitPlayerData, and checks the gun
 * after that setup.
 */
namespace Vornic;

/// <summary>A stage of the hard line.</summary>
public sealed class HartFightScene(PassItem passData, int passMode) : FightScene(passData, passMode)
{
    public override void Init()
    {
        base.Init();
        CheckPower();
    }

    protected override void InitPlayerData() => m_MainPlayerComp.InitHardPlayerInfo();
}
