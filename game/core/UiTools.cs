using System.Globalization;
using System.Text.RegularExpressions;

namespace Vornic;

/// <summary>Formats amounts and times, and converts positions from the scene to the screen.</summary>
public static partial class UiTools
{
    // The units for thousands, millions and so on.
    static readonly string[] m_UnitOfMeasurement = ["k", "m", "b", "t", "aa", "bb", "cc", "dd", "ee", "ff", "gg"];

    /// <summary>Writes an amount: from ten thousand on with four digits and a unit, as 123.5k.</summary>
    public static string FormateMoney(double money)
    {
        if (money < 10000)
            return Whole(money);
        int power = PowerOfTen(money);
        return WithUnit(money, power / 3, $"F{3 - power % 3}");
    }

    /// <summary>Writes an amount as a whole number, with a unit one step smaller than that of <see cref="FormateMoney"/>: 12346k.</summary>
    public static string FormateMoneyUP(double money) => money < 1000000 ? Whole(money) : WithUnit(money, Math.Max(1, PowerOfTen(money) / 3 - 1), "F0");

    // By rounding, exact powers come out one too low: a million is written 1000.0k.
    static int PowerOfTen(double money) => (int)Math.Floor(Math.Log(money) / Math.Log(10));

    static string Whole(double amount) => amount.ToString("F0", CultureInfo.InvariantCulture);

    static string WithUnit(double money, int unit, string format) =>
        unit > m_UnitOfMeasurement.Length
            ? Whole(money / Math.Pow(10, unit)) + m_UnitOfMeasurement[^1]
            : (money / Math.Pow(10, 3 * unit)).ToString(format, NumberText.Format) + m_UnitOfMeasurement[unit - 1];

    /// <summary>Writes seconds as minutes, seconds and hundredths: 1:15.50.</summary>
    public static string FormatTime(float time)
    {
        int whole = (int)time;
        return $"{EZMath.FormateTime(whole)}{NumberText.Format.NumberDecimalSeparator}{(int)((time - whole) * 100):00}";
    }

    [GeneratedRegex(@"^[+-]?\d*[.]?\d*$")]
    private static partial Regex Number();

    public static bool IsNumeric(string value) => Number().IsMatch(value);

    /// <summary>The device's language, which the game starts with.</summary>
    public static string GetLanguage() => GetLanguageBasedOnRegion();

    public static string GetLanguageBasedOnRegion() => Device.Language is "zh" or "zh_tw" or "fr" or "ja" or "ko" or "ru" ? Device.Language : "en";

    // ---- positions ----

    /// <summary>Converts a position in the scene to one in a widget, or in the node's canvas if none is given.</summary>
    public static Vector2 WorldToRectPos(Node node, Vector3 worldPos, WidgetArea? parentRectTsf = null)
    {
        parentRectTsf ??= node.GetAbove<Canvas>()?.Node.Area;
        if (parentRectTsf == null || Camera.Main is not { } camera)
            return default;
        var screen = camera.WorldToScreen(worldPos);
        return Widgets.ScreenToLocal(parentRectTsf, new(screen.X, screen.Y));
    }

    public static Vector3 ScreenToUiWorld(Vector2 pos) => General.uiCamera.ScreenToWorld(new(pos, 0));

    /// <summary>Shows an effect in the UI.</summary>
    public static Node GetEffect(string path, Node parent)
    {
        var effect = ResManager.Instance.LoadGameObject(path, parent);
        effect.SetLayerRecursively(Layers.Ui);
        return effect;
    }

    public static Node GetEffect(string path, Node parent, int order)
    {
        var effect = GetEffect(path, parent);
        foreach (var particles in effect.GetAll<Particles>(includeInactive: true))
            particles.Order = order;
        return effect;
    }

    public static Node GetEffect(string path, Node parent, int order, Vector3 localPosition)
    {
        var effect = GetEffect(path, parent, order);
        effect.LocalPosition = localPosition;
        return effect;
    }

    /// <summary>Shows an effect at a position in the scene, and at the scene's scale, whatever the scale of its parent.</summary>
    [Kept]
    public static Node GetEffect(string path, Node parent, Vector3 position)
    {
        var effect = ResManager.Instance.LoadGameObject(path);
        (effect.Position, effect.LocalScale) = (position, Vector3.One);
        effect.SetParent(parent);
        effect.SetLayerRecursively(Layers.Ui);
        return effect;
    }
}
