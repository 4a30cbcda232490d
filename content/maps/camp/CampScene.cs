/*
 * Assembles the node tree of the camp's page under one controller node. Build sets up the exchange
 * with the menu, the music and the camera, then has CampGrounds create the houses and the
 * FightNode, on which the later steps hang their nodes. Places come mostly from CampPlan as x and
 * y on the ground; up is negative z, and Point and Eye work out the positions. The cinema must be
 * built before the sky and the close-ups, because both are given objects from it.
 */
using static Vornic.Content.CampPlan;

namespace Vornic.Content;

/// <summary>The scene of the camp's page: the grounds with the buildings, the camera, and the places for survivors and buttons.</summary>
static class CampScene
{
    const float Distance = 106,
        Pitch = 40,
        FieldOfView = 26;

    /// <summary>The direction in which the camera looks.</summary>
    static readonly Vector3 Sight = new(0, MathF.Cos(float.DegreesToRadians(Pitch)), MathF.Sin(float.DegreesToRadians(Pitch)));

    /// <param name="menu">The scenery at the same place that is shown while the camp isn't.</param>
    public static void Build(Node controller, Node menu)
    {
        // InsteadOfMenu uses Menu as soon as it is enabled, so Menu has to be set here, while the
        // component is being added.
        controller.Add<InsteadOfMenu>(swap => swap.Menu = menu);
        controller.Add<SceneMusic>(music => music.Piece = "Bgm_camp");
        // For the target (.6, -10.2) and a distance of 106, the camera stands at about (.6, -91.4,
        // -68.1): far to the south and 68 above the ground.
        var camera = new Node("Camera", controller) { Position = Eye(new(.6f, -10.2f, 0), Distance), Rotation = Rotations.LookAlong(Sight, -Vector3.UnitZ) };
        // The clipping planes at 10 and 220 enclose both this view from 106 away and the close-ups
        // from 38 to 42 away, so adjust them together with those distances.
        camera.Add<Camera>(c => (c.IsMain, c.LayerMask, c.FieldOfView, c.Near, c.Far) = (true, Layers.Scene, FieldOfView, 10, 220));

        var houses = CampGrounds.Build(controller);
        // FightNode is made by CampGrounds.Build, so this lookup can't move above that call.
        var (site, fight) = (houses.Parent!, controller.Find("FightNode")!);
        CampLevels.Ruin(new(new("Lv0", houses)));
        for (int level = 1; level <= CampGrounds.Levels; level++)
        {
            // Starts hidden. Its Yard is given no walls, so Solid adds no colliders for the
            // wrecks, and Light adds no lamps.
            var wrecked = new Node($"Posun_Lv{level}", houses) { Active = false };
            CampLevels.Build(new(wrecked, wrecked: true), level);
            CampAmenities.Stall(new($"Bns_fanmaiche0{level}", houses.Find($"Lv{level}")), level, wrecked: false);
            CampAmenities.Stall(new($"Bns_fanmaiche0{level}_posun", wrecked), level, wrecked: true);
        }
        var cinema = CampAmenities.Build(site, fight);
        site.Add<CampChangeSky>(sky => sky.MMovioTools = cinema);

        Air(new(new("Air", site)));
        Gates(fight);
        BirthPlaces(fight);
        Anchors(site, fight);
        CloseUps(fight, camera, cinema.MCampVidioTools);
    }

    /// <summary>
    /// Steps back from the target against Sight, so a camera with the page camera's rotation has
    /// the target in the middle of its view, whatever the distance.
    /// </summary>
    static Vector3 Eye(Vector3 target, float distance) => target - Sight * distance;

    static Node Point(Node parent, string name, Vector2 at, float height = 0) => new(name, parent) { LocalPosition = new(at, -height) };

    static void Air(Yard air)
    {
        // Emit returns the Yard, not the node it adds, so that node is found by the recipe's name.
        // NightLamp must sit on the node with the particles, and keeps them invisible by day.
        air.Emit("camp_fireflies", 0, -10, 1.5f).Node.Find("camp_fireflies")!.Add<NightLamp>();
        air.Node.Add<Ambience>(sound => (sound.ByDay, sound.AtNight) = ("camp_birds", "camp_crickets"));
        air.Emit("camp_leaves", -2, -6, 9).Emit("camp_seeds", 0, -10, 3);
        // Both effects are hidden before RandomCampShowEffect receives them, so neither shows
        // until something activates it.
        var (leaves, seeds) = (air.Node.Find("camp_leaves")!.Hide(), air.Node.Find("camp_seeds")!.Hide());
        air.Node.Add<RandomCampShowEffect>(either => (either.FirstEffect, either.SecondEffect) = (leaves, seeds));
    }

    static void Gates(Node fight)
    {
        // Keeps survivors inside the camp.
        Yard.Block(fight.Find("Bounds")!, Gate + new Vector2(0, 1.4f), new(6.4f, 4.6f));
        // The wall's halves end at x -2.4 and 2.4. This block reaches from -3 to 3 and so overlaps
        // both ends, leaving no gap at the south gate.
        Yard.Block(fight.Find("Bounds")!, new(0, -35.4f), new(6, 1));
        new Yard(new("Sandbags", fight)).Put("sandbags", Gate.X - 1.3f, Gate.Y + 1.7f, 10, 1.4f).Put("sandbags", Gate.X + 1.3f, Gate.Y + 1.7f, -10, 1.4f);
        CampGate.Guard(Point(fight, "MainRole", Gate));
        // Lies at (1.1, 25.6), well outside the north gate. The scale holds the size of the area,
        // not that of a model.
        Point(fight, "BornNode", Gate + new Vector2(0, 13)).LocalScale = new(9, 4, 1);
    }

