using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>One sitting: gifts, the camp and the arsenal between fights, until the time or the energy is up.</summary>
/// <param name="laterMinutes">How long he stays once he has seen the thanks.</param>
sealed class Day(Visitor visitor, int laterMinutes)
{
    public const int Minutes = 45;
    const int FightsBetweenCampVisits = 4;

    /// <summary>After a loss he earns so many levels of the gun before he tries again.</summary>
    const int LevelsAfterLoss = 2;

    readonly MenuRound menu = new(visitor);
    readonly ShopRound shop = new(visitor);
    readonly ArsenalRound arsenal = new(visitor);
    readonly CampRound camp = new(visitor);
    readonly Diary diary = visitor.Diary;

    static PassMgr Stages => SystemMgr.Current.m_PassMgr;
    PlayerKind Kind => visitor.Persona.Kind;

    /// <summary>He may have an eye for more than fights today. After three losses in a row everybody has.</summary>
    public bool LooksAround => diary.Day % Kind.LooksEvery == 0 || diary.Fights.Count > 2 && diary.Fights.TakeLast(3).All(fight => !fight.Won);
    bool Lingers => diary.Day < Kind.Lingers.UntilDay && Stages.GetPassSerial() >= Kind.Lingers.Stage;
    bool LineIsWon => diary.Windows.Contains(Wndid.ThanksUI);

    public void Live()
    {
        Prepare(visitsCamp: true);
        visitor.Do(menu.LookAround);
        if (LooksAround)
            arsenal.Collect();
        for (int round = 1; Played < 60 * ((LineIsWon ? laterMinutes : Minutes) - 2) && Fight(round); round++)
            Prepare(visitsCamp: round % FightsBetweenCampVisits == 0);
        Prepare(visitsCamp: true);
        visitor.Settle();
    }

    /// <summary>Seconds since he sat down, as if all fights had been fought to their end.</summary>
    double Played => Time.Total + (visitor.Persona.IsQuick ? diary.Today.Count() * QuickFight.Rest.TotalSeconds : 0);

    void Prepare(bool visitsCamp)
    {
        if (!LooksAround)
            return;
        visitor.Do(menu.TakeGifts);
        if (visitsCamp)
            camp.Tend();
        visitor.Do(shop.Browse);
        arsenal.Equip();
        if (Kind.PrefersHardLine && MenuRound.HardLineIsOpen)
            visitor.Do(() => menu.Select(hard: true));
    }

    /// <summary>False when there is no energy to be had.</summary>
    bool Fight(int round)
    {
        if (round % 2 == 0 && RunErrand())
            return true;
        if (!Purse.PaysForFight)
            visitor.Do(menu.AskForEnergy);
        if (!Purse.PaysForFight)
            return RunErrand();
        bool hard = LineIsWon || MenuRound.HardLineIsOpen && IsUpToHardStage;
        int due = hard ? Stages.GetCurHardPassId() : Pilot.Due;
        if (Lingers)
            visitor.Do(() => menu.Replay(hard: false));
        else if (IsTooMuch(due) && StageMark.Number(hard ? due : Stages.GetCurPassId()) > 1)
            visitor.Do(() => menu.Replay(hard));
        else
            visitor.Do(() => menu.Start(hard));
        return true;
    }

    /// <summary>The challenge, until he has beaten the Chairman, or a road. While the normal line lasts, one try at each a day is enough for him.</summary>
    bool RunErrand()
    {
        int before = diary.Fights.Count;
        bool IsDue(PassType kind) => diary.Fights.Count == before && (LineIsWon || diary.Today.All(fight => fight.Kind != kind));
        if (IsDue(PassType.Challenge) && !diary.Today.Any(fight => fight.Won && PassMgr.IsLastChallenge(fight.Stage)))
            visitor.Do(menu.Challenge);
        if (IsDue(PassType.CarPass))
            visitor.Do(camp.IsOpen ? camp.Drive : menu.Drive);
        return diary.Fights.Count > before;
    }

    /// <summary>To one of those that lie along the normal line.</summary>
    bool IsUpToHardStage =>
        Stages.GetCurHardPassId() is var stage
        && Curve.OfHardStage(StageMark.Number(stage)) is { Place: <= Curve.Stages } curve
        && Shopper.GunLevel >= curve.GunLevel
        && !IsTooMuch(stage);

    // The first loss may have been bad luck. With a gun at its top there is nothing to wait for.
    bool IsTooMuch(int stage) =>
        diary.Losses(stage) > (LineIsWon ? 0 : 1)
        && Shopper.GunLevel < diary.Fights.Last(fight => fight.Stage == stage).GunLevel + LevelsAfterLoss
        && !GunRaise.IsFinished(Shopper.Gun);
}
