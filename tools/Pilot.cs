using System.Globalization;
using Vornic;
using Vornic.Content;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Plays stages by itself, with the same input as a person, and prints a line for each.</summary>
sealed class Pilot
{
    const float Frame = 1 / 30f, LongestStage = 600, PicturePeriod = 12;

    readonly Host host;
    readonly Thumb thumb = new();
    readonly Finger finger = new();
    readonly string? pictures;
    float sincePicture;
    int picture;

    /// <summary><c>pilot FIRST [LAST] [--window] [--pictures FOLDER] [--seed N]</c></summary>
    public static int Run(string[] args)
    {
        var stages = args.TakeWhile(arg => !arg.StartsWith("--")).Select(int.Parse).ToArray();
        string? After(string option) => Array.IndexOf(args, option) is >= 0 and var at ? args.ElementAtOrDefault(at + 1) : null;
        if (stages.Length == 0) { Console.WriteLine("pilot FIRST [LAST] [--window] [--pictures FOLDER] [--seed N]"); return 1; }

        GameContent.Register();
        using var host = new Host(new()
        {
            Window = args.Contains("--window") || args.Contains("--pictures"),
            Width = 540, Height = 960,
            Seed = After("--seed") is { } seed ? int.Parse(seed) : 1,
            DataFolder = Directory.CreateTempSubdirectory("pilot").FullName,
        });
        var pilot = new Pilot(host, After("--pictures"));
        bool allWon = true;
        Game.Start();
        pilot.StepUntil(() => General.mg?.gGameCtrl != null, 10);
        // The first models are made while the logo is shown, and that takes its time on the wall clock.
        for (int wait = 0; wait < 6000 && Open(Wndid.LogoPanel); wait++) { host.Step(Frame); Thread.Sleep(host.Options.Window ? 20 : 0); }
        for (int stage = stages[0]; stage <= stages[^1]; stage++) allWon &= pilot.Play(stage);
        if (Guard.Faults > 0) Console.WriteLine($"{Guard.Faults} faults, the last: {Guard.LastFault}");
        return allWon && Guard.Faults == 0 ? 0 : 1;
    }

    Pilot(Host host, string? pictures)
    {
        (this.host, this.pictures) = (host, pictures);
        if (pictures != null) Directory.CreateDirectory(pictures);
    }

    /// <summary>Enters a stage from the menu, plays it and comes back.</summary>
    bool Play(int stage)
    {
        // A new player finds himself in the first stage at once. The logo waits for models that are made beside the frames.
        StepUntil(() =>
        {
            if (Open(Wndid.LogoPanel)) Thread.Sleep(10);
            return General.mg.CurScene is FightScene || Open(Wndid.MainPanel) && !Open(Wndid.LogoPanel);
        }, 120);
        if (InFight != stage)
        {
            bool mainLine = TemplateHelper.PassData.Get(stage)?.passType == (int)PassType.MainPass;
            if (mainLine) General.mg.gSystemMgr.m_PassMgr.SetCurPassId(stage);
            if (InFight != null || !Open(Wndid.MainPanel)) General.mg.gGameCtrl.ChangeToMainScene(false);
            else UIManager.Instance.Show(Wndid.MainPanel);
            if (!mainLine) General.mg.gGameCtrl.ChangeToFightScene(stage, 0);   // the menu offers it when it is due
            else if (!StepUntil(() => { finger.Tap(); return InFight == stage; }, 20))
            {
                Console.WriteLine($"{stage} can't be entered from the menu");
                General.mg.gGameCtrl.ChangeToFightScene(stage, 0);
            }
        }
        if (General.mg.CurScene is not FightScene scene) { Console.WriteLine($"{stage} can't be entered"); return false; }

        int crowd = 0;
        bool over = StepUntil(() =>
        {
            thumb.Steer(scene);
            finger.Tap();
            crowd = Math.Max(crowd, scene.m_WaveMgr.CurCreateMonsterCount);
            return scene.Ended;
        }, LongestStage);
        thumb.Rest();
        bool won = over && FightResultManager.instance.m_FightState == FightResultManager.FightState.SUCCESS;
        var data = scene.m_MainPlayerComp.m_PlayerData;
        string result = string.Create(CultureInfo.InvariantCulture, $"{stage} {(won ? "won" : over ? "lost" : "not over after")} {scene.m_CurTime:0} s health {data.GetHp()}/{data.GetMaxHp()}{(data.GetReviveTimes() > 0 ? " revived" : "")}");
        int kills = scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum();
        if (!StepUntil(() => { finger.Tap(); return Open(Wndid.MainPanel); }, 40))
        {
            Console.WriteLine($"{stage} doesn't lead back to the menu");
            FightResultManager.instance.SelectAwardAndChangeToMainScene(1);
        }
        Spend();
        Console.WriteLine($"{result} level {General.mg.gSystemMgr.m_AttrMgr.GetLevel()} gun {General.mg.gSystemMgr.m_WeaponMgr.GetWeaponLevel(General.mg.gSystemMgr.m_WeaponMgr.GetCurMainWeapon())}, {kills} kills, {crowd} at once");
        return won;
    }

