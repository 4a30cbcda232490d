namespace Vornic.Content;

/// <summary>Fades an image out in frame time, which a pause doesn't stop.</summary>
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
