using System.Reflection;
using SkiaSharp;

namespace Vornic.Engine;

/// <summary>
/// Marks a static method that takes a <see cref="Brush"/> and paints the sprite with this name. The name may contain one *, which stands
/// for any text and is passed on as <see cref="Brush.WildcardMatch"/>. An exact name wins over a pattern, and a longer pattern over a shorter one.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SpriteAttribute(string name, int width = 128, int height = 128) : Attribute
{
    public string Name { get; } = name;
    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>
    /// The width of the end caps of a sprite that stretches. The part between the caps is stretched to any width, so its picture must be
    /// the same all along. For each height the sprite is painted anew.
    /// </summary>
    public int EndCapWidth { get; set; }

    /// <summary>Whether the sprite has no sharp edges, so that it can be painted once at its own size and scaled to any other.</summary>
    public bool HasSoftEdges { get; set; }
}

/// <summary>An image with a name. Most sprites are painted anew for each size in which they are shown.</summary>
public sealed class Sprite(string name)
{
    public string Name { get; } = name;
    public int Width { get; internal set; } = 128;
    public int Height { get; internal set; } = 128;
    internal int EndCapWidth;
    internal bool HasSoftEdges;
    internal string WildcardMatch = "";
    internal Action<Brush>? Paint;

    /// <summary>Paints the sprite over the whole bitmap, for this size in units. If pictures of models are still missing in it, <paramref name="missingModels"/> completes when they are ready; else it is null.</summary>
    internal void PaintOn(SKBitmap bitmap, Vector2 units, out Task? missingModels)
    {
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(bitmap.Width / units.X, bitmap.Height / units.Y);
        using var brush = new Brush(canvas, units.X, units.Y, bitmap.Width / units.X, this) { IsNeededNow = true };
        ExceptionGuard.Call((sprite: this, brush), static x => x.sprite.Paint?.Invoke(x.brush));
        missingModels = brush.PendingPictures;
    }

    List<string>? modelNames;

    /// <summary>The names of the models in the sprite.</summary>
    internal List<string> ModelNames
    {
        get
        {
            if (modelNames == null)
            {
                using var nowhere = new SKNoDrawCanvas(Width, Height);
                using var brush = new Brush(nowhere, Width, Height, 1, this) { CollectedModels = [] };
                Paint?.Invoke(brush);
                modelNames = brush.CollectedModels;
            }
            return modelNames;
        }
    }

    /// <summary>Makes the pictures of the models in the sprite, in the background, for this scale.</summary>
    internal Task Prepare(float scale, bool isNeededNow)
    {
        if (ModelNames.Count == 0)
            return Task.CompletedTask;
        using var nowhere = new SKNoDrawCanvas(Width, Height);
        using var brush = new Brush(nowhere, Width, Height, scale, this) { IsNeededNow = isNeededNow };
        Paint?.Invoke(brush);
        return brush.PendingPictures ?? Task.CompletedTask;
    }

    public override string ToString() => Name;
}

/// <summary>All sprites by name.</summary>
[OutlivesHost]
public static class Sprites
{
    sealed record Registration(SpriteAttribute Mark, Action<Brush> Paint, string Prefix, string Suffix);

    // The sprites that have been asked for. Null stands for a name without a sprite.
    static readonly Dictionary<string, Sprite?> spritesByName = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, Registration> registrationsByName = new(StringComparer.OrdinalIgnoreCase);
    static readonly List<Registration> patternRegistrations = [];
    static readonly NameRegistry registeredNames = new("picture");

    /// <summary>Registers every method of the assembly that has a <see cref="SpriteAttribute"/>.</summary>
    public static void RegisterAll(Assembly assembly)
    {
        foreach (var (method, mark) in AttributedMethods.Find<SpriteAttribute>(assembly))
            Register(mark, method.CreateDelegate<Action<Brush>>());
    }

    public static void Register(SpriteAttribute mark, Action<Brush> paint)
    {
        registeredNames.Add(mark.Name, paint.Method);
        int star = mark.Name.IndexOf('*');
        var registration = new Registration(mark, paint, star < 0 ? mark.Name : mark.Name[..star], star < 0 ? "" : mark.Name[(star + 1)..]);
        if (star < 0)
            registrationsByName[mark.Name] = registration;
        else
        {
            patternRegistrations.Add(registration);
            patternRegistrations.Sort(static (a, b) => b.Mark.Name.Length - a.Mark.Name.Length);
        }
        spritesByName.Clear();
    }

    /// <summary>The sprite with this name, or null if there is none. While a template is being built, a missing sprite is added to its errors.</summary>
    public static Sprite? Find(string name)
    {
        if (string.IsNullOrEmpty(name))
            return null;
        if (!Exists(name))
            Templates.NoteMissingAsset("picture", name);
        return spritesByName[name];
    }

    public static bool Exists(string name)
    {
        if (!spritesByName.TryGetValue(name, out var sprite))
            spritesByName[name] = sprite = Make(name);
        return sprite != null;
    }

    static Sprite? Make(string name)
    {
        var registration =
            registrationsByName.GetValueOrDefault(name)
            ?? patternRegistrations.Find(r =>
                name.Length >= r.Prefix.Length + r.Suffix.Length
                && name.StartsWith(r.Prefix, StringComparison.OrdinalIgnoreCase)
                && name.EndsWith(r.Suffix, StringComparison.OrdinalIgnoreCase)
            );
        if (registration == null)
            return null;
        var mark = registration.Mark;
        return new(name)
        {
            Width = mark.Width,
            Height = mark.Height,
            EndCapWidth = mark.EndCapWidth,
            HasSoftEdges = mark.HasSoftEdges,
            Paint = registration.Paint,
            WildcardMatch = mark.Name.Contains('*') ? name[registration.Prefix.Length..^registration.Suffix.Length] : "",
        };
    }

    /// <summary>Some sprites show models. This draws those models' pictures in advance, for about the size at which the sprites are shown.</summary>
    public static Task Prepare(IEnumerable<string> names, bool isNeededNow = false) =>
        Host.Unattended
            ? Task.CompletedTask
            : Task.WhenAll(names.Select(Find).OfType<Sprite>().Select(sprite => sprite.Prepare(Screen.Width / 1080f, isNeededNow)));

    /// <summary>Prepares many sprites without slowing the game down: a few start in each frame, but during a fight only one at a time.</summary>
    public static async Task PrepareGradually(IEnumerable<string> names)
    {
        if (Host.Unattended)
            return;
        const int inFrame = 4;
        var making = Task.CompletedTask;
        foreach (var some in names.Distinct().Chunk(inFrame))
        {
            await Task.Yield();
            foreach (string name in some)
            {
                if (Screen.PrioritizesFrameRate)
                    await making;
                making = Task.WhenAll(making, Prepare([name]));
            }
        }
        await making;
    }

    /// <summary>Makes the pictures of the models in the sprites of a UI window, at exactly the size at which they are shown. With <paramref name="isNeededNow"/> they are made before all others, and hidden sprites are left out.</summary>
    public static Task Prepare(Node window, bool isNeededNow = false) =>
        Host.Unattended
            ? Task.CompletedTask
            : Task.WhenAll(
                window
                    .GetAll<Image>(includeInactive: !isNeededNow)
                    .Where(image => image.Sprite != null && image.Area.Size is { X: > 0, Y: > 0 })
                    .Select(image =>
                        image.Sprite!.Prepare(
                            MathF.Min(image.Area.Size.X / image.Sprite.Width, image.Area.Size.Y / image.Sprite.Height) * Screen.Width / 1080,
                            isNeededNow
                        )
                    )
            );
}
