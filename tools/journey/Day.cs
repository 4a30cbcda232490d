using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>One day of play: gifts, the camp and the arsenal between fights, until the time or the energy runs out.</summary>
/// <param name="laterMinutes">The length of a day's play after the normal stages are won.</param>
sealed class Day(Visitor visitor, int laterMinutes)
{
    public const int Minutes = 45;
    const int FightsBetweenCampVisits = 4;

    /// <summary>How many levels the player raises his gun after losing a stage, before he tries again.</summary>
    const int LevelsAfterLoss = 2;

    readonly MenuRound menu = new(visitor);
    readonly ShopRound shop = new(visitor);
    readonly ArsenalRound arsenal = new(visitor);
    readonly CampRound camp = new(visitor);
    readonly Diary diary = visitor.Diary;

    static PassMgr Stages => SystemMgr.Current.m_PassMgr;
    PlayerKind Kind => visitor.Persona.Kind;

    /// <summary>Whether the player does more than fight today. Some only fight on most days. After three losses in a row everybody looks at the rest of the game too.</summary>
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

    /// <summary>The seconds played today. Quick fights count as long as real ones.</summary>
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

    /// <summary>Plays a fight of the day. Returns false if there is no energy for one.</summary>
    bool Fight(int round)
    {
        if (round % 2 == 0 && RunErrand())
            return true;
        if (!Purse.PaysForFight)
            visitor.Do(menu.AskForEnergy);
        if (!Purse.PaysForFight)
            return RunErrand();
        // Side stories are only offered while the normal stages are selected.
        bool hard = Stages.GetBranchPassId() <= 0 && (LineIsWon || MenuRound.HardLineIsOpen && IsUpToHardStage);
        int due = hard ? Stages.GetCurHardPassId() : Pilot.Due;
        if (Lingers)
            visitor.Do(() => menu.Replay(hard: false));
        else if (IsTooMuch(due) && StageMark.Number(hard ? due : Stages.GetCurPassId()) > 1)
            visitor.Do(() => menu.Replay(hard));
        else
            visitor.Do(() => menu.Start(hard));
        return true;
    }

    /// <summary>Plays the challenge, until its last stage is won, or a vehicle mission. While normal stages are left, each is tried only once a day.</summary>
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

    /// <summary>Whether the player tries the next hard stage while the normal ones aren't won: if his gun is strong enough for it.</summary>
    bool IsUpToHardStage =>
        Stages.GetCurHardPassId() is var stage
        && Curve.OfHardStage(StageMark.Number(stage)) is { Place: <= Curve.Stages } curve
        && Shopper.GunLevel >= curve.GunLevel
        && !IsTooMuch(stage);

    // The first loss may have been bad luck. If the gun can't be raised any further, waiting doesn't help.
    bool IsTooMuch(int stage) =>
        diary.Losses(stage) > (LineIsWon ? 0 : 1)
        && Shopper.GunLevel < diary.Fights.Last(fight => fight.Stage == stage).GunLevel + LevelsAfterLoss
        && !GunRaise.IsFinished(Shopper.Gun);
}
