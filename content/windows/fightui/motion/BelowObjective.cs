namespace Vornic.Content;

/// <summary>Keeps a boss's health bar below the objective, which would cover it while he is at the upper edge of the screen.</summary>
public sealed class BelowObjective : Component
{
    /// <summary>The bar of the tallest boss is so far above the screen while half of him can be seen.</summary>
    const float Tallest = 260;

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
        if (bar.Followed?.GetAbove<Monster>() is not { IsBoss: true })
            return;
        float top = window.ActualSize.Y / 2,
            free = top + objective.Offset.Y - objective.ActualSize.Y - Area.Size.Y;
        if (Area.Offset.Y < top + Tallest)
            Area.Offset = Area.Offset with { Y = MathF.Min(Area.Offset.Y, free) };
    }
}
