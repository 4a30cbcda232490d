/*
 * Takes a snapshot of the running game when a simulated day ends, for the printed diary and the
 * saved balance tables. Now reads the current profile, Purse and Shopper directly, so it must be
 * called while that player's game is still loaded. Only the fight figures come from the argument.
 * The same figures serve both uses: ToString shortens them for one printed line, while the record
 * keeps full labels and values.
 */
using Vornic.DataMgr;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tools;

/// <summary>The player's progress and resources at the end of a day.</summary>
sealed record Evening(Evening.Figure[] Progress, Evening.Figure[] Stocks)
{
    public readonly record struct Figure(string What, double Value);

    /// <summary>
    /// The list should hold a single day's fights, as Diary.EndDay passes it; "fights" and "lost"
    /// are counts of this list, whereas most other figures are read from the profile as it stands.
    /// </summary>
    public static Evening Now(List<Diary.Outcome> fights)
    {
        var profile = SystemMgr.Current;
        var (stages, arms, camp) = (profile.m_PassMgr, profile.m_WeaponMgr, profile.m_NpcMgr);
        // An item must pass both tests, being a weapon and being owned. The result is made a list
        // because it is counted twice below, for "arms" and for "super guns".
        var owned = TemplateHelper.ItemData.items.Where(item => DevCommands.IsWeapon(item) && Shopper.Owns(item)).ToList();
        Figure[] progress =
        [
            new("minutes", Time.Total / 60),
            new("fights", fights.Count),
            new("lost", fights.Count(fight => !fight.Won)),
            new("stages won", stages.GetPassSerial() - (stages.m_Data.passMaxPass ? 0 : 1)),
            new("hard ones", StageMark.Number(stages.GetCurHardPassId()) - (stages.m_Data.passMaxHardPass ? 0 : 1)),
            new("hero", profile.m_AttrMgr.GetLevel()),
            new("gun", Shopper.GunLevel),
            new("skills", profile.m_SkillMgr.GetTimes()),
            new("arms", owned.Count),
            new("super guns", owned.Count(arm => arms.GetQualityLv(arm) > 0)),
            new("camp step", profile.m_CampGuidMgr.m_Data.curStep),
            new("camp level", camp.CalCampLevel()),
            new("people", camp.GetTotalNum(true)),
            new("buildings", CampRound.Buildings),
        ];
        // Gold is stored relative to the price at the current gun level, so that days with
        // different prices can be compared: 300 gold at a price of 1200 gives 25.
        Figure[] stocks =
        [
            new("gold, % of a gun level", 100 * Purse.Of(GOLD) / Curve.GunPrice(Shopper.GunLevel)),
            new("energy", Purse.Of(ENERGY)),
            new("diamonds", Purse.Of(DIAMOND)),
            new("medals", Purse.Medals),
            new("weapon chips", Purse.Of(WEAPON_CHIP)),
            new("coloured chips", Sum(GREENCHIP, BLUECHIP, PURPLECHIP, ORANGECHIP, COLORCHIP)),
            new("hearts", Purse.Hearts),
            new("bread, water", Sum(BREAD, WATER)),
            new("wood", Purse.Of(WOOD)),
            new("stone", Purse.Of(STONE)),
            new("iron", Purse.Of(IRON)),
            new("medicine", Purse.Of(MEDICALKITS)),
        ];
        return new(progress, stocks);

        static double Sum(params int[] items) => items.Sum(Purse.Of);
    }

    public override string ToString() => $"{Words(Progress)}; {Words(Stocks)}";

    /// <summary>
    /// Cuts each label at its first comma and rounds to a whole number, so "gold, % of a gun level"
    /// with 37.6 prints as "gold 38", and "bread, water" as "bread".
    /// </summary>
    static string Words(Figure[] figures) => string.Join(", ", figures.Select(figure => $"{figure.What.Split(',')[0]} {figure.Value:0}"));
}
