/*
 * Pits the steered player against one kind of monster and sums up each fight in an Outcome. The
 * command plays every kind first moving and then standing still, over the same seeds, each in a
 * new game from NewGame.Run. Fight builds a trial stage, then steers and steps the game frame by
 * frame until the scene ends, the hearts are gone or the time is up.
 */
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>The pilot with the first rifle, three hearts and no revival, against one kind of monster on an empty square.</summary>
static class Duel
{
    const float Frame = 1 / 30f,
        Longest = 200;

    /// <param name="Shots">How many of the rifle's shots a monster took on average.</param>
    public sealed record Outcome(bool Won, bool Lost, float Seconds, int Bites, double Shots)
    {
        /// <summary>
        /// Neither won nor lost means that the time ran out, which is printed as stuck.
        /// </summary>
        public override string ToString() => $"{(Won ? "won" : Lost ? "lost" : "stuck")} {Seconds:0} s, {Bites} bites";
    }

    [Tool]
    static Command Offer()
    {
        var kinds = new Argument<int[]>("kinds") { Description = "Rows of Monster.csv." };
        kinds.AcceptOnlyMonsters();
        var count = new Option<int>("--count") { Description = "So many at once.", DefaultValueFactory = _ => 1 };
        var health = new Option<double>("--health") { Description = "Multiplies that of their row.", DefaultValueFactory = _ => 1 };
        var seeds = new Option<int>("--seeds") { DefaultValueFactory = _ => 5 };
        var command = new Command("duel", "Lets the pilot fight a kind of monster, moving and standing still.") { kinds, count, health, seeds };
        command.SetAction(said =>
        {
            GameContent.Register();
            foreach (int kind in said.GetRequiredValue(kinds))
            foreach (bool moves in (bool[])[true, false])
            {
                var outcomes = Enumerable
                    .Range(1, said.GetValue(seeds))
                    .Select(seed => NewGame.Run(seed, () => Fight(kind, moves, said.GetValue(count), said.GetValue(health))))
                    .ToList();
                // The shots are taken from the first outcome alone, as they are calculated from
                // the monster's row and the gun, not counted in the fight.
                Console.WriteLine($"{kind} ({outcomes[0].Shots:0} shots) {(moves ? "moving" : "still ")}: {string.Join(" | ", outcomes)}");
            }
            // Lost or stuck duels don't change the exit code; only exceptions caught by the guard
            // do.
            return ExceptionGuard.ExceptionCount == 0 ? 0 : 1;
        });
        return command;
    }

    /// <summary>Fights one kind of monster. The game must be running.</summary>
    public static Outcome Fight(int kind, bool moves, int count = 1, double health = 1)
    {
        // Written with a decimal point whatever the computer's culture, because it goes into the
        // stage's cells as text.
        string factor = FormattableString.Invariant($"{health}");
        // Kind and count go into both the objective and the wave, and must agree: the hunt should
        // ask for as many monsters as the wave names.
        var scene = TrialStage.Enter(
            stage => stage.Objective<KillAppointMonsterMode>(10, line: [6749, 6750], set: hunt => (hunt.m_MonsterIds, hunt.m_KillCount) = ([kind], count)),
            [$"90001,1;0,RNode,{kind},{count},0.1,1,0,0,0,0,1"],
            ("hpParam", factor),
            ("hpParam1", factor),
            ("hpParam2", factor)
        );
        var (hero, steering) = (scene.m_MainPlayerComp, new PilotSteering(moves));
        var data = hero.m_PlayerData;
        var (hearts, bites) = (data.GetHp(), 0);
        // A row with 300 health, doubled by a health of 2, takes 12 shots of 50 damage.
        double shots = TemplateHelper.MosterData.Get(kind)!.baseHp * health / hero.m_WeaponMgr.m_FirstGun.GetBaseDamage();
        // The limit runs on Time.Total, while the reported seconds are the scene's own m_CurTime.
        for (double end = Time.Total + Longest; Time.Total < end && !scene.Ended && hearts > 0; )
        {
            steering.Steer(scene);
            Host.Current!.Step(Frame);
            // Counts frames in which hearts were lost, so losing two in one frame is one bite.
            // Taking the new value afterwards keeps a loss from counting again.
            bites += data.GetHp() < hearts ? 1 : 0;
            hearts = data.GetHp();
        }
        steering.Rest();
        // If the scene ends in the frame that takes the last heart, the duel is lost.
        return new(scene.Ended && hearts > 0, hearts <= 0, scene.m_CurTime, bites, shots);
    }
}
