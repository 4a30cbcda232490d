/*
 * Builds a list with a single cell that holds both looks of a language: the orange "active" plate
 * covers the slate one.
 */
namespace Vornic.Content;

/// <summary>The window for choosing one of the eight languages.</summary>
static class LanguageWindow
{
    [Template("Prefabs/UI/LanguageConfigUI")]
    static Node Languages()
    {
        var window = Kit.Window<LanguageConfigUI>();
        Kit.Veil(window).Get<Image>()!.TakesTouches = false;
        var frame = Kit.Frame(window, 800, 1220, tip: CommonTips.Language, close: "BtnC");
        // Eight cells of 112 with seven gaps of 16 take 1008 of the 1060. A ninth wouldn't fit.
        var list = Kit.Column(frame, "list", 660, 1060, 16).PinCenter(0, -20);
        list.Get<Layout>()!.Alignment = .5f;
        var cell = Kit.Cell<LanguageConfigUI_BtnLanguage>(list, "BtnLanguage", 660, 112, "Kit/Button/Slate");
        cell.Add<Button>();
        Kit.Image(cell, "active", "Kit/Button/Orange", 660, 112).FillParent();
        // A child of "active", so it is shown and hidden together with that plate.
        Kit.Icon(cell.Find("active")!, "check", "check", 64).PinRight(28, 3);
        Kit.Text(cell, "Ontxt", 460, 76, 44).PinCenter(0, 3);
        return window;
    }
}
