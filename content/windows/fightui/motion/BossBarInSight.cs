namespace Vornic.Content;

/// <summary>Keeps a boss's health bar where it can be read while he is at an edge of the screen: inside it, and below the objective, which would cover it.</summary>
public sealed class BossBarInSight : Component
{
    const float Margin = 12;

    /// <summary>How far the bar of the largest boss may be outside, to the side and above, while half of him can be seen.</summary>
    static readonly Vector2 largest = new(60, 260);

    BossHP bar = null!;
    WidgetArea window = null!,
        objective = null!;

    protected override void OnStart()
    {
        bar = Get<BossHP>()!;
        window = Node.GetAbove<FightUI>()!.Node.Area!;
        objective = window.Node.Find("DynamicNode/objective")!.Area!;
    }

    protected override void OnLateUpdate()
    {
        var (at, edge) = (Area.Offset, window.ActualSize / 2);
        if (bar.Followed?.GetAbove<Monster>() is not { IsBoss: true } || MathF.Abs(at.X) > edge.X + largest.X || at.Y > edge.Y + largest.Y)
            return;
        float aside = edge.X - Margin - Area.Size.X * Node.LocalScale.X / 2,
            top = edge.Y + objective.Offset.Y - objective.ActualSize.Y - Area.Size.Y;
        Area.Offset = new(Math.Clamp(at.X, -aside, aside), MathF.Min(at.Y, top));
    }
}
