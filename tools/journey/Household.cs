using Vornic.Content;

namespace Vornic.Tools;

/// <summary>A device with one profile on it, and who plays there.</summary>
/// <param name="audit">Null where it doesn't matter what the game takes and gives.</param>
sealed class Household(string profile, int seed, Diary diary, Album? album, Census census, Persona? owner = null, Audit? audit = null)
{
    readonly Persona persona = owner ?? new(PlayerKind.All[PlayerKind.Diligent]);
    int sittings;

    public Diary Diary => diary;
    public Persona Persona => persona;
    public int Seed => seed;

    /// <param name="hasLooked">He has looked after all that there is.</param>
    public void EndDay(bool hasLooked)
    {
        if (hasLooked)
            audit?.OnDayEnd();
        diary.EndDay();
    }

    /// <summary>Starts the game on a day, lets the player do something from its menu, and closes it.</summary>
    public void Sit(int day, Action<Visitor> play, bool developer = false)
    {
        GameContent.Register();
        sittings++;
        using var host = new Host(
            new()
            {
                Window = album != null,
                OfflineRendering = album != null,
                Unattended = true,
                Width = 540,
                Height = 960,
                Seed = seed * 7919 + sittings,
                Start = persona.Start(day),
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
        }
    }
}
