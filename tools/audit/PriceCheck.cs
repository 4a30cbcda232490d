using System.Text.RegularExpressions;
using Vornic.DataMgr;
using static Vornic.SpecialItemIdConstVal;

namespace Vornic.Tools;

/// <summary>Checks that a click takes what is written beside its button, and that the menu's counters show what the player owns.</summary>
sealed partial class PriceCheck(Audit audit) : AuditCheck(audit)
{
    /// <summary>Icons fly to a counter, and it counts up, for less than this many seconds.</summary>
    const float Patience = 15;

    /// <summary>What is paid with. The camp's materials aren't among it: tasks end with their delivery.</summary>
    static readonly int[] currencies = [GOLD, DIAMOND, RED_HEART, .. Enumerable.Range(MDT, 8)];

    readonly Dictionary<int, double> before = [],
        wrongSince = [];
    readonly HashSet<string> written = [];
    readonly List<Node> under = [];
    string tapped = "";
    int clicks;

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag();

    [GeneratedRegex(@"\d[\d.,]*[a-zA-Z]*")]
    private static partial Regex Number();

    public override void OnStart()
    {
        Button.AnyClicked -= Look;
        Button.AnyClicked += Look;
        clicks = 0;
        wrongSince.Clear();
    }

    public override void OnFrame()
    {
        // With two buttons clicked in one frame nobody can say which of them took what.
        if (clicks == 1)
            foreach (var (item, owned) in before)
                if (owned - Purse.Of(item) is var paid && paid > owned * 1e-9 && !IsWritten(paid))
                    Add($"{tapped} takes {NameOf(item)}, and the price isn't written there", $"{paid:0.###}, not {string.Join(" ", written)}");
        clicks = 0;
        CheckCounters();
    }

    // Comes before the button does anything.
    void Look()
    {
        if (General.mg?.gGameCtrl == null || Profile == null || clicks++ > 0)
            return;
        written.Clear();
        foreach (var touch in Input.Touches)
        {
            Widgets.HitTest(touch.Position, under);
            if (touch.Phase != TouchPhase.Ended || under.FirstOrDefault()?.GetAbove<Button>() is not { } button)
                continue;
            var view = button.Node.GetAbove<UIView>();
            tapped = $"{view?.GetType().Name}/{button.Node.Name}";
            foreach (var text in (view?.Node ?? button.Node).GetAll<Text>())
                written.UnionWith(Number().Matches(Tag().Replace(text.Content, "")).Select(number => number.Value));
        }
        foreach (int item in currencies)
            before[item] = Purse.Of(item);
    }

    // The difference of two large amounts may be a little off.
    bool IsWritten(double paid) =>
        new[] { paid, paid * (1 - 1e-7), paid * (1 + 1e-7) }.Any(near =>
            written.Overlaps([UiTools.FormateMoney(near), UiTools.FormateMoneyUP(near), $"{near:0}"])
        );

    void CheckCounters()
    {
        if (Windows.GetOpenPanelCompent<CommonUI>(Wndid.CommonPanel) is not { } frame)
        {
            wrongSince.Clear();
            return;
        }
        foreach (var (item, text) in new[] { (GOLD, frame.m_Cointxt), (DIAMOND, frame.m_Moneytxt), (MDT, frame.m_MDTtxt), (RED_HEART, frame.m_Hearttxt) })
            if (text.Content == UiTools.FormateMoney(Purse.Of(item)))
                wrongSince.Remove(item);
            else if (!wrongSince.TryAdd(item, Time.Total) && Time.Total - wrongSince[item] > Patience)
            {
                Add($"the counter of {NameOf(item)} is wrong", $"{text.Content} for {Purse.Of(item):0.##}");
                wrongSince[item] = double.PositiveInfinity;
            }
    }

    static string NameOf(int item) => TemplateHelper.ItemData.Get(item)!.name;
}
