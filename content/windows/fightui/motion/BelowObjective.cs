namespace Vornic.Content;

/// <summary>Keeps the health bar of a monster at the upper edge of the screen below the objective, which would cover it.</summary>
public sealed class BelowObjective : Component
{
    /// <summary>The head of a boss is so far above the screen while half of him can be seen.</summary>
    const float Head = 200;

    WidgetArea? objective;

    protected override void OnLateUpdate()
    {
        objective ??= Node.GetAbove<FightUI>()!.Node.Find("DynamicNode/objective")!.Area!;
        float top = Node.GetAbove<FightUI>()!.Node.Area!.ActualSize.Y / 2,
            free = top + objective.Offset.Y - objective.ActualSize.Y - Area.Size.Y;
        if (Area.Offset.Y < top + Head)
            Area.Offset = Area.Offset with { Y = MathF.Min(Area.Offset.Y, free) };
    }
}
