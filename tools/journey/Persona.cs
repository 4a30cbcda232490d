namespace Vornic.Tools;

/// <summary>One player of some kind, with what interrupts him. His random numbers are his own and leave the game's alone.</summary>
/// <param name="isQuick">His fights are decided after some seconds: see <see cref="QuickFight"/>.</param>
sealed class Persona(PlayerKind kind, bool isQuick = false)
{
    /// <summary>He has closed the game in the middle of something.</summary>
    public sealed class ClosedGame : Exception;

    /// <summary>For so long an interruption may be the reason why something doesn't happen as he wanted.</summary>
    const float Aftermath = 90;

    /// <summary>Otherwise a day might never end.</summary>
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

    /// <summary>When he starts the game on a day. After interruptions that is later than usual, or again on the same day.</summary>
    public DateTime Start(int day)
    {
        lastInterruption = double.NegativeInfinity;
        if (day != today)
            (today, closings) = (day, 0);
        var start = kind.Start(day);
        return start < left && left - start < wrongClock ? left + shortBreak : start;
    }

    /// <summary>How often he has said "Later" to a side story.</summary>
    public int Delays { get; set; }

    public bool PutsOffStories => Delays < kind.PutsOff;

    /// <summary>Call it when the game is closed.</summary>
    public void Leave() => left = Time.Now;

    /// <summary>Call it before each tap.</summary>
    public void MaybeInterrupt(Hand hand)
    {
        if (kind.TapsBetweenInterruptions > 0 && Random.Next(kind.TapsBetweenInterruptions) == 0)
            Interrupt(hand);
    }

    /// <summary>The second of a fight at which he is interrupted.</summary>
    public float InterruptionInFight =>
        kind.TapsBetweenInterruptions > 0 && Random.Next(3) == 0 ? Random.NextSingle() * (isQuick ? QuickFight.Seconds : 60) : float.PositiveInfinity;

    /// <summary>He presses Escape, looks away for a while or closes the game.</summary>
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

    /// <summary>Pressed twice on a page of the menu, it ends the game.</summary>
    public static void PressEscape(Hand hand)
    {
        hand.PressEscape();
        if (Host.Quitting)
            throw new ClosedGame();
    }
}
