/*
 * Builds the particle recipes for shots, hits, fire, elements and rewards, each under the name in
 * its attribute. A property makes a new Recipe whenever it is read, and the entries of its With
 * list are further layers that play along with the outer one. Layers with Burst alone fire once,
 * those with Rate and Loops go on, and those with Rate and Seconds stop by themselves. Variants
 * copy another recipe by a with expression, which replaces a list as a whole, so a variant has to
 * repeat or spread the layers it wants to keep.
 */
namespace Vornic.Content;

/// <summary>What flies, flashes and smokes. Templates of effects are made of these.</summary>
static class Bursts
{
    /// <summary>
    /// Negative z is up, so the shell's direction (0, -1, -1) goes equally up and along negative y.
    /// Ahead is positive x, the way a shot flies, and the rocket's smoke negates it to leave at the
    /// back.
    /// </summary>
    static readonly Vector3 Up = new(0, 0, -1),
        Ahead = new(1, 0, 0);

    // ---- shots and hits ----

    [Recipe("muzzle")]
    static Recipe Muzzle =>
        new()
        {
            Grain = Grain.Star,
            Burst = 1,
            Life = new(.05f, .07f),
            Speed = default,
            Width = new(.9f, .6f),
            Colors = [0xfff0b0, 0xffb040],
            Alphas = [1, .6f],
            Glows = true,
            Turns = true,
            Follows = true,
            With =
            [
                new()
                {
                    // A halo behind the star: it is wider, 1.1 against .9, and lives up to .08 s
                    // against .07 s, so orange is the last to fade. Both flashes set Follows,
                    // while the sparks below do not.
                    Grain = Grain.Soft,
                    Burst = 1,
                    Life = new(.06f, .08f),
                    Speed = default,
                    Width = new(1.1f, .7f),
                    Colors = [0xffa030],
                    Alphas = [.8f, 0],
                    Glows = true,
                    Follows = true,
                },
                new()
                {
                    Grain = Grain.Spark,
                    Burst = 5,
                    Life = new(.08f, .16f),
                    Speed = new(5, 10),
                    Toward = Ahead,
                    Spread = 24,
                    Width = new(.08f, .03f),
                    Stretch = 4,
                    Colors = [0xffe080],
                    Glows = true,
                },
            ],
        };

    /// <summary>
    /// A white counterpart of the muzzle flash, with no colour of its own in any layer. Its sparks
    /// are slower than those of Muzzle, 2 to 5 against 5 to 10, and spread wider, 55 against 24.
    /// </summary>
    [Recipe("muzzle_glow")]
    static Recipe GlowingMuzzle =>
        new()
        {
            Grain = Grain.Soft,
            Burst = 1,
            Life = new(.10f, .12f),
            Speed = default,
            Width = new(1.3f, .5f),
            Colors = [0xffffff],
            Alphas = [.9f, 0],
            Glows = true,
            Follows = true,
            With =
            [
                new()
                {
                    // The star is narrower than the halo and gone after .08 s at most, while the
                    // halo lasts at least .10 s. The flash therefore ends as a soft glow and not
                    // as a hard star.
                    Grain = Grain.Star,
                    Burst = 1,
                    Life = new(.06f, .08f),
                    Speed = default,
                    Width = new(.9f, .4f),
                    Colors = [0xffffff],
                    Glows = true,
                    Turns = true,
                    Follows = true,
                },
                new()
                {
                    Grain = Grain.Spark,
                    Burst = 5,
                    Life = new(.1f, .2f),
                    Speed = new(2, 5),
                    Toward = Ahead,
                    Spread = 55,
                    Width = new(.07f, .02f),
                    Stretch = 3,
                    Colors = [0xffffff],
                    Glows = true,
                },
            ],
        };

    // Flame ahead, and smoke out of the back end.
    [Recipe("muzzle_rocket")]
    static Recipe RocketMuzzle =>
        Muzzle with
        {
            With =
            [
                .. Muzzle.With,
                new()
                {
                    Grain = Grain.Smoke,
                    Burst = 9,
                    Life = new(.4f, .8f),
                    Speed = new(2, 6),
                    Toward = -Ahead,
                    Spread = 22,
                    Drag = 4,
                    Gravity = -.5f,
                    Width = new(.25f, .9f),
                    Turns = true,
                    Colors = [0xffd090, 0xc8c2bc, 0x8e8a90],
                    Alphas = [.9f, .6f, 0],
                },
            ],
        };

