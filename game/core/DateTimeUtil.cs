using System.Globalization;

namespace Vornic;

/// <summary>Times as they are saved: milliseconds since the beginning of 1970, in local time.</summary>
public static class DateTimeUtil
{
    public const int m_Sec_Mills = 1000,
        m_Minute_Secs = 60,
        m_Hour_Secs = 3600;

    [Kept]
    public const int m_Day_Secs = 86400;
    public const double m_Day_Mills = 86400000;

    static readonly DateTime initDate = DateTime.UnixEpoch.ToLocalTime();

    /// <summary>The present moment as a saved time.</summary>
    public static double Now => GetMills(Time.Now);

    public static double GetMills(DateTime date) => (date - initDate).TotalMilliseconds;

    /// <summary>Converts saved milliseconds to a date. Values outside of the range of <see cref="DateTime"/> become its first or last day.</summary>
    public static DateTime GetDate(double mills) =>
        initDate.AddMilliseconds(Math.Clamp(mills, GetMills(DateTime.MinValue) + 1, GetMills(DateTime.MaxValue.Date)));

    /// <summary>The number of calendar days from d2 to d1.</summary>
    public static int SubDays(DateTime d1, DateTime d2) => (d1.Date - d2.Date).Days;

    public static (int Days, int Hours, int Minutes, int Seconds) GetTimeString(double mills)
    {
        double inDay = mills % m_Day_Mills,
            inHour = inDay % (m_Hour_Secs * m_Sec_Mills),
            inMinute = inHour % (m_Minute_Secs * m_Sec_Mills);
        return (
            (int)Math.Floor(mills / m_Day_Mills),
            (int)Math.Floor(inDay / (m_Hour_Secs * m_Sec_Mills)),
            (int)Math.Floor(inHour / (m_Minute_Secs * m_Sec_Mills)),
            (int)Math.Floor(inMinute / m_Sec_Mills)
        );
    }

    // ---- comparing the device's clock with a time server ----

    /// <summary>The last answer of the time server. Empty without a network.</summary>
    [OutlivesHost]
    public static string m_WebDateTime = "";
    static string m_WebUnixTimeUrl => Prefs.GetText("web_time_url");

    public static string CheckWebTime(string webTimeStr)
    {
        if (webTimeStr == "")
            return CheckNetTypeConstVal.NO_NET;
        double local = Now,
            tolerance = Config.Double(ConfigKey.WEB_TIME_ERROR_HOURS) * m_Hour_Secs * m_Sec_Mills;
        if (!double.TryParse(webTimeStr, CultureInfo.InvariantCulture, out double web))
            web = local;
        GameLogger.Log(FormattableString.Invariant($"{local - web}|{tolerance}"));
        return Math.Abs(local - web) > tolerance ? CheckNetTypeConstVal.CHANGE_TIME : CheckNetTypeConstVal.RIGHT;
    }

    [Kept]
    public static string CheckWebTime() => CheckWebTime(GetWebUnixTime());

    /// <summary>Asks the time server, and blocks until it answers. Empty if that fails.</summary>
    public static string GetWebUnixTime()
    {
        try
        {
            return TimeIn(Task.Run(() => Web.Get(m_WebUnixTimeUrl)).Result);
        }
        catch (AggregateException e)
        {
            GameLogger.Log(e.InnerException!.Message);
            return "";
        }
    }

    static string TimeIn(string reply) => reply.Split('=')[^1];

    /// <summary>Asks the time server. If that fails, the device's own time is used.</summary>
    [Kept]
    public static async Task GetWebUnixTimeAsyn()
    {
        m_WebDateTime = "";
        try
        {
            string reply = await Web.Get(m_WebUnixTimeUrl);
            m_WebDateTime = TimeIn(reply);
            GameLogger.Log("GetWebUnixTimeAsyn = " + reply);
        }
        catch (Exception e)
        {
            m_WebDateTime = Now.ToString(CultureInfo.InvariantCulture);
            GameLogger.Log(e.Message);
        }
    }
}
