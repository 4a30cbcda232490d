/*
 * Provides two parts for such a page: Title hangs a banner with a text 20 below the page's header,
 * and Soon makes a plate with a clock and a text, which it returns for the caller to place.
 */
namespace Vornic.Content;

/// <summary>Parts of a page that has no more to show yet.</summary>
static class ClosedPage
{
    public static void Title(Node page, int words) =>
        Kit.Text(Kit.Image(page, "banner", "Kit/Banner", 620, 104).Top(Kit.HeadHeight + 20), "title", 540, 70, 46, tip: words).At(0, 3);

    public static Node Soon(Node page, int words)
    {
        var plate = Kit.Plate(page, "soon", Look.Cream, 1020, 210);
        Kit.Icon(plate, "icon", "clock", 110).Left(40, 4);
        Kit.Text(plate, "words", 780, 160, 40, Kit.Brown, TextAlign.Left, words, wraps: true).Left(186, 4);
        return plate;
    }
}