    /// <summary>
    /// One casing, thrown up and to the side. Gravity of 14 uses up a rise of 3 in about .2 s, so
    /// it falls for most of its .6 to .8 s. The repeated 1 in Alphas keeps it solid until the fade
    /// at the end.
    /// </summary>
    [Recipe("shell")]
    static Recipe Shell =>
        new()
        {
            Grain = Grain.Square,
            Burst = 1,
            Life = new(.6f, .8f),
            Speed = new(2, 3),
            Toward = new(0, -1, -1),
            Spread = 20,
            Gravity = 14,
            Width = new(.07f, .07f),
            Stretch = 1.8f,
            Spin = 900,
            Colors = [0xe8b84a],
            Alphas = [1, 1, 0],
        };

    /// <summary>
    /// Only the colour differs. Speed, spin and life come from Shell, so a change there alters both
    /// casings.
    /// </summary>
    [Recipe("shell_red")]
    static Recipe RedShell => Shell with { Colors = [0xd0342c] };

    /// <summary>
    /// The drops keep full opacity until they end, since Alphas has a single value. Their stains
    /// stay for 9 s, far longer than the flight of at most .8 s, so many hits in a short time pile
    /// up stains. GreenBlood takes the first entry of With by its index, so the puff has to stay
    /// first.
    /// </summary>
    [Recipe("blood")]
    static Recipe Blood =>
        new()
        {
            Grain = Grain.Dot,
            Burst = 9,
            Life = new(.5f, .8f),
            Speed = new(1.5f, 4.5f),
            Toward = Up,
            Spread = 75,
            Gravity = 15,
            Width = new(.16f, .10f),
            Colors = [0xd02a20, 0x741512],
            Alphas = [1],
            Stains = true,
            StainSeconds = 9,
            With =
            [
                new()
                {
                    // A short puff at the wound. It is gone after .25 s, half the shortest life of
                    // a drop, and leaves the drops to be seen alone.
                    Grain = Grain.Smoke,
                    Burst = 2,
                    Life = new(.15f, .25f),
                    Speed = new(.3f, 1),
                    Width = new(.3f, .7f),
                    Turns = true,
                    Colors = [0xc02820, 0x7a1512],
                    Alphas = [.85f, 0],
                },
            ],
        };

    /// <summary>
    /// Both layers need the new colours, because recolouring the outer recipe does not reach the
    /// puff inside With. The list here holds just that one layer: another layer added to Blood
    /// would be missing in green until it is added here too.
    /// </summary>
    [Recipe("blood_green")]
    static Recipe GreenBlood => Blood with { Colors = [0x9fd43a, 0x4f8a1e], With = [Blood.With[0] with { Colors = [0x9fd43a, 0x4f8a1e] }] };

    /// <summary>
    /// A spark sent straight up at 7 would need 7 / 12, about .58 s, to stop rising, but none lives
    /// longer than .35 s. The fastest therefore vanish on their way up, and a longer life would
    /// show them falling back.
    /// </summary>
    [Recipe("sparks")]
    static Recipe Sparks =>
        new()
        {
            Grain = Grain.Spark,
            Burst = 10,
            Life = new(.15f, .35f),
            Speed = new(3, 7),
            Toward = Up,
            Spread = 80,
            Gravity = 12,
            Width = new(.09f, .03f),
            Stretch = 3.5f,
            Colors = [0xfff4c0, 0xff9a30],
            Glows = true,
            With =
            [
                new()
                {
                    // The flash at the point of impact. It does not move and ends by .1 s, before
                    // the first spark can die at .15 s.
                    Grain = Grain.Star,
                    Burst = 1,
                    Life = new(.08f, .1f),
                    Speed = default,
                    Width = new(.7f, .3f),
                    Colors = [0xfff0c0],
                    Alphas = [1, 0],
                    Glows = true,
                    Turns = true,
                },
            ],
        };

