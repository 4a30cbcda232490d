using static Vornic.Content.People;

namespace Vornic.Content;

static class Doctor
{
    /// <summary>Dr. Vesper: a white coat, round glasses, and hair that has given up.</summary>
    [Sculpture("doctor")]
    static Sculpt Model()
    {
        var s = Body(
                new(0xe8b48e, 0xf2f4f8, 0x5a6478, 0x3a2a22)
                {
                    Dead = false,
                    LongSleeves = true,
                    Rig = Hero.Rig,
                }
            )
            .Detail(.028f, .0125f);
        s.On("Chest").Melt(.01f).Paint(0x3fa7a0).Box(V(0, .95f, .12f), V(.045f, .12f, .06f), .02f); // shirt
        s.Melt(.004f).Paint(0xd0483c).Box(V(.11f, .93f, .165f), V(.012f, .035f, .012f), .006f); // badge
        s.On("Hips").Melt(.05f).Paint(0xf2f4f8).Cone(V(0, .66f, 0), V(0, .46f, 0), .17f, .20f); // coat tails
        s.On("Head").Melt(.02f).Paint(0xd9dee8).Ball(V(0, 1.43f, -.07f), V(.22f, .17f, .17f)); // hair
        s.Ball(V(0, 1.60f, -.05f), V(.10f, .09f, .09f)); // tuft
        s.On("Jaw").Melt(.006f).Paint(0xd9dee8).Ball(V(0, 1.272f, .205f), V(.065f, .018f, .03f)); // moustache
        s.Melt(.004f).Paint(0x9c5a40).Box(V(0, 1.225f, .205f), V(.04f, .007f, .01f), .005f); // mouth
        s.Sides(
            (s, d) =>
            {
                s.On("Head").Melt(.02f).Paint(0xd9dee8).Ball(V(.20f * d, 1.46f, -.03f), V(.09f, .10f, .10f)); // side hair
                s.Ball(V(.14f * d, 1.57f, -.06f), V(.09f, .08f, .09f));
                s.Melt(.002f).Paint(0x2b2f3a).Box(V(.08f * d, 1.395f, .235f), V(.062f, .008f, .012f), .006f); // spectacles
                s.Box(V(.08f * d, 1.292f, .235f), V(.05f, .007f, .012f), .006f);
                s.Box(V(.14f * d, 1.343f, .228f), V(.007f, .05f, .012f), .005f);
                s.Box(V(.02f * d, 1.343f, .24f), V(.007f, .05f, .012f), .005f);
            }
        );
        return s;
    }
}
