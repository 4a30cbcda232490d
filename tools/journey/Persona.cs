namespace Vornic.Tools;

/// <summary>A simulated player of some kind, and the interruptions he has. The random numbers are separate from the game's.</summary>
/// <param name="isQuick">Fights are decided after a few seconds: see <see cref="QuickFight"/>.</param>
sealed class Persona(PlayerKind kind, bool isQuick = false)
{
    /// <summary>Thrown when the player closes the game in the middle of something.</summary>
    public sealed class ClosedGame : Exception;

    /// <summary>How many seconds after an interruption an action without effect doesn't count as an error.</summary>
    const float Aftermath = 90;

    /// <summary>How often the player may close the game on one day, so that the day ends.</summary>
    const int MostClosingsADay = 5;
    static readonly TimeSpan shortBreak = TimeSpan.FromMinutes(5),
        longBreak = TimeSpan.FromHours(2),
        wrongClock = TimeSpan.FromDays(30);

    DateTime left;
    double lastInterruption = double.NegativeInfinity;
    int today,
        closings;

    public PlayerKind Kind => kind;
    public bool IsQuick => isQuick;
    public Random Random { get; } = new(1);
    public bool WasJustInterrupted => Time.Total - lastInterruption < Aftermath;

    /// <summary>The time at which the player starts the game on a day. If he has played until later than that, he continues shortly afterwards.</summary>
    public DateTime Start(int day)
    {
        lastInterruption = double.NegativeInfinity;
        if (day != today)
            (today, closings) = (day, 0);
        var start = kind.Start(day);
        return start < left && left - start < wrongClock ? left + shortBreak : start;
    }

    /// <summary>How often the player has answered "Later" to a side story.</summary>
    public int Delays { get; set; }

    public bool PutsOffStories => Delays < kind.PutsOff;

    /// <summary>Notes that the player has closed the game.</summary>
    public void Leave() => left = Time.Now;

    /// <summary>May interrupt the player. To be called before each tap.</summary>
    public void MaybeInterrupt(Hand hand)
    {
        if (kind.TapsBetweenInterruptions > 0 && Random.Next(kind.TapsBetweenInterruptions) == 0)
            Interrupt(hand);
    }

    /// <summary>The second of a fight at which the player is interrupted. Infinity for never.</summary>
    public float InterruptionInFight =>
        kind.TapsBetweenInterruptions > 0 && Random.Next(3) == 0 ? Random.NextSingle() * (isQuick ? QuickFight.Seconds : 60) : float.PositiveInfinity;

    /// <summary>Interrupts the player: he presses Escape, switches to another window for a while, or closes the game.</summary>
    public void Interrupt(Hand hand)
    {
        lastInterruption = Time.Total;
        int what = Random.Next(10);
        if (what < 4)
            PressEscape(hand);
        else if (what < 7 || closings == MostClosingsADay)
            hand.LookAway(Random.Next(2) == 0 ? longBreak : shortBreak);
        else
        {
            closings++;
            throw new ClosedGame();
        }
    }

    /// <summary>Presses Escape. Pressed twice on a page of the menu, it closes the game.</summary>
    public static void PressEscape(Hand hand)
    {
        hand.PressEscape();
        if (Host.IsQuitting)
            throw new ClosedGame();
    }
}
