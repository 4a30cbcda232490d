using System.Globalization;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>How a fight of the pilot went.</summary>
public sealed record StageReport(int Stage, int GunLevel)
{
    /// <summary>How a fight can end. Stuck means that the stage was neither won nor lost in the time that any stage may take.</summary>
    public enum Ending
    {
        Won,
        Lost,
        Stuck,
    }

    public Ending End;
    public bool Revived;
    public float Seconds,
        Hearts,
        MostHearts;
    public int Kills,
        Crowd,
        Level,
        Bites;

    /// <summary>The second of the fight in which the hero lost his first heart.</summary>
    public float? FirstBite;
    public ViewFigures View;

    /// <summary>The seconds from the boss's first appearance in the picture to his death.</summary>
    public float? BossSeconds;

    /// <summary>The longest time in which the boss was in the gun's range, and his health bar stood still.</summary>
    public float BossStood;

    /// <summary>The percentage of the time with a target in which the target was behind a wall.</summary>
    public float PercentWalled;

    /// <summary>The number of pickups that weren't collected before the victory was shown.</summary>
    public int Left;

    /// <summary>The objective in which the hero lost.</summary>
    public string LostIn = "";

    /// <summary>The player's gold after the fight, before he buys anything.</summary>
    public double Gold;

    public string Gun = "";

    /// <summary>The player's seed, the number of the try (0 for a stage that he had won before), and the stage that is due afterwards.</summary>
    public int Seed,
        Try = 1,
        Day,
        Next;

    /// <summary>The player's state after the fight: the skills' upgrades, the second weapon's level, the survivors in the camp, and the medals.</summary>
    public int Skills,
        Companion,
        Survivors,
        Medals;

    /// <summary>Whether there is no energy left for another fight.</summary>
    public bool IsTired;

    public void ReadProfile()
    {
        var (profile, items) = (SystemMgr.Current, GameItemFactory.GetInstance());
        (Next, Level, Skills, Survivors) = (
            profile.m_PassMgr.GetHasPassedMaxPass() ? profile.m_PassMgr.GetCurHardPassId() : Pilot.Due,
            profile.m_AttrMgr.GetLevel(),
            profile.m_SkillMgr.GetTimes(),
            profile.m_NpcMgr.GetTotalNum(false)
        );
        Companion = profile.m_WeaponMgr.GetCurSubWeapon() is { Length: > 0 } second ? profile.m_WeaponMgr.GetWeaponLevel(second) : 0;
        Medals = (int)items.GetItem(SpecialItemIdConstVal.MDT);
        IsTired = profile.m_AttrMgr.GetEnergy() < Config.Ints(ConfigKey.GAME_CONSUME_ITEMS)[1];
    }

    public bool Won => End == Ending.Won;

    public override string ToString()
    {
        string[] parts =
        [
            Text($"{Stage} {$"{End}".ToLowerInvariant()} {Seconds:0} s health {Hearts}/{MostHearts} level {Level}"),
            $"{View}",
            BossSeconds == null ? "" : Text($"boss {BossSeconds:0} s"),
            BossStood == 0 ? "" : Text($"boss's bar stood {BossStood:0} s"),
            PercentWalled < 1 ? "" : Text($"walled {PercentWalled:0}%"),
            Left > 0 ? $"left {Left}" : "",
            FirstBite == null ? "" : Text($"{Bites} {(Bites == 1 ? "bite" : "bites")} from {FirstBite:0} s"),
            Revived ? "revived" : "",
            Try switch
            {
                0 => "replayed",
                1 => "",
                _ => $"try {Try}",
            },
            Text($"{Gun} {GunLevel}, {Kills} kills, {Crowd} at once, {Gold:0} gold"),
            Won ? "" : $"in {LostIn}",
        ];
        return string.Join(", ", parts.Where(part => part != ""));
    }

    static string Text(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}
