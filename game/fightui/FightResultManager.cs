namespace Vornic;

/// <summary>The result of the last fight, the windows that show it, and the award.</summary>
public sealed class FightResultManager
{
    public enum FightState
    {
        FAIL,
        SUCCESS,
        QUIT,
    }

    public static FightResultManager instance { get; private set; } = new();

    static FightResultManager() => Host.Ended += static () => instance = new();

    /// <summary>The price of a revival in medals.</summary>
    public static int REVIVE_ITEMCOUNT => Config.Int(ConfigKey.REVIVE_MDT);

    /// <summary>The gold earned in the last fight.</summary>
    public double AwardGold;
    public bool m_Win;

    /// <summary>The progress of the objectives in percent.</summary>
    public float KillProgress;

    FightState m_FightState;
    Action<bool>? mReviveResult;

    static PassMgr Passes => SystemMgr.Current.m_PassMgr;

    public FightState GetFightState() => m_FightState;

    public void SetFightState(FightState state) => m_FightState = state;

    // ---- windows ----

    /// <summary>Opens the pause window, which pauses the fight.</summary>
    public void ShowPausePanel() => UIManager.Instance.Show(Wndid.FightPausePanel);

    /// <summary>Asks whether to revive the hero. Calls back exactly once.</summary>
    public void ShowReivePopup(Action<bool> answer)
    {
        mReviveResult = answer;
        UIManager.Instance.Show(Wndid.FightRespawnPanel);
        if (!UIManager.Instance.CheckPanelExit(Wndid.FightRespawnPanel))
            SelectRevive(false); // the window didn't open, so nobody can answer
    }

    public void SelectRevive(bool revive)
    {
        var answer = mReviveResult;
        mReviveResult = null;
        answer?.Invoke(revive);
    }

    public void ShowWinPopup(double gold) => ShowEnd(Wndid.FightWinPanel, true, gold);

    public void ShowLosePopup(double gold) => ShowEnd(Wndid.FightLosePanel, false, gold);

    public void ShowCampWinPopup(double gold) => ShowEnd(Wndid.FightWin_camp, true, gold);

    public void ShowCampLosePopup(double gold) => ShowEnd(Wndid.FightLose_camp, false, gold);

    public void ShowChallengeWinPopup(double gold) => ShowEnd(Wndid.FightWin_Challenge, true, gold);

    public void ShowChallengeLosePopup(double gold) => ShowEnd(Wndid.FightWin_Challenge, false, gold);

    public void ShowResultPopup() => UIManager.Instance.Show(Wndid.FightResultPanel);

    public void ShowCampResultPopup() => UIManager.Instance.Show(Wndid.FightResult_camp);

    void ShowEnd(string window, bool won, double gold)
    {
        (m_Win, AwardGold) = (won, gold);
        KeepAward(); // the hero may have picked up more since the win
        UIManager.Instance.Show(window);
    }

    // ---- award ----

    public void SelectAwardAndChangeToMainScene(int mult)
    {
        SelectAward(mult);
        General.mg.gGameCtrl.ChangeToMainScene(false);
    }

    /// <summary>Grants the award of the fight, with its gold multiplied by this number. Each fight pays only once.</summary>
    public void SelectAward(int mult)
    {
        if (General.mg.CurScene is not FightScene { Paid: false } fight)
            return;
        fight.Paid = true;
        Passes.OweAward(Earned(fight, m_Win, AwardGold, mult));
        (m_Win, AwardGold) = (false, 0);
        Passes.PayAward();
    }

    /// <summary>Saves the single award of a decided fight. If the game is closed before the award is granted, the next start grants it.</summary>
    public void KeepAward()
    {
        if (General.mg.CurScene is FightScene { Ended: true, Paid: false } fight)
            Passes.OweAward(Earned(fight, m_FightState == FightState.SUCCESS, fight.m_MainPlayerComp.m_PlayerData.GetGold(), 1));
    }

    static FightAward Earned(FightScene fight, bool won, double gold, int mult)
    {
        var stage = fight.GetPassData();
        string id = $"{stage.id}";
        var award = new FightAward { kills = fight.m_WaveMgr.m_KillMonsterInfo.ToDictionary(kill => $"{kill.Key}", kill => kill.Value) };
        award.items.Add(new(SpecialItemIdConstVal.GOLD, gold * mult, BehaviorTypeConstVal.OPT_BALANCE) { paramStr1 = $"{mult}", paramStr2 = id });
        award.items.Add(
            new(SpecialItemIdConstVal.EXP, stage.levelEXP * (won ? 1 : LossShare(fight.m_CurTime)), BehaviorTypeConstVal.OPT_BALANCE) { paramStr2 = id }
        );
        if (won)
            AddFightItem(SpecialItemIdConstVal.FIGIT_WIN_RES, award);
        AddFightItem(SpecialItemIdConstVal.FIGIT_END_RES, award);
        return award;
    }

    /// <summary>Called when a fight is settled. If it is decided but no award has been chosen, grants the single award.</summary>
    public void PayIfDecided()
    {
        if (General.mg.CurScene is not FightScene { Ended: true, Paid: false } fight)
            return;
        m_Win = m_FightState == FightState.SUCCESS;
        if (AwardGold == 0)
            AwardGold = fight.m_MainPlayerComp.m_PlayerData.GetGold(); // no result window has opened yet
        SelectAward(1);
    }

    // The experience for a lost fight depends on how long it lasted.
    static float LossShare(float seconds)
    {
        float full = Config.Float(ConfigKey.FAIL_STAGE_EXPBASE_TIME);
        return Config.Float(ConfigKey.FAIL_STAGE_EXP_PRAM) * (full > 0 ? MathF.Min(seconds / full, 1) : 1);
    }

    /// <summary>Adds the items found in the fight to the award.</summary>
    static void AddFightItem(int[] ids, FightAward award)
    {
        foreach (var (item, count) in Found(ids))
        {
            bool chip = SpecialItemIdConstVal.CHIPS.Contains(item.id);
            award.items.Add(
                new(item.id, count, chip ? BehaviorTypeConstVal.OPT_CHIP_BALANCE : BehaviorTypeConstVal.OPT_BALANCE)
                {
                    paramStr1 = chip ? $"{General.mg.CurScene.GetPassData()!.id}" : null,
                }
            );
        }
    }

    /// <summary>Returns which of these items were found in the fight, and how many.</summary>
    public static IEnumerable<(ItemItem Item, int Count)> Found(IEnumerable<int> ids)
    {
        if (General.mg.CurScene.GetMainPlayerComp()?.m_PlayerData is not { } hero)
            yield break;
        foreach (int id in ids)
            if (TemplateHelper.ItemData.Get(id) is { } item && hero.GetDropResCount(item.name) is > 0 and var count)
                yield return (item, count);
    }
}
