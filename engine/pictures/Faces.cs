namespace Vornic.Engine;

/// <summary>Looks at the scene from negative z toward positive z.</summary>
public sealed class Camera : Component
{
    /// <summary>The camera that shows the fight or the menu's figures.</summary>
    public static Camera? Main { get; internal set; }
    public bool IsMain { get; set; }
    /// <summary>Cameras draw in this order, each over the last.</summary>
    public int Order { get; set; }
    /// <summary>Bit n stands for layer n.</summary>
    public int LayerMask { get; set; } = -1;
    public bool Flat { get; set; }
    /// <summary>Half the height of the view of a flat camera, in units.</summary>
    public float HalfHeight { get; set; } = 5;
    /// <summary>Degrees from the bottom to the top of the view.</summary>
    public float FieldOfView { get; set; } = 45;
    /// <summary>The part of the window it draws to: x, y, width, height in fractions, y from the bottom.</summary>
    public Vector4 View { get; set; } = new(0, 0, 1, 1);

    /// <summary>Screen points are pixels from the lower left corner; z is the distance from the camera.</summary>
    public Vector3 ToScreen(Vector3 world) => default;
    public Vector3 ToWorld(Vector3 screen) => default;
    /// <summary>Where the ray through a screen point meets the plane z = height.</summary>
    public Vector3 OnPlane(Vector2 screen, float z = 0) => default;
}

public static class Screen
{
    public static int Width { get; internal set; } = 1080;
    public static int Height { get; internal set; } = 1920;
}

/// <summary>The sun. It shines along its node's z axis.</summary>
public sealed class Sun : Component
{
    public uint Color { get; set; } = 0xffffff;
    public float Strength { get; set; } = 1;
    public uint SkyColor { get; set; } = 0x8fa6c8;
    public uint FogColor { get; set; } = 0x68647c;
    public float FogStart { get; set; } = 22;
    public float FogEnd { get; set; } = 46;
    public float ShadowDistance { get; set; } = 26;
}

/// <summary>A lamp, or a flash that fades.</summary>
public sealed class Lamp : Component
{
    public uint Color { get; set; } = 0xffc070;
    public float Strength { get; set; } = 3;
    /// <summary>Above 0: it fades out in so many seconds each time it is switched on.</summary>
    public float Fade { get; set; }
}

/// <summary>Anything drawn in the scene. Values set here are this one's alone.</summary>
public abstract class Renderer : Component
{
    public uint Tint { get; set; } = 0xffffff;
    public float Alpha { get; set; } = 1;
    /// <summary>In the view of a camera that draws its layer.</summary>
    [NotCopied] public bool InView { get; internal set; }
    public int Order { get; set; }
    Dictionary<string, Vector4>? values;
    public void SetValue(string name, float value) => SetValue(name, new Vector4(value));
    public void SetValue(string name, Vector4 value) => (values ??= [])[name] = value;
    public Vector4 GetValue(string name) => values?.GetValueOrDefault(name) ?? default;
    public bool HasValue(string name) => values?.ContainsKey(name) ?? false;
}

/// <summary>A sculpted model by name. With an <see cref="Animator"/> on its node or above it, it moves.</summary>
public sealed class Model : Renderer
{
    public string Shape { get; set; } = "";
    public bool CastsShadow { get; set; } = true;
    /// <summary>1 right after a hit, 0 at rest: turns the model toward red.</summary>
    [NotCopied] public float Flash { get; set; }
    /// <summary>Light of its own added to the model's colours.</summary>
    public float Glow { get; set; }
}

/// <summary>A picture in the scene, of so many units' width and height.</summary>
public sealed class SpriteView : Renderer
{
    public Sprite? Sprite { get; set; }
    public Vector2 Size { get; set; } = Vector2.One;
    /// <summary>Turns to the camera.</summary>
    public bool FacesCamera { get; set; }
}

/// <summary>Text in the scene; it faces the camera.</summary>
public sealed class WorldText : Renderer
{
    public string Text { get; set; } = "";
    public float Height { get; set; } = .4f;
}

/// <summary>A burst or stream of particles by the name of its recipe.</summary>
public sealed class Particles : Renderer
{
    public string Recipe { get; set; } = "";
    public bool PlaysAtOnce { get; set; } = true;
    public float Speed { get; set; } = 1;
    [NotCopied] public bool IsPlaying { get; internal set; }
    /// <summary>Seconds from the start until nothing is left; a looping stream gives the length of a loop.</summary>
    public float Duration => 1;
    public void Play() { }
    /// <summary>Ends the stream; what flies goes on unless told to vanish.</summary>
    public void Stop(bool vanish = false) { }
    public void GoTo(float seconds) { }
}

/// <summary>A glowing band behind a moving node.</summary>
public sealed class Trail : Renderer
{
    public float Width { get; set; } = .12f;
    public float Seconds { get; set; } = .2f;
    public uint EndTint { get; set; } = 0xffffff;
    public void Clear() { }
}

/// <summary>A beam from the node along its x axis.</summary>
public sealed class Beam : Renderer
{
    public float Length { get; set; } = 1;
    public float Width { get; set; } = .15f;
    /// <summary>0 is a straight ray, 1 a wild bolt.</summary>
    public float Jitter { get; set; }
}

/// <summary>Plays named clips on the models at and below its node: two layers, 0 the legs and 1 the arms.</summary>
public sealed class Animator : Component
{
    /// <summary>The set of clips, by name.</summary>
    public string Clips { get; set; } = "";
    public float Speed { get; set; } = 1;
    /// <summary>Plays a clip from a part of its length, 0 to 1. Layer −1 is the first that has it. A name that isn't known does nothing.</summary>
    public void Play(string clip, int layer = -1, float from = 0) { }
    public bool Has(string clip) => false;
    /// <summary>Seconds of a clip at speed 1; 0 when it isn't known.</summary>
    public float Length(string clip) => 0;
    public string Playing(int layer = 0) => "";
    /// <summary>How far the clip has come; above 1 it has ended or begun again.</summary>
    public float Part(int layer = 0) => 0;
    /// <summary>Numbers that clips may follow, as the speed of their legs.</summary>
    public void SetNumber(string name, float value) { }
    public float GetNumber(string name) => 0;
}

static class Clips { internal static void Advance(float delta) { } }
static class Sight { internal static void Advance() { } }
