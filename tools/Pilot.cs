using System.Globalization;
using Vornic;
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Plays stages by itself, with the same input as a person, and prints a line for each.</summary>
sealed class Pilot
{
    const float Frame = 1 / 30f, LongestStage = 600, TapPeriod = .4f, PicturePeriod = 5;

    readonly Host host;
    readonly Thumb thumb = new();
    readonly string? pictures;
    float sinceTap, sincePicture;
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
        if (General.mg!.gSystemMgr.m_MiscMgr.CurSkin == 0) General.mg.gSystemMgr.AfterInit(false);   // no logo has done it
        for (int stage = stages[0]; stage <= stages[^1]; stage++) allWon &= pilot.Play(stage);
        if (Guard.Faults > 0) Console.WriteLine($"{Guard.Faults} faults, the last: {Guard.LastFault}");
        return allWon && Guard.Faults == 0 ? 0 : 1;
    }

    Pilot(Host host, string? pictures)
    {
        (this.host, this.pictures) = (host, pictures);
        if (pictures != null) Directory.CreateDirectory(pictures);
    }

    bool Play(int stage)
    {
        General.mg.gGameCtrl.ChangeToFightScene(stage, 0);
        if (General.mg.CurScene is not FightScene scene) { Console.WriteLine($"{stage} can't be entered"); return false; }
        bool over = StepUntil(() => { thumb.Steer(scene); Tap(); return scene.Ended; }, LongestStage);
        thumb.Rest();
        bool won = over && FightResultManager.instance.m_FightState == FightResultManager.Won;
        var data = scene.m_MainPlayerComp.m_PlayerData;
        int level = General.mg.gSystemMgr.m_AttrMgr.GetLevel();
        int kills = scene.m_WaveMgr.m_KillMonsterInfo.Values.Sum();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{stage} {(won ? "won" : over ? "lost" : "not over after")} {scene.m_CurTime:0} s health {data.GetHp()}/{data.GetMaxHp()} level {level}, {kills} kills"));
        StepUntil(() => { Tap(); return false; }, 4);
        General.mg.gGameCtrl.ChangeToMainScene(false);
        StepUntil(() => false, .5f);
        return won;
    }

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
        if (!host.Options.Window) { host.Step(Frame); return; }
        sincePicture += Frame;
        bool take = pictures != null && sincePicture >= PicturePeriod;
        if (take) sincePicture = 0;
        host.Draw(Frame, take ? Path.Combine(pictures!, $"{picture++:000}.png") : null);
    }

    /// <summary>Reads on in dialogues.</summary>
    void Tap()
    {
        sinceTap += Frame;
        if (sinceTap < TapPeriod || UIManager.Instance.GetOpenPanelCompent<DialogueUI>(Wndid.DialogueUI) == null) return;
        sinceTap = 0;
        Input.PutFinger(1, new(Screen.Width / 2, Screen.Height / 2));
        Input.LiftFinger(1);
    }
}

/// <summary>Moves the hero with the keys: away from what comes near, around the crowd, to what lies about and where the objective is.</summary>
sealed class Thumb
{
    const float Ahead = 1.6f, Danger = 4.5f, ThinkPeriod = .1f;
    static readonly (Key, Vector2)[] keys = [(Key.W, new(0, 1)), (Key.S, new(0, -1)), (Key.A, new(-1, 0)), (Key.D, new(1, 0))];
    static readonly Vector2[] ways = [.. Enumerable.Range(0, 8).Select(i => new Vector2(MathF.Sin(i * MathF.PI / 4), MathF.Cos(i * MathF.PI / 4))), default];

    readonly List<Monster> monsters = [];
    Vector2 way;
    float sinceThought = ThinkPeriod;

    public void Steer(FightScene scene)
    {
        sinceThought += Time.Delta;
        if (sinceThought < ThinkPeriod || BaseScene.TimeScale == 0) return;
        sinceThought = 0;
        Vector2 here = Flat(scene.m_MainPlayer);
        scene.m_WaveMgr.GetMonsters(monsters);
        way = ways.MaxBy(w => Worth(scene, here, w));
        foreach (var (key, direction) in keys) Input.PressKey(key, Vector2.Dot(way, direction) > .5f);
    }

    public void Rest() { foreach (var (key, _) in keys) Input.PressKey(key, false); }

    float Worth(FightScene scene, Vector2 here, Vector2 screenWay)
    {
        // What is up on the screen lies to the right of the plane's y axis.
        Vector2 step = new(screenWay.X * .866f + screenWay.Y * .5f, screenWay.Y * .866f - screenWay.X * .5f), there = here + step * Ahead;
        if (step != default && !(Ground.IsWalkable(there) && Ground.Clear(here, there))) return -1000;
        float worth = Vector2.Dot(screenWay, way) * .25f;
        float nearest = float.MaxValue;
        foreach (var monster in monsters)
        {
            float distance = Vector2.Distance(Flat(monster.Node), there);
            nearest = MathF.Min(nearest, distance);
            if (distance < Danger) worth -= (Danger - distance) * (Danger - distance) * (monster.m_IsNormalMonster ? 1 : 2);
        }
        // Room to run on.
        for (int i = 0; i < 8; i++) if (Ground.Clear(there, there + ways[i] * 4)) worth += .4f;
        var goal = Goal(scene);
        if (goal != null) worth -= .12f * Vector2.Distance(there, goal.Value);
        else if (nearest is > 6 and < float.MaxValue) worth -= .3f * nearest;
        return worth;
    }

    static Vector2? Goal(FightScene scene) => scene.m_CrystalCtrl.IsAlive() ? Flat(scene.m_CrystalCtrl.Node.Children[0]) : null;

    static Vector2 Flat(Node node) => new(node.Position.X, node.Position.Y);
}
