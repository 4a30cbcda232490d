using Vornic.Content;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Plays stages by itself, with the same input as a person, and prints a line for each.</summary>
public sealed class Pilot
{
    const float Frame = 1 / 30f,
        LongestStage = 300,
        PicturePeriod = 12;

    readonly Host host;
    readonly PilotSteering steering = new();
    readonly PilotTaps taps;
    readonly string? pictures;
    readonly bool buys,
        still;
    float sincePicture;
    int picture;

    [Tool]
    static Command Offer()
    {
        var first = new Argument<int>("first") { Description = "A row of Pass.csv." };
        var last = new Argument<int?>("last") { Arity = ArgumentArity.ZeroOrOne };
        var plain = new Option<bool>("--plain") { Description = "Buys no upgrades." };
        var still = new Option<bool>("--still") { Description = "Takes no step and no revival." };
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var seeds = new Option<int>("--seeds") { Description = "So many seeds in a row, each on a new profile.", DefaultValueFactory = _ => 1 };
        var table = new Option<string>("--table") { Description = "Writes the stages with and without upgrades into this file." };
        var window = new Option<bool>("--window") { Description = "Plays where it can be watched." };
        var pictures = CommandLine.Folder("--pictures", "Leaves pictures there.");
        var command = new Command("pilot", "Plays stages by itself and prints a line for each.")
        {
            first,
            last,
            plain,
            still,
            seed,
            seeds,
            table,
            window,
            pictures,
        };
        command.SetAction(said =>
        {
            int from = said.GetValue(first),
                to = said.GetValue(last) ?? from;
            List<StageReport> Play(bool buys) =>
                [
                    .. Enumerable
                        .Range(said.GetValue(seed), said.GetValue(seeds))
                        .SelectMany(one => PlayStages(from, to, one, buys, said.GetValue(still), said.GetValue(window), said.GetValue(pictures))),
                ];
            if (said.GetValue(table) is not { } file)
                return Play(!said.GetValue(plain)).Count(report => report.Won) == said.GetValue(seeds) * (to - from + 1) ? 0 : 1;
            BalanceTable.Write(file, Play(buys: true), Play(buys: false));
            return 0;
        });
        return command;
    }

    /// <summary>Plays stages one after the other on a new profile.</summary>
    public static List<StageReport> PlayStages(int first, int last, int seed, bool buys, bool still = false, bool window = false, string? pictures = null)
    {
        GameContent.Register();
        var folder = Directory.CreateTempSubdirectory("pilot");
        var reports = new List<StageReport>();
        using (
            var host = new Host(
                new()
                {
                    Window = window || pictures != null,
                    Patient = pictures != null,
                    Width = 540,
                    Height = 960,
                    Seed = seed,
                    DataFolder = folder.FullName,
                }
            )
        )
        {
            var pilot = new Pilot(host, pictures, buys, still);
            Game.Start();
            pilot.StepUntil(() => General.mg?.gGameCtrl != null, 10);
            for (int stage = first; stage <= last; stage++)
                if (pilot.Play(stage) is { } report)
                    reports.Add(report);
            if (Guard.Faults > 0)
                Console.WriteLine($"{Guard.Faults} faults, the last: {Guard.LastFault}");
        }
        folder.Delete(true);
        return reports;
    }

    Pilot(Host host, string? pictures, bool buys, bool still)
    {
        (this.host, this.pictures, this.buys, this.still) = (host, pictures, buys, still);
        taps = new(revives: !still);
        if (pictures != null)
            Directory.CreateDirectory(pictures);
    }

