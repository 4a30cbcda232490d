/*
 * Watches which popups open and close, and notes those that come at a wrong moment. Look compares
 * the open windows with the ones it remembers in since, passes each new one to Appear, and judges
 * how long a vanished one was open before forgetting it.
 */
using Vornic.Content;

namespace Vornic.Tools;

/// <summary>What opens by itself comes alone and lets itself be read. Windows of a fight stay in it, and those of the menu there.</summary>
sealed class Manners(Audit audit) : AuditCheck(audit)
{
    const float ReadingSeconds = .4f;
    static readonly string[] uncalled = [Wndid.ConfirmCampFightUI, Wndid.WeaponSecTryUse, Wndid.ThanksUI],
        anywhere = [Wndid.DialogueUI, Wndid.NoMDTUI];
    /// <summary>
    /// Worked out once from the known window ids; Appear compares it with whether a fight is
    /// running.
    /// </summary>
    static readonly HashSet<string> inFight = [.. Wndid.gWndInfo.Keys.Where(Samples.InFight)];

    readonly Dictionary<string, double> since = [];

    public override void Begin() => since.Clear();

    public override void Look()
    {
        List<string> open = [.. Popups.Open.Select(window => window.m_UiName)];
        if (Host.Quitting && open.Count > 0)
            Note($"the game ends while {open[^1]} is open");
        foreach (string id in open)
            if (since.TryAdd(id, Time.Total))
                Appear(id, open);
        // A window first seen at 10.0 s and gone at 10.3 s, with a tap within the last 0.1 s, was
        // closed before it could be read.
        foreach (string id in since.Keys.Except(open).ToArray())
        {
            if (uncalled.Contains(id) && Time.Total - since[id] < ReadingSeconds && SinceTap < .1f)
                Note($"{id} opens under the finger");
            since.Remove(id);
        }
    }

    void Appear(string id, List<string> open)
    {
        if (uncalled.Contains(id) && open.Find(other => other != id) is { } below)
            Note($"{id} opens over {below}");
        if (id == Wndid.ShopGamingUI && Fight is { Ended: true })
            Note("the field shop opens after the end");
        if (!anywhere.Contains(id) && inFight.Contains(id) != Fight is not null)
            Note($"{id} opens in {(Fight == null ? "the menu" : "a fight")}");
    }
}
