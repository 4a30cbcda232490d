using System.Globalization;
using Vornic.Content;
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>The firing range: measures how long the pilot, who can't be killed there, takes for the same crowd with each gun, second weapon and pet.</summary>
static class FiringRange
{
    const float Frame = 1 / 30f,
        Longest = 400;

    const string Everything = "curve";

    /// <summary>The monsters of the firing range: common, fast and tough ones and two elites. They are twice as tough as in a stage, and come faster than any weapon kills them.</summary>
    static readonly string[] Crowd =
    [
        "90001,1;0,RNode,1001;1002;1003;2004,36;4;3;1,0.1,2,0,0,0,0,2",
        "90002,1;3,RNode,1001;1002;1003;2003,100;8;7;1,0.6,3,0,0,0,0,2",
    ];

    static readonly string[] Boss = ["90001,1;0,RNode,3001,1,1,1,0,0,0,0.6,2"];

    [Tool]
    static Command Offer()
    {
        var names = new Argument<string[]>("names")
        {
            Description = "Of items. Each is carried beside the rifle, or in its place; \"curve\" is all that the curve expects.",
        };
        var places = new Option<int[]>("--at")
        {
            Description = $"Places on the curve, one or more. docs/balance.md has {string.Join(',', BalanceTable.StepPlaces)}.",
            DefaultValueFactory = _ => [BalanceTable.StepPlaces[2]],
            CustomParser = result =>
            {
                string[] said = result.Tokens[0].Value.Split(',');
                if (said.All(place => int.TryParse(place, out int at) && at > 0))
                    return [.. said.Select(int.Parse)];
                result.AddError("--at wants whole numbers above 0 with commas between, as in 14,32.");
                return [];
            },
        };
        var seeds = new Option<int>("--seeds") { DefaultValueFactory = _ => 3 };
        var boss = new Option<bool>("--boss") { Description = "Against the Foreman alone." };
        var lent = new Option<bool>("--lent") { Description = "Tells how many times as fast the Foreman falls by each lent gun as by the player's own." };
        var table = new Option<string>("--table") { Description = "Writes all of them into this file, side by side." };
        var command = new Command("range", "Prints the seconds in which guns, second weapons and pets clear the same crowd.")
        {
            names,
            places,
            seeds,
            boss,
            lent,
            table,
        };
        command.SetAction(said =>
        {
            GameContent.Register();
            string[] wanted = said.GetValue(names) ?? [];
            var items = new Tables(TemplateHelper.Folder).Get<Item>().items.Select(item => item.name).Append(Everything).ToHashSet();
            if (wanted.FirstOrDefault(name => !items.Contains(name)) is { } unknown)
            {
                Console.Error.WriteLine($"There is no item called {unknown}.");
                return CommandLine.Misused;
            }
            if (said.GetValue(table) is { } file)
                BalanceTable.WriteRange(file, said.GetValue(seeds));
            if (said.GetValue(lent))
                foreach (var loan in Loans())
                    Console.WriteLine(FormattableString.Invariant($"{loan.Pickup, -22} stage {loan.Stage, 2}{(loan.Triples ? " ×3" : "   ")} {loan.Gain:0.0}"));
            int[] at = said.GetRequiredValue(places);
            if (wanted.Length > 0)
                Console.WriteLine($"{"gun level", -22}{string.Concat(at.Select(place => $"{new Curve(place).GunLevel, 6}"))}");
            foreach (string name in wanted)
                Console.WriteLine(
                    $"{name, -22}" + string.Concat(at.Select(place => $"{Seconds(name, new(place), said.GetValue(seeds), said.GetValue(boss)), 6:0}"))
                );
            return 0;
        });
        return command;
    }

    public static double Seconds(string name, Curve curve, int seeds, bool boss = false) =>
        Enumerable.Range(1, seeds).Average(seed => NewGame.Run(seed, () => Clear(name, curve, boss)));

    /// <summary>A gun that is lent in a stage, and how many times as fast a lone boss falls by it as by the gun that the player brings there.</summary>
    /// <param name="Triples">Whether he always takes three times the gold, and so has a stronger gun of his own.</param>
    public readonly record struct Loan(GameProp Pickup, int Stage, bool Triples, double Gain);

    /// <summary>Measures each lent gun in the first and the last stage that lends it.</summary>
    public static IEnumerable<Loan> Loans() =>
        from loan in Balance.Loans
        let pickup = Templates.Find($"Prefabs/Prop/{loan.Pickup}")!.Get<WeaponProp>()
        where pickup is { SecondWeapon: false }
        from stage in (int[])[loan.First, loan.Last]
        from triples in (bool[])[false, true]
        select new Loan(loan.Pickup, stage, triples, Gain(pickup, stage, triples));

    static double Gain(WeaponProp pickup, int stage, bool triples)
    {
        return Seconds(null) / Seconds(pickup);

        double Seconds(WeaponProp? lent) =>
            NewGame.Run(
                seed: 1,
                () =>
                {
                    Outfit.Give(new(stage));
                    if (triples)
                        Outfit.CarryRichGun(new(stage));
                    return Fight(Boss, share: 1, lent);
                }
            );
    }

    static float Clear(string name, Curve curve, bool boss)
    {
        bool all = name == Everything;
        Outfit.Give(curve, companions: all);
        if (!all)
            Outfit.Carry(name, curve);
        // A weapon that is measured alone meets the monsters of a player who has nothing else.
        double share = (all ? 1 : 1 / curve.Company) * curve.Firepower / new Curve(Math.Min(curve.Place, Curve.Stages)).Firepower;
        return Fight(boss ? Boss : Crowd, share);
    }

    static float Fight(string[] waves, double share, WeaponProp? lent = null)
    {
        var scene = TrialStage.Enter(
            stage => stage.Objective<KillMonstersMode>(10, line: [6731]),
            waves,
            ("hpParam2", Cell(share)),
            ("hpParam", Cell(share)),
            ("hpParam1", Cell(share)),
            ("passType", $"{(int)PassType.BranckPass}"), // with this type the monsters have the strength of the player's stage, as have the damages of turrets and pets
            ("moveSpeed", "-0.6"),
            ("stepUpFallParam", ""),
            ("dropID", "300101;300102;300104"),
            ("dropRate", "0;0;0")
        );
        var (hero, steering) = (scene.m_MainPlayerComp, new PilotSteering(dodges: true));
        if (lent != null)
            hero.ChangeWeapon(lent.CountdownItem, Longest, lent.GunPower);
        while (scene.m_CurTime < Longest && !scene.Ended)
        {
            steering.Steer(scene);
            Host.Current!.Step(Frame);
            if (hero.m_PlayerData.CheckCanAddHp())
                hero.m_PlayerData.AddHp(1);
        }
        steering.Rest();
        return scene.m_CurTime;

        static string Cell(double number) => number.ToString("0.###", CultureInfo.InvariantCulture);
    }
}
