namespace Vornic.Content;

/// <summary>The layer on which icons of rewards fly to the counters.</summary>
static class RewardFlightWindow
{
    [Template("Prefabs/UI/RewardEffectUi")]
    static Node Build()
    {
        var window = Kit.Window<RewardEffectUi>();
        Kit.Canvas(window, null);
        var piece = Kit.Cell<RewardEffectUi_RewardItem>(window, "RewardItem", 84, 84);
        Kit.Icon(piece, "Icon", "coin", 84).Hide();
        return window;
    }
}
