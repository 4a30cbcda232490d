namespace Vornic;

/// <summary>Hides an effect on a list's cell before it reaches the edge of the list, because lists can't clip particles.</summary>
public sealed class WithinList : Component
{
    Node? effect;
    float reach;

    /// <param name="reach">How far the effect extends above and below its centre.</param>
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
        effect!.Active = height > view.LowerLeft.Y + reach && height < view.UpperRight.Y - reach;
    }
}
