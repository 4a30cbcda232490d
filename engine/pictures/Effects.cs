/*
 * Moves and draws particles, trails, beams and ground stains. Effects.Advance steps the Particles
 * and Trails held in the static lists Playing and Moving, which they enter through Play and
 * through being switched on. Drawing is a separate pass, in which the Put methods turn the present
 * state into four-cornered pieces for Flats.Add. Grits that come down may leave a stain in Decals,
 * while a Beam stores nothing between draws and takes its shape from Time.Total. Under
 * Host.Simulated no grits or stains are made, yet Particles keep their clock, so IsPlaying still
 * ends.
 */
namespace Vornic.Engine;

/// <summary>A burst or stream of particles by the name of its recipe.</summary>
public sealed class Particles : Renderer
{
    /// <summary>
    /// Place and Speed are in world space, or in the node's space when the recipe Follows. Being a
    /// struct, a changed copy must be written back to its list. Angle is in radians.
    /// </summary>
    struct Grit { public Vector3 Place, Speed; public float Age, Life, Width, Angle; }

    // What one recipe has in the air.
    sealed class Stream(Recipe recipe) { public readonly Recipe Recipe = recipe; public readonly List<Grit> Grits = []; public float Owed; public bool Burst; }

    internal static readonly List<Particles> Playing = [];

    string recipe = "";
    /// <summary>
    /// The recipe and, flattened, all that it reaches through With; empty until Play finds the
    /// name.
    /// </summary>
    readonly List<Stream> streams = [];
    /// <summary>
    /// Seconds since Play, already multiplied by Speed.
    /// </summary>
    float clock;
    bool streaming;

    /// <summary>
    /// Dropping the streams also drops what flies. The new recipe is gathered by the next Play;
    /// without one, the next Advance finds no stream alive and ends the playing.
    /// </summary>
    public string Recipe { get => recipe; set { if (recipe == value) return; recipe = value; streams.Clear(); } }
    public bool PlaysAtOnce { get; set; } = true;
    public float Speed { get; set; } = 1;
    [NotCopied] public bool IsPlaying { get; internal set; }
    /// <summary>Seconds from the start until nothing is left; a looping stream gives the length of a loop.</summary>
    public float Duration => Engine.Recipe.Find(recipe)?.Duration ?? 0;
    internal override (Vector3, float) Bounds => (default, 1.5f);

    /// <summary>Begins again from the start.</summary>
    public void Play()
    {
        (clock, streaming, IsPlaying) = (0, true, true);
        if (streams.Count == 0 && Engine.Recipe.Find(recipe) is { } known) Gather(known);
        // Grits in the air stay, so a second Play adds to the first. GoTo clears them itself for
        // that reason.
        foreach (var stream in streams) (stream.Owed, stream.Burst) = (0, false);
        // A second entry would be advanced twice in each step.
        if (!Playing.Contains(this)) Playing.Add(this);
    }

    /// <summary>
    /// Goes down through With depth first, so a recipe must not lead back to itself there.
    /// </summary>
    void Gather(Recipe one)
    {
        streams.Add(new(one));
        foreach (var other in one.With) Gather(other);
    }

    /// <summary>Ends the stream; what flies goes on unless told to vanish.</summary>
    public void Stop(bool vanish = false)
    {
        streaming = false;
        if (!vanish) return;
        // The entry in Playing is left alone here; Effects.Advance drops it when it next meets
        // IsPlaying false.
        IsPlaying = false;
        foreach (var stream in streams) stream.Grits.Clear();
    }

    /// <summary>As it looks so many seconds after its start.</summary>
    public void GoTo(float seconds)
    {
        foreach (var stream in streams) stream.Grits.Clear();
        Play();
        // Runs the time through in short steps, so that births and flight come out much as in
        // normal play: .12 seconds become .05, .05 and .02. Speed is applied inside Advance.
        for (; seconds > 0; seconds -= .05f) Advance(MathF.Min(.05f, seconds));
    }

    private protected override void SwitchedOn() { base.SwitchedOn(); if (PlaysAtOnce) Play(); }
    private protected override void SwitchedOff() { base.SwitchedOff(); Stop(vanish: true); }

