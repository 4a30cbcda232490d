namespace Vornic.Tools;

/// <summary>Who plays: his kind, and what comes between him and the game. His own chance leaves the game's alone.</summary>
/// <param name="isQuick">His fights are decided after some seconds: see <see cref="QuickFight"/>.</param>
sealed class Persona(PlayerKind kind, bool isQuick = false)
{
    /// <summary>He has closed the game in the midst of things.</summary>
    public sealed class ClosedGame : Exception;

    /// <summary>So long a call may still be the reason when something doesn't go as he wanted.</summary>
    const float CallEchoes = 90;
    static readonly TimeSpan shortBreak = TimeSpan.FromMinutes(5),
        longBreak = TimeSpan.FromHours(2),
        wrongClock = TimeSpan.FromDays(30);

    DateTime left;
    double lastCall = double.NegativeInfinity;

    public PlayerKind Kind => kind;
    public bool IsQuick => isQuick;
    public Random Whims { get; } = new(1);
    public bool WasJustCalled => Time.Total - lastCall < CallEchoes;

    /// <summary>When he sits down on a day. Calls may have kept him until later, or he comes back to what he has closed.</summary>
    public DateTime Begins(int day)
    {
        lastCall = double.NegativeInfinity;
        var begin = kind.Begins(day);
        return begin < left && left - begin < wrongClock ? left + shortBreak : begin;
    }

    /// <summary>The game is closed.</summary>
    public void Leave() => left = Time.Now;

    /// <summary>Before each tap.</summary>
    public void MayBeCalled(Hand hand)
    {
        if (kind.TapsBetweenCalls > 0 && Whims.Next(kind.TapsBetweenCalls) == 0)
            Answer(hand);
    }

    /// <summary>The second of a fight in which he will be called.</summary>
    public float NextCall =>
        kind.TapsBetweenCalls > 0 && Whims.Next(3) == 0 ? Whims.NextSingle() * (isQuick ? QuickFight.Seconds : 60) : float.PositiveInfinity;

    /// <summary>Something calls him: he presses Escape, looks away for a while or closes the game.</summary>
    public void Answer(Hand hand)
    {
        lastCall = Time.Total;
        switch (Whims.Next(10))
        {
            case < 4:
                PressEscape(hand);
                break;
            case < 7:
                hand.LookAway(Whims.Next(2) == 0 ? longBreak : shortBreak);
                break;
            default:
                throw new ClosedGame();
        }
    }

    /// <summary>Pressed twice it may end the game.</summary>
    public static void PressEscape(Hand hand)
    {
        hand.PressEscape();
        if (Host.Quitting)
            throw new ClosedGame();
    }
}
