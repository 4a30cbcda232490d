namespace Vornic.Content;

/// <summary>Small pictures that cross a widget again and again, fading in and out. Unlike particles they are clipped at the edge of a list.</summary>
public sealed class Drifting : Component
{
    /// <summary>The pictures' speed in units per second.</summary>
    public Vector2 Velocity;

    /// <summary>How many seconds a picture is visible, and the degrees per second by which it turns.</summary>
    public float Life = 2.5f,
        Spin;

    int seed;

    public static Drifting Motes(Node? parent, string name, float width, float height, int count, string sprite, Vector2 size, uint color, Vector2 velocity)
    {
        var field = new Node(name, parent);
        field.Add<WidgetArea>().Size = new(width, height);
        for (int i = 0; i < count; i++)
            Kit.Image(field, "mote", sprite, size.X, size.Y).Get<Image>()!.Color = color;
        return field.Add<Drifting>(drifting => drifting.Velocity = velocity);
    }

    protected override void OnCreate() => seed = GameRandom.Cosmetic.Range(0, 1000);

    protected override void OnLateUpdate()
    {
        // Starts where its whole path stays inside the widget.
        var room = Vector2.Max(default, Area.ActualSize - Vector2.Abs(Velocity * Life));
        for (int i = 0; i < Node.Children.Count; i++)
        {
            var mote = Node.Children[i];
            double lives = Time.Total / Life + Scatter(i, 0);
            float age = (float)(lives % 1);
            var middle = new Vector2(Scatter(i, (int)lives * 2 + 1) - .5f, Scatter(i, (int)lives * 2 + 2) - .5f) * room;
            mote.Area!.Offset = middle + Velocity * (Life * (age - .5f));
            mote.LocalAngles = new(0, 0, Spin * Life * age);
            mote.Get<Image>()!.Alpha = MathF.Min(1, 1.6f * MathF.Sin(age * MathF.PI));
        }
    }

    /// <summary>A random number from 0 to 1 that is always the same for the same input.</summary>
    float Scatter(int mote, int draw) => (HashCode.Combine(seed, mote, draw) & 0xffff) / 65536f;
}