    /// <summary>
    /// The puffs start on a ring of .2 and are slowed by Drag, so the cloud stays near its source.
    /// They more than double in width while Alphas falls to 0, which makes them thin out instead of
    /// vanishing at full size.
    /// </summary>
    [Recipe("dust")]
    static Recipe Dust =>
        new()
        {
            Grain = Grain.Smoke,
            Burst = 7,
            Life = new(.35f, .7f),
            Speed = new(.8f, 2),
            From = From.Ring,
            Size = .2f,
            Drag = 2.5f,
            Width = new(.25f, .6f),
            Turns = true,
            Colors = [0xb9ae9c, 0x8f887c],
            Alphas = [.75f, .5f, 0],
        };

    // ---- fire and explosions ----

    [Recipe("explosion")]
    static Recipe Explosion =>
        new()
        {
            Grain = Grain.Soft,
            Burst = 1,
            Life = new(.14f, .16f),
            Speed = default,
            Width = new(2.2f, 4.5f),
            Colors = [0xfff2c0, 0xff9a30],
            Alphas = [1, 0],
            Glows = true,
            With =
            [
                new()
                {
                    // The layers end one after another: the outer flash by .16 s, the ring by .3
                    // s, the sparks by .6 s, and this smoke and the shards by 1 s. Colors and
                    // Alphas have four values each, so the yellow and orange are opaque and the
                    // last grey is fully faded. The negative Gravity makes the cloud rise while
                    // Drag stops its spreading.
                    Grain = Grain.Smoke,
                    Burst = 14,
                    Life = new(.5f, 1),
                    Speed = new(1, 4.2f),
                    Toward = Up,
                    Spread = 100,
                    Drag = 3,
                    Gravity = -1.2f,
                    Width = new(.8f, 1.7f),
                    Turns = true,
                    Spin = 40,
                    Colors = [0xffe070, 0xff8a28, 0x7a4038, 0x45434c],
                    Alphas = [1, 1, .8f, 0],
                },
                new()
                {
                    Grain = Grain.Ring,
                    Burst = 1,
                    Life = new(.28f, .3f),
                    Speed = default,
                    Lies = true,
                    Width = new(.8f, 6.5f),
                    Colors = [0xffd890],
                    Alphas = [.9f, 0],
                    Glows = true,
                },
                new()
                {
                    Grain = Grain.Spark,
                    Burst = 16,
                    Life = new(.3f, .6f),
                    Speed = new(5, 11),
                    Toward = Up,
                    Spread = 90,
                    Gravity = 14,
                    Width = new(.14f, .05f),
                    Stretch = 3,
                    Colors = [0xfff0a0, 0xff7020],
                    Glows = true,
                },
                new()
                {
                    Grain = Grain.Shard,
                    Burst = 6,
                    Life = new(.7f, 1),
                    Speed = new(3, 7),
                    Toward = Up,
                    Spread = 70,
                    Gravity = 16,
                    Width = new(.2f, .14f),
                    Turns = true,
                    Spin = 500,
                    Colors = [0x3a3840],
                    Alphas = [1, 1, 0],
                },
            ],
        };

    /// <summary>
    /// About 26 × .475, or 12 flames, burn at once. Alphas never comes near 0, so a flame
    /// disappears by narrowing from .62 to .08; with a wider end the flames would pop out of sight.
    /// It loops, so whoever plays it has to end it.
    /// </summary>
    [Recipe("fire")]
    static Recipe Fire =>
        new()
        {
            Grain = Grain.Flame,
            Rate = 26,
            Loops = true,
            Life = new(.35f, .6f),
            Speed = new(.9f, 1.8f),
            Toward = Up,
            Spread = 12,
            From = From.Disc,
            Size = .3f,
            Width = new(.62f, .08f),
            Stretch = 1.3f,
            Colors = [0xffe468, 0xffa02c, 0xe8501c],
            Alphas = [.9f, .95f, .8f],
            With =
            [
                new()
                {
                    // The glow of the fire. About 8 × .4, or 3 of these, overlap at a time, and
                    // each swells from 0 to .35 and back. The overlap hides the start and end of
                    // each one; at a much lower Rate the light would pulse.
                    Grain = Grain.Soft,
                    Rate = 8,
                    Loops = true,
                    Life = new(.3f, .5f),
                    Speed = default,
                    Width = new(1.6f, 1.4f),
                    Colors = [0xff8a28],
                    Alphas = [0, .35f, 0],
                    Glows = true,
                },
                new()
                {
                    Grain = Grain.Spark,
                    Rate = 6,
                    Loops = true,
                    Life = new(.5f, 1),
                    Speed = new(1, 2),
                    Toward = Up,
                    Spread = 30,
                    From = From.Disc,
                    Size = .35f,
                    Gravity = -1,
                    Width = new(.07f, .02f),
                    Colors = [0xffc050],
                    Glows = true,
                },
            ],
        };

