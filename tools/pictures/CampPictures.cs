/*
 * Offers the command "camp", which brings the camp into chosen states and saves pictures of them.
 * A table links each scene's name to the method that plays it; Run goes through the table and
 * gives each scene its own host, start and language. A scene sets up the profile first, then opens
 * the camp, lets game time pass and shoots, because the page has to come up with the prepared
 * state. Studio holds the host and the start of the file names, and its Wait and Shoot are the
 * means by which the scenes pass time and save pictures.
 */
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Draws the camp of the running game: its levels by day, by night and in ruins, and each activity close up.</summary>
static class CampPictures
{
    const float Frame = 1 / 30f;

    /// <summary>
    /// The names are also the words that the command accepts, and the order here is the order of
    /// drawing. The activities come from the enum without its first two values and its last, so a
    /// value added at either end shifts what is drawn.
    /// </summary>
    static readonly (string Name, Action<Studio> Take)[] scenes =
    [
        ("found", Found),
        .. Enumerable.Range(1, 3).Select(level => ($"level{level}", (Action<Studio>)(studio => Level(studio, level)))),
        .. Enum.GetValues<CampDropPoint>()[2..^1].Select(activity => ($"{activity}".ToLowerInvariant(), (Action<Studio>)(studio => CloseUp(studio, activity)))),
        ("taps", Taps),
        ("popups", Popups),
        ("defence", Defence),
    ];

    /// <summary>
    /// Path is a prefix and no file: with "level1" at its end, Shoot("day") writes level1_day.png.
    /// </summary>
    sealed record Studio(Host Host, string Path)
    {
        public void Wait(float seconds)
        {
            // Rounds up to whole frames: a wait of .05 makes two steps.
            for (; seconds > 0; seconds -= Frame)
                Host.Step(Frame);
        }

        public void Shoot(string name)
        {
            Preloader.EnterCamp().Wait();
            // This drawing moves the game by one frame and asks for the pictures of models that
            // are needed. The later ones take zero seconds, so the saved picture shows the same
            // moment with those models in it.
            Host.StepAndDraw(Frame);
            Thread.Sleep(500); // pictures of models are made in the background
            Host.StepAndDraw(0);
            Host.StepAndDraw(0, $"{Path}_{name}.png");
            Console.WriteLine($"{Path}_{name}.png: {Host.DrawCallCount} draw calls");
        }
    }

    [Tool]
    static Command Offer()
    {
        var folder = new Argument<string>("folder");
        string[] all = [.. scenes.Select(scene => scene.Name)];
        var names = CommandLine.Words("names", $"Some of {string.Join(", ", all)}.", all);
        var language = new Option<string>("--language") { DefaultValueFactory = _ => "en" };
        language.AcceptOnlyFromAmong([.. TemplateHelper.Languages.Keys]);
        var size = CommandLine.Size(540, 960);
        var command = new Command("camp", "Draws the camp at its levels and its activities close up.") { folder, names, language, size };
        command.SetAction(said => Run(said.GetRequiredValue(folder), said.GetValue(names) ?? [], said.GetRequiredValue(language), said.GetValue(size)));
        return command;
    }

    static void Run(string folder, string[] names, string language, (int Width, int Height) size)
    {
        Directory.CreateDirectory(folder);
        // Scenes run in the order of the table, whatever the order of the words; no words mean all
        // scenes.
        foreach (var (name, take) in scenes.Where(scene => names.Length == 0 || names.Contains(scene.Name)))
        {
            using var host = PictureHost.Open(size.Width, size.Height);
            Screens.Begin(host);
            // Set after Begin, since it belongs to the running profile, and before the event,
            // whose listeners would otherwise find the old language.
            SystemMgr.Current.m_MiscMgr.Language = language;
            Events.Language.Send();
            take(new(host, Path.Combine(folder, name)));
        }
    }

    static void Found(Studio studio)
    {
        TrialCamp.People(1);
        TrialCamp.SkipTo(night: false);
        TrialCamp.Open();
        studio.Wait(2);
        studio.Shoot("welcome");
        // The greeting covers the camp, so it is closed before the picture of the day.
        UIManager.Instance.CloseUI(Wndid.DialogueUI);
        studio.Shoot("day");
        // Needs the open camp page, as the effects are played on it at each building site. The
        // picture is taken 2.8 seconds into them.
        foreach (var site in SystemMgr.Current.m_CampGuidMgr.GetBuidPoss())
            CampsiteUI.Shown!.PlayEffect(EffectConfig.Build_1, site);
        studio.Wait(2.8f);
        studio.Shoot("building");
    }

