using System.Globalization;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>What has happened to a player, over all his days.</summary>
/// <param name="tellsAll">Prints a line for each fight and each thing of note.</param>
sealed class Diary(bool tellsAll)
{
    public readonly record struct Outcome(int Stage, PassType Kind, bool Won);

    public readonly List<Outcome> Fights = [];

    /// <summary>The ids of the windows that he has looked at.</summary>
    public readonly HashSet<string> Windows = [];

    int fightsBeforeToday;

    public IEnumerable<Outcome> Today => Fights.Skip(fightsBeforeToday);

    /// <summary>How often he has lost a stage since he last won it.</summary>
    public int Losses(int stage) => Fights.Where(fight => fight.Stage == stage).Reverse().TakeWhile(fight => !fight.Won).Count();

    public void Note(FormattableString what)
    {
        if (tellsAll)
            Console.WriteLine($"  {Time.Now:HH:mm} {what.ToString(CultureInfo.InvariantCulture)}");
    }

    public void EndDay(int day)
    {
        var profile = SystemMgr.Current;
        var (stages, arms, camp) = (profile.m_PassMgr, profile.m_WeaponMgr, profile.m_NpcMgr);
        var life = profile.m_CampNpcBhvrMgr;
        int buildings = new[] { life.GetSliderActiveOpen(), life.GetMovieActiveOpen(), life.GetRobortArmOpen() }.Count(stands => stands);
        FormattableString[] parts =
        [
            $"day {day}: {Time.Total / 60:0} min, {Today.Count(fight => fight.Won)} of {Today.Count()} fights won",
            $"stage {stages.GetPassSerial()}, hard {StageMark.Number(stages.GetCurHardPassId())}",
            $"level {profile.m_AttrMgr.GetLevel()}, {Shopper.Gun.name["weapon_".Length..]} {arms.GetWeaponLevel(Shopper.Gun.name)}, {profile.m_SkillMgr.GetTimes()} skills",
            $"{TemplateHelper.ItemData.items.Count(item => DevCommands.IsWeapon(item) && arms.GetWeaponOpenState(item))} arms",
            $"{Purse.Of(SpecialItemIdConstVal.ENERGY):0} energy, {Purse.Medals:0} medals, {Purse.Hearts:0} hearts",
            $"camp step {profile.m_CampGuidMgr.m_Data.curStep}, level {camp.CalCampLevel()}, {camp.GetTotalNum(true)} people, {buildings} of 3 buildings",
        ];
        Console.WriteLine(string.Join("; ", parts.Select(FormattableString.Invariant)));
        fightsBeforeToday = Fights.Count;
    }
}
