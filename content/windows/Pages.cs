/*
 * Builds the camp, skill and shop pages. Camp is a bare canvas, while the other two set a banner
 * and a notice above a grid. Title and Soon are shared by Skills and Shop; Soon returns its plate
 * unplaced so that the caller sets its height.
 */
namespace Vornic.Content;

/// <summary>The pages of the main menu that have no more to show yet.</summary>
static class Pages
{
    /// <summary>The camp is closed: nothing of it is ever seen.</summary>
    [Template("Prefabs/UI/CampsiteUI")]
    static Node Camp() => Kit.Canvas(Kit.Window<CampsiteUI>(), null);

    [Template("Prefabs/UI/SkillUI")]
    static Node Skills()
    {
        var page = Kit.Page<SkillUI>();
        // Kit.Page has to provide a node named Canvas1; the parts go on it, while the page itself
        // is returned.
        var canvas = page.Find("Canvas1")!;
        Title(canvas, 6004);
        Soon(canvas, 6330).Top(Kit.HeadHeight + 150);
        var list = Kit.Grid(canvas, "list", 1020, 1100, 2, 500, 250, 18).Top(Kit.HeadHeight + 400);
        var cell = Kit.Cell<SkillUI_item>(list, "item", 500, 250, "Kit/Plate/Slate");
        Kit.Icon(cell, "icon", "star", 150).Left(26, 4);
        Kit.Text(cell, "title", 290, 56, 38, Kit.Gold, TextAlign.Left).Left(192, 62);
        Kit.Text(cell, "desc", 290, 120, 30, Kit.Pale, TextAlign.Left, wraps: true).Left(192, -34);
        return page;
    }

    [Template("Prefabs/UI/ShopUI")]
    static Node Shop()
    {
        var page = Kit.Window<ShopUI>();
        Kit.Image(page, "backdrop", "Kit/Page", 1080, 1920).Fill();
        Title(page, 6001);
        Soon(page, 6331).Top(Kit.HeadHeight + 150);
        // Two shelves of 500 and a gap of 20 fill the 1020 exactly. Shelf puts its parts in this
        // list, so it has to exist before the first call.
        var list = Kit.Grid(page, "list", 1020, 1000, 2, 500, 420, 20).Top(Kit.HeadHeight + 400);
        Shelf("energy", 6037, "bolt", 1);
        Shelf("gold", 6038, "UI/Icon/Shop/gold3", 4);
        Shelf("boxes", 6039, "UI/Icon/boxclose4", 3);
        Shelf("medals", 6040, "medal", 2);
        return page;

        void Shelf(string name, int words, string icon, int rarity)
        {
            var shelf = Kit.Rarity(list, name, rarity, 500, 420);
            Kit.Icon(shelf, "icon", icon, 230).At(0, 44);
            Kit.Text(shelf, "label", 440, 64, 46, tip: words).Bottom(42);
        }
    }

    static void Title(Node page, int words) => Kit.Text(Kit.Image(page, "banner", "Kit/Banner", 620, 104).Top(Kit.HeadHeight + 20), "title", 540, 70, 46, tip: words).At(0, 3);

    static Node Soon(Node page, int words)
    {
        // At 210 high and 150 below the head, the plate ends 40 above the grids that start at 400.
        var plate = Kit.Plate(page, "soon", Look.Cream, 1020, 210);
        Kit.Icon(plate, "icon", "clock", 110).Left(40, 4);
        Kit.Text(plate, "words", 780, 160, 40, Kit.Brown, TextAlign.Left, words, wraps: true).Left(186, 4);
        return plate;
    }
}
