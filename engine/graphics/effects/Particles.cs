/*
 * Simulates and draws the particles of one named effect and its sub-effects. Play builds an
 * emitter for each of them and enters the component in the static list Playing. Each call of
 * Advance then ages and moves the living particles, emits new ones and works out IsPlaying, and
 * AddQuads turns the living ones into quads without changing them. The emitters share one clock,
 * elapsedSeconds, and the flag mayEmit, which Stop clears.
 */
namespace Vornic.Engine;

/// <summary>Plays a particle effect on its node.</summary>
public sealed class Particles : Renderer
{
    /// <summary>Particles that lie on the ground are drawn this much nearer to the camera, since the ground would flicker through them.</summary>
    const float GroundOffset = .06f;

    // Position and velocity are in the node's space if the particles move with the node, otherwise in the world.
    struct Particle
    {
        public Vector3 Position,
            Velocity;
        public float Age,
            Lifetime,
            StartWidth,
            Angle;
    }

    // The effect or one of its sub-effects, and its living particles.
    sealed class Emitter(ParticleEffect effect)
    {
        public readonly ParticleEffect Effect = effect;
        public readonly List<Particle> Particles = [];
        /// <summary>
        /// Carries fractions of a particle from step to step. With 30 particles per second and
        /// steps of 1/60 second it grows by .5, so every second step emits one.
        /// </summary>
        public float ParticlesDue;
    }

    internal static readonly List<Particles> Playing = [];

    static Particles() => Host.Ended += Playing.Clear;

    string effectName = "";
    readonly List<Emitter> emitters = [];
    float elapsedSeconds;
    bool mayEmit; // from Play to Stop

    public string EffectName
    {
        get => effectName;
        set
        {
            // Setting the same name again keeps the living particles. Another name drops them with
            // their emitters, and the next Play builds new ones.
            if (effectName == value)
                return;
            effectName = value;
            emitters.Clear();
        }
    }
    public bool PlaysOnEnable { get; set; } = true;

    /// <summary>How fast the effect plays; 1 is its normal speed.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Whether the effect still emits particles or any are alive.</summary>
    [NotCopied]
    public bool IsPlaying { get; internal set; }

    /// <summary>Seconds until no particle is left at speed 1, or for a looping effect the length of one loop.</summary>
    public float Duration => Engine.ParticleEffect.Find(effectName)?.Duration ?? 0;
    internal override (Vector3, float) BoundingSphere => (default, 1.5f);

    /// <summary>Starts the effect from its beginning. Particles that are still there live on.</summary>
    public void Play()
    {
        (elapsedSeconds, mayEmit, IsPlaying) = (0, true, true);
        // Existing emitters are reused, which is why old particles survive a restart. An unknown
        // name leaves the list empty, and the next Advance then sets IsPlaying to false.
        if (emitters.Count == 0 && Engine.ParticleEffect.Find(effectName) is { } known)
            AddEmitters(known);
        if (!Playing.Contains(this))
            Playing.Add(this);
    }

    void AddEmitters(ParticleEffect one)
    {
        emitters.Add(new(one));
        foreach (var other in one.SubEffects)
            AddEmitters(other);
    }

    /// <summary>Stops emitting. Existing particles live on, unless <paramref name="vanish"/> removes them.</summary>
    public void Stop(bool vanish = false)
    {
        // Without vanish, IsPlaying is left to Advance, which works it out anew in each step.
        mayEmit = false;
        if (!vanish)
            return;
        IsPlaying = false;
        foreach (var emitter in emitters)
            emitter.Particles.Clear();
    }

    /// <summary>Restarts the effect and skips the given seconds of it.</summary>
    public void SkipTo(float seconds)
    {
        // Play alone would keep the old particles.
        foreach (var emitter in emitters)
            emitter.Particles.Clear();
        Play();
        // Small steps spread the emission over the skipped time: .12 seconds become steps of .05,
        // .05 and .02. Advance multiplies them by Speed, so at speed 2 they cover .24 seconds of
        // the effect.
        for (; seconds > 0; seconds -= .05f)
            Advance(MathF.Min(.05f, seconds));
    }

    private protected override void BeforeEnable()
    {
        base.BeforeEnable();
        if (PlaysOnEnable)
            Play();
    }

    private protected override void BeforeDisable()
    {
        base.BeforeDisable();
        Stop(vanish: true);
    }