    /// <summary>Buys what the gold is enough for: gun levels, and skills while they are cheaper.</summary>
    static void Spend()
    {
        var (guns, skills, items) = (General.mg.gSystemMgr.m_WeaponMgr, General.mg.gSystemMgr.m_SkillMgr, GameItemFactory.GetInstance());
        string gun = guns.GetCurMainWeapon();
        while (true)
        {
            var levels = TemplateHelper.GunDataConfig.Get(guns.GetWeaponLevel(gun));
            double[]? price = guns.CanLevelUp(gun) == 0 && levels != null ? ReflectionUtil.GetValueByProperty<Guns_dataItem, double[]>(gun + "_cost", levels) : null;
            var skill = skills.GetSkillUpdateItem();
            var open = TemplateHelper.SkillData.items.Where(row => skills.CanLevelUp(row, ignoreHp: false)).ToArray();
            if (skill != null && open.Length > 0 && !(price?[1] < skill.num) && items.ReduceItem(skill))
            {
                skills.SetTimes();
                skills.LevelUp(open[Chance.Range(0, open.Length)].id);
                skills.ResetHpLevel(skills.GetSkillLevel(GameConstVal.SExHp));
            }
            else if (price is [var item, var amount] && items.ReduceItem(new ItemDTO((int)item, amount, BehaviorTypeConstVal.OPT_SKILL_UPDATE))) guns.LevelUp(gun);
            else return;
        }
    }

    static int? InFight => General.mg.CurScene is FightScene { Ended: false } scene ? scene.GetPassData().id : null;
    static bool Open(string window) => UIManager.Instance.CheckPanelExit(window);

    bool StepUntil(Func<bool> done, float seconds)
    {
        for (double end = Time.Total + seconds; Time.Total < end;)
        {
            Advance();
            if (done()) return true;
        }
        return false;
    }

    void Advance()
    {
        sincePicture += Frame;
        // Drawing takes long without a graphics card: only what is kept is drawn, and a little before it.
        if (!host.Options.Window || pictures != null && sincePicture < PicturePeriod - 3 * Frame) { host.Step(Frame); return; }
        bool take = pictures != null && sincePicture >= PicturePeriod;
        if (take) sincePicture = 0;
        host.Draw(Frame, take ? Path.Combine(pictures!, $"{picture++:000}.png") : null);
    }
}

/// <summary>Taps what leads on: reads dialogues, starts the stage, takes the award, closes what pops up.</summary>
sealed class Finger
{
    const float Period = .4f;
    static readonly string[] wanted = ["Btnstart", "Btnstartbranch", "BgBtn", "ADBtn", "Confirm", "Btn1", "BtnC", "Btn2", "Close", "CloseBtn"];
    static readonly string[] left = [Wndid.FightPanel, Wndid.CommonPanel, Wndid.RewardEffectUi];

    readonly List<Node> under = [];
    float since;

    public void Tap()
    {
        since += Time.Delta;
        if (since < Period) return;
        since = 0;
        // What interrupts is watched to its end.
        if (General.gameRoot.GetBelow<AdCard>() is { } card)
        {
            if (card.Done.Active) Press(card.Close);
            return;
        }
        var buttons = General.gameRoot.Find("UIRoot")!.GetAll<Button>();
        buttons.RemoveAll(button => button.Node.GetAbove<BaseUi>() is not { } window || left.Contains(window.m_UiName));
        foreach (string name in wanted)
            if (buttons.Find(button => button.Node.Name.EndsWith(name) && CanBeTapped(button)) is { } found)
            {
                Press(found);
                return;
            }
        if (UIManager.Instance.GetTopUi() is not { m_UiInfo.TouchEmptyClose: true }) return;
        Press(new Vector2(Screen.Width / 2, Screen.Height * .1f));
    }

    static void Press(Button button) => Press(Widgets.MiddleOnScreen(button.Node));

    static void Press(Vector2 place)
    {
        Input.PutFinger(1, place);
        Input.LiftFinger(1);
    }

    bool CanBeTapped(Button button)
    {
        Widgets.Under(Widgets.MiddleOnScreen(button.Node), under);
        return under.Count > 0 && under[0].GetAbove<Button>() == button;
    }
}

