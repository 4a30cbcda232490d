/*
 * Keeps the hero's running buffs in a map with one entry per buff type, and turns them into
 * bonuses that are read on demand. AddBuff renews a running buff or creates and initialises a new
 * one. Player calls Update once a frame, which lets the buffs age, and a buff whose time is over
 * hands itself back to RemoveBuff. The getters add up the values of the buffs present at that
 * moment, some together with camp bonuses read once in the constructor, so a bonus ends as soon as
 * its buff leaves the map.
 */
namespace Vornic;

/// <summary>The hero's buffs in one fight, and their sums for guns, monsters and pets.</summary>
public sealed class BuffMgr
{
    readonly Player m_Player;
    /// <summary>
    /// Keyed by the number of the BuffType, which is also the id a buff receives in Init. Entries
    /// can be removed while the map is being updated, because an expired buff calls RemoveBuff from
    /// its own Update.
    /// </summary>
    readonly SafeMap<int, BaseBuff> m_BuffMap = new();
    /// <summary>
    /// Static and given dt as an argument, so that no closure is allocated each frame.
    /// </summary>
    static readonly Action<BaseBuff, float> m_Action = static (buff, dt) => buff.Update(dt);

    // The camp's buffs, which last for the whole fight. 0 means no bonus.
    public float CampIncAtkA { get; private set; }
    public float CampIncAtkB { get; private set; }
    public float CampIncAtkSpeed { get; private set; }
    public float CampSecondWpnIncAtk { get; private set; }
    public float CampPetIncAtk { get; private set; }
    public float CampCritExplodDamageParam { get; private set; }
    public float CampCritFiredBuffDamageParam { get; private set; }
    public float CampKillALine { get; private set; }
    public float CampKillBRate { get; private set; }

    public BuffMgr(Player player)
    {
        m_Player = player;
        InitCampBuff();
    }

    void InitCampBuff()
    {
        // Factors are stored as the part above 1, so that they can be added to other bonuses: a
        // parameter of 1.25 becomes 0.25.
        CampIncAtkA = Factor(BuffType.buff_atkNpc);
        CampIncAtkB = Factor(BuffType.buff_atk);
        CampIncAtkSpeed = Factor(BuffType.buff_fireSpeed);
        CampSecondWpnIncAtk = Factor(BuffType.buff_second);
        CampPetIncAtk = Factor(BuffType.buff_robot);
        // Percentages become fractions, so 150 gives 1.5. The division binds tighter than ??, and
        // a missing parameter stays null through it and ends as 0.
        CampCritExplodDamageParam = Value(BuffType.buff_critBoom) / 100 ?? 0;
        CampCritFiredBuffDamageParam = Value(BuffType.buff_critIgnition) / 100 ?? 0;
        CampKillALine = Value(BuffType.buff_Beheading) / 100 ?? 0;
        // Not divided by 100, because GetKillBRate adds it to a value in percent.
        CampKillBRate = Value(BuffType.buff_seckill) ?? 0;

        // Null for a missing or empty parameter list. Only the first entry is used.
        static float? Value(BuffType type) => SystemMgr.Current.m_NpcMgr.GetBuffParam($"{type}") is { Length: > 0 } values ? values[0] : null;
        static float Factor(BuffType type) => Value(type) - 1 ?? 0;
    }

    // ---- adding and removing ----

    public void AddBuff(BuffType type, float effectTime, float val = 0, float val2 = 0, float val3 = 0, Node? effect = null)
    {
        // A second buff of a type never stacks as a second entry. With the base Reload, a buff of
        // 0.5 with 2 seconds left that is added again as 0.3 for 5 seconds goes on with 0.5 for 5
        // seconds.
        if (GetBuff(type) is { } running)
        {
            running.Reload(effectTime, val, val2, val3);
            return;
        }
        // A type without a case in Create is ignored silently, so a new kind of buff must be
        // entered there.
        if (Create(type) is not { } buff)
            return;
        if (type != BuffType.NaNoboostBuff)
            val2 = val3 = 0;
        // Init comes before Add, because it gives the buff the id and the manager that its removal
        // relies on.
        buff.Init(m_Player, this, effectTime, (int)type, val, val2, val3);
        m_BuffMap.Add((int)type, buff);
    }

