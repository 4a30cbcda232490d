namespace Vornic;

/// <summary>The way from the menu into a fight: the stage has to exist, then it is paid for, then it is entered.</summary>
public static class StageEntry
{
    static PassMgr Passes => SystemMgr.Current.m_PassMgr;

    /// <summary>What the next fight costs. After the last stage every fight is a replay.</summary>
    public static string Cost => Passes.GetHasPassedMaxPass() ? ConfigKey.REPASS_ENERGY_TAKE : ConfigKey.GAME_CONSUME_ITEMS;

    /// <summary>False when it can't be paid for: then the player is offered energy.</summary>
    /// <param name="cost">A row of the tuning table with pairs of item and amount; null for a free one.</param>
    /// <param name="counts">It goes into the record of entries.</param>
    public static bool Enter(int passId, string? cost, bool counts, int passType = 0)
    {
        if (Passes.GetPassItemById(passId) == null)
        {
            GameLogger.LogError($"There is no stage {passId}.");
            return false;
        }
        if (cost != null && !GameItemFactory.GetInstance().ReduceItem(Config.Texts(cost), BehaviorTypeConstVal.OPT_GAME_CONSUME))
        {
            UIManager.Instance.Show(Wndid.EnergyShowPanel);
            return false;
        }
        if (counts)
            Passes.EnterPass();
        Curtain.Lift();
        UIManager.Instance.ClossAllUI(false);
        General.mg.gGameCtrl.ChangeToFightScene(passId, passType);
        return true;
    }

    /// <summary>Uses one of today's tries for a stage of the challenge, if there is such a stage.</summary>
    public static void EnterChallenge(int passId)
    {
        if (Passes.GetPassItemById(passId) == null)
            return;
        Passes.EnterChallengePass();
        Enter(passId, null, counts: false);
    }

    /// <summary>The start button: the side stage that is due, or else the current one. An optional side stage is offered first.</summary>
    /// <param name="typed">A stage that a developer wants in place of the current one.</param>
    public static void Start(int typed)
    {
        const int normalLine = 1;
        int branch = Passes.MainPassType == normalLine ? Passes.GetBranchPassId() : -1;
        int current = Passes.GetCurPassTypeId();
        if (branch >= 1 && Passes.GetBranchPassItem() is { isMust: >= 1 })
            Enter(branch, ConfigKey.GAME_CONSUME_ITEMS, counts: false);
        else if (branch >= 1)
            UIManager.Instance.Show(Wndid.ConfirmBranchPassUI);
        else if (Passes.GetPassItemById(typed) != null)
            Enter(typed, Cost, counts: false);
        else if (Enter(current, Cost, counts: true))
            Log.Info($"{current} start game!!!");
    }
}
