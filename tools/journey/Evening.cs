using Vornic.DataMgr;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tools;

/// <summary>Where a player stands when he closes the game, and what he has left.</summary>
sealed class Evening
{
    public readonly (string What, double Value)[] Progress,
        Stocks;

    public Evening(List<Diary.Outcome> fights)
    {
        var profile = SystemMgr.Current;
        var (stages, arms, camp, life) = (profile.m_PassMgr, profile.m_WeaponMgr, profile.m_NpcMgr, profile.m_CampNpcBhvrMgr);
        var owned = TemplateHelper.ItemData.items.Where(item => DevCommands.IsWeapon(item) && Shopper.Owns(item)).ToList();
        Progress =
        [
            ("minutes", Time.Total / 60),
            ("fights", fights.Count),
            ("lost", fights.Count(fight => !fight.Won)),
            ("stages won", stages.GetPassSerial() - (stages.m_Data.passMaxPass ? 0 : 1)),
            ("hard ones", StageMark.Number(stages.GetCurHardPassId()) - (stages.m_Data.passMaxHardPass ? 0 : 1)),
            ("hero", profile.m_AttrMgr.GetLevel()),
            ("gun", Shopper.GunLevel),
            ("skills", profile.m_SkillMgr.GetTimes()),
            ("arms", owned.Count),
            ("super guns", owned.Count(arm => arms.GetQualityLv(arm) > 0)),
            ("camp step", profile.m_CampGuidMgr.m_Data.curStep),
            ("camp level", camp.CalCampLevel()),
            ("people", camp.GetTotalNum(true)),
            ("buildings", new[] { life.GetSliderActiveOpen(), life.GetMovieActiveOpen(), life.GetRobortArmOpen() }.Count(stands => stands)),
        ];
        Stocks =
        [
            ("gold, % of a gun level", 100 * Purse.Of(GOLD) / Curve.GunPrice(Shopper.GunLevel)),
            ("energy", Purse.Of(ENERGY)),
            ("diamonds", Purse.Of(DIAMOND)),
            ("medals", Purse.Medals),
            ("weapon chips", Purse.Of(WEAPON_CHIP)),
            ("coloured chips", Sum(GREENCHIP, BLUECHIP, PURPLECHIP, ORANGECHIP, COLORCHIP)),
            ("hearts", Purse.Hearts),
            ("bread, water", Sum(BREAD, WATER)),
            ("wood", Purse.Of(WOOD)),
            ("stone", Purse.Of(STONE)),
            ("iron", Purse.Of(IRON)),
            ("medicine", Purse.Of(MEDICALKITS)),
        ];

        static double Sum(params int[] items) => items.Sum(Purse.Of);
    }

    public override string ToString() => $"{Words(Progress)}; {Words(Stocks)}";

    static string Words((string What, double Value)[] figures) => string.Join(", ", figures.Select(figure => $"{figure.What.Split(',')[0]} {figure.Value:0}"));
}
