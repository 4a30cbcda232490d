using static Vornic.Content.People;
using static Vornic.Content.Roadside;

namespace Vornic.Content;

/// <summary>A goods train without a driver. It doesn't hurt anybody, so its track has to be where nobody can walk.</summary>
static class PassingTrain
{
    const float Coupled = RollingStock.Coupled,
        Longer = 1, // the engine at either end
        Way = 60,
        Seconds = 7;
    const uint Iron = 0x30333c;
    static readonly string[] Cars =
    [
        "passing_engine",
        "van_upagain",
        "van_oxide",
        "sample_wagon",
        "tank_wagon",
        "coal_wagon",
        "van_upagain",
        "log_wagon",
        "van_olive",
    ];

    /// <summary>Lets the train pass through this node along its y axis, every 15 to 30 seconds.</summary>
    public static void Run(Node track)
    {
        var train = new Node("Train", track) { Active = false }.Loud("train_pass");
        foreach (var (i, shape) in Cars.Index())
            new Node("Car", train) { LocalPosition = V(0, i == 0 ? Longer : -Coupled * i, 0), LocalAngles = V(-90, 0, 0) }.Add<Model>(m => m.ModelName = shape);
        new Node("Headlight", train) { LocalPosition = V(0, 6.5f, -1.5f) }.Add<PointLight>(l => (l.Color, l.Strength, l.Range) = (0xfff0c0, 6, 1.6f));
        EffectParts.Burst(new("Fumes", train) { LocalPosition = V(0, 2.4f, -2.9f), LocalScale = new(1.6f) }, "exhaust");
        track.Add<Animator>(a => a.ClipSetName = "passing_train");
        track.Add<OnGameClock>();
        track.Add<TrainMove>();
    }

    [ClipSet("passing_train")]
    static ClipSet Pass() =>
        new ClipSet()
            .Add("away", 1)
            .Add(TrainMove.Pass, Seconds)
            .AddTrack("Train", (train, t) => (train.Active, train.LocalPosition) = (t < 1, V(0, float.Lerp(-Way, Way + Coupled * Cars.Length, t), 0)));

    [Model("passing_engine")]
    static Sculpt Engine()
    {
        var s = Built();
        s.Paint(Iron).Box(V(0, .75f, 0), V(1.1f, .12f, 3.45f), .03f).Box(V(0, .7f, 0), V(.12f, .08f, 3.75f), .02f); // frame and couplings
        foreach (float z in (float[])[-2.7f, -1.8f, 1.8f, 2.7f])
            s.Paint(0x4a4e58).Disc(V(0, .38f, z), .38f, .85f, .03f, Across); // an axle with its wheels
        s.Paint(0xa84c24).Box(V(0, 1.65f, .8f), V(.8f, .8f, 2.4f), .2f).Box(V(0, 1.9f, -2.3f), V(1.08f, 1.05f, .85f), .15f); // bonnet and cab
        s.Paint(0xc8b488).Box(V(0, 1.4f, .8f), V(.82f, .1f, 2.42f), .02f); // stripe
        s.Paint(0x2a4a66, .1f).Box(V(0, 2.45f, -2.3f), V(1.1f, .24f, .55f), .03f).Box(V(0, 2.65f, -2.3f), V(.85f, .14f, .87f), .03f); // windows
        s.Paint(Iron).Box(V(0, 2.98f, -2.3f), V(1.12f, .06f, .95f), .04f); // roof
        s.Disc(V(0, 2.48f, .3f), .45f, .06f, .02f, Upright)
            .Disc(V(0, 2.48f, 2.4f), .45f, .06f, .02f, Upright)
            .Disc(V(0, 2.65f, 1.4f), .16f, .25f, .02f, Upright); // fans and stack
        return s.Paint(0xfff6c8, 1.6f).Ball(V(0, 2, 3.2f), .2f); // lamp
    }
}
