/*
 * Builds the message as a plain node instead of a window, with GameTipsUi and Toast as its
 * components.
 */
namespace Vornic.Content;

/// <summary>A short message that floats up and fades.</summary>
static class TipWindow
{
    [Template("Prefabs/UI/GameTipsUi")]
    static Node Build()
    {
        var toast = new Node("GameTipsUi");
        // Gives the node the size that the plate then fills.
        toast.Add<WidgetArea>().Size = new(900, 116);
        toast.PinCenter(0, 220);
        toast.Add<GameTipsUi>();
        toast.Add<Toast>();
        Kit.Image(toast, "plate", "Kit/Plate/Dark", 900, 116).FillParent();
        Kit.Text(toast, "TipsText", 820, 88, 42, Kit.Cream).PinCenter(0, 4);
        return toast;
    }
}