    internal void Advance(float delta)
    {
        delta *= Speed;
        clock += delta;
        bool alive = false;
        foreach (var stream in streams)
        {
            var r = stream.Recipe;
            // The clock already includes this step, so adding delta asks whether the step began
            // within r.Seconds. With Seconds 1 and delta .05, a clock of 1.04 still pours, as the
            // step began at .99.
            bool pours = streaming && (r.Loops || clock <= r.Seconds + delta);
            // With no grits to count, the end is reckoned from the longest life a grit could have.
            if (Host.Simulated) { alive |= streaming && r.Loops || clock < r.Seconds + r.Life.Y; continue; }
            var grits = stream.Grits;
            int kept = 0;
            for (int i = 0; i < grits.Count; i++)
            {
                var g = grits[i];
                g.Age += delta;
                // Survivors move down over the dead in the same pass and keep their order; the
                // leftover tail is cut off after the loop.
                if (g.Age < g.Life) { Fly(r, ref g, delta); grits[kept++] = g; }
            }
            grits.RemoveRange(kept, grits.Count - kept);
            // Births come after the flying, so a new grit is first seen at its birthplace with age
            // 0. The burst comes once for each Play, even in a looping recipe.
            if (streaming && !stream.Burst) { stream.Burst = true; for (int i = 0; i < r.Burst; i++) Bear(stream); }
            // Owed carries fractions between steps: at Rate 30 and delta .05 it grows by 1.5, so
            // one is born and .5 waits, then two are born in the next step.
            if (pours && r.Rate > 0) for (stream.Owed += r.Rate * delta; stream.Owed >= 1; stream.Owed--) Bear(stream);
            alive |= grits.Count > 0 || pours && (r.Rate > 0 || !stream.Burst) || clock < r.Seconds;
        }
        IsPlaying = alive;
    }

    void Fly(Recipe r, ref Grit g, float delta)
    {
        // Held at 0 so that strong drag or a long step halts the grit instead of turning it round:
        // Drag 4 over .05 seconds leaves .8 of the speed.
        g.Speed *= MathF.Max(0, 1 - r.Drag * delta);
        g.Speed.Z += r.Gravity * delta;
        g.Place += g.Speed * delta;
        g.Angle += r.Spin * MathF.PI / 180 * delta;
        // The ground is near z = 0 and positive z leads into it, so landing needs positive
        // gravity. Grits that follow the node are left out, as their z isn't measured from the
        // ground.
        if (r.Gravity <= 0 || r.Follows || g.Place.Z < -.02f || g.Speed == default) return;
        g.Place.Z = -.02f;   // it has come down
        g.Speed = default;
        if (r.Stains && Chance.Looks.Hit(.35f)) Decals.Put(Grain.Drop, g.Place, g.Width * (2 + 2 * Chance.Looks.Value), r.Colors[^1], r.StainSeconds);
    }

