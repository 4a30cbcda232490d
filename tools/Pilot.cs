using System.Globalization;
using Vornic;
using Vornic.Content;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Plays stages by itself, with the same input as a person, and prints a line for each.</summary>
public sealed class Pilot
{
    const string Usage = "pilot FIRST [LAST] [--plain] [--seed N] [--seeds COUNT] [--table FILE] [--window] [--pictures FOLDER]";
    const float Frame = 1 / 30f, LongestStage = 300, PicturePeriod = 12;

    readonly Host host;
    readonly Thumb thumb = new();
    readonly Finger finger = new();
    readonly string? pictures;
    readonly bool buys;
    float sincePicture;
    int picture;

    /// <summary>Plain: without upgrades. With several seeds each plays on a new profile; a table shows them with and without upgrades.</summary>
    public static int Run(string[] args)
    {
        var stages = args.TakeWhile(arg => !arg.StartsWith("--")).Select(int.Parse).ToArray();
        string? After(string option) => Array.IndexOf(args, option) is >= 0 and var at ? args.ElementAtOrDefault(at + 1) : null;
        if (stages.Length == 0) { Console.WriteLine(Usage); return 1; }

        int first = int.Parse(After("--seed") ?? "1"), count = int.Parse(After("--seeds") ?? "1");
        List<Flight> Play(bool buys) => [.. Enumerable.Range(first, count).SelectMany(seed => Fly(stages[0], stages[^1], seed, buys, args.Contains("--window"), After("--pictures")))];
        if (After("--table") is { } table)
        {
            FlightTable.Write(table, Play(buys: true), Play(buys: false));
            return 0;
        }
        return Play(!args.Contains("--plain")).Count(flight => flight.Won) == count * (stages[^1] - stages[0] + 1) && Guard.Faults == 0 ? 0 : 1;
    }

    /// <summary>Plays stages one after the other on a new profile.</summary>
    public static List<Flight> Fly(int first, int last, int seed, bool buys, bool window = false, string? pictures = null)
    {
        GameContent.Register();
        var folder = Directory.CreateTempSubdirectory("pilot");
        var flights = new List<Flight>();
        using (var host = new Host(new() { Window = window || pictures != null, Patient = pictures != null, Width = 540, Height = 960, Seed = seed, DataFolder = folder.FullName }))
        {
            var pilot = new Pilot(host, pictures, buys);
            Game.Start();
            pilot.StepUntil(() => General.mg?.gGameCtrl != null, 10);
            for (int stage = first; stage <= last; stage++) if (pilot.Play(stage) is { } flight) flights.Add(flight);
            if (Guard.Faults > 0) Console.WriteLine($"{Guard.Faults} faults, the last: {Guard.LastFault}");
        }
        folder.Delete(true);
        return flights;
    }

    Pilot(Host host, string? pictures, bool buys)
    {
        (this.host, this.pictures, this.buys) = (host, pictures, buys);
        if (pictures != null) Directory.CreateDirectory(pictures);
    }

    /// <summary>Enters a stage from the menu, plays it and comes back.</summary>
    Flight? Play(int stage)
    {
        // A new player finds himself in the first stage at once. The logo waits for models, which are made in real time.
        StepUntil(() =>
        {
            if (host.Options.Window && Open(Wndid.LogoPanel)) Thread.Sleep(10);
            return General.mg.CurScene is FightScene || Open(Wndid.MainPanel) && !Open(Wndid.LogoPanel);
        }, 120);
        if (InFight != stage)
        {
            bool mainLine = TemplateHelper.PassData.Get(stage)?.passType == (int)PassType.MainPass;
            if (mainLine) General.mg.gSystemMgr.m_PassMgr.SetCurPassId(stage);
            if (InFight != null || !Open(Wndid.MainPanel)) General.mg.gGameCtrl.ChangeToMainScene(false);
            else UIManager.Instance.Show(Wndid.MainPanel);
            if (!mainLine) General.mg.gGameCtrl.ChangeToFightScene(stage, 0);   // the menu offers it only when it is due
            else if (!StepUntil(() => { finger.Tap(); return InFight == stage; }, 20))
            {
                Console.WriteLine($"{stage} can't be entered from the menu");
                return null;
            }
        }
        var scene = (FightScene)General.mg.CurScene;

        var flight = new Flight(stage, Weapons.GetWeaponLevel(Weapons.GetCurMainWeapon()), scene.m_MainPlayerComp.m_WeaponMgr.m_FirstGun.GetBaseDamage());
        bool over = StepUntil(() =>
        {
            thumb.Steer(scene);
            finger.Tap();
            flight.Crowd = Math.Max(flight.Crowd, scene.m_WaveMgr.CurCreateMonsterCount);
            return scene.Ended;
        }, LongestStage);
        thumb.Rest();
        var data = scene.m_MainPlayerComp.m_PlayerData;
        flight.Won = over && FightResultManager.instance.m_FightState == FightResultManager.FightState.SUCCESS;
        (flight.Seconds, flight.Hearts, flight.MostHearts, flight.Revived) = (scene.m_CurTime, data.GetHp(), data.GetMaxHp(), data.GetReviveTimes() > 0);
        flight.Kills = scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum();
        string end = flight.Won ? "won" : $"{(over ? "lost" : "not over")} in {scene.m_TaskModeMgr.GetCurTaskMode()}";
        if (!StepUntil(() => { finger.Tap(); return Open(Wndid.MainPanel); }, 40))
        {
            Console.WriteLine($"{stage} doesn't lead back to the menu");
            FightResultManager.instance.SelectAwardAndChangeToMainScene(1);
        }
        flight.Gold = General.mg.gSystemMgr.m_AttrMgr.GetGold();
        Console.WriteLine($"{flight} {end}");
        if (buys) Spend();
        return flight;
    }

