/*
 * Builds the window shown in place of an advertisement, with a gift, a progress bar and a text,
 * and hands these to the AdCard component through its fields.
 */
namespace Vornic.Content;

static class AdCards
{
    /// <summary>Stands in for an advertisement: a gift to wait for.</summary>
    [Template("Prefabs/UI/AdCard")]
    static Node Card()
    {
        var card = Kit.Window<AdCard>();
        Kit.Veil(card, alpha: 1, touch: true).Get<Image>()!.Color = 0x3a2f78;
        Kit.Icon(card, "mark", "ad", 110).TopLeft(40, 50);
        var plate = Kit.Plate(card, "plate", Look.Cream, 760, 900);
        var gift = Kit.Icon(plate, "gift", "gift", 460).At(0, 130);
        Kit.Bar(plate, "bar", Look.Green, 560, 52).At(0, -210);
        var it = card.Get<AdCard>()!;
        it.Gift = gift;
        it.Bar = plate.Find("barTrough/bar")!.Get<Image>()!;
        it.Left = Kit.Text(plate, "left", 200, 130, 100).At(0, -320).Get<Text>()!;
        // Takes the same place as the text in Left and starts hidden, so the two do not overlap at
        // first.
        it.Done = Kit.Icon(plate, "done", "check", 130).At(0, -320).Hidden();
        it.Close = Kit.Close(card, "close").TopRight(40, 60).Get<Button>()!;
        return card;
    }
}