    /// <summary>Enters a stage from the menu, plays it and comes back.</summary>
    StageReport? Play(int stage)
    {
        // A new player finds himself in the first stage at once. The logo waits for models, which are made in real time.
        StepUntil(
            () =>
            {
                if (host.Options.Window && Open(Wndid.LogoPanel))
                    Thread.Sleep(10);
                return General.mg.CurScene is FightScene || Open(Wndid.MainPanel) && !Open(Wndid.LogoPanel);
            },
            120
        );
        if (InFight != stage)
        {
            bool mainLine = TemplateHelper.PassData.Get(stage)?.passType == (int)PassType.MainPass;
            if (mainLine)
                General.mg.gSystemMgr.m_PassMgr.SetCurPassId(stage);
            if (InFight != null || !Open(Wndid.MainPanel))
                General.mg.gGameCtrl.ChangeToMainScene(false);
            else
                UIManager.Instance.Show(Wndid.MainPanel);
            if (!mainLine)
                General.mg.gGameCtrl.ChangeToFightScene(stage, 0); // the menu offers it only when it is due
            else if (
                !StepUntil(
                    () =>
                    {
                        taps.Tap();
                        return InFight == stage;
                    },
                    20
                )
            )
            {
                Console.WriteLine($"{stage} can't be entered from the menu");
                return null;
            }
        }
        var scene = (FightScene)General.mg.CurScene;

        var report = new StageReport(stage, Weapons.GetWeaponLevel(Weapons.GetCurMainWeapon()), scene.m_MainPlayerComp.m_WeaponMgr.m_FirstGun.GetBaseDamage());
        bool over = StepUntil(
            () =>
            {
                if (!still)
                    steering.Steer(scene);
                taps.Tap();
                report.Crowd = Math.Max(report.Crowd, scene.m_WaveMgr.CurCreateMonsterCount);
                return scene.Ended;
            },
            LongestStage
        );
        steering.Rest();
        var data = scene.m_MainPlayerComp.m_PlayerData;
        report.Won = over && FightResultManager.instance.m_FightState == FightResultManager.FightState.SUCCESS;
        (report.Seconds, report.Hearts, report.MostHearts, report.Revived) = (scene.m_CurTime, data.GetHp(), data.GetMaxHp(), data.GetReviveTimes() > 0);
        report.Kills = scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum();
        if (!report.Won)
            report.LostIn = $"{scene.m_TaskModeMgr.GetCurTaskMode()}";
        if (
            !StepUntil(
                () =>
                {
                    taps.Tap();
                    return Open(Wndid.MainPanel);
                },
                40
            )
        )
        {
            Console.WriteLine($"{stage} doesn't lead back to the menu");
            FightResultManager.instance.SelectAwardAndChangeToMainScene(1);
        }
        report.Gold = General.mg.gSystemMgr.m_AttrMgr.GetGold();
        report.Level = General.mg.gSystemMgr.m_AttrMgr.GetLevel();
        Console.WriteLine(report);
        if (buys)
            Spend();
        return report;
    }

    static WeaponMgr Weapons => General.mg.gSystemMgr.m_WeaponMgr;

    /// <summary>Raises the gun in the arsenal as far as gold and chips go.</summary>
    static void Spend()
    {
        var gun = TemplateHelper.GetItemDataByName(Weapons.GetCurMainWeapon())!;
        while (
            GunRaise.StepPrice(gun) is { IsPayable: true }
                ? GunRaise.StepUp(gun)
                : GunRaise.PriceTo(gun, Weapons.GetWeaponLevel(gun.name) + 1) is { } price
                    && StepPrice.Owned(price.itemId) >= price.num
                    && GunRaise.LevelUp(gun)
        ) { }
    }

    static int? InFight => General.mg.CurScene is FightScene { Ended: false } scene ? scene.GetPassData().id : null;

    static bool Open(string window) => UIManager.Instance.CheckPanelExit(window);

    bool StepUntil(Func<bool> done, float seconds)
    {
        for (double end = Time.Total + seconds; Time.Total < end; )
        {
            Advance();
            if (done())
                return true;
        }
        return false;
    }

    void Advance()
    {
        sincePicture += Frame;
        // Drawing takes long without a graphics card: only what is kept is drawn, and a little before it.
        if (!host.Options.Window || pictures != null && sincePicture < PicturePeriod - 3 * Frame)
        {
            host.Step(Frame);
            return;
        }
        bool take = pictures != null && sincePicture >= PicturePeriod;
        if (take)
            sincePicture = 0;
        host.Draw(Frame, take ? Path.Combine(pictures!, $"{picture++:000}.png") : null);
    }
}
