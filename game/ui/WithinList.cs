namespace Vornic;

/// <summary>A list can't cut particles off at its edges, so an effect on one of its cells goes out before it gets there.</summary>
public sealed class WithinList : Component
{
    Node? effect;
    float reach;

    /// <param name="reach">How far the effect goes above and below its middle.</param>
    public static void Keep(Node effect, float reach)
    {
        var keeper = effect.Parent!.Get<WithinList>() ?? effect.Parent.Add<WithinList>();
        (keeper.effect, keeper.reach) = (effect, reach);
    }

    protected override void OnLateUpdate()
    {
        if (!effect.IsAlive() || Node.GetAbove<ScrollView>()?.Node is not { Area: { } view } list)
            return;
        float height = list.ToLocal(Node.Position).Y;
        effect!.Active = height > view.Low.Y + reach && height < view.High.Y - reach;
    }
}