    static void Level(Studio studio, int level)
    {
        TrialCamp.Grown(level);
        foreach (string hour in (string[])["day", "night", "wrecked"])
        {
            // Leaves the camp before the hour and the state change, so that Open below shows the
            // camp in its new state. The three hours share one camp, grown once above.
            TrialCamp.Turn(CommonUI.MainPage);
            TrialCamp.SkipTo(hour == "night");
            if (hour == "night")
                TrialCamp.Scatter(20);
            // Must come before Open, so that the page finds the buildings already down.
            if (hour == "wrecked")
                Wreck();
            TrialCamp.Open();
            studio.Wait(hour == "wrecked" ? 200 : 22);
            studio.Shoot(hour);
        }

        static void Wreck()
        {
            var life = SystemMgr.Current.m_CampNpcBhvrMgr;
            life.SetCampBuildActive(0);
            life.m_Data.BonFireOkTime = life.m_Data.MovieOkTime = life.m_Data.SliderOkTime = life.m_Data.CookOkTime = 1;
        }
    }

    static void CloseUp(Studio studio, CampDropPoint activity)
    {
        TrialCamp.Grown(3, more: 12);
        // The brackets matter: without them the pattern would mean "not Warm, or Slider". Those
        // two are drawn by day, the other activities by night.
        TrialCamp.SkipTo(night: activity is not (CampDropPoint.Warm or CampDropPoint.Slider));
        // Limits the camp to this activity before it opens, so that the eye found next can become
        // active.
        TrialCamp.Only(activity);
        var eye = TrialCamp.EyeOf(TrialCamp.Open(), activity);
        // Waits up to about a minute of game time for the activity to begin, then clicks in any
        // case.
        for (int i = 0; i < 600 && !eye.Node.Active; i++)
            studio.Wait(.1f);
        eye.Click();
        // These are gaps, not times. The slider is shown about 3, 5, 7, 9, 10, 11, 12, 14 and 16
        // seconds after the click, any other activity after 18 and 27.
        float[] waits = activity == CampDropPoint.Slider ? [3, 2, 2, 2, 1, 1, 1, 2, 2] : [18, 9];
        foreach (var (i, seconds) in waits.Index())
        {
            studio.Wait(seconds);
            studio.Shoot($"{i}");
        }
    }

    /// <summary>Draws each level under attack, the rescue squad from its jump until it leaves, and the windows after a won and a lost defence.</summary>
    static void Defence(Studio studio)
    {
        foreach (var (level, place) in ((int, int)[])[(1, 16), (2, 28), (3, 36)])
        {
            // Weapons and people are matched to the stage before the fight begins.
            Outfit.Give(new(place));
            TrialCamp.Muster(new(place));
            TrialCamp.SkipTo(night: level == 2);
            UIManager.Instance.ClossAllUI(false);
            General.mg.gGameCtrl.ChangeToFightScene(level == 1 ? ConfirmCampFightUI.FirstDefence : ConfirmCampFightUI.FullDefence, 0);
            // The player is read from the current scene next, so the change to the fight needs
            // time to happen first.
            studio.Wait(1);
            General.mg.CurScene.GetMainPlayerComp()!.m_PlayerData.SetProtectTime(1e6f);
            studio.Wait(5);
            studio.Shoot($"{level}");
            ResManager.Instance.LoadGameObject(CampRescueCtrl.Path).Get<CampRescueCtrl>()!.Init(level + 1);
            // The squad's models are prepared before time goes on, so that the first picture of
            // the jump has them.
            Models.Prepare(CampRescueCtrl.Paths(level + 1).Select(path => Templates.Find(path)!)).Wait();
            // The gaps add up to about .6, 1, 2, 3.8 and 9.3 seconds after the squad is loaded.
            foreach (var (i, seconds) in ((float[])[.6f, .4f, 1, 1.8f, 5.5f]).Index())
            {
                studio.Wait(seconds);
                studio.Shoot($"{level}_squad{i}");
            }
            var fight = (FightScene)General.mg.CurScene;
            // Only the third level is lost, by giving every generator its full health as damage;
            // the first two are won.
            if (level == 3)
                fight.m_CrystalCtrl!.m_BaseCrystals.ForEach(generator => generator.AddDamage(generator.MaxHp));
            else
                fight.GameWin();
            studio.Wait(9);
            studio.Shoot($"{level}_end");
            UIManager.Instance.GetTopUi()!.TouchClose();
            studio.Wait(4);
            studio.Shoot($"{level}_award");
            // Choosing the award leads back to the main scene, from which the next level starts.
            FightResultManager.instance.SelectAwardAndChangeToMainScene(1);
            studio.Wait(2);
        }
    }

