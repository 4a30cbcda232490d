namespace Vornic.Content;

/// <summary>Moves the place where a boss appears aside while the hero stands there. Otherwise the boss would appear around him and bite at once.</summary>
public sealed class ClearOfHero : Component
{
    const float Distance = 5;
    const int Directions = 8;

    Vector2 home;

    protected override void OnStart() => home = Node.Position.AsVector2();

    protected override void OnUpdate()
    {
        if (General.mg.CurScene.GetMainPlayer() is { } hero)
            Node.Position = new(Beside(hero.Position.AsVector2()), 0);
    }

    Vector2 Beside(Vector2 hero)
    {
        if (Vector2.Distance(home, hero) >= Distance)
            return home;
        var places = Enumerable
            .Range(0, Directions)
            .Select(i => hero + Vector2.Transform(new(0, Distance), Matrix3x2.CreateRotation(i * MathF.Tau / Directions)));
        return places.Where(place => NavGrid.HasStraightWay(hero, place)).OrderBy(place => Vector2.Distance(place, home)).FirstOrDefault(home);
    }
}
