namespace Vornic.Content;

/// <summary>Turns about the upright and may float up and down.</summary>
public sealed class Turning : Component
{
    public float Speed = 120, Bob, Height;
    float start;

    protected override void OnCreate() => start = Chance.Looks.Range(0, 10f);

    protected override void OnUpdate()
    {
        float t = start + (float)Time.Total;
        Node.LocalAngles = new(0, 0, t * Speed);
        if (Bob > 0) Node.LocalPosition = Node.LocalPosition with { Z = -Height - Bob * (1 + MathF.Sin(t * 3)) };
    }
}

/// <summary>Swells up when it comes and breathes a little from then on.</summary>
public sealed class Breathing : Component
{
    float age;
    protected override void OnUpdate()
    {
        age += Time.Delta;
        Node.LocalScale = new(Tween.Curve(Ease.OutBack, MathF.Min(age / .25f, 1)) * (1 + .03f * MathF.Sin(age * 5)));
    }
}

/// <summary>A sign that pops up, rises and fades.</summary>
public sealed class Rising : Component
{
    public Node Sign = null!;
    public float Seconds = .8f;
    float age;

    protected override void OnUpdate()
    {
        age += Time.Delta;
        float t = MathF.Min(age / Seconds, 1);
        Sign.LocalScale = new(Tween.Curve(Ease.OutBack, MathF.Min(age / .15f, 1)));
        Sign.LocalPosition = new(0, .2f + .5f * t, -2 - .7f * t);
        Sign.Get<SpriteView>()!.Alpha = MathF.Min(1, 3 * (1 - t));
    }
}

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
