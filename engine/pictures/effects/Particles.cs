/*
 * Runs particle effects from recipes and draws each grain as a stamped square. Play gathers a
 * stream for the recipe and for each one it brings along, and enters the effect in Playing.
 * Advance then ages, moves and bears grains and decides whether the effect is still playing, while
 * Put only reads them to draw. Grains of a recipe that Follows live in the node's space, all
 * others in the world's, and Fly, Bear and Put must agree on that.
 */
namespace Vornic.Engine;

/// <summary>A burst or stream of particles by the name of its recipe.</summary>
public sealed class Particles : Renderer
{
    /// <summary>Grains that lie are drawn so far before their place, or they flicker in the ground.</summary>
    const float Lift = .06f;

    struct Grit
    {
        /// <summary>
        /// Place and Speed are in the node's space if the recipe Follows, else in the world's.
        /// Width is the one at birth, as growth is worked out when drawing, and Angle is in
        /// radians.
        /// </summary>
        public Vector3 Place,
            Speed;
        public float Age,
            Life,
            Width,
            Angle;
    }

    // What one recipe has in the air.
    sealed class Stream(Recipe recipe)
    {
        public readonly Recipe Recipe = recipe;
        public readonly List<Grit> Grits = [];
        /// <summary>
        /// The part of a grain left over between steps: at a rate of 30 and steps of 1/60 second it
        /// gains .5 each time, so every second step bears one.
        /// </summary>
        public float Owed;
        /// <summary>
        /// Set once the burst has been given, so that it comes once for each Play.
        /// </summary>
        public bool Burst;
    }

    internal static readonly List<Particles> Playing = [];

    string recipe = "";
    readonly List<Stream> streams = [];
    /// <summary>
    /// Seconds since Play, already multiplied by Speed.
    /// </summary>
    float clock;
    bool streaming;

    public string Recipe
    {
        get => recipe;
        set
        {
            if (recipe == value)
                return;
            recipe = value;
            // Drops what flies and makes the next Play gather the new recipe. Setting the name
            // doesn't start it.
            streams.Clear();
        }
    }
    public bool PlaysAtOnce { get; set; } = true;
    public float Speed { get; set; } = 1;

    [NotCopied]
    public bool IsPlaying { get; internal set; }

    /// <summary>Seconds from the start until nothing is left; a looping stream gives the length of a loop.</summary>
    public float Duration => Engine.Recipe.Find(recipe)?.Duration ?? 0;
    internal override (Vector3, float) Bounds => (default, 1.5f);

    /// <summary>Begins again from the start.</summary>
    public void Play()
    {
        (clock, streaming, IsPlaying) = (0, true, true);
        // Streams outlive a Play, so they are gathered only when there are none. Grains still in
        // the air from the last time fly on. An unknown recipe leaves no streams, and the next
        // Advance ends the playing.
        if (streams.Count == 0 && Engine.Recipe.Find(recipe) is { } known)
            Gather(known);
        foreach (var stream in streams)
            (stream.Owed, stream.Burst) = (0, false);
        if (!Playing.Contains(this))
            Playing.Add(this);
    }

    /// <summary>
    /// Goes down through With, so recipes must not lead back to themselves or this never ends.
    /// </summary>
    void Gather(Recipe one)
    {
        streams.Add(new(one));
        foreach (var other in one.With)
            Gather(other);
    }

    /// <summary>Ends the stream; what flies goes on unless told to vanish.</summary>
    public void Stop(bool vanish = false)
    {
        // Keeps IsPlaying as it is; Advance clears it when nothing is left.
        streaming = false;
        if (!vanish)
            return;
        IsPlaying = false;
        foreach (var stream in streams)
            stream.Grits.Clear();
    }

    /// <summary>As it looks so many seconds after its start.</summary>
    public void GoTo(float seconds)
    {
        // Play keeps old grains, so they must go first. The time is then run in short steps, .12
        // as .05, .05 and .02, so that grains are born and fall along the way.
        foreach (var stream in streams)
            stream.Grits.Clear();
        Play();
        for (; seconds > 0; seconds -= .05f)
            Advance(MathF.Min(.05f, seconds));
    }

    private protected override void SwitchedOn()
    {
        base.SwitchedOn();
        if (PlaysAtOnce)
            Play();
    }

