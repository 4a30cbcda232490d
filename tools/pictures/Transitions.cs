/*
 * Drives the game through scripted visits to its pages, fights, popups and dialogues, and has a
 * TransitionFilm record each change. Offer picks the parts: a single one is filmed in this process
 * by Film, while several, or any with --cold, go through Apart, which starts this program again
 * for each. Film opens the window on a temporary profile, readied by Prepare except for the new
 * player, and runs the part. Its result is 1 if something came late.
 */
using System.Diagnostics;
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Films the real window after each change of page, popup or scene, and names what was shown too late.</summary>
static class Transitions
{
    /// <summary>A stage of the normal line that is due, with a camp of the second level.</summary>
    const int Due = 100024;
    const float Settling = 3,
        FirstFight = 20;

    /// <summary>
    /// The name is both the word for the command line and the folder of the part's strips. Film
    /// tells NewPlayer from the others by comparing the delegate.
    /// </summary>
    static readonly (string Name, string About, Action<TransitionFilm> Take)[] parts =
    [
        ("new", "a new player until his second fight", NewPlayer),
        ("pages", "the menu's pages, each twice", Pages),
        ("fights", "a fight of each kind, from the menu and back", Fights),
        ("finds", "what is found or bought as soon as a fight begins", Finds),
        ("popups", "the menu's popups", Windows),
        ("talks", "everybody who speaks", Talks),
    ];

    static readonly (string Name, int Stage)[] fights =
    [
        ("due", Due),
        ("side-story", 400002),
        ("challenge", 600001),
        ("defence", 300002),
        ("hard", 500011),
        ("again", 100011),
        ("road", 900001),
    ];

    [Tool]
    static Command Offer()
    {
        var folder = new Argument<string>("folder") { Description = "For a strip of pictures of each change." };
        var names = CommandLine.Words(
            "names",
            string.Concat(parts.Select(part => $"{part.Name}: {part.About}\n")) + "Without one all are filmed.",
            [.. parts.Select(part => part.Name)]
        );
        var cold = new Option<bool>("--cold") { Description = "Each with an empty cache, as at the first start ever." };
        var command = new Command("transitions", "Films what follows a tap, and names what came late. 'taskset -c 0' before it shows a slow machine.")
        {
            folder,
            names,
            cold,
        };
        command.SetAction(said =>
        {
            var wanted = parts.Where(part => said.GetValue(names) is not { Length: > 0 } some || some.Contains(part.Name)).ToArray();
            string into = said.GetRequiredValue(folder);
            // Apart passes on one name and no --cold, so the process it starts ends up in Film and
            // starts no more. The exit codes are added up: if two of three parts return 1 for
            // something late, the sum is 2.
            return wanted is [var only] && !said.GetValue(cold)
                ? Film(into, only.Name, only.Take)
                : wanted.Sum(part => Apart(into, part.Name, said.GetValue(cold)));
        });
        return command;
    }

    // In a new process nothing is in memory yet.
    static int Apart(string folder, string part, bool cold)
    {
        using var cache = new TempFolder();
        var how = new ProcessStartInfo("dotnet", [typeof(Transitions).Assembly.Location, "transitions", folder, part]);
        if (cold)
            how.Environment["XDG_CACHE_HOME"] = cache.Path;
        using var process = Process.Start(how)!;
        // The wait also keeps the cache folder from being disposed of while the other process uses
        // it.
        process.WaitForExit();
        return process.ExitCode;
    }

    static int Film(string folder, string name, Action<TransitionFilm> take)
    {
        Console.WriteLine($"---- {name}");
        using var profile = new TempFolder();
        // The profile has to be ready before the window opens on it. A new player gets it
        // untouched, and his game begins with a fight and not the menu.
        if (take != NewPlayer)
            Prepare(profile.Path);
        using var host = GameWindow.Open(profile.Options(window: true));
        using var film = new TransitionFilm(host, Path.Combine(folder, name));
        if (take != NewPlayer)
            film.Take("menu", until: () => Open(Wndid.MainPanel));
        take(film);
        return film.Late.Count > 0 ? 1 : 0;
    }

    static void Prepare(string folder)
    {
        GameContent.Register();
        NewGame.Run(
            seed: 1,
            folder,
            () =>
            {
                Outfit.Give(Career.PlaceOf(Due));
                DevCommands.SetStage(Due);
                Screens.SkipGuide();
                TrialCamp.Grown(level: 2);
            }
        );
    }

    static bool Open(string window) => UIManager.Instance.CheckPanelExit(window);

    /// <summary>Waits on the menu's page, or the camp's, with nothing over it.</summary>
    static void Settle(TransitionFilm film, float seconds = Settling) =>
        film.Wait(
            seconds,
            () =>
            {
                // Repeated before each frame, as guides and popups may turn up during the wait.
                // None of this is filmed.
                General.mg.gGameCtrl.m_GameGuideMgr.ClearAll();
                foreach (var popup in Popups.Open.ToList())
                    UIManager.Instance.CloseUI(popup.m_UiName);
                General.mg.gGameCtrl.ClearGlobalTouchMask();
            }
        );

