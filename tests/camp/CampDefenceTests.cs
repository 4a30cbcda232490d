/*
 * Plays the defence of the camp through finger input and the panels a player sees, then checks
 * what the fight leaves in the camp's records. AcceptAttack makes an attack due and confirms its
 * offer; tests that need just the scene enter the stage directly. A fight played to its end goes
 * through GoHome, which taps on until the campsite is shown, after which GetCampBuildActiveSelf
 * tells whether the shelter stands (1) or lies in ruins (0). Fight casts the current scene, so it
 * works only while a fight is that scene.
 */
using Vornic.DataMgr;
using Vornic.Tools;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tests;

/// <summary>Defending the camp, from the offer through the fight and back to the camp, played by touch.</summary>
public class CampDefenceTests : LivingCamp
{
    readonly PilotTaps taps = new(revives: false);

    static FightScene Fight => (FightScene)General.mg.CurScene;

    /// <summary>
    /// campFinishRand is a flat list read in pairs, each with its item id first. The second number
    /// isn't used, because the tests ask only whether the sum owned has grown.
    /// </summary>
    static double Prizes() => TemplateHelper.PassSpecialCfg.items[0].campFinishRand.Chunk(2).Sum(prize => Owned(prize[0]));

    void Tap(Component button)
    {
        Seconds(.5f);
        Input.PutFinger(0, Widgets.GetCenterOnScreen(button.Node));
        Input.LiftFinger(0);
        Steps(2);
    }

    void AcceptAttack(int place, int level, int lastStep)
    {
        Outfit.Give(new(place));
        TrialCamp.Grown(level);
        TrialCamp.Muster(new(place));
        TrialCamp.Only(CampDropPoint.None);
        Guide.m_Data.curStep = lastStep;
        // Zero is no later than the camp's clock, so the attack is due at once.
        Life.m_Data.CampFightTime = 0;
        Until(() => UI.CheckPanelExit(Wndid.ConfirmCampFightUI), 20, CloseOthers);
        Tap(UI.GetOpenPanelCompent<ConfirmCampFightUI>(Wndid.ConfirmCampFightUI)!.m_Confirm);
        Seconds(1);

        static void CloseOthers()
        {
            if (UI.GetTopRespondEscapeUi(2) is { } other)
                other.TouchClose();
        }
    }

    void GoHome()
    {
        Until(() => General.mg.CurScene is MainScene && CampsiteUI.Shown != null, 60, taps.Tap);
        // CampFightTime is the moment of the next attack on the camp's clock. Ahead of the clock,
        // it shows that this attack is settled.
        Assert.True(Life.m_Data.CampFightTime > Life.GetCampCurTime());
    }

    [Theory, InlineData(1), InlineData(2), InlineData(3)]
    public void PathsLeadAroundTheWallsOfTheCampsLevelAndNoOthers(int level)
    {
        TrialCamp.Grown(level);
        StageEntry.Enter(ConfirmCampFightUI.FullDefence, cost: null, counts: false);
        // Samples 6400 points, half a unit apart: i = 0 is (-20, -20), i = 81 is (-19.5, -19.5)
        // and i = 6399 is (19.5, 19.5).
        bool[] Walkable() => [.. Enumerable.Range(0, 80 * 80).Select(i => NavGrid.IsWalkable(new Vector2(i % 80 - 40, i / 80 - 40) / 2))];
        var atFirst = Walkable();
        Seconds(.2f); // by now the camp shows its level
        // A new scan with the level's walls in place must give the same grid. A difference means
        // that the first grid was built around the walls of another level.
        NavGrid.Scan(Fight.m_MinBorder, Fight.m_MaxBorder);
        Assert.Equal(Walkable(), atFirst);
    }

    /// <summary>The walls around a map's ground aren't seen, so in the camp they stand behind its fence.</summary>
    [Theory, InlineData(-1), InlineData(1)]
    public void InTheCampOnlyWhatOneSeesStopsHim(int side)
    {
        StageEntry.Enter(ConfirmCampFightUI.FullDefence, cost: null, counts: false);
        // Each ray starts 9.5 from the middle and runs outwards, so its first hit is the nearest
        // wall. A ray that hits nothing within 9 units fails too, as there is no value to read.
        for (int y = -12; y < 8; y++)
            Assert.NotEqual("Walls", Physics.RayCast(new(9.5f * side, y), Vector2.UnitX * side, 9, NavGrid.WallMask)!.Value.Collider.Node.Parent!.Name);
    }

