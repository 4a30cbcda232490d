namespace Vornic.Content;

/// <summary>A picture of a window that fades out on frame time.</summary>
public sealed class Fading : Component
{
    public float Seconds = .5f;
    float age;

    protected override void OnUpdate()
    {
        age += Time.Delta;
        float left = Math.Clamp(1 - age / Seconds, 0, 1);
        Get<Image>()!.Alpha = left * (2 - left);
    }
}
