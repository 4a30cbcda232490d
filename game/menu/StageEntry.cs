namespace Vornic;

/// <summary>Starts fights from the menu: checks that the stage exists, takes the price, and enters it.</summary>
public static class StageEntry
{
    const int NormalLine = 1;

    static PassMgr Passes => SystemMgr.Current.m_PassMgr;

    /// <summary>The setting with the price of the next fight. After the last stage it is the price of a repetition.</summary>
    public static string Cost => Passes.GetHasPassedMaxPass() ? ConfigKey.REPASS_ENERGY_TAKE : ConfigKey.GAME_CONSUME_ITEMS;

    /// <summary>Shows the energy that a fight costs, in red if the player has less.</summary>
    public static void ShowCost(Text text, string cost)
    {
        string price = Config.Texts(cost)[1];
        text.Content = price;
        text.SetColor(ColorUtil.GetTextColor(SystemMgr.Current.m_AttrMgr.GetEnergy() < Parse.Double(price)));
    }

    /// <summary>Enters a stage. If the player can't pay, offers energy instead and returns false.</summary>
    /// <param name="cost">The name of a setting with pairs of item and amount, or null if it is free.</param>
    /// <param name="counts">Whether to count this entry in <see cref="PassMgr.EnterPass"/>.</param>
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
        UIManager.Instance.ClossAllUI(false);
        General.mg.gGameCtrl.ChangeToFightScene(passId, passType);
        return true;
    }

    /// <summary>The stage to which the start button leads: the branch stage that is due, or else the current stage.</summary>
    public static PassItem? Next => Passes.GetPassItemById(DueBranch) ?? Passes.GetCurPassItem();

    static int DueBranch => Passes.MainPassType == NormalLine ? Passes.GetBranchPassId() : -1;

    /// <summary>Enters a stage of the daily challenge and uses one of today's tries.</summary>
    public static void EnterChallenge(int passId)
    {
        if (Passes.GetPassItemById(passId) == null)
            return;
        Passes.EnterChallengePass();
        Enter(passId, null, counts: false);
    }

    /// <summary>
    /// Called by the start button. Enters the branch stage that is due, or else the current stage. An optional branch stage is offered in a
    /// window first.
    /// </summary>
    /// <param name="typed">A stage that a developer has typed in, to play it instead of the current one.</param>
    public static void Start(int typed)
    {
        int branch = DueBranch;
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
