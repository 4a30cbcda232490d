/*
 * Drives the car stages and checks the moving road, then a train and wind on an ordinary stage.
 * The drives are started through the game controller, so scene has to be fetched once the change
 * is done. Where a test steers, it switches the player's control off and calls MoveCarMode before
 * each frame. The results are read from positions, from the hero's gains and from the fight's
 * outcome.
 */
using Vornic.Content;

namespace Vornic.Tests;

public sealed class RoadTests : ProvingGround
{
    [Theory]
    [InlineData(900001)]
    [InlineData(900002)]
    [InlineData(900003)]
    public void ADriveIsCountedRunsMonstersDownAndEndsInAWin(int stage)
    {
        // Read before the stage starts, because entering uses up one of the drives left.
        int left = Profile.m_PassMgr.GetLeftEnterCarPassCount();
        General.mg.gGameCtrl.ChangeToFightScene(stage, 0);
        Steps(5);
        scene = (FightScene)General.mg.CurScene;
        Assert.Equal(left - 1, Profile.m_PassMgr.GetLeftEnterCarPassCount());
        // Otherwise the player's control could overwrite the steering given below.
        Hero.Get<Platformer2DUserControl>()!.Enabled = false;

        // From one guard rail to the other, with the stick also pushed forward.
        float widest = 0;
        // Ends with the stage, or after 60 seconds of game time if it never ends, and then the
        // check for success fails.
        for (int frame = 0; frame < 60 / Frame && !scene.Ended; frame++)
        {
            // Changes sides every 45 frames: frames 0 to 44 give -1, frames 45 to 89 give 1.
            Hero.MoveCarMode(frame / 45 % 2 * 2 - 1, 1);
            Steps(1);
            widest = MathF.Max(widest, MathF.Abs(Hero.Node.Position.X));
        }
        Assert.Equal(FightResultManager.FightState.SUCCESS, FightResultManager.instance.GetFightState());
        // The lower bound proves that the car really swung out, the upper one that it stayed on
        // the road.
        Assert.InRange(widest, 2.5f, RoadBuilder.Edge);
        Assert.Equal(0, Hero.Node.Position.Y, .05);
        Assert.True(scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum() > 40 && Hero.m_PlayerData.GetGold() > 0);
        // The monsters that the hero missed stay behind, the first of them far behind.
        Assert.True(scene.m_WaveMgr.GetMonsters([]).Min(monster => monster.Node.Position.Y) < -300);
    }

    /// <summary>What drops at the horizon needs longer to the car than the victory lasts. What he has driven past stays lost.</summary>
    [Theory, InlineData(-8, 0), InlineData(6, 1), InlineData(RoadBuilder.Horizon, 1)]
    public void WhatStillLiesAheadAtTheVictoryReachesTheDriver(float y, int gained)
    {
        General.mg.gGameCtrl.ChangeToFightScene(900001, 0);
        Seconds(.5f);
        scene = (FightScene)General.mg.CurScene;
        // Lies 2.6 to the side, and y decides the case: -8 is already behind the car, the other
        // values are ahead.
        scene.m_PropMgr.AddAppointProp(new(2.6f, y, 0), "orangeChipProp");
        Steps(1);
        scene.GameWin();
        Seconds(2.9f);
        Assert.Equal(gained, Hero.m_PlayerData.GetDropResCount("orangeChip"));
    }

    [Fact]
    public void TheCameraStandsStillAfterARevivalToo()
    {
        General.mg.gGameCtrl.ChangeToFightScene(900001, 0);
        Seconds(1);
        scene = (FightScene)General.mg.CurScene;
        Hero.Get<Platformer2DUserControl>()!.Enabled = false;
        // Remembered before the hit, so that the revival can't shift the camera unnoticed.
        var place = Camera.Main!.Node.Position;
        Hero.m_PlayerData.OnHit(100);
        Seconds(4);
        FightResultManager.instance.SelectRevive(true);
        for (int frame = 0; frame < 2 / Frame; frame++)
        {
            Hero.MoveCarMode(1, 0);
            Steps(1);
        }
        // The car must have moved sideways, or a still camera would prove nothing.
        Assert.InRange(Hero.Node.Position.X, 2, RoadBuilder.Edge);
        Assert.Equal(0, Vector3.Distance(place, Camera.Main!.Node.Position), .01);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    public void TheSceneryKeepsItsSpeedAndItsSeamsAtAnyFrameRate(int rate)
    {
        General.mg.gGameCtrl.ChangeToFightScene(900001, 0);
        Seconds(1);
        var pieces = Scenes.Find(CarFightScene.Scenery)!.Children;
        float before = pieces[0].LocalPosition.Z;
        // 20 seconds at either rate: 600 steps at 30, 1200 at 60. After whole laps each piece is
        // back at its starting place.
        Steps(20 * rate, 1f / rate); // three laps
        General.mg.CurScene.Pause();
        Seconds(1);
        Assert.Equal(before, pieces[0].LocalPosition.Z, .05);
        var places = pieces.Select(piece => piece.LocalPosition.Z).Order().ToList();
        // Pieces change their order as they wrap around, so they are sorted before neighbours are
        // compared. A gap or an overlap shows as a distance other than RoadBuilder.Piece.
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.Equal(RoadBuilder.Piece, pair.Second - pair.First, .02));
    }

    [Fact]
    public void TheTrainPassesAndTheWindLeavesNothingLyingAbout()
    {
        Enter(stage => stage.Train(20, 0).Wind());
        var train = General.gameRoot.GetBelow<TrainMove>()!.Node.Find("Train")!;
        static int Gusts() => Particles.Playing.Count(particles => particles.EffectName is "sand_drift" or "dust_devil");
        Assert.True(Within(8, () => Gusts() > 0));
        Assert.True(Within(30, () => train.Active));
        scene.Pause(); // its noise stops as well
        // As long as the train is given to pass below. If it ran on during the pause, it could be
        // gone by now.
        Seconds(8);
        scene.Resume();
        Assert.True(train.Active);
        Assert.True(Within(8, () => !train.Active));
        // The train must not come straight back after it has passed.
        Assert.False(Within(14, () => train.Active));
        Assert.True(Within(30, () => Gusts() == 0));
    }
}
