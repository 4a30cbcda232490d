using static Vornic.Content.MallParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>Shared parts of the laboratory's objects. Everything stands on y = 0 and looks along z.</summary>
static class LabParts
{
    public const uint Enamel = 0xb4c0cc,
        Gunmetal = 0x3c4658,
        Worktop = 0x2c5874,
        Ice = 0x68d8f0,
        Dose = 0x9050d8,
        Decaf = 0x70e0b0,
        Warning = 0xb88c34,
        Paper = 0xc4c0b0;

    static readonly uint[] reagents = [Dose, Ice, Decaf, Dose];

    /// <summary>A round flask with a glowing liquid.</summary>
    public static Sculpt Flask(this Sculpt s, Vector3 foot, float radius, uint filling)
    {
        s.Paint(filling, .6f).Ball(foot + V(0, radius * .9f, 0), radius); // belly
        return s.Paint(Enamel).Drum(foot.X, foot.Z, radius * .36f, foot.Y + radius * 1.7f, foot.Y + radius * 2.9f); // neck
    }

    /// <summary>A rack of test tubes along x.</summary>
    public static Sculpt Tubes(this Sculpt s, Vector3 foot, int count)
    {
        s.Paint(Enamel).Box(foot + V(0, .05f, 0), V(count * .07f + .03f, .05f, .09f), 0); // rack
        for (int i = 0; i < count; i++)
            s.Paint(reagents[i % reagents.Length], .6f).Box(foot + V((i - (count - 1) / 2f) * .14f, .18f, 0), V(.04f, .14f, .04f), 0);
        return s;
    }

    /// <summary>A screen that leans back and shows a flat line.</summary>
    public static Sculpt Screen(this Sculpt s, Vector3 middle, float half, uint trace = Ice)
    {
        var lean = V(-40, 0, 0);
        s.Paint(Enamel).Box(middle, V(half, half * .7f, .04f), .015f, lean); // case
        s.Paint(0x143048, .5f).Box(middle + V(0, .02f, .02f), V(half * .88f, half * .58f, .03f), 0, lean); // glass
        return s.Paint(trace, 1).Box(middle + V(0, .03f, .03f), V(half * .75f, .015f, .03f), 0, lean);
    }

    /// <summary>A cup of coffee.</summary>
    public static Sculpt Cup(this Sculpt s, Vector3 foot, float radius = .1f)
    {
        s.Paint(Paper)
            .Drum(foot.X, foot.Z, radius * .78f, foot.Y, foot.Y + radius)
            .Drum(foot.X, foot.Z, radius, foot.Y + radius * 1.2f, foot.Y + radius * 1.7f); // foot and rim
        s.Paint(Brand).Drum(foot.X, foot.Z, radius * .9f, foot.Y + radius * .6f, foot.Y + radius * 1.2f); // sleeve
        return s.Paint(Coffee).Drum(foot.X, foot.Z, radius * .75f, foot.Y + radius, foot.Y + radius * 1.76f);
    }

    /// <summary>A few sheets of paper.</summary>
    public static Sculpt Sheets(this Sculpt s, Vector3 at)
    {
        for (int i = 0; i < 3; i++)
            s.Paint(Darker(Paper, .2f - i * .1f)).Box(at + V(i * .04f, .01f + i * .012f, 0), V(.13f, .006f, .18f), 0, V(0, i * 23 - 20, 0));
        return s;
    }

    /// <summary>A cupboard with a worktop at a height of 0.9, given half its width and depth.</summary>
    public static Sculpt Counter(this Sculpt s, float wide, float deep)
    {
        s.Paint(Enamel).Box(V(0, .44f, 0), V(wide - .05f, .4f, deep - .05f), .02f); // cupboard
        for (float x = -wide + .4f; x < wide - .2f; x += .7f)
            s.Paint(Gunmetal).Box(V(x, .68f, 0), V(.16f, .02f, deep - .03f), 0); // handles
        return s.Paint(Worktop).Box(V(0, .86f, 0), V(wide, .04f, deep), .02f);
    }

    /// <summary>A lit glass cylinder between a foot and a lid.</summary>
    public static Sculpt Vessel(this Sculpt s, float radius, float high, uint filling)
    {
        s.Paint(Gunmetal).Drum(0, 0, radius * 1.18f, 0, .3f); // foot
        s.Paint(filling, .55f).Drum(0, 0, radius, .3f, high); // glowing liquid
        s.Paint(Enamel).Ring(V(0, high, 0), radius, .08f, Level); // collar
        s.Paint(Gunmetal).Drum(0, 0, radius * .42f, high, high + .14f).Box(V(0, high + .04f, 0), V(radius, .04f, .06f), 0); // valve with its holder
        foreach (var (_, at) in Around(4, radius))
            s.Paint(Enamel).Box(V(at.X + at.Z, high / .707f / 2, at.Z - at.X) * .707f, V(.045f, high / 2, .045f), 0); // struts
        return s;
    }

    /// <summary>A mushroom cap.</summary>
    public static Sculpt Sprout(this Sculpt s, Vector3 foot, float size)
    {
        s.Paint(Cream).Box(foot + V(0, size * .5f, 0), V(.2f, .5f, .2f) * size, 0); // stalk
        return s.Paint(Darker(Decaf, .15f), .4f).Ball(foot + V(0, size, 0), V(.8f, .4f, .8f) * size);
    }
}