    /// <summary>
    /// A jet made of smoke puffs that turn from yellow to dark brown. Its reach is speed times
    /// life: between 8 × .35 = 2.8 and 11 × .5 = 5.5, less what Drag takes off. Changing either
    /// value changes how far the fire seems to go. The puffs widen fivefold on the way, which gives
    /// the jet its cone.
    /// </summary>
    [Recipe("flames")]
    static Recipe Flames =>
        new()
        {
            Grain = Grain.Smoke,
            Rate = 60,
            Loops = true,
            Life = new(.35f, .5f),
            Speed = new(8, 11),
            Toward = Ahead,
            Spread = 9,
            Drag = 1.5f,
            Gravity = -1,
            Width = new(.22f, 1.1f),
            Turns = true,
            Colors = [0xfff0a0, 0xffa030, 0xe04a18, 0x5a3a36],
            Alphas = [1, .9f, .7f, 0],
        };

    /// <summary>
    /// About 7 × 1.6, or 11 puffs, hang in the column, which reaches between .6 and 2 high. Alphas
    /// starts at 0 so that a new puff fades in at the source instead of appearing suddenly.
    /// </summary>
    [Recipe("smoke")]
    static Recipe Smoke =>
        new()
        {
            Grain = Grain.Smoke,
            Rate = 7,
            Loops = true,
            Life = new(1.2f, 2),
            Speed = new(.5f, 1),
            Toward = Up,
            Spread = 15,
            Width = new(.35f, 1.1f),
            Turns = true,
            Spin = 25,
            Colors = [0x6a6872, 0x8a8892],
            Alphas = [0, .55f, .35f, 0],
        };

    // ---- elements ----

    [Recipe("ice")]
    static Recipe Ice =>
        new()
        {
            Grain = Grain.Shard,
            Burst = 12,
            Life = new(.4f, .7f),
            Speed = new(2, 5),
            Toward = Up,
            Spread = 80,
            Gravity = 13,
            Width = new(.2f, .08f),
            Turns = true,
            Spin = 300,
            Colors = [0xd8f6ff, 0x6fc8f0],
            Alphas = [1, 1, 0],
            With =
            [
                new()
                {
                    // A cold mist among the shards. It has no Gravity and grows while the shards
                    // shrink and fall, so it stays where the ice broke.
                    Grain = Grain.Soft,
                    Burst = 4,
                    Life = new(.4f, .6f),
                    Speed = new(.3f, 1),
                    Width = new(.6f, 1.2f),
                    Colors = [0xa8e8ff],
                    Alphas = [.5f, 0],
                    Glows = true,
                },
            ],
        };

    /// <summary>
    /// Burst and Rate add up: 3 stars at once and 30 × .25, about 7 more, then it ends by itself,
    /// at the latest after .25 + .12 = .37 s. The stars do not move. The crackling comes from new
    /// ones appearing at other places in the ball while the old ones die within .12 s.
    /// </summary>
    [Recipe("electric")]
    static Recipe Electric =>
        new()
        {
            Grain = Grain.Star,
            Burst = 3,
            Rate = 30,
            Seconds = .25f,
            Life = new(.05f, .12f),
            Speed = default,
            From = From.Ball,
            Size = .45f,
            Width = new(.6f, .2f),
            Turns = true,
            Colors = [0xe0fbff, 0x50c8ff],
            Glows = true,
        };

    // ---- good things ----

