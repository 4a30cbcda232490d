/*
 * Plays one stage per call of Play, which runs Enter, Fight and the way back to the menu in that
 * order, and gathers the figures of the fight in a StageReport. The game advances only through
 * StepUntil, which steps the host a frame at a time and lets the dealer look at each, so all
 * waiting is measured in game time. The conditions passed to it also do the work of each frame:
 * they tap, steer and watch. Weapons, progress and the current scene are read from the game's
 * global managers, so one stage starts with what the previous one left there.
 */
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Plays a stage by itself, with the same input as a person.</summary>
sealed class Pilot
{
    const float Frame = 1 / 30f,
        LongestStage = 300,
        PicturePeriod = 12;

    readonly Host host;
    readonly FightSeeder dealer;
    readonly PilotSteering steering;
    readonly PilotTaps taps;
    /// <summary>
    /// A path prefix, not a file: "out/run" gives out/run-00.png, out/run-01.png and so on. The
    /// numbering continues from one stage to the next.
    /// </summary>
    readonly string? pictures;
    readonly Vector2? post;
    float sincePicture;
    int picture;

    /// <param name="post">The place where the pilot begins the fight, unless only a portal leads to it.</param>
    public Pilot(Host host, FightSeeder dealer, string? pictures, bool still, bool triples, Vector2? post = null, float reaction = PilotSteering.Attentive)
    {
        (this.host, this.dealer, this.pictures, this.post) = (host, dealer, pictures, post);
        // A still pilot neither dodges nor revives, but he still walks to the post and to
        // objectives.
        steering = new(dodges: !still, post, reaction);
        taps = new(revives: !still, triples);
        if (pictures != null)
            Directory.CreateDirectory(Path.GetDirectoryName(pictures)!);
    }

    /// <summary>Enters a stage from the menu, plays it and returns to the menu.</summary>
    public StageReport? Play(int stage)
    {
        if (!Enter(stage))
        {
            Console.WriteLine($"{stage} can't be entered from the menu");
            return null;
        }
        // The cast holds because Enter returns true only while a fight of this stage is the
        // current scene.
        var report = Fight(stage, (FightScene)General.mg.CurScene);
        if (
            report.End != StageReport.Ending.Stuck
            && !StepUntil(
                () =>
                {
                    taps.Tap();
                    return Open(Wndid.MainPanel) || InFight != null; // a challenge that is won leads directly to the next one
                },
                40
            )
        )
        {
            Console.WriteLine($"{stage} doesn't lead back to the menu");
            FightResultManager.instance.SelectAwardAndChangeToMainScene(1);
        }
        // Read only now, because the taps on the way to the menu collect the awards. It is the
        // player's whole balance, not the gain of this fight.
        report.Gold = General.mg.gSystemMgr.m_AttrMgr.GetGold();
        return report;
    }

    bool Enter(int stage)
    {
        // A new player starts directly in the first stage.
        StepUntil(() => General.mg?.gGameCtrl != null && (General.mg.CurScene is FightScene || Open(Wndid.MainPanel) && !Open(Wndid.LogoPanel)), 120);
        if (InFight == stage)
            return true;
        var passes = General.mg.gSystemMgr.m_PassMgr;
        bool mainLine = TemplateHelper.PassData.Get(stage)?.passType == (int)PassType.MainPass;
        // Progress only moves forward here: with stage 7 current, asking for 12 makes 12 current,
        // while asking for 5 changes nothing.
        if (mainLine && stage > passes.GetCurPassId())
            passes.SetCurPassId(stage);
        // When he is sent to a stage of the line, he postpones the side story that is due before it.
        while (stage == passes.GetCurPassId() && passes.GetBranchPassId() > 0)
            passes.DelayBranchPass();
        // Must come after the changes above, since they decide which stage the start button leads
        // to.
        bool offered = stage == Due;
        if (InFight != null || !Open(Wndid.MainPanel))
            General.mg.gGameCtrl.ChangeToMainScene(false);
        else
            UIManager.Instance.Show(Wndid.MainPanel);
        if (TemplateHelper.PassData.Get(stage)?.passType == (int)PassType.CampPass)
            TrialCamp.Muster(new(passes.GetPassSerial()));
        if (!offered)
            StageEntry.Enter(stage, mainLine || stage == passes.GetCurHardPassId() ? ConfigKey.REPASS_ENERGY_TAKE : null, counts: false);
        return StepUntil(
            () =>
            {
                // Taps press the start button, which leads to the due stage, so they are made only
                // if that is the one wanted.
                if (offered)
                    taps.Tap();
                return InFight == stage;
            },
            20
        );
    }

