namespace Vornic;

/// <summary>
/// Keeps the names of pickups apart on screen. Where several would lie over each other, only that of the pickup nearest to the hero is visible, and the
/// others wait until there is room.
/// </summary>
public sealed class PickupName : Component
{
    /// <summary>The least distance between two names, as a part of their height.</summary>
    const float Gap = .3f;

    /// <summary>How much nearer a pickup has to be for its name to replace a visible one. Otherwise they would flicker while the hero runs past.</summary>
    const float Lead = .4f;

    static readonly List<PickupName> all = [],
        visible = [];

    static PickupName() =>
        Host.Ended += () =>
        {
            all.Clear();
            visible.Clear();
        };

    WorldText text = null!;

    // In pixels.
    Vector2 place,
        size;

    protected override void OnCreate() => text = Get<WorldText>()!;

    protected override void OnEnable() => all.Add(this);

    protected override void OnDisable() => all.Remove(this);

    // The first one does it for all.
    protected override void OnLateUpdate()
    {
        if (all[0] != this || Camera.Main is not { } camera || General.mg.CurScene.GetMainPlayer() is not { } hero)
            return;
        visible.Clear();
        foreach (var name in all.Where(static name => name.text.Text != "").OrderBy(name => name.DistanceTo(hero)))
        {
            name.Measure(camera);
            name.text.Alpha = visible.Exists(name.Overlaps) ? 0 : 1;
            if (name.text.Alpha > 0)
                visible.Add(name);
        }
    }

    float DistanceTo(Node hero) => Vector3.Distance(Node.Parent!.Position, hero.Position) - (text.Alpha > 0 ? Lead : 0);

    void Measure(Camera camera)
    {
        Vector3 low = camera.WorldToScreen(Node.Position),
            high = camera.WorldToScreen(Node.Position + camera.Node.Up * text.Height);
        (place, size) = (new(low.X, low.Y), new Vector2(text.Width / text.Height + Gap, 1 + Gap) * (high.Y - low.Y));
    }

    bool Overlaps(PickupName other)
    {
        var (apart, room) = (Vector2.Abs(place - other.place), (size + other.size) / 2);
        return apart.X < room.X && apart.Y < room.Y;
    }
}