    void Bear(Stream stream)
    {
        var r = stream.Recipe;
        var dice = Chance.Looks;
        // The angle and share are used again below, so that a grit's birthplace and its direction
        // agree.
        float size = MathF.Abs(Node.WorldScale.X), a = dice.Range(0, MathF.Tau), share = dice.Value;
        var toward = Vector3.Normalize(r.Toward);
        // The helper axis must not be parallel to toward, or the cross product would be zero and
        // normalizing it would give NaN.
        var side = Vector3.Normalize(Vector3.Cross(toward, MathF.Abs(toward.Y) < .9f ? Vector3.UnitY : Vector3.UnitX));
        var up = Vector3.Cross(side, toward);
        var around = side * MathF.Cos(a) + up * MathF.Sin(a);
        // Even over the cap of the sphere that the spread cuts out.
        float cosine = 1 - share * (1 - MathF.Cos(r.Spread * MathF.PI / 180));
        // The sine comes from the cosine: Spread 90 and share .5 give .5 and about .87. Max
        // catches a rounding error below zero before the root.
        var way = toward * cosine + around * MathF.Sqrt(MathF.Max(0, 1 - cosine * cosine));
        // Places are in the node's space. Ball draws each axis by itself and so fills a cube,
        // while Cone puts a grit farther out the more it leans.
        var born = r.From switch
        {
            From.Ball => new Vector3(dice.Range(-1f, 1f), dice.Range(-1f, 1f), dice.Range(-1f, 1f)) * r.Size,
            From.Disc => new Vector3(dice.InCircle(), 0) * r.Size,
            From.Ring => new Vector3(MathF.Cos(a), MathF.Sin(a), 0) * r.Size,
            From.Cone => around * r.Size * share,
            From.Line => new Vector3(dice.Range(0, r.Size), 0, 0),
            _ => default,
        };
        // A ring that spreads all ways throws its grits straight out from the centre, through
        // their birthplaces.
        if (r.From == From.Ring && r.Spread >= 180) way = new(MathF.Cos(a), MathF.Sin(a), 0);
        var speed = way * dice.Range(r.Speed.X, r.Speed.Y);
        if (!r.Follows) (born, speed) = (Node.ToWorld(born), Vector3.Transform(speed, Node.Rotation) * size);
        // The node's scale goes into the width here for grits in world space; for those that
        // follow, Put applies it, so it counts once either way.
        stream.Grits.Add(new() { Place = born, Speed = speed, Life = dice.Range(r.Life.X, r.Life.Y), Width = (r.Follows ? 1 : size) * dice.Range(.75f, 1.25f) * r.Width.X, Angle = r.Turns ? dice.Range(0, MathF.Tau) : 0 });
    }

    internal override void Put(Eye eye)
    {
        foreach (var stream in streams)
        {
            var r = stream.Recipe;
            var part = Stamps.Part(r.Grain);
            // Width.X is already in each grit, so the change over its life is kept as a ratio:
            // widths .1 to .3 give growth 3, and at half its life a grit is twice as wide.
            float growth = r.Width.X > 0 ? r.Width.Y / r.Width.X : 1, size = r.Follows ? MathF.Abs(Node.WorldScale.X) : 1;
            foreach (var g in stream.Grits)
            {
                float t = g.Age / g.Life, half = g.Width * size * (1 + (growth - 1) * t) / 2;
                var place = r.Follows ? Node.ToWorld(g.Place) : g.Place;
                var (right, up) = r.Lies ? (Vector3.UnitX, Vector3.UnitY) : (eye.Right, eye.Up);
                if (r.Stretch > 1 && g.Speed != default)
                {
                    var speed = r.Follows ? Vector3.Transform(g.Speed, Node.Rotation) : g.Speed;
                    // Takes out the part of the speed along the view, so the stretched picture
                    // lies across it. Flying straight at or away from the eye leaves nearly
                    // nothing, and the axes chosen above stay.
                    var along = speed - eye.Ahead * Vector3.Dot(speed, eye.Ahead);
                    if (along.LengthSquared() > 1e-6f) { up = Vector3.Normalize(along); right = Vector3.Cross(up, eye.Ahead); }
                }
                else if (g.Angle != 0)
                {
                    var (sin, cos) = MathF.SinCos(g.Angle);
                    (right, up) = (right * cos + up * sin, up * cos - right * sin);
                }
                right *= half;
                up *= half * r.Stretch;
                if (!r.Lies) place -= eye.Ahead * half;   // in front of the ground that it would cut into
                uint color = Flats.Color(Mix(r.Colors, t), Alpha * Mix(r.Alphas, t), r.Glows);
                if (Tint != 0xffffff) color = Flats.Color(Flats.Multiply(Mix(r.Colors, t), Tint), Alpha * Mix(r.Alphas, t), r.Glows);
                Flats.Add(Stamps.Texture, Order, place - right - up, place + right - up, place + right + up, place - right + up, part, color);
            }
        }
    }

    /// <summary>
    /// Spreads the values evenly over t from 0 to 1 and needs at least one. With three values, t =
    /// .75 gives at = 1.5, halfway from the second to the third. The bound on i keeps t = 1 within
    /// the last pair.
    /// </summary>
    static float Mix(float[] values, float t)
    {
        if (values.Length == 1) return values[0];
        float at = t * (values.Length - 1);
        int i = Math.Min((int)at, values.Length - 2);
        return values[i] + (values[i + 1] - values[i]) * (at - i);
    }

