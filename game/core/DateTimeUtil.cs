namespace Vornic;

/// <summary>Wall-clock time as progress keeps it: milliseconds, counted in local time.</summary>
public static class DateTimeUtil
{
    public const double m_Day_Mills = 86400000;

    static readonly DateTime initDate = DateTime.UnixEpoch.ToLocalTime();

    /// <summary>The present moment.</summary>
    public static double Now => GetMills(Time.Now);

    public static double GetMills(DateTime date) => (date - initDate).TotalMilliseconds;
    public static DateTime GetDate(double mills) => initDate.AddMilliseconds(mills);

    /// <summary>Calendar days from the second to the first.</summary>
    public static int SubDays(DateTime d1, DateTime d2) => (d1.Date - d2.Date).Days;
}
