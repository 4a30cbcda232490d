using Vornic.Data;
using Vornic.DataMgr;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tools;

/// <summary>What he owns only dwindles by a tap of his, but for what his people eat and drink. What flies to a counter arrives there.</summary>
sealed class Belongings(Audit audit) : AuditCheck(audit)
{
    /// <summary>So long a tap may take to cost something.</summary>
    const float TapSeconds = 1.5f;

    /// <summary>A reward may be given so long before it flies, or after.</summary>
    const float BeforeFlight = 5,
        AfterFlight = 15;
    static readonly int[] upkeep = [BREAD, WATER];

    readonly Dictionary<int, double> owned = [],
        risen = [];

    /// <summary>When each last flew. A sweep over the camp is paid at its end.</summary>
    readonly Dictionary<int, double> flying = [];
    RewardEffectUi? listening;
    ItemItem[] items = [];
    int changes;
    bool starts;

    public override void Begin()
    {
        (changes, starts, listening) = (-1, true, null);
        flying.Clear();
        risen.Clear();
    }

    public override void Look()
    {
        if (Saves.Changes != changes)
            Compare();
        changes = Saves.Changes;
        starts = false;
        AwaitFlying();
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
                risen[item.id] = Time.Total;
            if (!(now >= 0))
                Note($"{item.name} is {now}");
            if (now < before && (starts || SinceTap > TapSeconds) && !upkeep.Contains(item.id))
                Note($"{item.name} falls {(starts ? "while the game is closed" : "without a tap")}", $"from {before:0.##} to {now:0.##}");
        }
    }

    void AwaitFlying()
    {
        // Each scene forgets its listeners.
        if (UIManager.Instance.GetUICompent<RewardEffectUi>(Wndid.RewardEffectUi) is { } layer && layer != listening)
        {
            listening = layer;
            Events.ShowRewardGetEffect.Listen(
                (item, _, _) =>
                {
                    if (Purse.CanGrow(item))
                        flying[item] = Time.Total;
                }
            );
        }
        foreach (var (item, at) in flying.ToArray())
        {
            bool given = risen.GetValueOrDefault(item, double.MinValue) > at - BeforeFlight;
            if (!given && Time.Total < at + AfterFlight)
                continue;
            flying.Remove(item);
            if (!given)
                Note($"{TemplateHelper.ItemData.Get(item)!.name} flies to its counter and isn't given");
        }
    }
}