    StageReport Fight(int stage, FightScene scene)
    {
        var data = scene.m_MainPlayerComp.m_PlayerData;
        // If the post isn't connected to the hero's position, he stays where he is and the
        // steering leads him to a portal.
        if (post is { } place && NavGrid.AreConnected(place, scene.m_MainPlayer.Position.AsVector2()))
            scene.m_MainPlayer.Position = new(place, 0);
        using var view = new ViewTally();
        var aim = new AimTally();
        var boss = new BossTally();
        var report = new StageReport(stage, Weapons.GetWeaponLevel(Weapons.GetCurMainWeapon()))
        {
            Gun = Weapons.GetCurMainWeapon()["weapon_".Length..],
            Hearts = data.GetHp(),
        };
        bool over = StepUntil(
            () =>
            {
                steering.Steer(scene);
                taps.Tap();
                view.Watch(scene);
                aim.Watch(scene);
                boss.Watch(scene);
                report.Crowd = Math.Max(report.Crowd, scene.m_WaveMgr.CurCreateMonsterCount);
                // Counts frames in which hearts were lost, not hearts: a drop from 5 to 3 in one
                // frame is one bite. Healing only raises the value that the next frame is compared
                // with.
                if (data.GetHp() < report.Hearts)
                    (report.Bites, report.FirstBite) = (report.Bites + 1, report.FirstBite ?? scene.m_CurTime);
                report.Hearts = data.GetHp();
                return scene.Ended;
            },
            LongestStage
        );
        (report.View, report.PercentWalled, report.Seconds) = (view.Figures, aim.PercentWalled, scene.m_CurTime);
        (report.BossSeconds, report.BossStood) = (boss.Seconds, boss.Stood);
        bool won = FightResultManager.instance.GetFightState() == FightResultManager.FightState.SUCCESS;
        if (won)
            report.Left = GatherTheRest(scene);
        // The steering leaves keys pressed between its decisions, so they have to be released when
        // it is no longer called.
        steering.Rest();
        // Running out of time is tested first, so such a fight counts as stuck whatever the fight
        // state says.
        report.End =
            !over ? StageReport.Ending.Stuck
            : won ? StageReport.Ending.Won
            : StageReport.Ending.Lost;
        (report.MostHearts, report.Revived) = (data.GetMaxHp(), data.GetReviveTimes() > 0);
        report.Kills = scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum();
        if (!report.Won)
            report.LostIn = $"{scene.m_TaskModeMgr.GetCurTaskMode()}";
        return report;
    }

    /// <summary>Collects pickups until the victory is shown. Returns how many are left.</summary>
    int GatherTheRest(FightScene scene)
    {
        // The result doesn't matter: after 10 seconds without the victory pause, what is left is
        // counted all the same.
        StepUntil(
            () =>
            {
                steering.Steer(scene);
                return BaseScene.TimeScale == 0;
            },
            10
        );
        return scene.m_PropMgr.GetProps().Count(prop => prop.IsAlive() && PilotSteering.IsLoot(prop));
    }

    static WeaponMgr Weapons => General.mg.gSystemMgr.m_WeaponMgr;

    /// <summary>The stage that the menu's start button leads to.</summary>
    public static int Due => SystemMgr.Current.m_PassMgr.GetBranchPassId() is > 0 and var story ? story : SystemMgr.Current.m_PassMgr.GetCurPassId();

    /// <summary>
    /// Null as soon as the fight has ended, even while its scene is still the current one.
    /// </summary>
    static int? InFight => General.mg.CurScene is FightScene { Ended: false } scene ? scene.GetPassData().id : null;

    static bool Open(string window) => UIManager.Instance.CheckPanelExit(window);

    /// <summary>
    /// Steps before it tests, so a condition that already holds still costs one frame. Returns
    /// false when the time is up.
    /// </summary>
    bool StepUntil(Func<bool> done, float seconds)
    {
        for (double end = Time.Total + seconds; Time.Total < end; )
        {
            Advance();
            dealer.Watch();
            if (done())
                return true;
        }
        return false;
    }

    void Advance()
    {
        sincePicture += Frame;
        // Drawing takes long without a GPU, so only the pictures that are kept are drawn, and a few frames before each.
        if (!host.Options.OpensWindow || pictures != null && sincePicture < PicturePeriod - 3 * Frame)
        {
            host.Step(Frame);
            return;
        }
        // Drawing resumes three frames, .1 seconds, before the period of 12 is over, and only the
        // frame that reaches 12 is saved. Without pictures, each frame is drawn in the window and
        // none is saved.
        bool take = pictures != null && sincePicture >= PicturePeriod;
        if (take)
            sincePicture = 0;
        host.StepAndDraw(Frame, take ? $"{pictures}-{picture++:00}.png" : null);
    }
}
