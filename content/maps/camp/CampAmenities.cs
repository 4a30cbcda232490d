/*
 * Builds the camp's shared attractions and connects them to the survivors' behaviour. Build
 * creates the controller first, then each attraction puts its objects below the site, and all but
 * the robot arm also add activities below the controller and store them in its fields. Parts that
 * are not on from the start, such as flames, steam and film, are hidden or have a disabled
 * animator and are handed over as references. The ClipSet methods supply the animations that
 * animators ask for by name, and their tracks find nodes by path, so node names there must match.
 * Stall stands apart from Build and is called on its own.
 */
using static Vornic.Content.CampPastimes;
using static Vornic.Content.CampPlan;

namespace Vornic.Content;

/// <summary>Bonfire, kitchen, slide, cinema and robot arm, with the survivors' activities there.</summary>
static class CampAmenities
{
    // The areas from which survivors come to an activity. They walk in a straight line, so nobody is called from behind the houses.
    static readonly Vector2[] NorthZone = [new(-14, 15), new(-14, -9), new(-2, -23), new(2, -23), new(15, -9), new(15, 15)];
    /// <summary>
    /// The corners follow the outline, so a new one must go between its neighbours or the polygon
    /// crosses itself. The narrow ends of both zones overlap in the middle of the camp: a survivor
    /// at 0, -10 is in both.
    /// </summary>
    static readonly Vector2[] SouthZone = [new(-13, -36), new(13, -36), new(13, -18), new(2, -3), new(-2, -3), new(-13, -18)];

    /// <summary>Returns the cinema's switch.</summary>
    public static MovieCheckTools Build(Node site, Node fight)
    {
        // The site must already have its LightMapNode. Slide and cinema hang below it, the other
        // attractions directly below the site.
        var odds = new Node("Bns_zawu02", site.Find("LightMapNode"));
        // The controller has to exist before the attractions, since Activity hangs its nodes below
        // it.
        var acts = new Node("BhvNode", fight).Add<NPCBhvrCtroller>();
        Bonfire(site, fight, acts);
        Kitchen(new("binansuo_i_kaoroujia01", site), acts);
        Playground(new("huati", odds), acts);
        Workshop(new("bns_jixiebi02", site));
        return OpenAir(new("MovieNode", odds), acts);
    }

    /// <summary>Adds an activity with its centre, its area and its places. Survivors there look north.</summary>
    static T Activity<T>(NPCBhvrCtroller acts, Vector2 middle, Vector2[] zone, IEnumerable<Vector2> places)
        where T : NPCBhvrBase, new()
    {
        // The node stands at the middle, so corners and places are stored as offsets from it: with
        // a middle of 1, 2 the corner -14, 15 becomes -15, 13.
        var node = new Node(typeof(T).Name, acts.Node) { LocalPosition = new(middle, 0) };
        node.Add<PolygonCollider>(c => (c.IsTrigger, c.Points) = (true, [.. zone.Select(corner => corner - middle)]));
        foreach (var place in places)
            new Node("Place", node) { LocalPosition = new(place - middle, 0) };
        // The behaviour is added last, when its trigger and its Place children are already there.
        // The children keep the order of the list.
        return node.Add<T>();
    }

    /// <summary>
    /// Three activities share the fire and the zone. The dancers' ring is wider, 3.3 instead of
    /// 2.9.
    /// </summary>
    static void Bonfire(Node site, Node fight, NPCBhvrCtroller acts)
    {
        var pit = new Yard(new("FirePit", site), fight.Find("Bounds")).Solid("camp_firepit", Fire.X, Fire.Y, new(2.2f, 2.2f));
        // Effects, sound and light all hang on this hidden node, so showing it through MFireEffect
        // brings them all on together.
        var flames = acts.MFireEffect = pit.Spot("Flames", Fire.X, Fire.Y, .25f).Hide();
        EffectParts.Burst(new("Fire", flames), "camp_bonfire");
        flames.Add<Ambience>(sound => (sound.ByDay, sound.AtNight, sound.Reach) = ("camp_fire", "camp_fire", 42));
        // Height is negative z, so the light is 1.6 above the flames.
        var light = new Node("Light", flames) { LocalPosition = new(0, -.3f, -1.6f) };
        light.Add<PointLight>(l => (l.Color, l.Range) = (0xffa850, 2.7f));
        EffectParts.Burst(light, "lamp_glow", 0xff8838);
        light.Add<NightLamp>(l => (l.Strength, l.Flickers) = (3.2f, true));

        acts.MNPCBhvrWarm = Activity<NPCBhvrWarm>(acts, Fire, NorthZone, FireRing(2.9f));
        acts.MNPCBhvrTaletelling = Activity<NPCBhvrTaletelling>(acts, Fire, NorthZone, FireRing(2.9f));
        acts.MNPCBhvrCDance = Activity<NPCBhvrDance>(acts, Fire, NorthZone, FireRing(3.3f));
    }