    static BaseBuff? Create(BuffType type) =>
        type switch
        {
            BuffType.ShieldBuff => new ShieldBuff(),
            BuffType.NaNoboostBuff => new NaNoboostBuff(),
            BuffType.PlayerEnergy => new PlayerEnergy(),
            BuffType.FireSpeed => new FireSpeedBuff(),
            BuffType.FireSpeedX => new FireSpeedXBuff(),
            BuffType.FireCountTimes => new FireCountTimesBuff(),
            BuffType.FireCountTimesX => new FireCountTimesXBuff(),
            BuffType.FireCurveInc => new FireCurveInc(),
            BuffType.FireCurveIncX => new FireCurveIncX(),
            BuffType.Atk => new FireAtk(),
            BuffType.AtkX => new FireAtkX(),
            BuffType.MoveSpeed => new MoveSpeedBuff(),
            BuffType.MoveSpeedX => new MoveSpeedXBuff(),
            BuffType.FireSpeedTornado => new FireSpeedTornadoBuff(),
            BuffType.MGFireCountTimes => new MGFireCountTimesBuff(),
            BuffType.ScatteFireCurveInc => new ScatteFireCurveInc(),
            BuffType.CrossbowFireSpeedInc => new CrossbowFireSpeedBuff(),
            BuffType.LasserIncAtk => new LasserFireAtkBuff(),
            BuffType.RpgIncCrit => new RpgCritIncBuff(),
            BuffType.ShotIncCritDamage => new ShotCritIncDamageBuff(),
            BuffType.FireCrossbowIncFireBuffTime => new FireCrossbowIncFireBuffTimeBuff(),
            BuffType.BoomCrossbowIncFireDamage => new BoomCrossbowIncFireBuffDamageBuff(),
            BuffType.PatriotBossDamageInc => new PatriotBossDamageIncBuff(),
            BuffType.AwpKillBRateInc => new AwpKillBRateIncBuff(),
            BuffType.IceCrossbowCritFrozen => new IceCrossbowCritFrozenBuff(),
            BuffType.EleCrossbowReduceMoveSpeed => new EleCrossbowAtkReduceMoveSpeedBuff(),
            BuffType.BounceIncDodge => new BounceIncDodgeBuff(),
            BuffType.BubbleIncPropBuffTime => new BubbleIncPropBuffTimeBuff(),
            BuffType.TornadoIncSpeed => new TornadoIncSpeedBuff(),

            _ => null,
        };

    public void Update(float dt) => m_BuffMap.Update(dt, m_Action);

    public bool CheckHasBuff(BuffType type) => CheckHasBuff((int)type);

    public bool CheckHasBuff(int buffId) => m_BuffMap.ContainsKey(buffId);

    public BaseBuff? GetBuff(BuffType type) => GetBuff((int)type);

    public BaseBuff? GetBuff(int buffId) => m_BuffMap.Get(buffId);

    public void RemoveBuff(BuffType type) => RemoveBuff((int)type);

    public void RemoveBuff(int buffId)
    {
        // Removing a buff that isn't running does nothing.
        if (GetBuff(buffId) is { } buff)
            RemoveBuff(buff);
    }

    public void RemoveBuff(BaseBuff buff)
    {
        // Destroy takes the buff's effect off the hero. The entry is then found by id and not by
        // instance.
        buff.Destroy();
        m_BuffMap.Remove(buff.GetBuffId());
    }

    // ---- sums ----

