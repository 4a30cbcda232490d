/*
 * Copies the current profile into flat records and writes them as JSON. The stage and profile
 * records are single objects that each call fills in again, while item records come from the
 * caller. Only SendELKLog4Destroy hands its JSON back. SystemMgr.Current must be set before a
 * record is built from the profile.
 */
namespace Vornic.Util;

/// <summary>Builds statistics about stages and items. Nothing is stored or sent.</summary>
public class ELKLogMgr
{
    public const int PASS_FAIL = 0,
        PASS_SUCCESS = 1,
        PASS_QUIT = 2;

    public static readonly ELKLogMgr m_Instance = new();

    [Kept]
    public static ELKLogMgr GetInstance() => m_Instance;

    /// <summary>
    /// Both records are reused, so a new call overwrites the previous values and two threads must
    /// not build the same record at once. behaviorType isn't refilled; it keeps the value from the
    /// record's constructor.
    /// </summary>
    readonly ELKLog4Pass mELKLog4Pass = new();
    readonly ELKLog4Destroy mELKLog4Destroy = new();
    string? mDeviceTag,
        mSyncDataUrl;

    string deviceTag => mDeviceTag ??= Device.Id;
    /// <summary>
    /// A missing row isn't cached: while the result is null, each use looks it up again.
    /// </summary>
    string? syncDataUrl => mSyncDataUrl ??= TemplateHelper.GeneralConfigData.Get(ConfigKey.ELK_LOG_URL)?.content;

    public static long getTimeNow() => (long)DateTimeUtil.Now;

    public void SendELKLog4Pass(int optType, int reviveTimes, int duration)
    {
        var record = mELKLog4Pass;
        var profile = SystemMgr.Current;
        // One clock reading serves both fields, so they can't differ.
        record.reportTime = record.behaviorTime = getTimeNow();
        record.optType = optType;
        record.hardId = deviceTag;
        record.passId = profile.m_PassMgr.GetCurPassId();
        record.times = profile.m_PassMgr.GetPassEnterTimes();
        record.reviveTimes = reviveTimes;
        record.duration = duration;
        record.roleLevel = profile.m_AttrMgr.GetLevel();
        record.weaponId = profile.m_WeaponMgr.GetCurMainWeaponId();
        record.weaponLv = profile.m_WeaponMgr.GetWeaponLevel(profile.m_WeaponMgr.GetCurMainWeapon());
        record.retainDays = profile.m_MiscMgr.GetRetainDays();
        Json.Write(record);
    }

    /// <summary>Fills in a record with the player's level, currencies and weapon.</summary>
    public void MakeELKLog4Destroy(ELKLog4Destroy record)
    {
        // Leaves behaviorType and the item fields alone, so it can also complete an ELKLog4Item,
        // which derives from this record type.
        var profile = SystemMgr.Current;
        var attr = profile.m_AttrMgr.m_Data;
        record.reportTime = record.behaviorTime = getTimeNow();
        record.hardId = deviceTag;
        record.roleLevel = attr.level;
        record.gold = attr.gold;
        record.diamond = attr.diamond;
        record.exp = attr.exp;
        record.energy = attr.energy;
        record.mdt = attr.MDT;
        record.passId = profile.m_PassMgr.GetCurPassId();
        record.weaponId = profile.m_WeaponMgr.GetCurMainWeaponId();
        record.weaponLv = profile.m_WeaponMgr.GetWeaponLevel(profile.m_WeaponMgr.GetCurMainWeapon());
        // Uses the reportTime set above, so that assignment has to come first. A reportTime of
        // 5000 and a login at 2000 give 3000.
        record.online = record.reportTime - profile.m_MiscMgr.GetLastLoginTime();
        record.retainDays = profile.m_MiscMgr.GetRetainDays();
    }

    public void SendELKLog4Item(ELKLog4Item record) => Json.Write(record);

    /// <summary>Returns the player's currencies and the levels of all weapons and skills as one JSON object.</summary>
    public string SendELKLog4Destroy()
    {
        MakeELKLog4Destroy(mELKLog4Destroy);
        var profile = SystemMgr.Current;
        string[] objects = [Json.Write(mELKLog4Destroy), Json.Write(profile.m_WeaponMgr.GetWeaponLvMap()), Json.Write(profile.m_SkillMgr.GetSkillLvMap())];
        // Strips each object's outer braces and joins the members, so {"a":1}, {} and {"b":2}
        // become {"a":1,"b":2}. Empty objects are dropped, or a stray comma would break the JSON.
        // Keys aren't merged: a name found in two objects would appear twice.
        return $"{{{string.Join(',', objects.Select(json => json[1..^1]).Where(members => members != ""))}}}";
    }

    /// <summary>Posts a record and waits for the answer, so call it on a separate thread. The game never does.</summary>
    public void ThreadMain(object paramData) => Task.Run(() => PostRecord((string)paramData)).GetAwaiter().GetResult();

    /// <summary>
    /// Returns the request's task without awaiting it; ThreadMain blocks on that task and rethrows
    /// its failure.
    /// </summary>
    Task<string> PostRecord(string paramData)
    {
        GameLogger.Log("ELK Log paramData = " + paramData);
        return Web.Post(syncDataUrl ?? "", paramData);
    }
}