    internal void Advance(float delta)
    {
        delta *= Speed;
        bool starts = elapsedSeconds == 0;
        elapsedSeconds += delta;
        bool alive = false;
        foreach (var emitter in emitters)
        {
            var r = emitter.Effect;
            // The clock already includes this step, so adding delta compares the step's beginning.
            // With .1 seconds of emission and steps of .04, those that begin at 0, .04 and .08
            // emit, and the one at .12 doesn't.
            bool emits = mayEmit && (r.Loops || elapsedSeconds <= r.EmissionSeconds + delta);
            if (Host.Headless)
            {
                // Headless, no particles exist, so the end is reckoned from the longest lifetime:
                // a burst without emission time and with lifetimes up to .7 plays for .7 seconds.
                alive |= mayEmit && r.Loops || elapsedSeconds < r.EmissionSeconds + r.LifetimeRange.Y;
                continue;
            }
            var particles = emitter.Particles;
            // Survivors move to the front in their order, and the rest is cut off at once. A
            // particle is a struct, so the changed copy must be written back.
            int kept = 0;
            for (int i = 0; i < particles.Count; i++)
            {
                var g = particles[i];
                g.Age += delta;
                if (g.Age < g.Lifetime)
                {
                    Simulate(r, ref g, delta);
                    particles[kept++] = g;
                }
            }
            particles.RemoveRange(kept, particles.Count - kept);
            // After a step of length 0 the clock is still 0 and the next step counts as the start
            // again. The check of delta keeps the burst from coming twice.
            if (mayEmit && starts && delta > 0)
                for (int i = 0; i < r.BurstCount; i++)
                    EmitParticle(emitter);
            if (emits && r.ParticlesPerSecond > 0)
                for (emitter.ParticlesDue += r.ParticlesPerSecond * delta; emitter.ParticlesDue >= 1; emitter.ParticlesDue--)
                    EmitParticle(emitter);
            alive |= particles.Count > 0 || emits && (r.ParticlesPerSecond > 0 || elapsedSeconds == 0) || elapsedSeconds < r.EmissionSeconds;
        }
        IsPlaying = alive;
    }

    void Simulate(ParticleEffect r, ref Particle g, float delta)
    {
        // Without the lower limit a long step would reverse the flight: drag 3 and a step of .5
        // seconds give −.5.
        g.Velocity *= MathF.Max(0, 1 - r.Drag * delta);
        g.Velocity.Z += r.Gravity * delta;
        g.Position += g.Velocity * delta;
        g.Angle += r.SpinSpeed * MathF.PI / 180 * delta;
        // Height is −z, so a z below −.02 is still in the air. In the node's space z says nothing
        // about the ground, so particles that move with the node don't land.
        if (r.Gravity <= 0 || r.MovesWithNode || g.Position.Z < -.02f || g.Velocity == default)
            return;
        g.Position.Z = -.02f; // the particle has landed
        g.Velocity = default;
        if (r.LeavesStains && GameRandom.Cosmetic.Chance(.35f))
            Decals.Add(ParticleSprite.Splatter, g.Position, g.StartWidth * (2 + 2 * GameRandom.Cosmetic.Fraction), r.ColorsOverLife[^1], r.StainSeconds);
    }

    void EmitParticle(Emitter emitter)
    {
        var r = emitter.Effect;
        var random = GameRandom.Cosmetic;
        // Particles in the world take the node's scale here, once. Those that move with the node
        // get it in AddQuads, so applying it here too would count it twice.
        float size = MathF.Abs(Node.WorldScale.X),
            a = random.Range(0, MathF.Tau),
            share = random.Fraction;
        var direction = Vector3.Normalize(r.Direction);
        // The helper axis must not be parallel to the direction, or the cross product would be
        // zero and normalizing it would give NaN. For the same reason the effect's Direction must
        // not be zero.
        var side = Vector3.Normalize(Vector3.Cross(direction, MathF.Abs(direction.Y) < .9f ? Vector3.UnitY : Vector3.UnitX));
        var up = Vector3.Cross(side, direction);
        var around = side * MathF.Cos(a) + up * MathF.Sin(a);
        // Evenly distributed directions within the spread angle.
        float cosine = 1 - share * (1 - MathF.Cos(r.Spread * MathF.PI / 180));
        // The square root is the sine that belongs to the cosine. With a spread of 180 the cosine
        // is 1 − 2 · share: share 0 flies along the direction, .5 sideways and 1 backward.
        var heading = direction * cosine + around * MathF.Sqrt(MathF.Max(0, 1 - cosine * cosine));
        // The cone reuses the angle and share of the heading, so particles that start further out
        // also fly at a wider angle.
        var position = r.EmitterShape switch
        {
            EmitterShape.Box => new Vector3(random.Range(-1f, 1f), random.Range(-1f, 1f), random.Range(-1f, 1f)) * r.EmitterSize,
            EmitterShape.Disc => new Vector3(random.PointInCircle(), 0) * r.EmitterSize,
            EmitterShape.Ring => new Vector3(MathF.Cos(a), MathF.Sin(a), 0) * r.EmitterSize,
            EmitterShape.Cone => around * r.EmitterSize * share,
            EmitterShape.Line => new Vector3(random.Range(0, r.EmitterSize), 0, 0),
            _ => default,
        };
        if (r.EmitterShape == EmitterShape.Ring && r.Spread >= 180)
            heading = new(MathF.Cos(a), MathF.Sin(a), 0);
        var speed = heading * random.Range(r.SpeedRange.X, r.SpeedRange.Y);
        if (!r.MovesWithNode)
            (position, speed) = (Node.ToWorld(position), Vector3.Transform(speed, Node.Rotation) * size);
        emitter.Particles.Add(
            new()
            {
                Position = position,
                Velocity = speed,
                Lifetime = random.Range(r.LifetimeRange.X, r.LifetimeRange.Y),
                StartWidth = (r.MovesWithNode ? 1 : size) * random.Range(.75f, 1.25f) * r.WidthOverLife.X,
                Angle = r.HasRandomRotation ? random.Range(0, MathF.Tau) : 0,
            }
        );
    }

