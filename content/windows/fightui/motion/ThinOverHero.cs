namespace Vornic.Content;

/// <summary>Lets the hero be seen through a monster's health bar while it covers him. That happens when a large monster stands just below him.</summary>
public sealed class ThinOverHero : Component
{
    const float Thin = .45f,
        ChangePerSecond = 5,
        HeroHeight = 1.8f,
        HeroWidth = 70;

    WidgetGroup group = null!;

    protected override void OnCreate() => group = Node.Add<WidgetGroup>();

    protected override void OnEnable() => group.Alpha = 1;

    protected override void OnLateUpdate()
    {
        float step = ChangePerSecond * Time.Delta;
        group.Alpha = Math.Clamp(group.Alpha + (CoversHero() ? -step : step), Thin, 1);
    }

    bool CoversHero()
    {
        if (General.mg.CurScene.GetMainPlayer() is not { } hero)
            return false;
        Vector2 feet = UiTools.WorldToRectPos(Node, hero.Position),
            head = UiTools.WorldToRectPos(Node, hero.Position - Vector3.UnitZ * HeroHeight),
            apart = Vector2.Abs(Area.Offset - (feet + head) / 2),
            both = (Area.Size * Node.LocalScale.X + new Vector2(HeroWidth, head.Y - feet.Y)) / 2;
        return apart.X < both.X && apart.Y < both.Y;
    }
}
