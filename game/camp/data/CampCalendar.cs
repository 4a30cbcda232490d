namespace Vornic;

/// <summary>
/// The wall clock as the camp's records read it, in milliseconds. A mark that lies in the future was made by a clock that has been set back
/// since. It is pulled to the present when it is read, or all that waits for it would stand still.
/// </summary>
public static class CampCalendar
{
    const int MorningHour = 6;

    /// <summary>Today's midnight.</summary>
    public static double Today => DateTimeUtil.GetMills(Time.Now.Date);

    public static double Since(ref double mark)
    {
        double now = DateTimeUtil.Now;
        mark = Math.Min(mark, now);
        return now - mark;
    }

    public static bool IsLaterDay(ref double day)
    {
        day = Math.Min(day, Today);
        return DateTimeUtil.SubDays(Time.Now, DateTimeUtil.GetDate(day)) >= 1;
    }

    /// <summary>The camp gets up at six: who plays past midnight is still in yesterday.</summary>
    public static bool IsNewMorning(ref double day) => IsLaterDay(ref day) && Time.Now.Hour >= MorningHour;
}
