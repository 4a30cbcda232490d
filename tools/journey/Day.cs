using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>
/// One sitting: three quarters of an hour while the normal line lasts, and a short look afterwards.
/// He watches advertisements only when he is stuck at a stage, and once the line is won.
/// </summary>
sealed class Day(Visitor visitor)
{
    const int LongMinutes = 45,
        ShortMinutes = 8,
        LossesUntilHelp = 2,
        FightsBetweenCampVisits = 3;

    readonly MenuRound menu = new(visitor);
    readonly ShopRound shop = new(visitor);
    readonly ArsenalRound arsenal = new(visitor);
    readonly CampRound camp = new(visitor);
    readonly Diary diary = visitor.Diary;

    static PassMgr Stages => SystemMgr.Current.m_PassMgr;
    bool LineIsWon => diary.Windows.Contains(Wndid.ThanksUI);
    bool IsStuck => diary.Losses(Pilot.Due) >= LossesUntilHelp;

    public void Live()
    {
        Prepare(visitsCamp: true);
        visitor.Do(menu.LookAround);
        for (int round = 1; Time.Total < 60 * (LineIsWon ? ShortMinutes : LongMinutes) && Fight(round); round++)
            Prepare(visitsCamp: round % FightsBetweenCampVisits == 0);
        Prepare(visitsCamp: true);
        visitor.Settle();
    }

    void Prepare(bool visitsCamp)
    {
        visitor.WatchesAds = LineIsWon || IsStuck;
        visitor.Do(menu.TakeGifts);
        if (visitsCamp)
            camp.Tend();
        visitor.Do(shop.Browse);
        arsenal.Equip();
    }

    /// <summary>False when there is no energy to be had.</summary>
    bool Fight(int round)
    {
        if (!Purse.PaysForFight)
            visitor.Do(menu.AskForEnergy);
        if (!Purse.PaysForFight)
            return false;
        bool IsDue(PassType kind) => round > 1 && diary.Today.All(fight => fight.Kind != kind);
        int before = diary.Fights.Count;
        if (IsDue(PassType.CarPass))
            visitor.Do(camp.IsOpen ? camp.Drive : menu.Drive);
        if (diary.Fights.Count == before && IsDue(PassType.Challenge))
            visitor.Do(menu.Challenge);
        if (diary.Fights.Count > before)
            return true;
        if (LineIsWon || IsDue(PassType.HardPass) && MenuRound.HardLineIsOpen)
            visitor.Do(() => menu.Start(hard: true));
        else if (IsStuck && !diary.Fights[^1].Won && Stages.GetPassSerial() > 1)
            visitor.Do(menu.Replay);
        else
            visitor.Do(() => menu.Start(hard: false));
        return true;
    }
}
