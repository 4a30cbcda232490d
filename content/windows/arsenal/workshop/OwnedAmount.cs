namespace Vornic.Content;

/// <summary>A text that shows the owned amount of an item.</summary>
public sealed class OwnedAmount : Component
{
    public int Item;
    double shown = -1;

    protected override void OnUpdate()
    {
        double owned = Math.Floor(StepPrice.Owned(Item));
        if (owned != shown)
            Get<Text>()!.Content = UiTools.FormateMoney(shown = owned);
    }
}
