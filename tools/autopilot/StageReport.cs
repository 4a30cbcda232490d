using System.Globalization;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>How a stage went for the pilot.</summary>
public sealed record StageReport(int Stage, int GunLevel)
{
    /// <summary>Stuck: it neither was won nor lost in the time that any stage may take.</summary>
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

    /// <summary>The second of the fight in which the first heart was lost.</summary>
    public float? FirstBite;
    public ViewFigures View;

    /// <summary>The objective that was too much.</summary>
    public string LostIn = "";

    /// <summary>In the purse afterwards, before anything is bought.</summary>
    public double Gold;

    public string Gun = "";

    /// <summary>The try is 0 where he has won the stage before. Next is the stage that is due afterwards.</summary>
    public int Seed,
        Try = 1,
        Day,
        Next;

    /// <summary>Afterwards: the skills' upgrades, the second weapon's level, the camp's survivors, and the medals that are left.</summary>
    public int Skills,
        Companion,
        Survivors,
        Medals;

    /// <summary>No energy is left for another fight.</summary>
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
