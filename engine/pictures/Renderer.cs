namespace Vornic.Engine;

/// <summary>Anything drawn in the scene. Values set here are this one's alone.</summary>
public abstract class Renderer : Component
{
    internal static readonly List<Renderer> Shown = [];
    int place;

    public uint Tint { get; set; } = 0xffffff;
    public float Alpha { get; set; } = 1;
    /// <summary>In the view of a camera that draws its layer.</summary>
    [NotCopied] public bool InView { get; internal set; }
    /// <summary>What is see-through is drawn in this order, and with canvases in between in the order of theirs.</summary>
    public int Order { get; set; }

    Dictionary<string, Vector4>? values;
    public void SetValue(string name, float value) => SetValue(name, new Vector4(value));
    public void SetValue(string name, Vector4 value) => (values ??= [])[name] = value;
    public Vector4 GetValue(string name) => values?.GetValueOrDefault(name) ?? default;
    /// <summary>It has been set, or this kind of thing follows it.</summary>
    public bool HasValue(string name) => Follows(name) || (values?.ContainsKey(name) ?? false);
    private protected virtual bool Follows(string name) => false;

    /// <summary>A ball around all that it draws, in the node's own space.</summary>
    internal abstract (Vector3 Center, float Radius) Bounds { get; }
    /// <summary>Gives its flat pieces to the picture.</summary>
    internal virtual void Put(Eye eye) { }

    /// <summary>It hangs in a window and is drawn with it.</summary>
    internal bool InCanvas => Node.GetAbove<Canvas>() != null;

    private protected override void SwitchedOn() { place = Shown.Count; Shown.Add(this); }

    private protected override void SwitchedOff()
    {
        InView = false;
        var last = Shown[^1];
        Shown[place] = last;
        last.place = place;
        Shown.RemoveAt(Shown.Count - 1);
    }
}

/// <summary>A sculpted model by name. With an <see cref="Animator"/> on its node or above it, it moves.</summary>
public sealed class Model : Renderer
{
    /// <summary>Follows these values: the speed of a white blinking, the share of night light, and the colour of its rim.</summary>
    public const string Blink = "_Speed", Night = "_LightRange", Rim = "_OutlineColor";

    string shape = "";
    public string Shape { get => shape; set { if (shape == value) return; shape = value; sculpture = null; } }
    /// <summary>Made fine enough to fill the screen.</summary>
    public bool Fine { get; set; }
    public bool CastsShadow { get; set; } = true;
    /// <summary>1 right after a hit, 0 at rest: turns the model toward red.</summary>
    [NotCopied] public float Flash { get; set; }
    /// <summary>Light of its own added to the model's colours.</summary>
    public float Glow { get; set; }

    /// <summary>Bosses and what hangs in windows are seen from near too.</summary>
    internal bool IsNear => Fine || MathF.Abs(Node.WorldScale.X) >= 1.8f || Node.GetAbove<Area>() != null;

    Sculpture? sculpture;
    internal Sculpture? Sculpture => sculpture ??= Models.Find(shape);

    private protected override bool Follows(string name) => name is Blink or Night or Rim;
    internal override (Vector3, float) Bounds => Sculpture?.Bounds ?? default;
}

/// <summary>A picture in the scene, of so many units' width and height.</summary>
public sealed class SpriteView : Renderer
{
    /// <summary>Follows this value: how often the picture repeats along x and y, and its shift.</summary>
    public const string Repeat = "_MainTex_ST";

    public Sprite? Sprite { get; set; }
    public Vector2 Size { get; set; } = Vector2.One;
    /// <summary>Turns to the camera.</summary>
    public bool FacesCamera { get; set; }
    /// <summary>Adds its light to what is behind it.</summary>
    public bool Glows { get; set; }

    private protected override bool Follows(string name) => name == Repeat;
    internal override (Vector3, float) Bounds => (default, Size.Length() / 2);

    internal override void Put(Eye eye)
    {
        if (Sprite is not { } sprite) return;
        var spot = Atlas.Find(sprite, new(sprite.Width, sprite.Height), 1);
        if (spot.Texture == 0) return;
        var scale = Node.WorldScale;
        var (right, up) = FacesCamera ? (eye.Right * scale.X, eye.Up * scale.Y) : (Node.ToWorld(Vector3.UnitX) - Node.Position, Node.ToWorld(Vector3.UnitY) - Node.Position);
        right *= Size.X;
        up *= Size.Y;
        var corner = Node.Position - right / 2 - up / 2;
        uint color = Flats.Color(Tint, Alpha, Glows);
        // A repeated picture is laid tile by tile, the last ones cut.
        var repeat = GetValue(Repeat);
        if (repeat.X <= 0 || repeat.Y <= 0) repeat = new(1, 1, 0, 0);
        for (float y = 0; y < MathF.Min(repeat.Y, 32); y++)
            for (float x = 0; x < MathF.Min(repeat.X, 32); x++)
            {
                float wide = MathF.Min(1, repeat.X - x), high = MathF.Min(1, repeat.Y - y);
                var a = corner + right * (x / repeat.X) + up * (y / repeat.Y);
                var (r, u) = (right * (wide / repeat.X), up * (high / repeat.Y));
                Flats.Add(spot.Texture, Order, a, a + r, a + r + u, a + u, new(spot.Left, spot.Bottom - (spot.Bottom - spot.Top) * high, spot.Left + (spot.Right - spot.Left) * wide, spot.Bottom), color);
            }
    }
}

/// <summary>Text in the scene; it faces the camera.</summary>
public sealed class WorldText : Renderer
{
    public string Text { get; set; } = "";
    public float Height { get; set; } = .4f;
    internal override (Vector3, float) Bounds => (default, Height * MathF.Max(1, Text.Length * .4f));
}
