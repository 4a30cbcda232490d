namespace Vornic.Util;

public abstract class ELKLogBase
{
    [Kept]
    public int gameId = 1;

    /// <summary>What is recorded: one of the LOG_ codes of <see cref="BehaviorTypeConstVal"/>.</summary>
    public int behaviorType;
    public long behaviorTime,
        reportTime;
}

/// <summary>A record of how a stage ended.</summary>
public class ELKLog4Pass : ELKLogBase
{
    public int optType;
    public string hardId = "";
    public int passId,
        times,
        reviveTimes,
        duration,
        roleLevel,
        weaponId,
        weaponLv,
        retainDays;

    public ELKLog4Pass() => behaviorType = BehaviorTypeConstVal.LOG_FINISH_PASS;
}

/// <summary>A record of the player's level, currencies and weapon.</summary>
public class ELKLog4Destroy : ELKLogBase
{
    public string hardId = "";
    public int roleLevel;
    public double gold,
        diamond,
        exp,
        energy,
        mdt;
    public int passId,
        weaponId,
        weaponLv;
    public long online;
    public int retainDays;

    public ELKLog4Destroy() => behaviorType = BehaviorTypeConstVal.LOG_DESTROY;
}

/// <summary>A record of an item that was granted or spent.</summary>
public class ELKLog4Item : ELKLog4Destroy
{
    public int optType;
    public double after;
    public int itemId;
    public double param1,
        param2,
        param3;
    public string? paramStr1,
        paramStr2,
        paramStr3;

    public ELKLog4Item() { }

    public ELKLog4Item(int behaviorType, ItemDTO item)
    {
        this.behaviorType = behaviorType;
        optType = item.type;
        after = item.after;
        itemId = item.itemId;
        (param1, param2, param3) = (Math.Abs(item.num), item.param2, item.param3);
        (paramStr1, paramStr2, paramStr3) = (item.paramStr1, item.paramStr2, item.paramStr3);
    }
}
