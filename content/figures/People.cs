namespace Vornic.Content;

/// <summary>The body that all people and zombies share. Each figure's own file adds its clothes.</summary>
static class People
{
    public static Vector3 V(float x, float y, float z) => new(x, y, z);

    public record Look(uint Skin, uint Top, uint Legs, uint Shoes)
    {
        public float Bulk { get; init; } = 1;
        public bool Dead { get; init; } = true;

        /// <summary>Whether the figure has the common eyes. False for one with a face of its own.</summary>
        public bool HasEyes { get; init; } = true;

        /// <summary>Whether the sleeves cover the whole arm or end at the elbow.</summary>
        public bool LongSleeves { get; init; }
        public uint Eyes { get; init; } = 0xffd23a;
        public Rig Rig { get; init; } = Rig.TwoLegs;
    }

    public static Sculpt Body(Look l)
    {
        float b = l.Bulk;
        var s = new Sculpt(l.Rig).Detail(.05f, .0125f).Blend(.06f);
        s.On("Hips").Paint(l.Legs).Cone(V(-.07f, .60f, 0), V(.07f, .60f, 0), .125f * b, .125f * b); // hips
        s.On("Chest").Paint(l.Top).Cone(V(0, .72f, 0), V(0, .93f, 0), .135f * b, .165f * b); // trunk
        s.Cone(V(-.10f * b, 1, 0), V(.10f * b, 1, 0), .11f * b, .11f * b); // shoulders
        s.Blend(.03f).On("Head").Paint(l.Skin).Cone(V(0, 1.08f, 0), V(0, 1.16f, .02f), .07f, .07f); // neck
        s.Ball(V(0, 1.36f, .03f), V(.20f, .215f, .20f)); // head
        s.Blend(.05f).On("Jaw").Ball(V(0, 1.24f, .08f), V(.145f, .10f, .13f)); // jaw
        s.BothSides(
            (s, d) =>
            {
                string side = d > 0 ? "R" : "L";
                s.Blend(.04f).On("Arm" + side).Paint(l.Top).Cone(V(.19f * d, 1.05f, 0), V(.40f * d, 1.05f, 0), .078f * b, .066f * b); // upper arm
                s.Blend(.025f).On("Fore" + side).Paint(l.LongSleeves ? l.Top : l.Skin).Cone(V(.42f * d, 1.05f, 0), V(.60f * d, 1.05f, 0), .058f * b, .050f * b); // forearm
                s.Paint(l.Skin).Ball(V(.68f * d, 1.05f, 0), V(.085f, .06f, .075f)); // hand
                s.Cone(V(.64f * d, 1.06f, .04f), V(.70f * d, 1.075f, .095f), .034f, .026f); // thumb
                s.Blend(.03f).On("Leg" + side).Paint(l.Legs).Cone(V(.10f * d, .56f, 0), V(.11f * d, .34f, 0), .098f * b, .082f * b); // thigh
                s.On("Shin" + side).Cone(V(.11f * d, .33f, 0), V(.115f * d, .12f, 0), .080f * b, .068f * b); // shin
                s.Blend(.015f).Paint(l.Shoes).Cone(V(.115f * d, .065f, -.03f), V(.12f * d, .06f, .11f), .070f, .062f); // shoe
                s.Blend(.02f).On("Head").Paint(l.Skin).Ball(V(.195f * d, 1.34f, .02f), V(.035f, .06f, .045f)); // ear
                if (l.Dead)
                {
                    s.Blend(.012f).Paint(0x2a2320).Ball(V(.078f * d, 1.375f, .195f), V(.052f, .056f, .04f)); // socket
                    s.Blend(.004f).Paint(l.Eyes, 1.6f).Ball(V(.078f * d, 1.375f, .222f), V(.032f, .032f, .02f)); // glowing eye
                }
                else if (l.HasEyes)
                {
                    s.Blend(.006f).Paint(0xffffff).Ball(V(.078f * d, 1.345f, .205f), V(.043f, .052f, .028f)); // eye
                    s.Blend(.002f).Paint(0x2b1d18).Ball(V(.072f * d, 1.342f, .228f), V(.026f, .036f, .012f)); // pupil
                    s.Paint(0xffffff, .3f).Ball(V(.064f * d, 1.356f, .240f), V(.009f, .011f, .006f)); // glint
                    s.Paint(0x4a2f1f).Box(V(.080f * d, 1.418f, .218f), V(.045f, .012f, .014f), .009f, V(0, 0, 9 * d)); // brow
                }
            }
        );
        if (l.Dead)
        {
            s.On("Jaw").Blend(.01f).Paint(0x3a0d0d).Ball(V(0, 1.235f, .185f), V(.085f, .045f, .04f)); // open mouth
            s.Blend(.002f).Paint(0xe8e0b8).Box(V(0, 1.262f, .205f), V(.06f, .012f, .012f), .004f); // teeth
        }
        return s;
    }

    /// <summary>Marks a figure as a zombie that can be recognised from above and behind: an open skull, and ribs in a torn back.</summary>
    public static Sculpt Rotten(this Sculpt s, uint skin)
    {
        s.On("Head").Blend(.006f).Paint(0x8c3440).Ball(V(-.085f, 1.5f, -.04f), V(.085f, .07f, .095f)); // skull
        s.On("Chest").Blend(.008f).Paint(skin).Ball(V(.04f, .95f, -.115f), V(.12f, .14f, .085f)); // the tear
        s.Paint(0x6a1c1c).Ball(V(.05f, .95f, -.16f), V(.07f, .09f, .05f)); // wound
        s.Blend(.003f).Paint(0xc8c0a0).Box(V(.05f, .96f, -.2f), V(.07f, .016f, .02f), .01f); // rib
        return s;
    }

    /// <summary>A soldier's vest with pouches.</summary>
    public static Sculpt Vest(this Sculpt s, uint cloth, uint pouches)
    {
        s.On("Chest").Blend(.01f).Paint(cloth).Box(V(0, .90f, 0), V(.185f, .15f, .182f), .06f); // vest
        s.Blend(.004f).Paint(pouches).Box(V(-.08f, .80f, .18f), V(.045f, .045f, .03f), .012f); // pouches
        s.Box(V(.06f, .80f, .18f), V(.045f, .045f, .03f), .012f);
        return s;
    }
}
