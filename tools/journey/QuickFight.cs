/*
 * Settles a running fight by a roll against the player's gun level. Once IsDue holds for a fight,
 * Decide picks the outcome, moves the clock and the camp's time forward by the skipped part, books
 * gold, kills and finds on the fight's own objects, and only then ends the fight.
 */
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Decides a fight by the player's equipment instead of playing it, with the usual drops, so that weeks take only a minute.</summary>
static class QuickFight
{
    public const float Seconds = 4;

    /// <summary>How much longer a real fight would take.</summary>
    public static readonly TimeSpan Rest = TimeSpan.FromSeconds(80);
    const int Kills = 90,
        SomeMonster = 1001,
        Survivors = 600102,
        OddsOfSurvivor = 4,
        OddsBeside = 5,
        Luck = 6;

    static SystemMgr Profile => SystemMgr.Current;

    public static bool IsDue(FightScene fight) => fight is { Ended: false, m_CurTime: > Seconds } && !Popups.Open.Any();

    public static void Decide(FightScene fight, Random dice)
    {
        var stage = fight.GetPassData();
        int number = StageMark.Number(stage.id);
        // The roll adds 0 to 5, so a gun may lag five levels behind the curve and still win: at
        // level 10 against a required 13, the rolls 3, 4 and 5 win, which is half of them. Other
        // kinds of stage ignore the gun and are won four times in five.
        bool wins = (PassType)stage.passType switch
        {
            PassType.MainPass => Shopper.GunLevel + dice.Next(Luck) >= new Curve(number).GunLevel,
            PassType.HardPass => Shopper.GunLevel + dice.Next(Luck) >= Curve.OfHardStage(number).GunLevel,
            _ => dice.Next(OddsBeside) > 0,
        };
        Time.ClockStart += Rest;
        DevCommands.AddCampTime(Rest.TotalMilliseconds);
        fight.m_MainPlayerComp.m_PlayerData.AddGold(stage.coinNum * (wins ? 1 : .5));
        fight.m_WaveMgr.m_KillMonsterInfo[SomeMonster] = fight.m_WaveMgr.m_KillMonsterInfo.GetValueOrDefault(SomeMonster) + Kills;
        Find(stage, number, fight.m_MainPlayerComp.m_PlayerData);
        if (wins)
            fight.GameWin();
        else
            fight.GameLose();
    }

    static void Find(PassItem stage, int number, PlayerData hero)
    {
        var camp = Profile.m_CampGuidMgr;
        if (camp.GetStepFinished(CampNpcBehaviorMgr.RichGuidStep))
            DevCommands.GrantFinds(stage);
        if (camp.GetStepFinished(CampNpcBehaviorMgr.DrstrangeGuidStep) && GameRandom.Range(0, OddsOfSurvivor) == 0)
            DevCommands.Draw(Survivors, 1);
        // The division drops the remainder: stage numbers 9 to 11 all give 6 + 3 = 9 chips.
        hero.AddDropRes(TemplateHelper.ItemData.Get(SpecialItemIdConstVal.WEAPON_CHIP)!.name, 6 + number / 3);
        for (int i = 0; i < stage.stepUpFallTimes; i++)
            if (stage.stepUpFallParam is { Length: > 1 } chips && Chances.DrawValue(chips) is > 0 and var chip)
                hero.AddDropRes(TemplateHelper.ItemData.Get(chip)!.name, 1);
    }
}