    private protected override void SwitchedOff()
    {
        base.SwitchedOff();
        Stop(vanish: true);
    }

    internal void Advance(float delta)
    {
        delta *= Speed;
        clock += delta;
        bool alive = false;
        foreach (var stream in streams)
        {
            var r = stream.Recipe;
            // The clock has already moved on, so this asks whether the step began within Seconds.
            // A recipe of 0 seconds thus still pours in its first step.
            bool pours = streaming && (r.Loops || clock <= r.Seconds + delta);
            if (Host.Simulated)
            {
                // A simulated host bears no grains and goes by the clock: with 1 second of pouring
                // and lives of up to 2, it plays until 3.
                alive |= streaming && r.Loops || clock < r.Seconds + r.Life.Y;
                continue;
            }
            var grits = stream.Grits;
            // Moves the living grains to the front in their order and cuts off the rest, without a
            // second list.
            int kept = 0;
            for (int i = 0; i < grits.Count; i++)
            {
                var g = grits[i];
                g.Age += delta;
                if (g.Age < g.Life)
                {
                    Fly(r, ref g, delta);
                    grits[kept++] = g;
                }
            }
            grits.RemoveRange(kept, grits.Count - kept);
            // Bearing comes after flying, so new grains are first moved in the next step.
            if (streaming && !stream.Burst)
            {
                stream.Burst = true;
                for (int i = 0; i < r.Burst; i++)
                    Bear(stream);
            }
            if (pours && r.Rate > 0)
                for (stream.Owed += r.Rate * delta; stream.Owed >= 1; stream.Owed--)
                    Bear(stream);
            alive |= grits.Count > 0 || pours && (r.Rate > 0 || !stream.Burst) || clock < r.Seconds;
        }
        IsPlaying = alive;
    }

    void Fly(Recipe r, ref Grit g, float delta)
    {
        // The floor at 0 keeps strong drag in a long step from turning the grain around.
        g.Speed *= MathF.Max(0, 1 - r.Drag * delta);
        g.Speed.Z += r.Gravity * delta;
        g.Place += g.Speed * delta;
        g.Angle += r.Spin * MathF.PI / 180 * delta;
        // Z grows downward, so a grain at -.5 is still in the air. Weightless grains and those
        // that follow the node don't land.
        if (r.Gravity <= 0 || r.Follows || g.Place.Z < -.02f || g.Speed == default)
            return;
        g.Place.Z = -.02f; // it has come down
        g.Speed = default;
        if (r.Stains && Chance.Looks.Hit(.35f))
            Decals.Put(Grain.Drop, g.Place, g.Width * (2 + 2 * Chance.Looks.Value), r.Colors[^1], r.StainSeconds);
    }

    void Bear(Stream stream)
    {
        var r = stream.Recipe;
        var dice = Chance.Looks;
        float size = MathF.Abs(Node.WorldScale.X),
            a = dice.Range(0, MathF.Tau),
            share = dice.Value;
        // Toward must not be zero, or the direction becomes NaN. The cross product below needs an
        // axis that isn't parallel to it, hence X when Toward is close to Y.
        var toward = Vector3.Normalize(r.Toward);
        var side = Vector3.Normalize(Vector3.Cross(toward, MathF.Abs(toward.Y) < .9f ? Vector3.UnitY : Vector3.UnitX));
        var up = Vector3.Cross(side, toward);
        var around = side * MathF.Cos(a) + up * MathF.Sin(a);
        // Even over the cap of the sphere that the spread cuts out.
        float cosine = 1 - share * (1 - MathF.Cos(r.Spread * MathF.PI / 180));
        // With a Spread of 90 and a share of .5 the cosine is .5, so the grain flies 60 degrees
        // off Toward. Max guards the root against rounding below 0.
        var way = toward * cosine + around * MathF.Sqrt(MathF.Max(0, 1 - cosine * cosine));
        // A cone uses the same share as the direction: grains from its middle fly straight, those
        // from its rim at the full Spread.
        var born = r.From switch
        {
            From.Ball => new Vector3(dice.Range(-1f, 1f), dice.Range(-1f, 1f), dice.Range(-1f, 1f)) * r.Size,
            From.Disc => new Vector3(dice.InCircle(), 0) * r.Size,
            From.Ring => new Vector3(MathF.Cos(a), MathF.Sin(a), 0) * r.Size,
            From.Cone => around * r.Size * share,
            From.Line => new Vector3(dice.Range(0, r.Size), 0, 0),
            _ => default,
        };
        // The angle of the birthplace is used again, so a ring with full spread flies straight
        // outward in its plane.
        if (r.From == From.Ring && r.Spread >= 180)
            way = new(MathF.Cos(a), MathF.Sin(a), 0);
        var speed = way * dice.Range(r.Speed.X, r.Speed.Y);
        // Turned into world space once, at birth, so the node can move on without dragging them.
        // Those that follow get the node's scale in Put instead.
        if (!r.Follows)
            (born, speed) = (Node.ToWorld(born), Vector3.Transform(speed, Node.Rotation) * size);
        stream.Grits.Add(
            new()
            {
                Place = born,
                Speed = speed,
                Life = dice.Range(r.Life.X, r.Life.Y),
                Width = (r.Follows ? 1 : size) * dice.Range(.75f, 1.25f) * r.Width.X,
                Angle = r.Turns ? dice.Range(0, MathF.Tau) : 0,
            }
        );
    }

