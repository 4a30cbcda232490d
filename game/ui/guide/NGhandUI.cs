namespace Vornic;

/// <summary>The hand that points at a button, over a dimmed screen. Whoever would rather touch something else may: then it goes until the page is opened again.</summary>
public sealed class NGhandUI : View
{
    /// <summary>Stands on the button; the hand hovers over it.</summary>
    public Node AdaptNode = null!;

    /// <summary>Holds the button.</summary>
    public Node BtnNode = null!;
    readonly List<Node> touched = [];
    Node? target,
        home;

    public void SetBtnTsf(Node button, Node? from)
    {
        (target, home) = (button, from);
        // The finger comes down on its upper edge, where it hides no word and no price.
        AdaptNode.Position = button.Area is { } area ? button.ToWorld(new(float.Lerp(area.Low.X, area.High.X, .7f), area.High.Y, 0)) : button.Position;
        button.SetParent(BtnNode);
    }

    // The button's window may close by other means than the button.
    protected override void OnUpdate()
    {
        if (target != null && (home is not { ActiveInScene: true } || IsTouchedElsewhere()))
            General.mg.gGameCtrl.m_GameGuideMgr.ClearAll();
    }

    bool IsTouchedElsewhere()
    {
        // While a show blocks the input, even a touch on the button lands elsewhere.
        if (General.mg.gGameCtrl.GetHasGlobalTouchMask())
            return false;
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase != TouchPhase.Began)
                continue;
            Widgets.Under(touch.Place, touched);
            if (touched.Count == 0 || touched[0].GetAbove<Button>()?.Node != target)
                return true;
        }
        return false;
    }
}
