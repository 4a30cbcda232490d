namespace Vornic;

/// <summary>On a bullet's <see cref="Reused"/> picture, whose trail outlasts the bullet. Once that has cleared, the picture is put away.</summary>
public sealed class Trailing : Component
{
    const float Longest = 1.5f;

    float? left;

    /// <summary>It stays where it is, and only its trail is seen.</summary>
    public void StayBehind()
    {
        left = Longest;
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
        left -= Time.Delta;
        if (left is not <= 0)
            return;
        left = null;
        Get<Reused>()!.PutAway();
        ShowHull(true);
    }
}
