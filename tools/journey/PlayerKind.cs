namespace Vornic.Tools;

/// <summary>The habits in which a kind of player differs from the diligent one, who does everything as soon as possible.</summary>
/// <param name="Habit">The description that the tool prints.</param>
sealed record PlayerKind(string Habit)
{
    public const string Diligent = "diligent";

    public static readonly Dictionary<string, PlayerKind> All = new()
    {
        [Diligent] = new("does what there is to do, at once and every day"),
        ["careless"] = new("looks after gifts, arsenal and camp every fifth day only") { LooksEvery = 5, Days = 16 },
        ["later"] = new("puts off the side stories five times") { PutsOff = 5, Days = 20 },
        ["never"] = new("puts off all side stories, defends and repairs nothing, and never pays for a revival") { PutsOff = int.MaxValue, Refuses = true },
        ["peaceful"] = new("defends and repairs nothing, and never pays for a revival") { Refuses = true },
        ["escaper"] = new("closes whatever Escape closes") { Escapes = true },
        ["collector"] = new("replays early stages for two weeks before he goes on") { Lingers = (Stage: 12, UntilDay: 15), Days = 24 },
        ["hard"] = new("keeps the hard line on the map") { PrefersHardLine = true, Days = 20 },
        ["evening"] = new("plays past midnight") { Start = day => At(day, 23.5) },
        ["night"] = new("plays between midnight and six") { Start = day => At(day, 25) },
        ["traveller"] = new("lands twelve hours to the west or east every third day") { Start = day => At(day, day % 6 < 3 ? 20 : 8) },
        ["clock"] = new("once starts with a clock that is a year ahead") { Start = day => At(day == 3 ? 368 : day, 18) },
        ["holiday"] = new("is away for a month, and later for three")
        {
            Start = day =>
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
        ["interrupted"] = new("is interrupted now and then, or closes the game in the middle of something") { TapsBetweenInterruptions = 30 },
        ["restless"] = new("does the same every few taps") { TapsBetweenInterruptions = 8 },
        ["viewer"] = new("watches every advertisement") { WatchesAds = true },
        ["hurried viewer"] = new("does the same, and is often interrupted") { WatchesAds = true, TapsBetweenInterruptions = 15 },
        ["rich"] = new("has plenty of everything from the first day on") { IsRich = true },
        ["restarter"] = new("deletes his progress on the third day and begins again") { Restarts = true },
    };

    public int Days { get; init; } = 14;

    /// <summary>Whether the player has enough days to see all main parts of the game.</summary>
    public bool SeesAll => Days >= 14 && !Refuses;

    /// <summary>The time at which the player starts the game on a day.</summary>
    public Func<int, DateTime> Start { get; init; } = day => At(day, 12);

    /// <summary>After how many days the player looks at the rest of the game again. On the other days he only fights.</summary>
    public int LooksEvery { get; init; } = 1;

    /// <summary>How often the player answers "Later" when a side story is offered.</summary>
    public int PutsOff { get; init; }

    /// <summary>A stage before which the player lingers: he replays earlier ones until that day.</summary>
    public (int Stage, int UntilDay) Lingers { get; init; }

    /// <summary>The average number of taps between two interruptions. 0 for no interruptions.</summary>
    public int TapsBetweenInterruptions { get; init; }

    /// <summary>Whether the player may cancel what he has just started.</summary>
    public bool ChangesHisMind => Escapes || PutsOff > 0;

    public bool Refuses { get; init; }
    public bool Escapes { get; init; }
    public bool PrefersHardLine { get; init; }
    public bool ClosesLate { get; init; }
    public bool WatchesAds { get; init; }
    public bool IsRich { get; init; }
    public bool Restarts { get; init; }

    static DateTime At(int day, double hour) => new HostOptions().ClockStart.Date.AddDays(day - 1).AddHours(hour);
}
