namespace Vornic.Tools;

/// <summary>How a player differs from the diligent one, who does at once and every day whatever there is to do.</summary>
/// <param name="Habit">For the list of kinds.</param>
sealed record PlayerKind(string Habit)
{
    public const string Usual = "diligent";

    public static readonly Dictionary<string, PlayerKind> All = new()
    {
        [Usual] = new("does what there is to do, at once and every day"),
        ["careless"] = new("looks after gifts, arsenal and camp every fifth day only") { LooksEvery = 5 },
        ["later"] = new("puts off side stories, but not for ever") { PutsOff = 15, Days = 20 },
        ["never"] = new("puts off all side stories, defends and repairs nothing, and stays down when he falls") { PutsOff = int.MaxValue, Refuses = true },
        ["peaceful"] = new("lets the camp fall into ruins") { Refuses = true },
        ["escaper"] = new("closes whatever Escape closes") { Escapes = true },
        ["collector"] = new("replays early stages for two weeks before he goes on") { Lingers = (Stage: 12, Day: 15), Days = 24 },
        ["hard"] = new("keeps the hard line on the map") { PrefersHardLine = true, Days = 20 },
        ["evening"] = new("plays past midnight") { Begins = day => At(day, 23.5) },
        ["night"] = new("plays between midnight and six") { Begins = day => At(day, 25) },
        ["traveller"] = new("lands twelve hours to the west or east every third day") { Begins = day => At(day, day % 6 < 3 ? 20 : 8) },
        ["clock"] = new("starts once with a clock that is a year ahead") { Begins = day => At(day == 3 ? 368 : day, 18) },
        ["holiday"] = new("is away for a month, and later for three")
        {
            Begins = day =>
                At(
                    day
                        + (
                            day < 5 ? 0
                            : day < 10 ? 30
                            : 120
                        ),
                    18
                ),
        },
        ["sleeper"] = new("leaves the game open in the background, and closes it the next morning") { ClosesLate = true },
        ["interrupted"] = new("is called away now and then, or closes the game in the midst of things") { TapsBetweenCalls = 30 },
        ["restless"] = new("the same, every few taps") { TapsBetweenCalls = 8, Days = 5 },
        ["viewer"] = new("watches every advertisement") { WatchesAds = true },
        ["hurried viewer"] = new("the same, and is often called away") { WatchesAds = true, TapsBetweenCalls = 15 },
        ["rich"] = new("has everything from the first day on") { IsRich = true },
        ["restarter"] = new("deletes all on the third day and begins anew") { Restarts = true, Days = 6 },
    };

    public int Days { get; init; } = 14;

    /// <summary>By then he has met all that the game is about.</summary>
    public bool SeesAll => Days >= 14 && !Refuses;

    /// <summary>When he sits down on a day.</summary>
    public Func<int, DateTime> Begins { get; init; } = day => At(day, 12);

    /// <summary>On how many days he looks after all but the fights.</summary>
    public int LooksEvery { get; init; } = 1;

    /// <summary>He says "Later" until the side stories lie so many stages behind.</summary>
    public int PutsOff { get; init; }

    /// <summary>He plays no stage of the normal line from this one on before that day.</summary>
    public (int Stage, int Day) Lingers { get; init; }

    /// <summary>Something calls him away after so many taps, on average. 0 for never.</summary>
    public int TapsBetweenCalls { get; init; }

    /// <summary>He may turn away from what he has asked for himself.</summary>
    public bool IsWayward => Escapes || PutsOff > 0;

    public bool Refuses { get; init; }
    public bool Escapes { get; init; }
    public bool PrefersHardLine { get; init; }
    public bool ClosesLate { get; init; }
    public bool WatchesAds { get; init; }
    public bool IsRich { get; init; }
    public bool Restarts { get; init; }

    static DateTime At(int day, double hour) => new HostOptions().Start.Date.AddDays(day - 1).AddHours(hour);
}