    internal override void Put(Eye eye)
    {
        foreach (var stream in streams)
        {
            var r = stream.Recipe;
            var part = Stamps.Part(r.Grain);
            float growth = r.Width.X > 0 ? r.Width.Y / r.Width.X : 1,
                size = r.Follows ? MathF.Abs(Node.WorldScale.X) : 1;
            foreach (var g in stream.Grits)
            {
                // A Width from .2 to .6 gives a growth of 3, so halfway through its life a grain
                // is twice as wide as at birth.
                float t = g.Age / g.Life,
                    half = g.Width * size * (1 + (growth - 1) * t) / 2;
                var place = r.Follows ? Node.ToWorld(g.Place) : g.Place;
                var (right, up) = r.Lies ? (Vector3.UnitX, Vector3.UnitY) : (eye.Right, eye.Up);
                if (r.Stretch > 1 && g.Speed != default)
                {
                    var speed = r.Follows ? Vector3.Transform(g.Speed, Node.Rotation) : g.Speed;
                    // Takes out the part of the speed toward or away from the camera. If almost
                    // nothing is left, the grain keeps the axes it had.
                    var along = speed - eye.Ahead * Vector3.Dot(speed, eye.Ahead);
                    if (along.LengthSquared() > 1e-6f)
                    {
                        up = Vector3.Normalize(along);
                        right = Vector3.Cross(up, eye.Ahead);
                    }
                }
                else if (g.Angle != 0)
                {
                    var (sin, cos) = MathF.SinCos(g.Angle);
                    (right, up) = (right * cos + up * sin, up * cos - right * sin);
                }
                right *= half;
                up *= half * r.Stretch;
                place -= eye.Ahead * (r.Lies ? Lift : half); // in front of the ground that it would cut into
                uint color = QuadBatch.Color(Mix(r.Colors, t), Alpha * Mix(r.Alphas, t), r.Glows);
                if (Tint != 0xffffff)
                    color = QuadBatch.Color(QuadBatch.Multiply(Mix(r.Colors, t), Tint), Alpha * Mix(r.Alphas, t), r.Glows);
                QuadBatch.Add(Stamps.Texture, Order, place - right - up, place + right - up, place + right + up, place - right + up, part, color);
            }
        }
    }

    /// <summary>
    /// The values are spread evenly over the life: with three, t = .75 lies halfway between the
    /// second and third. The index stops one before the last, so t = 1 gives the last value. There
    /// must be at least one.
    /// </summary>
    static float Mix(float[] values, float t)
    {
        if (values.Length == 1)
            return values[0];
        float at = t * (values.Length - 1);
        int i = Math.Min((int)at, values.Length - 2);
        return values[i] + (values[i + 1] - values[i]) * (at - i);
    }

    static uint Mix(uint[] colors, float t)
    {
        if (colors.Length == 1)
            return colors[0];
        float at = t * (colors.Length - 1);
        int i = Math.Min((int)at, colors.Length - 2);
        return Brush.Mix(colors[i], colors[i + 1], at - i);
    }
}