    [Theory]
    [InlineData(16, 1, 4, ConfirmCampFightUI.FirstDefence)]
    [InlineData(28, 2, 7, ConfirmCampFightUI.FullDefence)]
    [InlineData(40, 3, 14, ConfirmCampFightUI.FullDefence)]
    public void WithHisPetsAndTheSquadHeHoldsItAndIsPaid(int place, int level, int lastStep, int stage)
    {
        SystemMgr.Current.m_MiscMgr.Rescue = 1;
        AcceptAttack(place, level, lastStep);
        var scene = Fight;
        Assert.Equal((stage, level), (scene.GetPassData().id, Survivors.CalCampLevel()));
        var before = (Gold: Owned(GOLD), Prizes: Prizes());
        // Far longer than the limits of 60 and 200 below, so the protection can't run out in the
        // fight.
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTime(1e6f);

        // The squad stays only for seconds, so it is called when there are enough monsters.
        var steering = new PilotSteering(dodges: true);
        int Near() => scene.m_WaveMgr.GetMonsters([]).Count(one => !one.m_InDeath && Vector3.Distance(one.Node.Position, scene.m_MainPlayer.Position) < 6);
        Until(() => Near() >= 12, 60, () => steering.Steer(scene));
        Own(MDT, 100);
        Tap(UI.GetUICompent<FightUI>(Wndid.FightPanel)!.m_gameShop.Get<Button>()!);
        Tap(UI.GetOpenPanelCompent<ShopGamingUI>(Wndid.ShopGamingUI)!.CampRescue);
        Until(() => scene.Ended, 200, () => steering.Steer(scene));
        steering.Rest();
        var hurt = scene.m_WaveMgr.m_DamageInfo.Keys.Select(id => $"{(WeaponBulletId)id}").ToList();
        Assert.All((string[])["Dog", "Beetle", "S_RoleTurret", "S_Soldier"], helper => Assert.Contains(hurt, id => id.Contains(helper)));

        GoHome();
        Assert.Equal(1, Life.GetCampBuildActiveSelf());
        Assert.True(Owned(GOLD) > before.Gold && Prizes() > before.Prizes);
    }

    /// <summary>Monsters have the strength of the stage that is due on the selected line.</summary>
    [Theory, InlineData(1, 16), InlineData(5, 5003)]
    public void TurretsAndTheSquadKeepUpWithTheirEnemies(int line, int row)
    {
        // Each line gets progress of its own, so reading the wrong one shows: 100016 must lead to
        // row 16 and 500003 to row 5003.
        var stages = SystemMgr.Current.m_PassMgr;
        (stages.m_Data.curPassId, stages.m_Data.curHardPassId, stages.MainPassType) = (100016, 500003, line);
        StageEntry.Enter(ConfirmCampFightUI.FullDefence, cost: null, counts: false);
        Assert.Equal(row, Fight.GetGunPassDataItem()!.pass);
    }

    [Fact]
    public void LeavingRightAfterTheWinKeepsItsBoxes()
    {
        AcceptAttack(place: 16, level: 1, lastStep: 4);
        double before = Prizes();
        Fight.GameWin();
        // No step runs between the win and the change of scene, so the boxes must be booked by one
        // of these two calls.
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Assert.True(Prizes() > before);
    }

    [Theory]
    [InlineData("generators")]
    [InlineData("hero")]
    [InlineData("nerve")]
    public void WhateverIsLostTheShelterIsInRuinsUntilItIsRepaired(string lost)
    {
        AcceptAttack(place: 16, level: 1, lastStep: 4);
        if (lost == "generators")
            Fight.m_CrystalCtrl!.m_BaseCrystals.ForEach(generator => generator.AddDamage(generator.MaxHp));
        else if (lost == "hero")
            Fight.m_WaveMgr.m_PassHpParam1 *= 100;
        else
            GiveUp();
        // Holds when the fight has ended and also when its scene is already gone, so it doesn't
        // matter which of the two is seen first.
        Until(() => General.mg.CurScene is not FightScene { Ended: false }, 120, taps.Tap);
        GoHome();
        Assert.Equal(0, Life.GetCampBuildActiveSelf());

        Own(MDT, 100);
        Until(() => CampsiteUI.Shown!.m_RepairBuildIconBtn.Node.ActiveInScene && UI.GetTopRespondEscapeUi(2) == null, 30, taps.Tap);
        Seconds(2);
        Tap(CampsiteUI.Shown!.m_RepairBuildIconBtn);
        Tap(UI.GetOpenPanelCompent<CampRepairBuildUI>(Wndid.CampRepairBuildUI)!.m_RewardBtn);
        Assert.Equal(1, Life.GetCampBuildActiveSelf());
    }

    void GiveUp()
    {
        FightResultManager.instance.ShowPausePanel();
        Tap(UI.GetOpenPanelCompent<FightPause>(Wndid.FightPausePanel)!.Btn1);
    }
}
