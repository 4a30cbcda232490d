using System.Globalization;
using Vornic.Content;
using Vornic.Weapon;

namespace Vornic.Tools;

/// <summary>Puts monsters into a real fight and takes pictures at the given seconds: <c>film FOLDER KIND COUNT SECOND… [weapon_rpg:5]</c>, with a gun and its step.</summary>
static class FightPictures
{
    const float Frame = 1 / 30f;

    public static int Run(string[] args)
    {
        string[]? gun = args.FirstOrDefault(arg => arg.StartsWith("weapon_"))?.Split(':');
        args = [.. args.Where(arg => !arg.StartsWith("weapon_"))];
        if (args.Length < 4) { Console.WriteLine("film FOLDER KIND COUNT SECOND…"); return 1; }
        var (folder, kind, count) = (args[0], int.Parse(args[1]), int.Parse(args[2]));
        Directory.CreateDirectory(folder);
        GameContent.Register();
        using var host = new Host(new() { Window = true, Patient = true, Width = 540, Height = 960, Seed = 1, DataFolder = Directory.CreateTempSubdirectory("film").FullName });
        Game.Start();
        while (General.mg?.CurScene is not FightScene) host.Step(Frame);   // a new player begins in the first stage
        for (int i = 0; i < 5; i++) host.Step(Frame);
        var scene = (FightScene)General.mg.CurScene;
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTimeWithEffect(1e6f);
        if (gun != null)
        {
            int step = int.Parse(gun.ElementAtOrDefault(1) ?? "0");
            scene.m_MainPlayerComp.m_WeaponMgr.ChangeWeapon(gun[0] + (step >= MainGun.SuperQuality ? "_s" : ""), 1e6f, 1);
            scene.m_MainPlayerComp.m_WeaponMgr.m_FirstGun.SetQuality(step);
        }
        var hero = scene.m_MainPlayer.Position;
        for (int i = 0; i < count; i++) scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(kind, hero + new Vector3(i % 5 - 2, 5 + i / 5, 0));
        Models.Prepare(General.gameRoot).Wait();

        double start = Time.Total;
        foreach (string moment in args[3..])
        {
            double at = start + double.Parse(moment, CultureInfo.InvariantCulture);
            while (Time.Total < at - 4 * Frame) host.Step(Frame);
            while (Time.Total < at) host.Draw(Frame);
            host.Draw(Frame, Path.Combine(folder, $"{gun?[0] ?? $"{kind}"}_{moment}.png"));
        }
        if (Guard.Faults > 0) Console.WriteLine($"{Guard.Faults} faults, the last: {Guard.LastFault}");
        return Guard.Faults == 0 ? 0 : 1;
    }
}