/// <summary>Moves the hero with the keys: where there is room to run on, past the crowd, to what lies about and what has to be guarded.</summary>
sealed class Thumb
{
    const float ThinkPeriod = .1f, Danger = 3.6f, FireRange = 4.4f;
    // Looked at ahead, in seconds, with how much each counts.
    static readonly (float Seconds, float Weight)[] ahead = [(.25f, 1), (.6f, .8f), (1.1f, .5f), (1.8f, .3f)];
    static readonly (Key, Vector2)[] keys = [(Key.W, new(0, 1)), (Key.S, new(0, -1)), (Key.A, new(-1, 0)), (Key.D, new(1, 0))];
    static readonly Vector2[] ways = [.. Enumerable.Range(0, 8).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 4), MathF.Cos(i * MathF.PI / 4))), default];

    readonly List<Monster> monsters = [];
    readonly List<Vector2> finds = [];
    // Where something is about to rush or fly along.
    readonly List<(Vector2 From, Vector2 To)> lanes = [];
    readonly List<Collider> around = [];
    Vector2 way;
    float sinceThought = ThinkPeriod;

    public void Steer(FightScene scene)
    {
        sinceThought += Time.Delta;
        if (sinceThought < ThinkPeriod || BaseScene.TimeScale == 0) return;
        sinceThought = 0;
        var here = Flat(scene.m_MainPlayer);
        scene.m_WaveMgr.GetMonsters(monsters);
        monsters.RemoveAll(monster => monster.m_InDeath);
        finds.Clear();
        foreach (var prop in scene.m_PropMgr.GetProps()) if (prop.IsAlive() && prop.Get<GoldProp>() == null && Vector2.Distance(Flat(prop), here) < 9) finds.Add(Flat(prop));
        lanes.Clear();
        foreach (var monster in monsters) if (monster.m_UsingSkill) AddLane(monster.Node.Position, monster.Node.Up, 8);
        Physics.InCircle(here, 9, 1 << Layers.Bullet, around);
        foreach (var shot in around) if (shot.Tag == GameConstVal.MonsterBulletTag) AddLane(shot.Node.Position, shot.Node.Right, 6);
        way = ways.MaxBy(w => Worth(scene, here, w));
        foreach (var (key, direction) in keys) Input.PressKey(key, Vector2.Dot(way, direction) > .5f);
    }

    void AddLane(Vector3 from, Vector3 way, float length) => lanes.Add((new(from.X, from.Y), new Vector2(from.X, from.Y) + new Vector2(way.X, way.Y) * length));

    static float Distance(Vector2 place, (Vector2 From, Vector2 To) lane)
    {
        var along = lane.To - lane.From;
        return Vector2.Distance(place, lane.From + along * Math.Clamp(Vector2.Dot(place - lane.From, along) / along.LengthSquared(), 0, 1));
    }

    public void Rest() { foreach (var (key, _) in keys) Input.PressKey(key, false); }

    float Worth(FightScene scene, Vector2 here, Vector2 screenWay)
    {
        // What is up on the screen lies to the right of the plane's y axis.
        Vector2 step = new Vector2(screenWay.X * .866f + screenWay.Y * .5f, screenWay.Y * .866f - screenWay.X * .5f) * scene.m_MainPlayerComp.GetSpeed(), there = here;
        float worth = Vector2.Dot(screenWay, way) * .15f, nearest = float.MaxValue;
        bool free = true;
        foreach (var (seconds, weight) in ahead)
        {
            var next = here + step * seconds;
            free = free && Ground.IsWalkable(next) && Ground.Clear(there, next);
            if (free) there = next; else worth -= 2 * weight;
            // The nearest is what bites; the rest only says on which side the crowd is.
            float tightest = float.MaxValue, crowd = 0;
            foreach (var monster in monsters)
            {
                var at = Flat(monster.Node);
                float distance = Vector2.Distance(at, there);
                nearest = MathF.Min(nearest, distance);
                var toward = Vector2.Dot(monster.Node.Get<Body>()!.Velocity, Vector2.Normalize(there - at + new Vector2(1e-4f)));
                float gap = distance - MathF.Max(0, toward) * seconds * .8f - (monster.m_IsNormalMonster ? 0 : .8f);
                tightest = MathF.Min(tightest, gap);
                crowd += MathF.Max(0, Danger - gap);
            }
            if (tightest < Danger) worth -= weight * ((Danger - tightest) * (Danger - tightest) + MathF.Min(crowd, 8) * .5f);
        }
        foreach (var lane in lanes) worth -= 5 * MathF.Max(0, 1.6f - Distance(here + step * .3f, lane));
        for (int i = 0; i < 8; i++) if (Ground.Clear(there, there + ways[i] * 5)) worth += .25f;
        foreach (var find in finds) worth += 1.5f / (1 + Vector2.Distance(find, there));
        // Who goes for what he guards doesn't come to him.
        bool guards = scene.m_CrystalCtrl.IsAlive();
        if (guards) worth -= .5f * MathF.Max(0, Vector2.Distance(there, Guarded(scene.m_CrystalCtrl!)) - 5);
        if (nearest is > FireRange and < float.MaxValue) worth -= (guards ? 2 : .3f) * (nearest - FireRange);
        return worth;
    }

    static Vector2 Guarded(CrystalCtrl group) => Flat((group.m_BaseCrystals.Find(crystal => !crystal.GetICrystalDestroyed()) ?? group.m_BaseCrystals[0]).Node);
    static Vector2 Flat(Node node) => new(node.Position.X, node.Position.Y);
}