    internal override void AddQuads(CameraPose eye)
    {
        foreach (var emitter in emitters)
        {
            var r = emitter.Effect;
            var part = ParticleAtlas.Uv(r.Sprite);
            // Particles store their own random start width, so the end width is applied as a
            // ratio. From .2 to .05 it is .25, and halfway through life the width is .625 of its
            // start.
            float growth = r.WidthOverLife.X > 0 ? r.WidthOverLife.Y / r.WidthOverLife.X : 1,
                size = r.MovesWithNode ? MathF.Abs(Node.WorldScale.X) : 1;
            foreach (var g in emitter.Particles)
            {
                float t = g.Age / g.Lifetime,
                    half = g.StartWidth * size * (1 + (growth - 1) * t) / 2;
                var place = r.MovesWithNode ? Node.ToWorld(g.Position) : g.Position;
                var (right, up) = r.FlatOnGround ? (Vector3.UnitX, Vector3.UnitY) : (eye.Right, eye.Up);
                if (r.Stretch > 1 && g.Velocity != default)
                {
                    var speed = r.MovesWithNode ? Vector3.Transform(g.Velocity, Node.Rotation) : g.Velocity;
                    // Removing the part along the view leaves the movement as the camera sees it.
                    // If almost nothing remains, the particle flies along the view and keeps its
                    // previous axes.
                    var along = speed - eye.Forward * Vector3.Dot(speed, eye.Forward);
                    if (along.LengthSquared() > 1e-6f)
                    {
                        up = Vector3.Normalize(along);
                        right = Vector3.Cross(up, eye.Forward);
                    }
                }
                else if (g.Angle != 0)
                {
                    var (sin, cos) = MathF.SinCos(g.Angle);
                    (right, up) = (right * cos + up * sin, up * cos - right * sin);
                }
                right *= half;
                up *= half * r.Stretch;
                place -= eye.Forward * (r.FlatOnGround ? GroundOffset : half); // toward the camera, so that the ground doesn't cut through the particle
                uint color = QuadBatch.PackColor(Interpolate(r.ColorsOverLife, t), Alpha * Interpolate(r.AlphasOverLife, t), r.Additive);
                if (Tint != 0xffffff)
                    color = QuadBatch.PackColor(
                        QuadBatch.MultiplyColors(Interpolate(r.ColorsOverLife, t), Tint),
                        Alpha * Interpolate(r.AlphasOverLife, t),
                        r.Additive
                    );
                QuadBatch.Add(ParticleAtlas.Texture, Order, place - right - up, place + right - up, place + right + up, place - right + up, part, color);
            }
        }
    }

    // Interpolates between values that are spread evenly over a particle's life. The moment t goes from 0 at its start to 1 at its end.
    static float Interpolate(float[] steps, float t)
    {
        if (steps.Length == 1)
            return steps[0];
        float at = t * (steps.Length - 1);
        // At t = 1 the index would be the last value, which has no successor, so it is held at the
        // last pair. For [1, .5, 0] and t = .75, at is 1.5 and the result .25.
        int i = Math.Min((int)at, steps.Length - 2);
        return steps[i] + (steps[i + 1] - steps[i]) * (at - i);
    }

    static uint Interpolate(uint[] colors, float t)
    {
        if (colors.Length == 1)
            return colors[0];
        // Works like the version for numbers, but leaves the blending to Brush.Mix, since a colour
        // packs several channels into one number. Both need at least one value.
        float at = t * (colors.Length - 1);
        int i = Math.Min((int)at, colors.Length - 2);
        return Brush.Mix(colors[i], colors[i + 1], at - i);
    }
}
