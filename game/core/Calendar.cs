namespace Vornic;

/// <summary>
/// Compares saved times with the device's clock, in milliseconds since 1970. A saved time in the future means that the clock was wrong.
/// It is then set to the present, because otherwise everything that waits for it would stop.
/// </summary>
public static class Calendar
{
    const int MorningHour = 6;

    /// <summary>So much earlier than in Greenwich a day begins in the far east.</summary>
    const double EarliestMidnight = 13 * DateTimeUtil.m_Hour_Secs * DateTimeUtil.m_Sec_Mills;

    /// <summary>Today's midnight. Logins, advertisements and quests begin a new day then.</summary>
    public static double Today => DateTimeUtil.GetMills(Time.Now.Date);

    /// <summary>
    /// The present day for fights and the camp. These days begin at six in the morning, so that nothing changes for players who play past
    /// midnight. The value is the midnight before the day began.
    /// </summary>
    public static double GameDay => DateTimeUtil.GetMills(Time.Now.AddHours(-MorningHour).Date);

    /// <summary>Milliseconds since a saved time.</summary>
    public static double Since(ref double moment)
    {
        double now = DateTimeUtil.Now;
        moment = Math.Min(moment, now);
        return now - moment;
    }

    /// <summary>The number of days since a saved <see cref="Today"/>.</summary>
    public static int DaysSince(ref double day) => DaysBetween(ref day, Today);

    /// <summary>The number of days since a saved <see cref="GameDay"/>.</summary>
    public static int GameDaysSince(ref double day) => DaysBetween(ref day, GameDay);

    // A saved day may be tomorrow if the player has travelled west or corrected the clock around midnight. It is kept, so that the same day
    // doesn't count twice.
    static int DaysBetween(ref double day, double today)
    {
        double days = DateOf(today) - DateOf(day);
        if (days >= -1)
            return (int)Math.Min(days, int.MaxValue);
        day = today;
        return 0;
    }

    /// <summary>
    /// The number of a saved day's date. The day was saved as the midnight of the time zone in which the player was then. In one further west that is
    /// still the evening before.
    /// </summary>
    static double DateOf(double midnight) => Math.Floor((midnight + EarliestMidnight) / DateTimeUtil.m_Day_Mills);
}
