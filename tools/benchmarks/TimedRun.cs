namespace Vornic.Tools;

/// <summary>Runs the game and measures the duration of its frames.</summary>
/// <param name="drawEvery">With 1 the window runs in real time, as for a player. With more the game runs as fast as possible, and draws only every n-th frame.</param>
sealed class TimedRun(Host host, int drawEvery = 1)
{
    public const double Stall = 50;

    readonly PilotSteering steering = new(dodges: true);
    readonly PilotTaps taps = new(revives: true);

    /// <summary>The durations of frames without drawing.</summary>
    public Timings Steps { get; } = new();

    /// <summary>The durations of frames with drawing.</summary>
    public Timings Pictures { get; } = new();

    public static FightScene? Fight => General.mg?.CurScene is FightScene { m_MainPlayer: not null } scene ? scene : null;

    public void Frame(Action? first = null)
    {
        double before = first == null ? 0 : Timings.Of(first);
        float seconds = 1f / Time.TargetFrameRate;
        bool drawn = host.Options.OpensWindow && Steps.Count % drawEvery == 0;
        if (!drawn)
            host.Step(seconds);
        else if (drawEvery == 1)
            Window.RunFrame(host);
        else
            host.StepAndDraw(seconds);
        Steps.Add(before + FrameProfiler.LastUpdateMilliseconds);
        if (drawn)
            Pictures.Add(before + Window.LastFrameMilliseconds);
    }

    public TimedRun Until(Func<bool> done)
    {
        while (!done())
            Frame();
        return this;
    }

    public TimedRun For(float seconds)
    {
        double end = Time.Total + seconds;
        return Until(() => Time.Total >= end);
    }

    /// <summary>Lets the pilot, who can't be hurt here, play the fight to its end or for this long.</summary>
    public TimedRun Play(float seconds)
    {
        var scene = Fight!;
        var hero = scene.m_MainPlayerComp.m_PlayerData;
        for (double end = Time.Total + seconds; Time.Total < end && !scene.Ended; )
        {
            if (hero.CheckCanAddHp())
                hero.AddHp(1);
            steering.Steer(scene);
            taps.Tap();
            Frame();
        }
        steering.Rest();
        return this;
    }

    public override string ToString() =>
        $"{Steps.Worst:0} ms at worst without the picture"
        + (Pictures.Count == 0 ? "" : $"; with it {Pictures.Median:0.0} a frame, 19 of 20 within {Pictures.Within(.95):0.0}, {Pictures.Worst:0} at worst");
}
