/*
 * Compares the popups that are open in this frame with those of earlier frames, which openSince
 * holds with the time at which each was first seen. New ids are tested for company and place,
 * vanished ones for how briefly they were open. OnStart empties the dictionary, so popups that are
 * open by then count as new.
 */
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>Checks that popups open one at a time, aren't answered by a tap that was meant for something else, and open only where they belong.</summary>
sealed class PopupCheck(Audit audit) : AuditCheck(audit)
{
    const float ReadingSeconds = .4f;
    static readonly string[] automatic = [Wndid.ConfirmCampFightUI, Wndid.WeaponSecTryUse, Wndid.ThanksUI],
        anywhere = [Wndid.DialogueUI, Wndid.NoMDTUI];
    static readonly HashSet<string> ofFights = [.. Wndid.gWndInfo.Keys.Where(Samples.InFight)];

    readonly Dictionary<string, double> openSince = [];

    public override void OnStart() => openSince.Clear();

    public override void OnFrame()
    {
        List<string> open = [.. Popups.Open.Select(window => window.m_UiName)];
        if (Host.IsQuitting && open.Count > 0)
            Add($"the game quits while {open[^1]} is open");
        // Has to come before the loop that fills openSince, after which no id would be new.
        if (open.Where(id => !openSince.ContainsKey(id)).ToArray() is { Length: > 1 } several)
            Add($"{string.Join(" and ", several)} open together");
        foreach (var level in Popups.Open.GroupBy(window => window.m_UiInfo.Order).Where(level => level.Count() > 1))
            Add($"{string.Join(" and ", level.Select(window => window.m_UiName))} both want the tap");
        foreach (string id in open)
            if (openSince.TryAdd(id, Time.Total))
                CheckOpening(id, open);
        foreach (string id in openSince.Keys.Except(open).ToArray())
        {
            // For example, an automatic popup that is gone after 0.3 seconds, with a click 0.05
            // seconds ago.
            if (automatic.Contains(id) && Time.Total - openSince[id] < ReadingSeconds && Audit.SinceClick < .1f)
                Add($"{id} opens under the finger");
            openSince.Remove(id);
        }
    }

    void CheckOpening(string id, List<string> open)
    {
        if (automatic.Contains(id) && open.Find(other => other != id) is { } below)
            Add($"{id} opens over {below}");
        if (id == Wndid.ShopGamingUI && Fight is { Ended: true })
            Add("the field shop opens after the fight's end");
        // The two sides differ for a fight's popup in the menu and for another popup in a fight.
        if (!anywhere.Contains(id) && ofFights.Contains(id) != Fight is not null)
            Add($"{id} opens in {(Fight == null ? "the menu" : "a fight")}");
    }
}
