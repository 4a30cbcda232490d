using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>
/// Shared parts of gun models. The grip is at 0 and the barrel points along z. Each gun has to be recognisable at the size of a thumb, by its outline
/// and one colour.
/// </summary>
static class Guns
{
    public const uint Steel = 0x3a4048,
        Dark = 0x22262b,
        Light = 0x9aa6b4,
        Wood = 0xa8642c;

    public static Sculpt Gun() => new Sculpt().Detail(.016f, .008f).Blend(.003f);

    /// <summary>A grip that leans back.</summary>
    public static Sculpt Grip(this Sculpt s, float z = -.05f, uint color = Dark)
    {
        s.Paint(color).Box(V(0, -.085f, z), V(.018f, .055f, .024f), .009f, V(18, 0, 0));
        return s;
    }
}