    /// <summary>Draws the windows that open over the camp.</summary>
    static void Popups(Studio studio)
    {
        var (life, windows) = (SystemMgr.Current.m_CampNpcBhvrMgr, UIManager.Instance);
        TrialCamp.Grown(2);
        TrialCamp.SkipTo(night: true);
        // The hearts are there before the first window opens, as the repair and the buffs below
        // are paid for in this visit.
        DevCommands.Grant(SpecialItemIdConstVal.RED_HEART, 45);
        // Takes the buildings down, so that the repair button pressed below has a use.
        life.SetCampBuildActive(0);
        TrialCamp.Open();
        studio.Wait(2);
        Press("bill", "m_RepairBuildIconBtn");
        Press("rebuilding", "m_RewardBtn", 1.5f);
        studio.Wait(2);
        Press(null, "m_Buff");
        Press("crowd", NpcMgr.CrowdBuff);
        Press("closed", "buff_critIgnition");
        Press(null, "buff_Beheading");
        Press("learnt", "Button");
        windows.CloseUI(Wndid.CampBUFF);
        // These two calls start the fireworks directly, without the windows a player would go
        // through.
        life.BuyCherrySucess();
        life.LightFireworks();
        studio.Wait(2.6f);
        studio.Shoot("fireworks");
        CampDialogue.Play(TemplateHelper.CampStepConfig.Get(CampNpcBehaviorMgr.ShelterStep)!.dialogue[0]);
        studio.Wait(.6f);
        Press("talk", "BgBtn");

        void Press(string? picture, string button, float seconds = .4f)
        {
            // Takes the last button of that name, which matters for common names like "Button"
            // when several windows are open. If there is none, Last throws.
            windows.m_RootNodeTsf.GetAll<Button>().Last(shown => shown.Node.Name == button).Click();
            studio.Wait(seconds);
            if (picture != null)
                studio.Shoot(picture);
        }
    }

    static void Taps(Studio studio)
    {
        TrialCamp.Grown(2);
        TrialCamp.SkipTo(night: false);
        TrialCamp.Only(CampDropPoint.None);
        TrialCamp.Scatter(40);
        var roster = SystemMgr.Current.m_NpcMgr;
        // At least two quests must be ongoing here: one is set back to unreceived, and the tap for
        // the picture "task" needs a person whose task is still ongoing.
        roster.NpcQuestList.FindLast(entry => entry.state == NpcState.OnGoing)!.state = NpcState.UnReceived;
        roster.NpcQuestList.Select(entry => roster.GetRedHeartByIndex(entry.lockWorkerIndex)).First(slot => slot != null)!.dropDiamondNum = 5;
        // Called for its reset only; the returned value is dropped.
        SystemMgr.Current.m_MiscMgr.GetAndResetHasOpenCampState();
        roster.FirstEnterFresh();
        roster.m_Data.GuardGetRewardTime -= 3_600_000;
        var people = TrialCamp.Open().Bodies;
        studio.Wait(2.2f);
        // Chooses the three idle people nearest to the origin, so that their words come close
        // together in the picture. Fewer than three are no problem.
        foreach (var body in people.Where(body => body.GetTaskState() == NpcState.None).OrderBy(body => body.Node.Position.Length()).Take(3))
            body.RespondClick();
        studio.Wait(.6f);
        studio.Shoot("words");
        people.First(body => body.GetTaskState() == NpcState.OnGoing).RespondClick();
        studio.Wait(3);
        studio.Shoot("task");
    }
}
