/*
 * Puts the hero into a vehicle and checks the ride from getting in to standing on his feet again.
 * Mount enters a fight with the vehicle's pickup where he stands, so he is riding when it returns.
 * Drive then moves him frame by frame, and Rides, polled with a time limit, tells when the ride is
 * over.
 */
using Vornic.Weapon;

namespace Vornic.Tests;

public sealed class VehicleTests : ProvingGround
{
    bool Rides => Hero.m_Carrier.HasCarrier();

    void Mount(GameProp vehicle, int health = 100)
    {
        Enter(stage => stage.Pickup(vehicle, 0, 0), health);
        // With the user control off, the movement comes from the test's own calls of Hero.Move.
        Hero.Get<Platformer2DUserControl>()!.Enabled = false;
        Assert.True(Rides);
    }

    /// <summary>
    /// The direction is given again before each frame, and the last call takes it back. A time that
    /// is no multiple of Frame is rounded up to the next whole frame.
    /// </summary>
    void Drive(float x, float y, float seconds)
    {
        for (; seconds > 0; seconds -= Frame)
        {
            Hero.Move(x, y);
            Steps(1);
        }
        Hero.Move(0, 0);
    }

    /// <summary>
    /// Entries are scaled up by 10000, so .0012 becomes 12. An id that has done no damage has no
    /// entry and gives 0.
    /// </summary>
    double DamageBy(WeaponBulletId id) => scene.m_WaveMgr.m_DamageInfo.GetValueOrDefault((int)id) * 10000;

    [Theory]
    [InlineData(GameProp.CarProp, false)]
    [InlineData(GameProp.Car003Prop, true)]
    public void AVehicleRollsThroughTheCrowdAndOnlyTheTankShoots(GameProp vehicle, bool tank)
    {
        Mount(vehicle);
        var row = scene.GetGunPassDataItem()!;
        var first = Crowd(1, 5)[0];
        Seconds(3);
        Assert.Equal(tank, Loss(first) > 0); // a parked car doesn't hurt anybody
        first.OnHittedDeathByEndBorder();

        // The tank's gun is switched off so that the crowd's losses come from the collision alone.
        // The car has no such gun, hence the null-conditional assignment. The second that follows
        // lets rockets already in the air finish.
        Hero.Node.GetAbove<BaseCarrie>()!.Node.GetBelow<CarRocketGun>()?.Enabled = false;
        Seconds(1);
        var crowd = Crowd(8, 3.5f);
        Drive(0, .3f, 1.5f);
        Assert.True(Hero.Node.Position.Y > 8);
        // The loss must equal the vehicle's damage to within .01, so a monster that was hit twice
        // doesn't count. Five of the eight have to be hit exactly once.
        Assert.True(crowd.Count(monster => Math.Abs(Loss(monster) - (tank ? row.Tank_carrier : row.Carrier)[0]) < .01) >= 5);

        Assert.True(Within(12, () => !Rides));
        Seconds(2);
        // Inactive nodes are searched too, so a vehicle that was merely hidden would be found.
        Assert.Empty(General.gameRoot.GetAll<BaseCarrie>(includeInactive: true));
        Assert.Empty(Hero.Node.GetAll<Content.Suspension>(includeInactive: true));
        Assert.Empty(Live);
    }

    [Fact]
    public void OnlyWhatADriverCanTakeHasALight()
    {
        Mount(GameProp.CarProp);
        Node boost = Drop(GameProp.AtkProp, 6),
            heart = Drop(GameProp.CureProp, -6);
        Steps(2);
        Assert.True(!IsLit(boost) && IsLit(heart));
        Assert.True(Within(15, () => !Rides));
        Steps(2);
        Assert.True(IsLit(boost) && IsLit(heart));

        static bool IsLit(Node pickup) => pickup.GetAll<SpriteView>().Exists(static view => view.Node.Name == "halo");
        Node Drop(GameProp kind, float x) => scene.m_PropMgr.AddAppointProp(Hero.Node.Position + new Vector3(x, 0, 0), $"{kind}");
    }

    [Fact]
    public void NeitherAPauseNorProtectionHidesThatItsTimeIsAlmostOver()
    {
        Mount(GameProp.CarProp);
        Assert.True(Within(15, Blinks));
        // Pause and protection come after the blinking has begun, since either could reset the
        // shader value that shows it.
        scene.Pause(this);
        Steps(3);
        scene.Resume(this);
        Assert.True(Blinks());
        Hero.m_PlayerData.ResetProtectTime(.1f);
        Assert.True(Blinks());

        bool Blinks() => Hero.Node.GetAll<Model>().Exists(static model => model.GetShaderValue(Model.BlinkSpeed).X > 0);
    }