    static uint Mix(uint[] colors, float t)
    {
        if (colors.Length == 1) return colors[0];
        float at = t * (colors.Length - 1);
        int i = Math.Min((int)at, colors.Length - 2);
        return Flats.Mix(colors[i], colors[i + 1], at - i);
    }
}

/// <summary>A glowing band behind a moving node.</summary>
public sealed class Trail : Renderer
{
    internal static readonly List<Trail> Moving = [];
    readonly List<(Vector3 Place, float Age)> points = [];

    public float Width { get; set; } = .12f;
    public float Seconds { get; set; } = .2f;
    public uint EndTint { get; set; } = 0xffffff;
    public bool Glows { get; set; } = true;
    internal override (Vector3, float) Bounds => (default, 1);

    /// <summary>
    /// Old points are cleared, or a band would stretch from where the node was last switched off.
    /// </summary>
    private protected override void SwitchedOn() { base.SwitchedOn(); Moving.Add(this); points.Clear(); }
    private protected override void SwitchedOff() { base.SwitchedOff(); Moving.Remove(this); }

    internal void Advance(float delta)
    {
        for (int i = 0; i < points.Count; i++) points[i] = (points[i].Place, points[i].Age + delta);
        points.RemoveAll(p => p.Age > Seconds);
        var here = Node.Position;
        // Points run from oldest to newest and are set more than .02 units apart (.0004 is the
        // square), so a resting node adds none and its band dies away.
        if (points.Count == 0 || Vector3.DistanceSquared(points[^1].Place, here) > .0004f) points.Add((here, 0));
    }

    internal override void Put(Eye eye)
    {
        var part = Stamps.Band;
        float width = Width * MathF.Abs(Node.WorldScale.X) / 2;
        Vector3 before = default;
        for (int i = 0; i < points.Count; i++)
        {
            var next = points[Math.Min(i + 1, points.Count - 1)].Place;
            var last = points[Math.Max(i - 1, 0)].Place;
            // The direction at a point runs between its two neighbours, which smooths the bends;
            // at the ends the point stands in for the missing one. A lone point has no direction
            // and draws nothing.
            var side = Vector3.Cross(eye.Ahead, next - last);
            if (side.LengthSquared() < 1e-10f) continue;
            float rest = 1 - points[i].Age / Seconds;
            // Narrows from full width at age 0 to .3 of it at the end of its time.
            side = Vector3.Normalize(side) * width * (.3f + .7f * rest);
            if (i > 0 && before != default)
            {
                float was = 1 - points[i - 1].Age / Seconds;
                Flats.Add(Stamps.Texture, Order, last - before, points[i].Place - side, points[i].Place + side, last + before, part,
                    Flats.Color(Flats.Mix(EndTint, Tint, was), was * Alpha, Glows), Flats.Color(Flats.Mix(EndTint, Tint, rest), rest * Alpha, Glows));
            }
            before = side;
        }
    }
}

/// <summary>A beam from the node along its x axis.</summary>
public sealed class Beam : Renderer
{
    public float Length { get; set; } = 1;
    public float Width { get; set; } = .15f;
    /// <summary>0 is a straight ray, 1 a wild bolt.</summary>
    public float Jitter { get; set; }
    internal override (Vector3, float) Bounds => (new(Length / 2, 0, 0), Length / 2 + Width);

