namespace Vornic;

/// <summary>
/// The device's clock as the player's records read it, in milliseconds. A mark that lies in the future was made while the clock was wrong:
/// it is brought back to the present when it is read, or all that waits for it would stand still.
/// </summary>
public static class Calendar
{
    const int MorningHour = 6;

    /// <summary>Midnight of today's date. Logins, advertisements and quests are counted by it.</summary>
    public static double Today => DateTimeUtil.GetMills(Time.Now.Date);

    /// <summary>
    /// Fights and the camp have days that begin at six in the morning: who plays past midnight is still in yesterday.
    /// This is the midnight before the present one began.
    /// </summary>
    public static double GameDay => DateTimeUtil.GetMills(Time.Now.AddHours(-MorningHour).Date);

    /// <summary>Milliseconds since a moment.</summary>
    public static double Since(ref double moment)
    {
        double now = DateTimeUtil.Now;
        moment = Math.Min(moment, now);
        return now - moment;
    }

    /// <summary>How many days lie between that day and today.</summary>
    public static int DaysSince(ref double day) => DaysBetween(ref day, Today);

    /// <summary>The same for days that begin in the morning.</summary>
    public static int GameDaysSince(ref double day) => DaysBetween(ref day, GameDay);

    // Tomorrow may be over already, for a clock that was put right about midnight or for who has flown west. It isn't had twice.
    static int DaysBetween(ref double day, double today)
    {
        if (day > today + DateTimeUtil.m_Day_Mills)
            day = today;
        return DateTimeUtil.SubDays(DateTimeUtil.GetDate(today), DateTimeUtil.GetDate(day));
    }
}
