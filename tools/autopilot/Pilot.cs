using Vornic.Content;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Plays stages by itself, with the same input as a person, and prints a line for each.</summary>
public sealed class Pilot
{
    const float Frame = 1 / 30f,
        LongestStage = 300,
        PicturePeriod = 12;

    readonly Host host;
    readonly PilotSteering steering;
    readonly PilotTaps taps;
    readonly string? pictures;
    readonly bool buys;
    float sincePicture;
    int picture;

    [Tool]
    static Command Offer()
    {
        var first = new Argument<int>("first") { Description = "A row of Pass.csv." };
        var last = new Argument<int?>("last") { Arity = ArgumentArity.ZeroOrOne };
        var plain = new Option<bool>("--plain") { Description = "Buys no upgrades." };
        var still = new Option<bool>("--still")
        {
            Description = "Has what the buying pilot has by then, walks only where an objective sends it, never dodges and takes no revival.",
        };
        var seed = new Option<int>("--seed") { DefaultValueFactory = _ => 1 };
        var seeds = new Option<int>("--seeds") { Description = "So many seeds in a row, each on a new profile.", DefaultValueFactory = _ => 1 };
        var table = new Option<string>("--table")
        {
            Description = "Writes into this file how the stages go with upgrades, standing still, and without upgrades.",
        };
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
            List<StageReport> Play(bool buys, bool stands) =>
                [
                    .. Enumerable
                        .Range(said.GetValue(seed), said.GetValue(seeds))
                        .SelectMany(one => PlayStages(from, to, one, buys, stands, said.GetValue(window), said.GetValue(pictures))),
                ];
            // Who stands still ought to lose.
            var wanted = said.GetValue(still) ? StageReport.Ending.Lost : StageReport.Ending.Won;
            if (said.GetValue(table) is not { } file)
                return Play(!said.GetValue(plain), said.GetValue(still)).Count(report => report.End == wanted) == said.GetValue(seeds) * (to - from + 1)
                    ? 0
                    : 1;
            BalanceTable.Write(file, Play(buys: true, stands: false), Play(buys: true, stands: true), Play(buys: false, stands: false));
            return 0;
        });
        return command;
    }

    /// <summary>Plays stages one after the other on a new profile. Who buys has played the main line up to the first of them, or after the second chapter has what the curve expects at each.</summary>
    /// <param name="still">Each stage is played standing still, on a copy of the profile with which the moving pilot came to it.</param>
    public static List<StageReport> PlayStages(int first, int last, int seed, bool buys, bool still = false, bool window = false, string? pictures = null)
    {
        const int firstOfLine = 100001,
            lastEarned = 100010;
        GameContent.Register();
        var folder = Directory.CreateTempSubdirectory("pilot");
        string profile = Path.Combine(folder.FullName, "profile");
        Directory.CreateDirectory(profile);
        var reports = new List<StageReport>();
        bool earns = OpensAt(first) <= lastEarned;
        for (int stage = firstOfLine; buys && earns && stage < OpensAt(first); stage++)
            Visit(stage, profile, still: false, shown: false);
        for (int stage = first; stage <= last; stage++)
        {
            if (buys && !earns)
                Outfit.Save(profile = Path.Combine(folder.FullName, $"{stage}"), new Curve(OpensAt(stage) - firstOfLine + 1));
            Report(Visit(stage, still ? CopyOf(profile, $"{profile}{stage}") : profile, still, shown: true));
            if (still && earns && stage < last)
                Visit(stage, profile, still: false, shown: false);
        }
        folder.Delete(true);
        return reports;

        void Report(StageReport? report)
        {
            if (report == null)
                return;
            Console.WriteLine(report);
            reports.Add(report);
        }

        // The game is started anew for each stage, so that what one stage draws from chance leaves the others as they are.
        StageReport? Visit(int stage, string data, bool still, bool shown)
        {
            string? kept = shown ? pictures : null;
            using var host = new Host(
                new()
                {
                    Window = shown && window || kept != null,
                    Unattended = true,
                    Patient = kept != null,
                    Width = 540,
                    Height = 960,
                    Seed = seed * 7919 + stage,
                    DataFolder = data,
                }
            );
            Game.Start();
            var report = new Pilot(host, kept == null ? null : Path.Combine(kept, $"{stage}"), buys, still).Play(stage);
            if (Guard.Faults > 0)
                Console.WriteLine($"{Guard.Faults} faults, the last: {Guard.LastFault}");
            return report;
        }
    }

    /// <summary>The stage of the main line that a player has before him when he first meets this one.</summary>
    static int OpensAt(int stage)
    {
        var tables = new Tables(TemplateHelper.Folder);
        int Setting(string key) => Parse.Int(tables.Get<GeneralConfig>().Get(key)!.content);
        return (PassType?)tables.Get<Pass>().Get(stage)?.passType switch
        {
            PassType.MainPass => stage,
            PassType.BranckPass => Setting(ConfigKey.INIT_PASS_ID) + tables.Get<PassBranch>().items.First(branch => branch.passId == stage).mainPassId,
            PassType.HardPass => Setting(ConfigKey.INIT_PASS_ID) + Curve.OfHardStage(stage % Setting(ConfigKey.INIT_PASS_ID)).Place,
            PassType.Challenge => Setting(ConfigKey.DAYFIGHT_OPENPASS),
            PassType.CampPass => Setting(ConfigKey.INIT_PASS_ID) + TrialCamp.FirstMeets(stage, tables),
            _ => 0,
        };
    }

    static string CopyOf(string folder, string to)
    {
        Directory.CreateDirectory(to);
        foreach (string file in Directory.GetFiles(folder))
            File.Copy(file, Path.Combine(to, Path.GetFileName(file)));
        foreach (string below in Directory.GetDirectories(folder))
            CopyOf(below, Path.Combine(to, Path.GetFileName(below)));
        return to;
    }

    Pilot(Host host, string? pictures, bool buys, bool still)
    {
        (this.host, this.pictures, this.buys) = (host, pictures, buys);
        steering = new(dodges: !still);
        taps = new(revives: !still);
        if (pictures != null)
            Directory.CreateDirectory(Path.GetDirectoryName(pictures)!);
    }

    /// <summary>Enters a stage from the menu, plays it and comes back.</summary>
    StageReport? Play(int stage)
    {
        if (!Enter(stage))
        {
            Console.WriteLine($"{stage} can't be entered from the menu");
            return null;
        }
        var report = Fight(stage, (FightScene)General.mg.CurScene);
        if (
            report.End != StageReport.Ending.Stuck
            && !StepUntil(
                () =>
                {
                    taps.Tap();
                    return Open(Wndid.MainPanel) || InFight != null; // a won challenge leads straight on to the next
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
        if (buys)
        {
            Spend();
            Equip();
        }
        return report;
    }

    bool Enter(int stage)
    {
        // A new player finds himself in the first stage at once.
        StepUntil(() => General.mg?.gGameCtrl != null && (General.mg.CurScene is FightScene || Open(Wndid.MainPanel) && !Open(Wndid.LogoPanel)), 120);
        if (InFight == stage)
            return true;
        bool mainLine = TemplateHelper.PassData.Get(stage)?.passType == (int)PassType.MainPass;
        var passes = General.mg.gSystemMgr.m_PassMgr;
        if (mainLine)
            passes.SetCurPassId(stage);
        // The main line has to be fair to those who put its side stories off.
        while (mainLine && passes.GetBranchPassId() > 0)
            passes.DelayBranchPass();
        if (InFight != null || !Open(Wndid.MainPanel))
            General.mg.gGameCtrl.ChangeToMainScene(false);
        else
            UIManager.Instance.Show(Wndid.MainPanel);
        if (TemplateHelper.PassData.Get(stage)?.passType == (int)PassType.CampPass)
            TrialCamp.Muster(new(passes.GetCurPassId() - Config.Int(ConfigKey.INIT_PASS_ID)));
        // The menu offers the other kinds only when they are due.
        if (!mainLine)
            StageEntry.Enter(stage, null, counts: false);
        return StepUntil(
            () =>
            {
                if (mainLine)
                    taps.Tap();
                return InFight == stage;
            },
            20
        );
    }

    StageReport Fight(int stage, FightScene scene)
    {
        var data = scene.m_MainPlayerComp.m_PlayerData;
        using var view = new ViewTally();
        var report = new StageReport(stage, Weapons.GetWeaponLevel(Weapons.GetCurMainWeapon()), scene.m_MainPlayerComp.m_WeaponMgr.m_FirstGun.GetBaseDamage())
        {
            View = view,
            Hearts = data.GetHp(),
        };
        bool over = StepUntil(
            () =>
            {
                steering.Steer(scene);
                taps.Tap();
                view.Watch(scene);
                report.Crowd = Math.Max(report.Crowd, scene.m_WaveMgr.CurCreateMonsterCount);
                if (data.GetHp() < report.Hearts)
                    (report.Bites, report.FirstBite) = (report.Bites + 1, report.FirstBite ?? scene.m_CurTime);
                report.Hearts = data.GetHp();
                return scene.Ended;
            },
            LongestStage
        );
        steering.Rest();
        bool won = FightResultManager.instance.m_FightState == FightResultManager.FightState.SUCCESS;
        report.End =
            !over ? StageReport.Ending.Stuck
            : won ? StageReport.Ending.Won
            : StageReport.Ending.Lost;
        (report.Seconds, report.MostHearts, report.Revived) = (scene.m_CurTime, data.GetMaxHp(), data.GetReviveTimes() > 0);
        report.Kills = scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum();
        if (!report.Won)
            report.LostIn = $"{scene.m_TaskModeMgr.GetCurTaskMode()}";
        return report;
    }

    static WeaponMgr Weapons => General.mg.gSystemMgr.m_WeaponMgr;

    /// <summary>Opens the stages' gifts, and raises the gun in the arsenal as far as gold and chips go.</summary>
    static void Spend()
    {
        var quests = General.mg.gSystemMgr.m_QuestMgr;
        while (quests.GetLevelDetailQuest() is { } gift && quests.ReceiveQuest(gift.id, 1, BehaviorTypeConstVal.OPT_LEVEL_DETAIL)) { }
        var gun = TemplateHelper.GetItemDataByName(Weapons.GetCurMainWeapon())!;
        while (
            GunRaise.StepPrice(gun) is { IsPayable: true }
                ? GunRaise.StepUp(gun)
                : GunRaise.PriceTo(gun, Weapons.GetWeaponLevel(gun.name) + 1) is { } price
                    && StepPrice.Owned(price.itemId) >= price.num
                    && GunRaise.LevelUp(gun)
        ) { }
    }

    /// <summary>Takes along the last second weapon and the last pet in the arsenal's list that he owns.</summary>
    static void Equip()
    {
        static string? Last(int kind) => TemplateHelper.ItemData.items.LastOrDefault(item => item.showtype == kind && Weapons.GetWeaponOpenState(item))?.name;
        if (Last(ItemTypeConstVal.SUB_WEAPON) is { } second)
            Weapons.SetCurSubWeapon(second);
        if (Last(ItemTypeConstVal.PET) is { } pet)
            Weapons.SetCurPet(pet);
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
        host.Draw(Frame, take ? $"{pictures}-{picture++:00}.png" : null);
    }
}