    internal override void Put(Eye eye)
    {
        Vector3 from = Node.ToWorld(default), to = Node.ToWorld(new(Length, 0, 0)), way = to - from;
        var side = Vector3.Cross(eye.Ahead, way);
        if (side.LengthSquared() < 1e-10f) return;
        side = Vector3.Normalize(side);
        // Half the width, swinging by 12 in 100: a Width of .15 gives .066 to .084.
        float width = Width * (1 + .12f * MathF.Sin((float)Time.Total * 60)) / 2;
        if (Jitter <= 0) { Band(from, to, side, width); return; }
        // About one piece for each .35 units: a beam 3.6 long gets 10, a very short one still 3.
        int pieces = Math.Clamp((int)(way.Length() / .35f), 3, 40);
        // The seed changes 24 times a second, so the bolt holds its shape between jumps whatever
        // the frame rate, and the object's hash sets beams apart.
        var random = new Random(HashCode.Combine(System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this), (int)(Time.Total * 24)));
        var last = from;
        for (int i = 1; i <= pieces; i++)
        {
            float t = i / (float)pieces, free = MathF.Sin(t * MathF.PI);
            // The sine ties the bolt to both ends and lets it swing fully from a sixth to five
            // sixths of the way, by up to .6 units either side at Jitter 1. The last point is
            // exactly the end.
            var next = from + way * t + (i < pieces ? side * (random.NextSingle() - .5f) * Jitter * 1.2f * MathF.Min(1, free * 2) : default);
            var across = Vector3.Cross(eye.Ahead, next - last);
            if (across.LengthSquared() > 1e-10f) Band(last, next, Vector3.Normalize(across), width);
            last = next;
        }
    }

    // Coloured light around a white core.
    void Band(Vector3 a, Vector3 b, Vector3 side, float width)
    {
        var part = Stamps.Band;
        // The width passed in is already a half: .075 gives a glow reaching .15 to each side and a
        // core reaching .06.
        var (wide, core) = (side * width * 2, side * width * .8f);
        Flats.Add(Stamps.Texture, Order, a - wide, b - wide, b + wide, a + wide, part, Flats.Color(Tint, .8f * Alpha, glows: true));
        Flats.Add(Stamps.Texture, Order, a - core, b - core, b + core, a + core, part, Flats.Color(Flats.Mix(Tint, 0xffffff, .7f), Alpha, glows: true));
    }
}

/// <summary>Stains on the ground. The oldest go when there are too many, and all with their scene.</summary>
public static class Decals
{
    const int Most = 240;
    record struct Stain(Grain Grain, Vector3 Place, float Size, float Turn, uint Color, double Until);
    static readonly List<Stain> stains = [];

    public static void Put(Grain grain, Vector3 place, float size, uint color, float seconds = 20)
    {
        if (Host.Simulated) return;
        // Stains are added at the end, so the first is the oldest, and the list stays within Most.
        if (stains.Count == Most) stains.RemoveAt(0);
        // The height given is replaced, so stains lie just in front of the ground, behind grits
        // that came down at -.02.
        stains.Add(new(grain, place with { Z = -.012f }, size, Chance.Looks.Range(0, MathF.Tau), color, Time.Total + seconds));
    }

    public static void Clear() => stains.Clear();

    internal static void Put()
    {
        stains.RemoveAll(static s => s.Until < Time.Total);
        foreach (var s in stains)
        {
            var (sin, cos) = MathF.SinCos(s.Turn);
            Vector3 right = new Vector3(cos, sin, 0) * s.Size / 2, up = new Vector3(-sin, cos, 0) * s.Size / 2;
            float left = (float)(s.Until - Time.Total);
            // Fades over the last 4 seconds: with 2 left, the alpha is .21 instead of .42. Spent
            // stains were removed above, so left isn't negative.
            Flats.Add(Stamps.Texture, -100, s.Place - right - up, s.Place + right - up, s.Place + right + up, s.Place - right + up, Stamps.Part(s.Grain), Flats.Color(s.Color, .42f * MathF.Min(1, left / 4)));
        }
    }
}

static class Effects
{
    public static void Advance(float delta)
    {
        var playing = Particles.Playing;
        // Goes backward because RemoveAt shifts the later entries, which have been handled by
        // then.
        for (int i = playing.Count - 1; i >= 0; i--)
        {
            if (playing[i].IsPlaying && playing[i].IsOn) playing[i].Advance(delta);
            else playing.RemoveAt(i);
        }
        if (!Host.Simulated) foreach (var trail in Trail.Moving) trail.Advance(delta);
    }

    /// <summary>
    /// Empties the shared lists without touching the players' own state; Particles return through
    /// Play, a Trail by being switched on.
    /// </summary>
    public static void Reset() { Particles.Playing.Clear(); Trail.Moving.Clear(); Decals.Clear(); }
}
