/*
 * Adds the boy's tip and the gun check after the shared setup.
 */
namespace Vornic;

public sealed class MainFightScene(PassItem passData, int passMode) : FightScene(passData, passMode)
{
    public override void Init()
    {
        base.Init();
        AddTipNpc();
        CheckPower();
    }
}
