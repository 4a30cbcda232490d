/*
 * Builds two popups with the same layout through Trouble; they differ in their view, message and
 * widget names.
 */
namespace Vornic.Content;

/// <summary>Windows for problems with the network or the device's clock.</summary>
static class NetworkWindows
{
    const int NoNetTip = 4198,
        QuitTip = 10007,
        TitleTip = 17015,
        RetryTip = 17016,
        WeakTip = 17017;

    [Template("Prefabs/UI/CheckNetUI")]
    static Node ClockCheck() => Trouble<CheckNetUI>("Tips", NoNetTip, quit: "Btn1", retry: "Btn2");

    [Template("Prefabs/UI/NetWeakUI")]
    static Node WeakNetwork() => Trouble<NetWeakUI>("confirmtxt", WeakTip, quit: "GiveUpBtn", retry: "Confirm");

    /// <summary>
    /// The widget names are parameters because the views use different ones: the quit button is
    /// Btn1 in one and GiveUpBtn in the other. No close button is requested, so the layout offers
    /// just quit and retry.
    /// </summary>
    static Node Trouble<T>(string text, int tip, string quit, string retry)
        where T : BaseUi, new()
    {
        var window = Kit.Popup<T>(out var frame, 860, 760, TitleTip);
        // The warning is a child of the globe and sits at its lower right corner.
        Kit.Icon(Kit.Icon(frame, "globe", "globe", 230).PinTop(120), "warning", "warning", 120).PinBottomRight(-30, -10);
        Kit.Text(frame, text, 720, 150, 44, tip: tip, wraps: true).PinTop(380);
        Kit.Button(frame, quit, Look.Red, 340, 136, tip: QuitTip).PinBottomLeft(56, 60);
        Kit.Button(frame, retry, Look.Green, 380, 136, tip: RetryTip).PinBottomRight(56, 60);
        return window;
    }
}