    static WeaponMgr Weapons => General.mg.gSystemMgr.m_WeaponMgr;

    /// <summary>Raises the gun in the arsenal as far as gold and chips go.</summary>
    static void Spend()
    {
        var gun = TemplateHelper.GetItemDataByName(Weapons.GetCurMainWeapon())!;
        while (GunRaise.StepPrice(gun) is { IsPayable: true } ? GunRaise.StepUp(gun) : GunRaise.PriceTo(gun, Weapons.GetWeaponLevel(gun.name) + 1) is { } price && StepPrice.Owned(price.itemId) >= price.num && GunRaise.LevelUp(gun)) { }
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
    Vector2 way, before;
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
        bool hurt = scene.m_MainPlayerComp.m_PlayerData.CheckCanAddHp();
        foreach (var prop in scene.m_PropMgr.GetProps()) if (prop.IsAlive() && prop.Get<GoldProp>() == null && (hurt || prop.Get<CureProp>() == null)) finds.Add(Flat(prop));
        lanes.Clear();
        foreach (var monster in monsters) if (monster.m_UsingSkill) AddLane(monster.Node.Position, monster.Node.Up, 8);
        Physics.InCircle(here, 9, 1 << Layers.Bullet, around);
        foreach (var shot in around) if (shot.Tag == GameConstVal.MonsterBulletTag) AddLane(shot.Node.Position, shot.Node.Right, 6);
        var lead = Lead(here, scene.m_CrystalCtrl.IsAlive());
        // Held up by something that the plan doesn't know, a person tries another way.
        bool stuck = lead != default && Vector2.Distance(here, before) < .1f;
        before = here;
        way = stuck ? ways[Chance.Looks.Range(0, 8)] : ways.MaxBy(w => lead != default ? Vector2.Dot(OnPlane(w), lead) : Worth(scene, here, w));
        foreach (var (key, direction) in keys) Input.PressKey(key, Vector2.Dot(way, direction) > .5f);
    }

    // With nobody near, around the corners to what lies about, or to the next monster. Those who gnaw at something else, or can't come, must be gone to.
    Vector2 Lead(Vector2 here, bool guards)
    {
        float near = guards || monsters.Count < 4 ? FireRange + .4f : 2 * FireRange;
        if (monsters.Exists(monster => Vector2.Distance(Flat(monster.Node), here) < near)) return default;
        var goals = finds.Count > 0 ? finds : monsters.ConvertAll(monster => Flat(monster.Node));
        if (goals.Count == 0) return default;
        var next = Ground.NextCorner(here, goals.MinBy(goal => Vector2.Distance(goal, here)));
        return next == here ? default : Vector2.Normalize(next - here);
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
        Vector2 step = OnPlane(screenWay) * scene.m_MainPlayerComp.GetSpeed(), there = Ground.Nearest(here);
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

    /// <summary>What is up on the screen lies to the right of the plane's y axis.</summary>
    static Vector2 OnPlane(Vector2 screenWay) => new(screenWay.X * .866f + screenWay.Y * .5f, screenWay.Y * .866f - screenWay.X * .5f);

    static Vector2 Guarded(CrystalCtrl group) => Flat((group.m_BaseCrystals.Find(crystal => !crystal.GetICrystalDestroyed()) ?? group.m_BaseCrystals[0]).Node);
    static Vector2 Flat(Node node) => new(node.Position.X, node.Position.Y);
}
