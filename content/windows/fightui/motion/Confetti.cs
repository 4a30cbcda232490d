/*
 * Throws sixty coloured bits from its node and moves them by formula: OnCreate gives each a fixed
 * speed and turn, and OnUpdate works out its place from these and the common age. The node
 * destroys itself at the end.
 */
namespace Vornic.Content;

/// <summary>Confetti that shoots up and flutters down.</summary>
public sealed class Confetti : Component
{
    const int Count = 60;
    const float Wait = .3f,
        Fall = 900;
    static readonly uint[] colors = [0xffd24a, 0xff5a4a, 0x6dbcfb, 0x8fe160, 0xcf90ff, 0xffffff];

    readonly List<(Node Bit, Vector2 Speed, float Turn)> bits = [];
    /// <summary>
    /// Starts below zero, so the bits stay hidden until the wait is over.
    /// </summary>
    float age = -Wait;

    protected override void OnCreate()
    {
        for (int i = 0; i < Count; i++)
        {
            var bit = Kit.Image(Node, "bit", "Kit/Flat", GameRandom.Cosmetic.Range(24f, 42f), GameRandom.Cosmetic.Range(14f, 24f)).Hide();
            bit.Get<Image>()!.Color = colors[i % colors.Length];
            bits.Add((bit, new(GameRandom.Cosmetic.Range(-1300f, 1300f), GameRandom.Cosmetic.Range(200f, 1900f)), GameRandom.Cosmetic.Range(-400f, 400f)));
        }
    }

    // Otherwise it would hang in the air until the page is shown again.
    protected override void OnDisable() => Node.Destroy();

    protected override void OnUpdate()
    {
        age += Time.Delta;
        if (age < 0)
            return;
        foreach (var (bit, speed, turn) in bits)
        {
            // They slow down quickly, then sink and sway.
            float flown = (1 - MathF.Exp(-2.2f * age)) / 2.2f;
            bit.Active = true;
            // The time flown nears 1 / 2.2, about .45, so a bit with speed 1300 gets some 590 to
            // the side. The rest of the age drives the fall, which therefore sets in gently and
            // nears 378 a second.
            bit.Area!.Offset = speed * flown + new Vector2(24 * MathF.Sin(age * 4 + turn), -Fall * (age - flown) * .42f);
            bit.LocalAngles = new(0, 0, turn * age);
            bit.LocalScale = new(1, MathF.Cos(age * 7 + turn), 1);
        }
        if (age > 7)
            Node.Destroy();
    }
}
