/*
 * Builds the popup with a radio in front of rays, a wrapped text, and two buttons side by side:
 * one to put the stage off and one to go, with its energy price. The radio's picture is drawn by
 * the sprite method below, under the name that the icon asks for.
 */
namespace Vornic.Content;

/// <summary>The window that offers a branch stage (a side story), with a call for help.</summary>
static class SideStageWindow
{
    const int LaterTip = 6053,
        GoTip = 6054,
        CallTip = 6056;

    [Template("Prefabs/UI/ConfirmBranchPassUI")]
    static Node Build()
    {
        var window = Kit.Popup<ConfirmBranchPassUI>(out var frame, 880, 860, CallTip, close: "Close");
        Kit.Rays(frame, "rays", 420).PinTop(70);
        Kit.Icon(frame, "radio", "Menu/Radio", 320).PinTop(110);
        Kit.Text(frame, "confirmtxt", 760, 150, 42, wraps: true).PinTop(450);
        // The two buttons just fit: 350 + 390 and the margins of 56 take 852 of the frame's 880,
        // which leaves 28 between them.
        Kit.Button(frame, "DelayBtn", Look.Slate, 350, 140, tip: LaterTip).PinBottomLeft(56, 64);
        Kit.Price(Kit.Button(frame, "Confirm", Look.Green, 390, 140, tip: GoTip).PinBottomRight(56, 64), "cost", "bolt");
        return window;
    }

    [Sprite("Menu/Radio", 320, 320)]
    static void Radio(Brush b) => b.Model("radio", 160, 165, 300, yaw: 24, pitch: 12);
}
