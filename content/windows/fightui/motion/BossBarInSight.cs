namespace Vornic.Content;

/// <summary>
/// Keeps a boss's health bar where it can be read while he is at an edge of the screen: inside it, below the objective, and between the shop's button and
/// the times of what the hero has taken, which would cover it.
/// </summary>
public sealed class BossBarInSight : Component
{
    const float Margin = 12;

    /// <summary>How far the middle of the largest boss may be outside while more than a claw of him can be seen.</summary>
    const float HalfTheLargest = 180;

    /// <summary>How far the buttons and times in the upper corners reach from the sides, and the buttons from the top.</summary>
    const float CornerWidth = 146,
        ButtonsHeight = 370;

    BossHP bar = null!;
    WidgetArea window = null!,
        objective = null!,
        times = null!;

    protected override void OnStart()
    {
        bar = Get<BossHP>()!;
        window = Node.GetAbove<FightUI>()!.Node.Area!;
        objective = window.Node.Find("DynamicNode/objective")!.Area!;
        times = window.Node.Find("DynamicNode/times")!.Area!;
    }

    protected override void OnLateUpdate()
    {
        if (bar.Followed?.GetAbove<Monster>() is not { IsBoss: true, InCameraView: true } boss)
            return;
        var (at, edge) = (Area.Offset, window.ActualSize / 2);
        var middle = Vector2.Abs(UiTools.WorldToRectPos(Node, boss.m_BodyNode.Position));
        if (middle.X > edge.X + HalfTheLargest || middle.Y > edge.Y + HalfTheLargest)
            return;
        var room = edge - new Vector2(Margin) - Area.Size * Node.LocalScale.X / 2;
        float top = edge.Y + objective.Offset.Y - objective.ActualSize.Y - Area.Size.Y;
        at.Y = Math.Clamp(at.Y, -room.Y, top);
        // On its way up it moves aside little by little.
        float corner = MathF.Max(ButtonsHeight, times.ActualSize.Y - times.Offset.Y);
        room.X -= Math.Clamp(at.Y + Area.Size.Y + corner + CornerWidth - edge.Y, 0, CornerWidth);
        Area.Offset = at with { X = Math.Clamp(at.X, -room.X, room.X) };
    }
}
