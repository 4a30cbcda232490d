using Vornic.Data;
using Vornic.DataMgr;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tools;

/// <summary>Checks that the player loses items only through a touch, and that a reward that flies to a counter is really added.</summary>
sealed class BelongingsCheck(Audit audit) : AuditCheck(audit)
{
    /// <summary>A loss within this many seconds after a touch counts as caused by it.</summary>
    const float TouchSeconds = 1.5f;

    /// <summary>How many seconds before its flight or after it a reward may be added.</summary>
    const float BeforeFlight = 5,
        AfterFlight = 15;

    /// <summary>Items that the people in the camp use up.</summary>
    static readonly int[] upkeep = [BREAD, WATER];

    readonly Dictionary<int, double> owned = [],
        lastGain = [],
        lastFlight = [];
    RewardEffectUi? flights;
    ItemItem[] items = [];
    string loan = "";
    double campOpened;
    int changes;
    bool starts,
        wasInFight;

    public override void OnStart()
    {
        (changes, starts, flights) = (-1, true, null);
        lastGain.Clear();
        lastFlight.Clear();
    }

    public override void OnFrame()
    {
        if (Saves.Changes != changes)
            Compare();
        (changes, starts, wasInFight, campOpened) = (Saves.Changes, false, Fight != null, Profile.m_NpcMgr.OpenCampTime);
        CheckFlights();
    }

    void Compare()
    {
        if (items.Length == 0)
            items = [.. TemplateHelper.ItemData.items.Where(item => GameItemFactory.GetInstance().HasStrategy(item.showtype) && item.id != EXP)];
        foreach (var item in items)
        {
            double now = Purse.Of(item.id),
                before = owned.GetValueOrDefault(item.id, now);
            owned[item.id] = now;
            if (now > before)
                lastGain[item.id] = Time.Total;
            if (!(now >= 0))
                Add($"{item.name} is {now}");
            if (now < before && !IsExplained(item))
                Add($"{item.name} gets less {(starts ? "while the game is closed" : "without a touch")}", $"from {before:0.##} to {now:0.##}");
        }
        string lent = Profile.m_WeaponMgr.m_Data.FreeSecondWpnName ?? "";
        if (loan != "" && lent == "" && !wasInFight)
            Add("a lent weapon is taken back before its fight", loan);
        loan = lent;
    }

    // Survivors can't be spent, so no touch explains their loss.
    bool IsExplained(ItemItem item) =>
        item.showtype == ItemTypeConstVal.NPC ? SurvivorsLeave : !starts && Audit.SinceTouch <= TouchSeconds || upkeep.Contains(item.id);

    /// <summary>After a long absence of the player some survivors leave as he opens the camp, and a conversation tells him.</summary>
    bool SurvivorsLeave =>
        Profile.m_NpcMgr.OpenCampTime - campOpened > 1000.0 * Config.Int(ConfigKey.CAMP_NPC_LEAVE_PROTECT_TIME) && Windows.CheckPanelExit(Wndid.DialogueUI);

    void CheckFlights()
    {
        // Every change of scene removes the event's listeners and replaces the window that shows the flights, so this listens anew.
        if (Windows.GetUICompent<RewardEffectUi>(Wndid.RewardEffectUi) is { } window && window != flights)
        {
            flights = window;
            Events.ShowRewardGetEffect.Listen(
                (item, _, _) =>
                {
                    if (Purse.CanGrow(item))
                        lastFlight[item] = Time.Total;
                }
            );
        }
        foreach (var (item, at) in lastFlight.ToArray())
        {
            bool added = lastGain.GetValueOrDefault(item, double.MinValue) > at - BeforeFlight;
            if (!added && Time.Total < at + AfterFlight)
                continue;
            lastFlight.Remove(item);
            if (!added)
                Add($"{TemplateHelper.ItemData.Get(item)!.name} flies to its counter and isn't added");
        }
    }
}