    float Sum(params ReadOnlySpan<BuffType> types)
    {
        // Adds only the first value of each buff, and a type that isn't running counts as 0.
        float sum = 0;
        foreach (var type in types)
            sum += GetBuff(type)?.GetVal() ?? 0;
        return sum;
    }

    /// <summary>Additional bullets in a volley.</summary>
    public float GetIncFireCountTimes() => Sum(BuffType.FireCountTimes, BuffType.FireCountTimesX, BuffType.MGFireCountTimes);

    /// <summary>Additional directions in a fan of bullets.</summary>
    public float GetIncFireCurveInc() => Sum(BuffType.FireCurveInc, BuffType.FireCurveIncX, BuffType.ScatteFireCurveInc);

    /// <summary>
    /// NaNoboostBuff carries three bonuses: its first value counts for movement, the second here
    /// and the third for attack.
    /// </summary>
    public float GetIncFireSpeed() =>
        CampIncAtkSpeed
        + (GetBuff(BuffType.NaNoboostBuff)?.GetVal2() ?? 0)
        + Sum(BuffType.FireSpeed, BuffType.FireSpeedX, BuffType.FireSpeedTornado, BuffType.CrossbowFireSpeedInc);

    /// <summary>
    /// Bonuses are added, not multiplied: camp factors of 1.2 and 1.1 with an Atk buff of 0.5 give
    /// 0.2 + 0.1 + 0.5 = 0.8.
    /// </summary>
    public float GetIncFireAtk() =>
        CampIncAtkA + CampIncAtkB + (GetBuff(BuffType.NaNoboostBuff)?.GetVal3() ?? 0) + Sum(BuffType.Atk, BuffType.AtkX, BuffType.LasserIncAtk);

    /// <summary>
    /// Player.GetSpeed multiplies by 1 plus this sum, so 0.2 and 0.3 together turn a speed of 10
    /// into 15.
    /// </summary>
    public float GetIncMoveSpeed() => Sum(BuffType.MoveSpeed, BuffType.MoveSpeedX, BuffType.NaNoboostBuff, BuffType.TornadoIncSpeed);

    /// <summary>The additional chance of a critical hit, in percent.</summary>
    public float GetIncCritVal() => Sum(BuffType.RpgIncCrit);

    /// <summary>The additional chance to dodge, in percent.</summary>
    public float GetIncDodge() => Sum(BuffType.BounceIncDodge);

    public float GetCritIncDamageVal() => Sum(BuffType.ShotIncCritDamage);

    public float GetBossDamageIncVal() => Sum(BuffType.PatriotBossDamageInc);

    public float GetNormalFireBuffIncDamage() => Sum(BuffType.BoomCrossbowIncFireDamage);

    public float GetNormalFireBuffIncTime() => Sum(BuffType.FireCrossbowIncFireBuffTime);

    /// <summary>For how many seconds a critical hit freezes a monster.</summary>
    public float GetCritFrozenTime() => Sum(BuffType.IceCrossbowCritFrozen);

    public float GetAtkReduceMoveSpeedBuffVal() => Sum(BuffType.EleCrossbowReduceMoveSpeed);

    /// <summary>The chance in percent that a hit kills an unhurt ordinary monster at once.</summary>
    public float GetKillBRate() => CampKillBRate + Sum(BuffType.AwpKillBRateInc);

    /// <summary>The factor on the duration of pickups.</summary>
    public float GetBuffAdTime() => SystemMgr.Current.m_SkillMgr.CalSkillParam(GameConstVal.SExBuffTime) * (1 + Sum(BuffType.BubbleIncPropBuffTime));

    /// <summary>
    /// Exactly 1 already counts as exhausted, and so does a missing PlayerEnergy buff, whose sum is
    /// 0. Player.GetSpeed asks only in stages with enableVIT, where Player.Init adds that buff.
    /// </summary>
    public bool HasEnergy() => Sum(BuffType.PlayerEnergy) > 1;
}
