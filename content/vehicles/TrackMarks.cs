namespace Vornic.Content;

/// <summary>Plays a vehicle's particles only while it moves. Otherwise they would pile up in one place.</summary>
public sealed class TrackMarks : Component
{
    List<Particles> marks = [];
    Body vehicle = null!;
    bool rolls = true;

    protected override void OnStart() => (marks, vehicle) = (Node.GetAll<Particles>(), Node.GetAbove<Body>()!);

    protected override void OnUpdate()
    {
        if (rolls == (vehicle.Velocity != default))
            return;
        rolls = !rolls;
        foreach (var mark in marks)
        {
            if (rolls)
                mark.Play();
            else
                mark.Stop();
        }
    }
}