    static void NewPlayer(TransitionFilm film)
    {
        film.Take("fight", until: () => TimedRun.Fight != null);
        var taps = new PilotTaps(revives: true);
        var steering = new PilotSteering(dodges: true);
        film.Wait(
            FirstFight,
            () =>
            {
                // Set anew before each frame, so that the protection doesn't run out during these
                // 20 seconds.
                TimedRun.Fight!.m_MainPlayerComp.m_PlayerData.SetProtectTime(100);
                steering.Steer(TimedRun.Fight);
                taps.Tap();
            }
        );
        steering.Rest();
        film.Take("victory", TimedRun.Fight!.GameWin, () => Open(Wndid.FightWinPanel));
        film.Take("award", until: () => Open(Wndid.FightResultPanel), meanwhile: taps.Tap);
        film.Take("menu", until: () => Open(Wndid.MainPanel), meanwhile: taps.Tap);
        Settle(film);
        film.Take("second-fight", () => StageEntry.Start(0), () => TimedRun.Fight != null);
    }

    static void Pages(TransitionFilm film)
    {
        // The second round comes after all four pages were open, so it shows what is still late
        // when they are seen again. That makes 16 strips: 4 pages, there and back, in 2 rounds.
        foreach (string time in (string[])["", "-again"])
        foreach (
            var (name, page) in ((string, int)[])
                [("shop", CommonUI.ShopPage), ("arsenal", CommonUI.WeaponPage), ("skills", CommonUI.SkillPage), ("camp", CommonUI.CampPage)]
        )
        {
            Settle(film, 1);
            film.Take(name + time, () => TrialCamp.Turn(page));
            Settle(film, 1);
            film.Take($"from-{name}{time}", () => TrialCamp.Turn(CommonUI.MainPage), seconds: 1);
        }
    }

    static void Fights(TransitionFilm film)
    {
        foreach (var (name, stage) in fights)
            Visit(film, name, stage, 2, _ => film.Wait(1));
    }

    /// <summary>
    /// The callback runs in the fight after the first take has ended, so it can make takes of its
    /// own; one inside another would share the same shots. A name used twice replaces the earlier
    /// strip.
    /// </summary>
    static void Visit(TransitionFilm film, string name, int stage, float seconds, Action<FightScene> then)
    {
        Settle(film);
        film.Take(name, () => StageEntry.Enter(stage, null, counts: false), () => TimedRun.Fight != null, seconds);
        then(TimedRun.Fight!);
        // Waits for CommonPanel and not MainPanel, because not every fight leads back to the
        // menu's main page.
        film.Take($"from-{name}", () => General.mg.gGameCtrl.ChangeToMainScene(false), () => Open(Wndid.CommonPanel));
        TrialCamp.Turn(CommonUI.MainPage); // a defence ends in the camp
    }

    /// <summary>Films all that may drop in a fight, and then something of each kind that its shop sells. Each fight sells other things.</summary>
    static void Finds(TransitionFilm film)
    {
        // With 0 seconds the drops come as soon as the fight is there, before the game has had
        // time to load more.
        Visit(film, "fight", Due, 0, fight => film.Take("drops", () => Drop(fight)));
        HashSet<int> kinds = [];
        while (kinds.Count < Enum.GetValues<ShopSkillType>().Length)
            Visit(
                film,
                "fight",
                Due,
                0,
                fight =>
                {
                    // The filter lets through just the first offer of a kind, so offers of kinds
                    // A, A and B give two takes, and later fights add only what is new. The loop
                    // ends when each kind was offered.
                    foreach (var offer in fight.GetShopGamingInfo().Select(info => info.GamingDataItem!).Where(offer => kinds.Add(offer.SkillType)))
                        film.Take(offer.skillId, () => ShopSkills.AddShopSkill(offer, fight.GetMainPlayerComp()), seconds: 1);
                }
            );
    }

    static void Drop(FightScene fight)
    {
        foreach (string pickup in PropMgr.PathsIn(fight.GetPassData()!))
            ResManager.Instance.LoadGameObject(pickup).Position = fight.GetMainPlayer().Position;
    }

    static void Windows(TransitionFilm film)
    {
        // The list is settled before the first window is shown, so Open leaves out what the menu
        // itself has open and not what a take left behind.
        foreach (
            string window in Screens.Built.Where(id => !Samples.InFight(id) && !CommonUI.Pages.Contains(id) && !Open(id) && id != Wndid.LogoPanel).ToList()
        )
        {
            Settle(film, .5f);
            film.Take(window, () => Samples.Show(window), seconds: 1);
            UIManager.Instance.CloseUI(window);
        }
    }

    /// <summary>Films each person in the first dialogue that has him.</summary>
    static void Talks(TransitionFilm film)
    {
        HashSet<string> met = [""];
        // Count calls met.Add for each person of the row, where Any would stop at the first new
        // one and leave the second to be filmed again. ToList settles the choice before the first
        // dialogue is shown.
        foreach (var dialogue in TemplateHelper.DialogueConfig.items.Where(row => row.person1.Concat(row.person2).Count(met.Add) > 0).ToList())
        {
            Settle(film, .5f);
            film.Take($"{dialogue.id}", () => UIManager.Instance.Show(Wndid.DialogueUI, $"{dialogue.id}"), seconds: 1);
            UIManager.Instance.CloseUI(Wndid.DialogueUI);
        }
    }
}