    static void BirthPlaces(Node fight)
    {
        new Node("NpcNode", fight);
        var born = new Node("NPCBornNode", fight);
        foreach (
            var (name, x, y) in ((string, float, float)[])
                [("OldWoman", -6.6f, 4.4f), ("Boy", -3, -4), ("DrStrange", 10.8f, -23.4f), ("Recycle", -8.6f, -19.4f), ("Worker", 0, -14)]
        )
            Point(born, name + "BornNode", new(x, y)).LocalScale = new(.01f);
        Point(new("CookBornNode", born), "Area", Pot + new Vector2(-1.6f, 1.6f)).LocalScale = new(.6f);

        // Most begin where they can be called to the fire and the cinema.
        var areas = new Node("Dynamic", born);
        // Width and height become the node's scale: the first entry is an area of 7 by 5 around
        // (-4, -6).
        foreach (
            var (x, y, width, height) in ((float, float, float, float)[])
                [(-4, -6, 7, 5), (4, -5.6f, 7, 4), (7, 0, 7, 5), (-5, 0, 3, 5), (0, 8.4f, 5, 3), (0, -26, 2.4f, 12), (3, -31.4f, 6, 2)]
        )
            Point(areas, "Area", new(x, y)).LocalScale = new(width, height, 1);
        var waiting = new Node("Static", born);
        // Their speech bubbles must not cover the fire or a button.
        foreach (
            var (x, y) in ((float, float)[])
                [(-4.4f, -7), (4.2f, -7.4f), (-7, -7.6f), (0, -23), (8.6f, -7.8f), (-2.4f, -9), (2.2f, -9.2f), (-.6f, -28), (.8f, -19), (.6f, -33)]
        )
            Point(waiting, "Place", new(x, y));
    }

    static void Anchors(Node site, Node fight)
    {
        Point(site, "SecondWpnUpNode", RobotArm + new Vector2(1.9f, 0), 3);
        Point(site, "BadgeNode", Noticeboard, 3.2f);
        // Hangs beside the site rather than in it, so hiding the site doesn't hide this node.
        Point(site.Parent!, "CarNode", Van, 1.6f);
        Point(fight, "AdNode", Billboard, 3.1f);

        var (drops, eyes) = (new Node("HeartNode", fight), new Node("EyeUiNode", fight));
        Point(drops, "AdNode", new(-6, -6));
        // The first place is for the drops, the second for the eye button. The three activities at
        // the fire share one button place, (0, -2.94), but have separate places for drops.
        Activity("WarmNode", Fire + new Vector2(-1, -2), Fire + new Vector2(0, -5.4f));
        Activity("TaletellingNode", Fire + new Vector2(1, -3), Fire + new Vector2(0, -5.4f));
        Activity("DanceNode", Fire + new Vector2(0, -7), Fire + new Vector2(0, -5.4f));
        Activity("MovieNode", Cinema + new Vector2(0, -6), Cinema + new Vector2(-1.6f, -11.4f));
        Activity("SliderNode", Slide + new Vector2(1, 0), Slide + new Vector2(-3, 5));
        Activity("CookNode", Pot + new Vector2(-.5f, -1), Pot + new Vector2(4.6f, 0));

        // Makes eight points: each of the two groups gets the same four names, once at height 1.6
        // and once on the ground.
        foreach (var (group, height) in ((Node, float)[])[(new("RepairNode", fight), 1.6f), (new("RepairEffectNode", fight), 0)])
        foreach (var (name, at) in ((string, Vector2)[])[("BonFireNode", Fire), ("MovieNode", Cinema), ("SliderNode", Slide), ("CookNode", Pot)])
            Point(group, name, at, height);

        void Activity(string name, Vector2 dropsAround, Vector2 eyeButton)
        {
            Point(drops, name, dropsAround);
            Point(eyes, name, eyeButton);
        }
    }

    static void CloseUps(Node fight, Node camera, CampVidioTools film)
    {
        var points = new Node("EyeNode", fight);
        // With "Node" added, these names and "Movie" match the six under EyeUiNode. The view aims
        // 1 above the ground: for the fire from 38 away, the node is at about (0, -26.7, -25.4).
        foreach (
            var (name, at, distance) in ((string, Vector2, float)[])
                [("Warm", Fire, 38), ("Taletelling", Fire, 38), ("Dance", Fire, 42), ("Slider", Slide, 40), ("Cook", Pot + Vector2.UnitY, 40)]
        )
            Look(name, at, distance).Add<NormalEyeAct>(act => act.CameraTsf = camera);
        // The film needs its own component, because besides the camera it takes the cinema's
        // player and a limit for the volume.
        Look("Movie", Cinema - new Vector2(0, 2.4f), 40).Add<MovieEyeAct>(act => (act.CameraTsf, act.MCampVidioTools, act.MaxAudio) = (camera, film, .8f));

        Node Look(string name, Vector2 at, float distance) => new(name + "Node", points) { Position = Eye(new(at, -1), distance) };
    }
}
