namespace Vornic;

/// <summary>The hand that points at a button, over a dimmed screen.</summary>
public sealed class NGhandUI : UIView
{
    /// <summary>The node at the position of the button, above which the hand moves.</summary>
    public Node AdaptNode = null!;

    /// <summary>The parent of the button while the hand points at it.</summary>
    public Node BtnNode = null!;
    Node? target,
        home;
    (int, int) screen;

    static (int, int) ScreenSize => (Screen.Width, Screen.Height);

    public void SetBtnTsf(Node button, Node? from)
    {
        (target, home, screen) = (button, from, ScreenSize);
        // Point at the upper edge of the button, so that the hand doesn't cover its text or price.
        var area = button.Area!;
        AdaptNode.Position = button.ToWorld(new(float.Lerp(area.LowerLeft.X, area.UpperRight.X, .7f), area.UpperRight.Y, 0));
        button.SetParent(BtnNode);
    }

    // All other touches are blocked, so the hand must disappear if the button can't be pressed or its window has closed.
    protected override void OnUpdate()
    {
        if (target == null)
            return;
        if (home is not { ActiveInScene: true })
            General.mg.gGameCtrl.m_GameGuideMgr.ClearAll();
        else if (screen != ScreenSize)
            Events.AddGameGuideUi.Send(target); // the button has another place now
        else if (!CanBePressed(target))
            General.mg.gGameCtrl.m_GameGuideMgr.ClearAll();
    }

    static bool CanBePressed(Node button) =>
        button.ActiveInScene
        && button.Get<Button>() is { IsClickable: true }
        && Widgets.GetCenterOnScreen(button) is { X: >= 0, Y: >= 0 } at
        && at.X <= Screen.Width
        && at.Y <= Screen.Height;
}
