namespace Vornic;

/// <summary>The hand that points at a button, over a dimmed screen.</summary>
public sealed class NGhandUI : View
{
    /// <summary>Stands on the button; the hand hovers over it.</summary>
    public Node AdaptNode = null!;

    /// <summary>Holds the button.</summary>
    public Node BtnNode = null!;
    Node? target,
        home;

    public void SetBtnTsf(Node button, Node? from)
    {
        (target, home) = (button, from);
        // The finger comes down on its upper edge, where it hides no word and no price.
        AdaptNode.Position = button.Area is { } area ? button.ToWorld(new(float.Lerp(area.Low.X, area.High.X, .7f), area.High.Y, 0)) : button.Position;
        button.SetParent(BtnNode);
    }

    // Nothing else takes touches, so the hand must not stay on a button that can't be pressed, or whose window has closed.
    protected override void OnUpdate()
    {
        if (target != null && (home is not { ActiveInScene: true } || !CanBePressed(target)))
            General.mg.gGameCtrl.m_GameGuideMgr.ClearAll();
    }

    static bool CanBePressed(Node button) =>
        button.ActiveInScene
        && button.Get<Button>() is { Usable: true }
        && Widgets.CenterOnScreen(button) is { X: >= 0, Y: >= 0 } at
        && at.X <= Screen.Width
        && at.Y <= Screen.Height;
}
