using Vornic.Content;

namespace Vornic.Tools;

/// <summary>A simulated player with his profile folder. Each day of play starts the game anew.</summary>
/// <param name="audit">Null if gains and losses needn't be checked.</param>
sealed class Household(string profile, int seed, Diary diary, Album? album, Census census, Persona? owner = null, Audit? audit = null)
{
    readonly Persona persona = owner ?? new(PlayerKind.All[PlayerKind.Diligent]);
    int sittings;

    public Diary Diary => diary;
    public Persona Persona => persona;
    public int Seed => seed;

    /// <param name="hasLooked">True if the player has looked at everything today, and not only fought.</param>
    public void EndDay(bool hasLooked)
    {
        if (hasLooked)
            audit?.OnDayEnd();
        diary.EndDay();
    }

    /// <summary>Starts the game on the given day, runs the player's actions from the menu, and closes the game.</summary>
    public void Sit(int day, Action<Visitor> play, bool developer = false)
    {
        GameContent.Register();
        sittings++;
        using var host = new Host(
            new()
            {
                OpensWindow = album != null,
                OfflineRendering = album != null,
                Unattended = true,
                Width = 540,
                Height = 960,
                Seed = seed * 7919 + sittings,
                ClockStart = persona.Start(day),
                DataFolder = profile,
            }
        );
        Prefs.Set("ads", "card");
        Game.Start(developer);
        var seeder = new FightSeeder(seed, stage => 1 + diary.Fights.Count(fight => fight.Stage == stage), sittings);
        audit?.OnStart();
        var visitor = new Visitor(new(host, album, census, mayMeddle: developer, seeder, audit), diary, seeder, persona);
        try
        {
            visitor.Arrive();
            play(visitor);
        }
        finally
        {
            persona.Leave();
            audit?.OnEnd();
        }
    }
}
