/*
 * Offers the command "film", which puts monsters of one kind before the hero in a running fight
 * and saves a picture at each given second. Run starts the game, arms the hero, sets the health
 * factor, creates the monsters and prepares the models, and only then starts counting the seconds.
 * Arms holds the optional equipment and hands it to the hero. The exit code is 1 if the game
 * counted any exception.
 */
using Vornic.Weapon;

namespace Vornic.Tools;

/// <summary>Puts monsters into a real fight and takes pictures at the given seconds.</summary>
static class FightPictures
{
    const float Frame = 1 / 30f;

    /// <summary>
    /// A null name leaves that piece of equipment as it is in the game. Step has an effect only
    /// together with a gun.
    /// </summary>
    sealed record Arms(string? Gun, int Step, string? Second, string? Turret, string? Pet)
    {
        public void Give(Player hero)
        {
            if (Gun != null)
            {
                // From the super quality on, the gun is a different template with "_s" at its end.
                // The quality is set afterwards, as it has to reach the new gun.
                hero.ChangeWeapon(Gun + (Step >= MainGun.SuperQuality ? "_s" : ""), 1e6f, 1);
                hero.m_WeaponMgr.m_FirstGun.SetQuality(Step);
            }
            if (Second != null)
                hero.ChangeThirdWeapon(Second, 1e6f, 1);
            if (Pet != null)
                hero.ChangePet(Pet, 1e6f, 1);
            // Ends the method, so equipment added below this line would be skipped whenever there
            // is no turret.
            if (Turret == null)
                return;
            var turret = ResManager.Instance.LoadGameObject(S_FireTurret.Folder + Turret, General.bulletLayer);
            turret.Position = hero.Node.Position + new Vector3(1.5f, 1, 0);
            turret.Get<S_FireTurret>()!.StartBorn(6);
        }
    }

    [Tool]
    static Command Offer()
    {
        var folder = new Argument<string>("folder");
        var kind = new Argument<int>("kind") { Description = "A row of Monster.csv." };
        kind.AcceptOnlyMonsters();
        var count = new Argument<int>("count");
        var seconds = new Argument<double[]>("seconds") { Description = "When to take pictures.", Arity = ArgumentArity.OneOrMore };
        var gun = new Option<string>("--gun") { Description = "For example weapon_rpg." };
        var step = new Option<int>("--step") { Description = "The gun's step; 5 is its super form." };
        var second = new Option<string>("--second") { Description = "A second weapon, for example weapon_traps, or weapon_traps_1 for its raised form." };
        var turret = new Option<string>("--turret") { Description = "A turret that wakes beside the hero, for example S_BoomTurret." };
        var pet = new Option<string>("--pet") { Description = "For example Ninja." };
        gun.AcceptOnlyTemplates("Prefabs/Weapon/");
        second.AcceptOnlyTemplates("Prefabs/Weapon/");
        turret.AcceptOnlyTemplates(S_FireTurret.Folder);
        pet.AcceptOnlyTemplates(FightPetMgr.PathOf(""));
        var health = new Option<double>("--health") { Description = "Multiplies that of the ordinary monsters.", DefaultValueFactory = _ => 1 };
        var command = new Command("film", "Puts monsters into a real fight and takes pictures.")
        {
            folder,
            kind,
            count,
            seconds,
            gun,
            step,
            second,
            turret,
            pet,
            health,
        };
        command.SetAction(said =>
            Run(
                said.GetRequiredValue(folder),
                said.GetValue(kind),
                said.GetValue(count),
                said.GetRequiredValue(seconds),
                said.GetValue(health),
                new(said.GetValue(gun), said.GetValue(step), said.GetValue(second), said.GetValue(turret), said.GetValue(pet))
            )
        );
        return command;
    }

    static int Run(string folder, int kind, int count, double[] moments, double health, Arms arms)
    {
        Directory.CreateDirectory(folder);
        using var host = PictureHost.Open();
        TrialStage.StartGame(host);
        // The fight is given five frames before its scene and hero are used.
        for (int i = 0; i < 5; i++)
            host.Step(Frame);
        var scene = (FightScene)General.mg.CurScene;
        scene.m_MainPlayerComp.m_PlayerData.SetProtectTime(1e6f);
        arms.Give(scene.m_MainPlayerComp);
        // Set before the monsters are created, so that it is in force when they get their health.
        scene.m_WaveMgr.m_PassHpParam1 *= health;
        var hero = scene.m_MainPlayer.Position;
        // Rows of five, centred on the hero and starting 5 units from him. The seventh monster,
        // with i = 6, stands at (-1, 6) from him.
        for (int i = 0; i < count; i++)
            scene.m_WaveMgr.m_Wave.Values[0].CreateFassionMonster(kind, hero + new Vector3(i % 5 - 2, 5 + i / 5, 0));
        Models.Prepare(General.gameRoot).Wait();

        // Taken after the models are prepared, so moment 0 is the fight with all monsters in
        // place.
        double start = Time.Total;
        // The clock only runs forward, so the moments should rise; an earlier one after a later
        // one is taken at the next frame.
        foreach (double moment in moments)
        {
            double at = start + moment;
            // Steps without drawing up to four frames before the moment, then draws each frame
            // without saving it. For moment 2 the drawing starts at about 1.87 seconds. The saved
            // picture takes one more step.
            while (Time.Total < at - 4 * Frame)
                host.Step(Frame);
            while (Time.Total < at)
                host.StepAndDraw(Frame);
            // Named after the first equipment given, in the order pet, second weapon, turret, gun,
            // and after the kind if there is none. The invariant format keeps a point in
            // "weapon_rpg_1.5.png" on every system. Runs that share folder, name and moment
            // overwrite each other.
            host.StepAndDraw(
                Frame,
                Path.Combine(folder, FormattableString.Invariant($"{arms.Pet ?? arms.Second ?? arms.Turret ?? arms.Gun ?? $"{kind}"}_{moment}.png"))
            );
        }
        if (ExceptionGuard.ExceptionCount > 0)
            Console.WriteLine($"{ExceptionGuard.ExceptionCount} faults, the last: {ExceptionGuard.LastException}");
        return ExceptionGuard.ExceptionCount == 0 ? 0 : 1;
    }
}
