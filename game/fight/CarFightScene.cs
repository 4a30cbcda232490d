namespace Vornic;

/// <summary>The drive: no ring of spawn points, and the camera stands still.</summary>
public sealed class CarFightScene(PassItem passData, int passMode) : FightScene(passData, passMode)
{
    public override bool IsNormalHandlePass() => false;

    protected override void InitPlayerData() => m_MainPlayerComp.InitCarPlayerInfo(CarrieMgr.PathOf("Car_002"));

    protected override void InitDrops() => m_PassResDropMgr.InitCar(m_PassData);

    protected override void InitWaves() => m_WaveMgr.InitCarPassInfo();

    protected override void CreateFightCamera()
    {
        General.autoCameraHelper.Node.Position = Vector3.Zero;
        General.autoCameraHelper.Enabled = false;
        General.camerMoveToBossHelper.Reset();
        InitCamera("Prefabs/MapData/Camera/CarCamera2");
        General.gameLight.ShadowDistance = 50;
    }
}