    [Theory]
    [InlineData("hit")]
    [InlineData("paused")]
    [InlineData("in a crowd")]
    [InlineData("in a second vehicle")]
    public void AfterTheRideHeIsOnHisFeetAndCanMoveAndShoot(string rider)
    {
        Mount(GameProp.CarProp);
        // Without protection the hit in the first case counts; OnHitted has to return true there.
        Hero.m_PlayerData.SetProtectTime(0);
        Drive(1, 0, .5f);
        switch (rider)
        {
            case "hit":
                Assert.True(Hero.OnHitted(1));
                Hero.StartBackActOnPos(Crowd(1, 1)[0].Node);
                Hero.LockMove(1);
                break;
            case "paused":
                scene.Pause();
                var parked = Hero.Node.Position;
                // Twenty seconds would outlast the ride and carry him far away. In a pause neither
                // its time nor his position may change.
                Drive(1, 0, 20);
                Assert.True(Rides && Hero.Node.Position == parked);
                scene.Resume();
                break;
            case "in a crowd":
                Crowd(24, 2);
                break;
            default:
                Hero.SetCarrier(ResManager.Instance.LoadGameObject(CarrieMgr.PathOf("Car_003")), 2, 6, 1);
                // This is just short of the 2 passed to SetCarrier, so nothing left over from the
                // first vehicle may cut the second ride short.
                Seconds(1.8f);
                Assert.True(Rides); // it has its whole time
                break;
        }
        // Place and hearts are taken after the special case has played out, so the hit itself is
        // not counted. Getting out may then move him by less than .1, even in a crowd of 24.
        var (place, hearts) = (Hero.Node.Position, Hero.m_PlayerData.GetHp());
        Assert.True(Within(13, () => !Rides));
        Assert.True(Vector3.Distance(place, Hero.Node.Position) < .1f);
        Assert.True(Hero.Node.Find("ModelNode/hero")!.ActiveInScene);
        Assert.Same(General.roleLayer, Hero.Node.Parent);

        Hero.m_Fight.SetRadius(5);
        Drive(-1, 0, 1);
        // More than 4 units in a second show that neither the lock nor the vehicle still holds
        // him.
        Assert.True(place.X - Hero.Node.Position.X > 4);
        Assert.Equal(hearts, Hero.m_PlayerData.GetHp());
        Crowd(1, 3);
        Assert.True(Within(2, () => DamageBy(WeaponBulletId.weapon_ak47) > 0));
    }

    [Fact]
    public void WhoGetsInWhileHeRunsIsNoLongerTiredByIt()
    {
        Enter();
        Hero.Get<Platformer2DUserControl>()!.Enabled = false;
        Hero.m_BuffMgr.AddBuff(BuffType.PlayerEnergy, 10);
        for (int i = 0; i < 90; i++, Steps(1))
            Hero.Move(1, 0);
        float left = Hero.m_BuffMgr.GetBuff(BuffType.PlayerEnergy)!.GetVal();
        // After 90 frames on foot, 50 to 70 of the energy must be left. The same movement in a
        // vehicle then has to let it rise again.
        Assert.InRange(left, 50, 70);
        Hero.SetCarrier(ResManager.Instance.LoadGameObject(CarrieMgr.PathOf("Car_003")), 9, 6, 1);
        Drive(1, 0, 1);
        Assert.True(Hero.m_BuffMgr.GetBuff(BuffType.PlayerEnergy)!.GetVal() > left);
    }

    [Fact]
    public void HeIsSeenWithHisGunUntilTheVehicleCanBeDrawn()
    {
        Mount(GameProp.Car003Prop);
        var hull = Hero.RoleNode.Find("Carrier")!.GetBelow<Model>()!;
        var figure = Hero.RoleNode.Find("hero")!;
        Assert.False(figure.ActiveInScene);
        // The figure is inactive, yet its model and the gun's are expected, in this order, as what
        // is drawn in place of the hull.
        Assert.Equal([figure.Get<Model>()!, Hero.m_WeaponMgr.m_FirstGun.Node.GetBelow<Model>()!], hull.StandIn!.RenderersInPlaceOf(hull));
    }

    [Fact]
    public void TheSceneEndsInTheMiddleOfARideWhileTheDeadAreFalling()
    {
        Mount(GameProp.Car003Prop);
        Crowd(4, 4);
        Drive(0, 1, .5f);
        // One monster is killed just before the change of scene, so that its fall is still under
        // way when the layer is emptied.
        Crowd(4, 6)[0].HitDeadth();
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Steps(5);
        Assert.Empty(General.roleLayer.Children);
    }
}
