using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>Taps through everything between fights for the pilot: reads dialogues, starts stages, collects awards and closes popups. Does nothing in the camp.</summary>
/// <param name="revives">Whether the hero is revived if he has enough medals.</param>
/// <param name="triples">Whether the advertisement is watched that triples the gold of a fight. The pilot chooses no other.</param>
sealed class PilotTaps(bool revives, bool triples = false)
{
    const float Period = .4f;
    static readonly string[] wanted = ["Btnstart", "Btnstartbranch", "BgBtn", "Confirm", "Btn1", "BtnC", "Btn2", "Close", "CloseBtn"];
    static readonly string[] left = [Wndid.FightPanel, Wndid.CommonPanel, Wndid.RewardEffectUi];

    readonly List<Node> under = [];
    float since;

    public void Tap()
    {
        since += Time.Delta;
        if (since < Period)
            return;
        since = 0;
        // He skips tutorials.
        if (General.mg.gGameCtrl.m_GameGuideMgr.IsHaveGuide())
        {
            General.mg.gGameCtrl.m_GameGuideMgr.ClearAll();
            return;
        }
        // An advertisement that opens by itself is watched to its end.
        if (General.gameRoot.GetBelow<AdCard>() is { } card)
        {
            if (card.Done.Active)
                Press(card.Close);
            return;
        }
        bool rises = revives && GameItemFactory.GetInstance().GetItem(SpecialItemIdConstVal.MDT) >= FightResultManager.REVIVE_ITEMCOUNT;
        if (!rises && UIManager.Instance.CheckPanelExit(Wndid.FightRespawnPanel))
            return;
        var buttons = General.gameRoot.Find("UIRoot")!.GetAll<Button>();
        buttons.RemoveAll(button =>
            button.Node.GetAbove<BaseUi>() is not { } window
            || left.Contains(window.m_UiName)
            || !triples && button == (window as FightResult)?.Btn1
            || button == (window as ConfirmCampFightUI)?.m_Confirm
        );
        foreach (string name in wanted)
            if (buttons.Find(button => button.Node.Name.EndsWith(name) && CanBeTapped(button)) is { } found)
            {
                Press(found);
                return;
            }
        if (UIManager.Instance.GetTopUi() is not { m_UiInfo.TouchEmptyClose: true })
            return;
        Press(new Vector2(Screen.Width / 2, Screen.Height * .1f));
    }

    static void Press(Button button) => Press(Widgets.GetCenterOnScreen(button.Node));

    static void Press(Vector2 place)
    {
        Input.PutFinger(1, place);
        Input.LiftFinger(1);
    }

    bool CanBeTapped(Button button)
    {
        Widgets.HitTest(Widgets.GetCenterOnScreen(button.Node), under);
        return under.Count > 0 && under[0].GetAbove<Button>() == button;
    }
}
