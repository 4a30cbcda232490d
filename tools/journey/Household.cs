using Vornic.Content;

namespace Vornic.Tools;

/// <summary>A device with one profile on it.</summary>
sealed class Household(string profile, int seed, Diary diary, Album? album, Census census)
{
    public Diary Diary => diary;
    public int Seed => seed;

    /// <summary>Starts the game on a day, lets the player do something from its menu, and closes it.</summary>
    public void Sit(int day, Action<Visitor> play, bool developer = false)
    {
        GameContent.Register();
        using var host = new Host(
            new()
            {
                Window = album != null,
                OfflineRendering = album != null,
                Unattended = true,
                Width = 540,
                Height = 960,
                Seed = seed * 7919 + day,
                Start = new HostOptions().Start.AddDays(day - 1),
                DataFolder = profile,
            }
        );
        Prefs.Set("ads", "card");
        Game.Start(developer);
        var dealer = new FightSeeder(seed, stage => 1 + diary.Fights.Count(fight => fight.Stage == stage));
        var visitor = new Visitor(new(host, album, census, mayMeddle: developer, dealer), diary, dealer);
        visitor.Arrive();
        play(visitor);
    }
}