    /// <summary>
    /// The level picks the model, so 2 needs a camp_stall2. CampPlan has to be written out because
    /// Stall alone means this method.
    /// </summary>
    public static void Stall(Node node, int level, bool wrecked) =>
        new Yard(node, node, wrecked).Solid($"camp_stall{level}", CampPlan.Stall.X, CampPlan.Stall.Y, new(4.6f, 1.8f)).Light(Pot.X, Pot.Y + 2.2f, 3.2f);

    static void Kitchen(Node node, NPCBhvrCtroller acts)
    {
        var yard = new Yard(node, node).Solid("camp_grill", Pot.X, Pot.Y, new(1.4f, 1.4f));
        var soup = yard.Spot("Soup", Pot.X, Pot.Y, 1.47f);
        Yard.Stand(soup, "camp_soup");
        // The fire below the pot is a child of the steam and appears with it. Its z of 1.3 points
        // down, which puts it .2 above the ground.
        var steam = yard.Spot("Steam", Pot.X, Pot.Y, 1.5f).Hide();
        EffectParts.Burst(steam, "camp_steam");
        EffectParts.Burst(new("Fire", steam) { LocalPosition = new(0, -.6f, 1.3f), LocalScale = new(1.1f) }, "campfire");

        // The cook stands behind his pot. The guests form an arc that is open towards the camera while there are few.
        var guests = ((float[])[70, -70, 100, -100, 130, -130, 163, -163]).Select(degrees =>
            Pot + Vector2.Transform(new(0, 2.9f), Matrix3x2.CreateRotation(float.DegreesToRadians(degrees)))
        );
        // The cook's place is prepended and so is the first child. Guest angles count from north:
        // 70 degrees gives an offset of about -2.7, 1.0 from the pot, and -70 its mirror image in
        // the east.
        var cooking = acts.MNPCBhvrCook = Activity<NPCBhvrCook>(acts, Pot, SouthZone, guests.Prepend(Pot + new Vector2(0, 1.45f)));
        (cooking.MCookEffect, cooking.MCookAnimator) = (steam, soup.Add<Animator>(a => (a.ClipSetName, a.Enabled) = ("camp_soup", false)));
    }

    /// <summary>
    /// One whole turn per pass ends where it began, so the loop has no jump.
    /// </summary>
    [ClipSet("camp_soup")]
    static ClipSet Stirred() => new ClipSet().Add("stir", 2.4f, loops: true).AddTrack("", (soup, t) => soup.LocalAngles = new(0, 0, t * 360));

    static void Playground(Node node, NPCBhvrCtroller acts)
    {
        // The whole and the wrecked slide stand on the same spot, each on its own node, and the
        // controller gets both.
        acts.MSlider1Go = new Yard(new("binansuo_i_huati01", node), node).Solid("camp_slide", Slide.X, Slide.Y, new(5, 1.6f)).Node;
        acts.MSlider2Go = new Yard(new("binansuo_i_huati02", node), wrecked: true).Put("camp_slide", Slide.X, Slide.Y).Node;

        // The model looks south, so its x axis points west, like the ride.
        var ride = acts.MNPCBhvrPlaySlider = Activity<NPCBhvrPlaySlider>(acts, Slide, SouthZone, []);
        (float Along, float Height, float Heading, float Tilt)[] way =
        [
            (SlideFoot - .2f, 0, 90, 0),
            (DeckBegin, DeckHeight, 90, 0),
            (DeckEnd - .6f, DeckHeight, 90, 0),
            (DeckEnd, DeckHeight, 90, 0),
            (SlideEnd + .2f, 0, 90, 26),
            (SlideEnd + .2f, 0, 150, 0),
        ];
        // The order is the ride: foot, deck, down the slide. The last two points share a position,
        // so there the rider straightens up and turns from 90 to 150 degrees.
        foreach (var (along, height, heading, tilt) in way)
            new Node("Way", ride.Node)
            {
                // The order of the factors matters: swapped, the tilt of 26 degrees would lean the
                // rider about another axis.
                LocalPosition = new(-along, 0, -height),
                LocalRotation = Rotations.FromEuler(new(0, 0, heading)) * Rotations.FromEuler(new(tilt, 0, 0)),
            };
    }

