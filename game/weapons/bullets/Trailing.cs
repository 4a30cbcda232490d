namespace Vornic;

/// <summary>
/// Keeps a bullet's trail visible after the bullet has ended. Sits on the bullet's <see cref="Reused"/> effect, which returns to its pool when the
/// trail has faded.
/// </summary>
public sealed class Trailing : Component
{
    const float MaxSeconds = 1.5f;

    float? secondsLeft;

    /// <summary>Leaves the bullet's effect in place and hides all of it except for the trail.</summary>
    public void StayBehind()
    {
        secondsLeft = MaxSeconds;
        Node.SetParent(General.bulletLayer);
        ShowHull(false);
        Node.Find(GameConstVal.ParticleName)!.Get<Particles>()!.Stop();
    }

    void ShowHull(bool shown)
    {
        for (int i = 0; i < Node.Children.Count; i++)
            if (Node.Children[i] is { Name: not GameConstVal.ParticleName } part)
                part.Active = shown;
    }

    protected override void OnUpdate()
    {
        secondsLeft -= Time.Delta;
        if (secondsLeft is not <= 0)
            return;
        secondsLeft = null;
        Get<Reused>()!.PutAway();
        ShowHull(true);
    }
}