    [Recipe("glitter")]
    static Recipe Glitter =>
        new()
        {
            Grain = Grain.Star,
            Rate = 5,
            Loops = true,
            Life = new(.4f, .7f),
            Speed = new(.1f, .4f),
            Toward = Up,
            Spread = 30,
            From = From.Ball,
            Size = .35f,
            Width = new(.05f, .28f),
            Colors = [0xfff2b0],
            Alphas = [0, 1, 0],
            Glows = true,
        };

    /// <summary>
    /// The stars fly out and are braked by Drag, so they stop close to the thing picked up. They
    /// shrink to about a quarter of their width, which ends them softly.
    /// </summary>
    [Recipe("pickup")]
    static Recipe Pickup =>
        new()
        {
            Grain = Grain.Star,
            Burst = 8,
            Life = new(.3f, .5f),
            Speed = new(1.5f, 3),
            Spread = 90,
            Drag = 3,
            Width = new(.3f, .08f),
            Turns = true,
            Colors = [0xfff2b0, 0xffc83a],
            Glows = true,
            With =
            [
                new()
                {
                    // Both ends of Life are equal, so the ring has the same length each time. It
                    // grows sevenfold and is gone at .25 s, before the first star dies at .3 s.
                    Grain = Grain.Ring,
                    Burst = 1,
                    Life = new(.25f, .25f),
                    Speed = default,
                    Width = new(.2f, 1.4f),
                    Colors = [0xffe070],
                    Alphas = [.9f, 0],
                    Glows = true,
                },
            ],
        };

    /// <summary>
    /// It gives 4 stars at once and 14 × .6, about 8 more, and the last is gone after .6 + .9 = 1.5
    /// s. The small Spread keeps them in a column over the disc. Since Alphas starts at 0, even the
    /// first 4 fade in.
    /// </summary>
    [Recipe("heal")]
    static Recipe Heal =>
        new()
        {
            Grain = Grain.Star,
            Burst = 4,
            Rate = 14,
            Seconds = .6f,
            Life = new(.6f, .9f),
            Speed = new(.8f, 1.5f),
            Toward = Up,
            Spread = 8,
            From = From.Disc,
            Size = .5f,
            Width = new(.32f, .12f),
            Colors = [0xd8ffb0, 0x60e070],
            Alphas = [0, 1, 0],
            Glows = true,
            With =
            [
                new()
                {
                    // This ring lies flat and widens from .5 to 2.2 around the feet of the column.
                    // It ends at .5 s, shortly before the last stars start.
                    Grain = Grain.Ring,
                    Burst = 1,
                    Life = new(.5f, .5f),
                    Speed = default,
                    Lies = true,
                    Width = new(.5f, 2.2f),
                    Colors = [0x80ff90],
                    Alphas = [.9f, 0],
                    Glows = true,
                },
            ],
        };

    /// <summary>
    /// The lines start on a ring and rise almost straight, as Spread is 3, so they stand around the
    /// figure like a fence of light. They climb between 2.5 × .4 = 1 and 5 × .8 = 4.
    /// </summary>
    [Recipe("levelup")]
    static Recipe LevelUp =>
        new()
        {
            Grain = Grain.Line,
            Burst = 12,
            Life = new(.4f, .8f),
            Speed = new(2.5f, 5),
            Toward = Up,
            Spread = 3,
            From = From.Ring,
            Size = .65f,
            Width = new(.16f, .08f),
            Stretch = 5,
            Colors = [0xfff2a0, 0xffb428],
            Alphas = [.9f, .9f, 0],
            Glows = true,
            With =
            [
                new()
                {
                    // After this flat ring comes a copy of Glitter, which loops by default. Loops
                    // has to be switched off and Seconds set there, or the sparkle would go on
                    // after the level-up; as it is, it gives 16 × .6, about 10 stars.
                    Grain = Grain.Ring,
                    Burst = 1,
                    Life = new(.5f, .5f),
                    Speed = default,
                    Lies = true,
                    Width = new(.5f, 3.2f),
                    Colors = [0xffd850],
                    Alphas = [1, 0],
                    Glows = true,
                },
                Glitter with
                {
                    Loops = false,
                    Seconds = .6f,
                    Rate = 16,
                    Size = .8f,
                },
            ],
        };
}