    static MovieCheckTools OpenAir(Node node, NPCBhvrCtroller acts)
    {
        var yard = new Yard(node, node).Solid("camp_cinema", Cinema.X, Cinema.Y, new(7.6f, 1.6f)).Put("camp_projector", Cinema.X, Cinema.Y - 9, 180);
        foreach (var (i, seat) in CinemaSeats.Index())
            yard.Put(i % 3 == 0 ? "camp_mat_red" : "camp_mat_blue", seat.X, seat.Y, 180);

        // This inner node has the same name as its parent but holds just the screen and the film.
        // Frame, projector and mats stay on the outer one when MMovieGo is switched.
        var working = new Yard(new("MovieNode", node)).Put("camp_screen", Cinema.X, Cinema.Y);
        acts.MMovieGo = working.Node;
        var film = working.Spot("Film", Cinema.X, Cinema.Y - .2f, ScreenMiddle).Hide();
        var picture = new Node("Picture", film) { LocalAngles = new(-90, 0, 0) }.Add<SpriteView>(s => s.Size = new(ScreenWidth, ScreenHeight));
        // The clip camp_film finds this node by its name and sets the light's strength.
        new Node("Light", film) { LocalPosition = new(0, -2.4f, 0) }.Add<PointLight>(l => (l.Color, l.Range) = (0xcfe0ff, 2.8f));
        var player = film.Add<CampVidioTools>(screen =>
        {
            (screen.m_VideoPlayer, screen.MAudioSource, screen.m_Clip) = (picture, film.Add<SoundSource>(), CampFilms.All);
            screen.MAnimator = film.Add<Animator>(a => (a.ClipSetName, a.Enabled) = ("camp_film", false));
        });

        // The row bends towards the screen at its ends: x 1.3 stands 8.64 south of it, x 3.8 only
        // 8.14. The middle is left out, as the projector is there.
        var standing = ((float[])[-1.3f, 1.3f, -2.55f, 2.55f, -3.8f, 3.8f]).Select(x => Cinema + new Vector2(x, -8.9f + MathF.Abs(x) * .2f));
        acts.MNPCBhvrWatchMovie = Activity<NPCBhvrWatchMovie>(acts, Cinema, NorthZone, CinemaSeats.Concat(standing));
        return node.Add<MovieCheckTools>(cinema => cinema.MCampVidioTools = player);
    }

    /// <summary>
    /// Seven and three whole waves fit in one pass, so the loop closes smoothly. The strength stays
    /// between 1.25 and 2.15.
    /// </summary>
    [ClipSet("camp_film")]
    static ClipSet Flicker() =>
        new ClipSet()
            .Add("flicker", 2, loops: true)
            .AddTrack(
                "Light",
                (light, t) => light.Get<PointLight>()!.Strength = 1.7f + .25f * MathF.Sin(t * MathF.Tau * 7) + .2f * MathF.Sin(t * MathF.Tau * 3)
            );

    static void Workshop(Node node)
    {
        var yard = new Yard(node, node).Solid("camp_arm_base", RobotArm.X, RobotArm.Y, new(2, 2), 180);
        var arm = yard.Spot("Arm", RobotArm.X, RobotArm.Y, 1);
        // The forearm is a child of the upper arm, 2.1 along it, so it follows each swing. The
        // names Arm, Upper and Fore form the track paths.
        var fore = new Node("Fore", Yard.Stand(arm, "camp_arm_limb", "Upper")) { LocalPosition = new(0, 2.1f, 0), LocalScale = new(.85f) };
        fore.Add<Model>(m => (m.ModelName, m.CastsShadow) = ("camp_arm_limb", false));
        EffectParts.Burst(yard.Spot("Sparks", RobotArm.X - 2.1f, RobotArm.Y, 1.5f), "camp_welding");
        // Unlike those of soup and film, this animator is not disabled, and no activity controls
        // it.
        node.Add<Animator>(a => a.ClipSetName = "camp_arm");
    }

    /// <summary>The robot arm bends down to the bench, welds for a while and straightens up.</summary>
    [ClipSet("camp_arm")]
    static ClipSet Welding()
    {
        // Bow goes from 0 to 1 and back. It is fully down from .25 to .7 of the pass, about 2.7 of
        // the 6 seconds.
        static float Bow(float t) => Motions.Rise(t, .05f, .25f) - Motions.Rise(t, .7f, .9f);
        // The track replaces the limb's whole rotation, so it must include the one that stands it
        // up.
        var upright = Rotations.FromEuler(new(0, 0, 180)) * Rotations.FromEuler(new(-90, 0, 0));
        // Bending takes the upper arm from 8 to -20 degrees and the forearm from -60 to -112. The
        // tremble is multiplied by Bow, so it fades out before the loop starts again.
        return new ClipSet()
            .Add("weld", 6, loops: true)
            .AddTrack("Arm/Upper", (limb, t) => limb.LocalRotation = upright * Rotations.FromEuler(new(0, 0, 8 - 28 * Bow(t))))
            .AddTrack("Arm/Upper/Fore", (limb, t) => limb.LocalAngles = new(0, 0, -60 - 52 * Bow(t) + 3 * MathF.Sin(t * 60) * Bow(t)))
            .AddTrack("Sparks", (sparks, t) => sparks.Active = Bow(t) > .98f);
    }
}
