using static Vornic.Content.ClosedPage;

namespace Vornic.Content;

/// <summary>The shop.</summary>
static class ShopPage
{
    const int BoxesTip = 6039,
        SoonTip = 6331;

    [Template("Prefabs/UI/ShopUI")]
    static Node Build()
    {
        var page = Kit.Window<ShopUI>();
        Kit.Image(page, "backdrop", "Kit/Page", 1080, 1920).Fill();
        Title(page, CommonTips.Shop);
        Soon(page, SoonTip).Top(Kit.HeadHeight + 150);
        var list = Kit.Grid(page, "list", 1020, 1000, 2, 500, 420, 20).Top(Kit.HeadHeight + 400);
        Shelf("energy", CommonTips.Energy, "bolt", 1);
        Shelf("gold", CommonTips.Gold, "UI/Icon/Shop/gold3", 4);
        Shelf("boxes", BoxesTip, "UI/Icon/boxclose4", 3);
        Shelf("medals", CommonTips.FreeMedals, "medal", 2);
        return page;

        void Shelf(string name, int words, string icon, int rarity)
        {
            var shelf = Kit.Rarity(list, name, rarity, 500, 420);
            Kit.Icon(shelf, "icon", icon, 230).At(0, 44);
            Kit.Text(shelf, "label", 440, 64, 46, tip: words).Bottom(42);
        }
    }
}
