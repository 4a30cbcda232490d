/*
 * Builds the first window, its animations and the curtain. Window stacks the night picture, the
 * hidden street, the glare and the word, then adds a slider and an Animator that uses the clip set
 * "logo". Moves finds the nodes by path, so their names and nesting must match the paths there.
 * Letters sets the word both for the logo and for the street.
 */
namespace Vornic.Content;

/// <summary>The first window, with the logo, and the picture that covers the screen between two scenes.</summary>
static class Logo
{
    const int StartingTip = 10008;

    const string Word = "VORNIC";
    const float Letter = 150;
    /// <summary>
    /// One middle for each letter of Word, in order. Letters reads both by the same index, so a
    /// longer word needs more values here. The second is also the place of the flash, behind which
    /// stands the O drawn as a sight.
    /// </summary>
    static readonly float[] Middles = [-362, -196, -22, 140, 262, 378];

    [Template("Prefabs/UI/LogoUi")]
    static Node Window()
    {
        var window = Kit.Window<LogoUi_Logic>();
        var picture = Kit.Image(window, "Picture", "Menu/Night", 1080, 2160, touch: true).FillParent();
        Street(picture);
        Kit.Image(picture, "m_Bg1", "Kit/Glow", 2600, 2600).PinCenter(0, 200).Hide().Get<Image>()!.Color = 0xffd8a0; // glare of the sun, which covers the street at the end
        var word = Kit.Node(picture, "m_Logo", 980, 260).PinCenter(0, 120).Hide();
        word.Add<WidgetGroup>();
        Letters(word);
        Kit.Image(word, "flash", "Kit/Glow", 700, 700).PinCenter(Middles[1], 0).Hide();
        word.Add<LogoShow>();

        var slider = Kit.Node(window, "Slider", 640, 120).PinBottom(300).Hide();
        var bar = Kit.Bar(slider, "progress", Look.Orange, 640, 40).PinBottom(0);
        // The fill image is found by the name given to Kit.Bar above, so both must stay the same.
        slider.Add<Slider>().FillImage = bar.Find("progress")!.Get<Image>();
        Kit.Text(slider, "txt_tips", 640, 50, 34, Kit.Pale, tip: StartingTip).PinTop(0);
        window.Add<Animator>().ClipSetName = "logo";
        return window;
    }

    internal static void Letters(Node word)
    {
        for (int i = 0; i < Word.Length; i++)
        {
            var place = Kit.Node(word, $"{Word[i]}", Letter, 240).PinCenter(Middles[i], 0);
            if (Word[i] == 'O')
                Kit.Icon(place, "sight", "Menu/Sight", 196).PinCenter(0, 2);
            else
                Kit.Text(place, "letter", 220, 250, 226, Kit.Cream, text: $"{Word[i]}", outline: 12);
        }
    }

    /// <summary>
    /// The picture after the logo: zombies come out of the sunset towards the hero. It is painted, because at the first start no models are
    /// ready yet.
    /// </summary>
    static void Street(Node picture)
    {
        var street = Kit.Node(picture, "m_Bg").FillParent().Hide();
        street.Add<WidgetGroup>();
        Kit.Image(street, "sky", "Menu/Logo/Street", 1080, 2160);
        // The name comes after the sky and before the figures, so that they can stand in front of
        // it.
        var name = Kit.Node(street, "name", 980, 260).PinCenter(0, 690);
        Letters(name);
        name.LocalScale = new(.8f);
        Kit.Image(street, "far", "Menu/Logo/Far", 1200, 300).PinCenter(0, -130);
        Kit.Image(street, "near", "Menu/Logo/Near", 1200, 800).PinCenter(0, -230);
        Kit.Image(street, "hero", "Menu/Logo/Hero", 800, 1000).PinCenter(0, -470);
        Drifting.Motes(street, "embers", 1080, 1700, 26, "Kit/Glow", new(26, 26), 0xffb060, new(60, 190));
    }

    [ClipSet("logo")]
    static ClipSet Moves()
    {
        const string street = "Picture/m_Bg";
        var clips = new ClipSet();
        // Here t is the share of the clip that has passed. The word keeps full opacity until 8/9
        // of it and then fades out.
        clips.Add("LogoAnim", 2.2f).AddTrack("Picture/m_Logo", (word, t) => word.Get<WidgetGroup>()!.Alpha = MathF.Min(1, (1 - t) * 9));
        clips.Add("BgAnim1", 2.15f).AddTrack(street, (all, t) => all.Get<WidgetGroup>()!.Alpha = MathF.Min(1, t * 7));

        // These calls name no clip, so they must stay between the adding of "BgAnim1" and
        // "BgAnim2". Each layer grows to its full size from a little less, "near" from .86 and
        // "far" from .95, which gives the street depth.
        Nears("far", .05f);
        Nears("near", .14f);
        Nears("hero", .07f);
        clips.Add("BgAnim2", .4f).AddTrack(street, (all, t) => all.LocalScale = new(1 + .15f * t));
        // The glare was built hidden, so the track also activates it. Its opacity reaches .7 at t
        // = .175 and stays there.
        clips.AddTrack("Picture/m_Bg1", (glare, t) => (glare.Active, glare.Get<Image>()!.Alpha) = (true, MathF.Min(.7f, t * 4)));
        return clips;

        void Nears(string layer, float by) =>
            clips.AddTrack($"{street}/{layer}", (node, t) => node.LocalScale = new(1 - by * (1 - Tween.ApplyEase(Ease.OutSine, t))));
    }

    /// <summary>The scene behind the first window. It is empty.</summary>
    [Template("Scenes/Logo")]
    static Node Scene() => new();

    /// <summary>
    /// Uses the same "Menu/Night" picture as the first window, so a change to that picture alters
    /// both.
    /// </summary>
    [Template("Prefabs/UI/Curtain")]
    static Node Curtain()
    {
        var curtain = new Node();
        curtain.Add<Canvas>(c => c.Order = 290);
        curtain.Add<WidgetGroup>();
        curtain.Add<Curtain>();
        Kit.Image(curtain, "picture", "Menu/Night", 1080, 2160, touch: true).FillParent();
        return curtain;
    }

    [Sprite("Menu/Sight", 200, 200)]
    static void Sight(Brush b) =>
        b.Outlined(
                9,
                b =>
                {
                    b.Gradient(0xff8a5a, 0xe0402c, 10, 190).Ring(100, 100, 62, 19);
                    // Four bars, a quarter turn apart, each reach from 50 to 96 from the middle
                    // and so cross the ring's radius of 62. They use the ring's gradient, as no
                    // other paint is set.
                    for (int i = 0; i < 4; i++)
                        b.Transformed(100, 100, 1, i * 90, b => b.Box(-7.5f, -96, 15, 46, 5));
                }
            )
            .Ink(0xffe0b0)
            .Dot(100, 100, 10);
}
