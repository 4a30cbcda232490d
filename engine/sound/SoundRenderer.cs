/*
 * Turns a sound recipe or a whole song into finished 16-bit samples. Both Render methods follow
 * the same path: they size the buffers first, add up the tones in float samples for left and
 * right, run effects over the sum, and let Mastering bring the result to its loudness last. A
 * recipe becomes one numbered variant, whose random changes are seeded from that number. A song is
 * treated as an endless loop, so notes that pass its end continue at its start, and echo, reverb
 * and compressor are warmed up on its end.
 */
namespace Vornic.Engine;

/// <summary>Generates the samples of recipes and songs, left and right interleaved.</summary>
static class SoundRenderer
{
    /// <summary>Part of the key of cached samples. Raise it when the same recipe is rendered differently than before, so that old samples aren't used.</summary>
    public const int CacheVersion = 5;

    /// <summary>
    /// GetDuration subtracts this time, Render adds it back, and CrossfadeLoop uses it up, so all
    /// three have to work with the same value.
    /// </summary>
    const float LoopCrossfadeSeconds = .12f;

    // Rendering a song takes up to 150 MB, so only one is rendered at a time.
    static readonly Lock songRenderLock = new();

    public static float GetDuration(SoundRecipe recipe)
    {
        // The duration comes from the recipe's unvaried tones. An empty recipe still gets a
        // hundredth of a second, because Max would throw on an empty list.
        float dry = recipe.Tones.Count == 0 ? .01f : recipe.Tones.Max(tone => Synth.GetDuration(tone));
        if (recipe.Loops)
            return dry - LoopCrossfadeSeconds;
        // Only the longer tail counts, since both run at the same time. With .18 seconds of echo
        // and .6 of reverb, the sound is lengthened by .72 seconds, not by .72 + .48.
        float echo = recipe.EchoLevel > 0 ? recipe.EchoSeconds * 4 : 0;
        return dry + Math.Max(echo, recipe.ReverbLevel > 0 ? recipe.ReverbSeconds * .8f : 0);
    }

    /// <summary>
    /// Changes a tone a little at random, mostly in brightness, length and level. Without such variants, a sound that is repeated quickly would be mechanical.
    /// The more a sound's pitch varies, the more its brightness and level change.
    /// </summary>
    static Tone VaryTone(Tone tone, float pitchVariation, ref NoiseRandom random)
    {
        // With a pitch variation of .3, much is 1.15, so a random value of 1 gives a brightness
        // factor of 2 to the power of .575, about 1.49.
        float much = 1 + pitchVariation * .5f,
            bright = MathF.Pow(2, random.NextSignedFraction() * .5f * much),
            slow = MathF.Pow(2, random.NextSignedFraction() * .4f);
        // The copy leaves the recipe's own tone untouched. Hold and Release may only shrink, since
        // Render sized its buffers for the unvaried tones. Filters, sweeps and tremolo are
        // multiplied, so a 0 that means "none" stays 0.
        return tone with
        {
            Gain = tone.Gain + random.NextSignedFraction() * 3.5f * much,
            Release = tone.Release * MathF.Min(slow, 1),
            Hold = tone.Hold * MathF.Min(slow, 1),
            PitchSweepTime = tone.PitchSweepTime * slow,
            TremoloRate = tone.TremoloRate * slow,
            ModulationDepth = tone.ModulationDepth * bright,
            ModulationDecay = tone.ModulationDecay * slow,
            ThroatLength = tone.ThroatLength * MathF.Sqrt(bright),
            LowPass = tone.LowPass * bright,
            LowPassTo = tone.LowPassTo * bright,
            BandPass = tone.BandPass * bright,
            BandPassTo = tone.BandPassTo * bright,
        };
    }

    /// <summary>How one variant of a human or animal voice differs from the others: in pitch, length and vowels. All tones of a variant change alike.</summary>
    sealed class VocalVariation
    {
        readonly float pitchFactor,
            endPitchFactor,
            lengthFactor;
        /// <summary>
        /// This is reduced to the number of a tone's vowels only in ApplyTo, so tones with
        /// different numbers of vowels can share one variation.
        /// </summary>
        readonly int firstVowel;

        public VocalVariation(int variant)
        {
            // The seed depends on the variant alone, so the same variant gets the same voice each
            // time it is rendered.
            var dice = new NoiseRandom((uint)(variant * 977 + 3));
            (pitchFactor, endPitchFactor) = (MathF.Pow(2, dice.NextSignedFraction() * .3f), MathF.Pow(2, dice.NextSignedFraction() * .5f));
            // The factor lies between .55 and 1. It never lengthens a tone, which would no longer
            // fit the buffers that Render has sized.
            lengthFactor = .55f + .45f * dice.NextFraction();
            firstVowel = (int)(dice.NextFraction() * 4);
        }

        public Tone ApplyTo(Tone tone)
        {
            // Vowels must not be empty here, or the remainder would divide by zero; Render checks
            // that first. With a first vowel of 2, "aeiou" becomes "iouae".
            int first = firstVowel % tone.Vowels.Length;
            return tone with
            {
                Pitch = tone.Pitch * pitchFactor,
                PitchTo = tone.PitchTo * pitchFactor * endPitchFactor,
                Attack = tone.Attack * lengthFactor,
                Hold = tone.Hold * lengthFactor,
                Release = tone.Release * lengthFactor,
                Vowels = tone.Vowels[first..] + tone.Vowels[..first],
            };
        }
    }

    public static NativeArray<short> Render(SoundRecipe recipe, int variant)
    {
        // GetDuration gives a loop's final length. The crossfade is added back here because
        // CrossfadeLoop needs that much extra sound at the end to blend into the start.
        float seconds = GetDuration(recipe) + (recipe.Loops ? LoopCrossfadeSeconds : 0);
        int length = (int)(seconds * Synth.SampleRate);
        using NativeArray<float> one = new(length),
            other = new(length);
        Span<float> left = one,
            right = other;
        var voice = new VocalVariation(variant);
        for (int i = 0; i < recipe.Tones.Count; i++)
        {
            // Each tone has its own seed, made from the variant and its index, so rendering is
            // repeatable. Reordering the tones of a recipe changes how its variants sound.
            var random = new NoiseRandom((uint)(variant * 131 + i * 17 + 5));
            float pitchFactor = variant == 0 || recipe.PitchVariation == 0 ? 1 : MathF.Pow(2, random.NextSignedFraction() * .6f / 12); // a sound whose pitch never varies may belong to a melody, and must stay in tune
            // Variant 0 is the recipe exactly as written; only the others are varied.
            var tone = variant == 0 ? recipe.Tones[i] : VaryTone(recipe.Tones[i], recipe.PitchVariation, ref random);
            if (variant > 0 && tone.Vowels != "")
                tone = voice.ApplyTo(tone);
            Synth.AddTone(tone, pitchFactor, 0, random.Next(), left, right);
        }
        if (recipe.Distortion > 0)
        {
            // The mix is first brought to a loudness of -6, so that Distortion has the same effect
            // however loud the tones are. A mix measured at -20 is raised by 14 decibels, about
            // fivefold, before Tanh bends it.
            float level = Synth.DecibelsToGain(-6 - Mastering.MeasureLoudness(left, right));
            for (int i = 0; i < length; i++)
            {
                left[i] = MathF.Tanh(left[i] * level * recipe.Distortion);
                right[i] = MathF.Tanh(right[i] * level * recipe.Distortion);
            }
        }
        if (recipe.EchoLevel > 0)
        {
            int back = (int)(recipe.EchoSeconds * Synth.SampleRate);
            // The loop below starts at the first echo, so the first stretch of this delay line is
            // read without having been written and has to be zero.
            using var line = new NativeArray<float>(length);
            for (int i = back; i < length; i++)
            {
                // The samples read from left and right already contain earlier echoes. A repeat is
                // therefore EchoFeedback + .75 * EchoLevel as strong as the one before: with .35
                // and .4 that is .65. Raising EchoLevel also makes the echo last longer.
                line[i] = (left[i - back] + right[i - back]) * .5f + line[i - back] * recipe.EchoFeedback;
                // The repeats change sides: the first is louder on the left, the second on the
                // right.
                bool toLeft = i / back % 2 == 1;
                left[i] += line[i] * recipe.EchoLevel * (toLeft ? 1 : .5f);
                right[i] += line[i] * recipe.EchoLevel * (toLeft ? .5f : 1);
            }
        }
        if (recipe.ReverbLevel > 0)
        {
            // The reverb comes after the echo, so the echoes reverberate too.
            var hall = new Reverb(recipe.ReverbSeconds);
            for (int i = 0; i < length; i++)
            {
                var (wetLeft, wetRight) = hall.Process((left[i] + right[i]) * .5f);
                left[i] += wetLeft * recipe.ReverbLevel * 2;
                right[i] += wetRight * recipe.ReverbLevel * 2;
            }
        }
        // The filters run before the crossfade, while the loop's end and the extra sound after it
        // are still one continuous signal.
        Mastering.RemoveRumble(left);
        Mastering.RemoveRumble(right);
        Mastering.DampHighFrequencies(left);
        Mastering.DampHighFrequencies(right);
        if (recipe.Loops)
        {
            left = CrossfadeLoop(left);
            right = CrossfadeLoop(right);
        }
        // Loudness is set last, because every step before changes it. The result is a new array
        // that the caller has to dispose.
        return Mastering.Normalize(left, right, Mastering.TargetLoudness + recipe.Gain, loops: recipe.Loops);
    }

    /// <summary>Crossfades a sound's end into its start, so that it can be looped. The result is shorter by the crossfade.</summary>
    static Span<float> CrossfadeLoop(Span<float> samples)
    {
        int seam = (int)(LoopCrossfadeSeconds * Synth.SampleRate),
            length = samples.Length - seam;
        // At the first sample only the extra sound is heard, which directly continues the loop's
        // last sample, so the seam has no jump. The square roots keep the power steady: halfway,
        // both parts have a gain of about .71.
        for (int i = 0; i < seam; i++)
        {
            float part = (float)i / seam;
            samples[i] = samples[i] * MathF.Sqrt(part) + samples[length + i] * MathF.Sqrt(1 - part);
        }
        return samples[..length];
    }

    /// <param name="isInterrupted">Asked before each note. Once it returns true, rendering ends with an <see cref="OperationCanceledException"/>.</param>
    public static NativeArray<short> Render(Song song, Func<bool>? isInterrupted = null)
    {
        using var turn = songRenderLock.EnterScope();
        double samplesPerBeat = 60.0 / song.BeatsPerMinute * Synth.SampleRate;
        int length = (int)(song.LengthInBeats * samplesPerBeat);
        using NativeArray<float> left = new(length),
            right = new(length);
        // These three buffers are needed only for mixing. The inner scope frees them before
        // mastering needs memory of its own.
        using (
            NativeArray<float> reverb = new(length),
                echo = new(length),
                duck = new(length)
        )
        {
            // Ducking is computed for the whole song first, so an instrument is ducked by triggers
            // that come after it in the list, too.
            ComputeDucking(song, samplesPerBeat, duck);
            foreach (var part in song.Instruments)
                MixInstrument(part, song, isInterrupted, duck, left, right, reverb, echo);
            // AddEcho also writes into the reverb buffer, so it has to run before AddReverb.
            AddEcho(echo, (int)(song.EchoBeats * samplesPerBeat), song.EchoFeedback, left, right, reverb);
            AddReverb(reverb, song.ReverbSeconds, left, right);
        }
        Mastering.RemoveRumble(left, loops: true);
        Mastering.RemoveRumble(right, loops: true);
        CompressDynamics(left, right);
        // Section gains follow the compressor, which would otherwise partly undo the differences
        // between sections.
        ApplySectionGains(song, samplesPerBeat, left, right);
        return Mastering.Normalize(left, right, -19 + song.Gain, byAverageLoudness: true, loops: true);
    }

    static void MixInstrument(
        Instrument part,
        Song song,
        Func<bool>? isInterrupted,
        Span<float> duck,
        Span<float> left,
        Span<float> right,
        Span<float> reverb,
        Span<float> echo
    )
    {
        int length = left.Length;
        double samplesPerBeat = 60.0 / song.BeatsPerMinute * Synth.SampleRate;
        var random = new NoiseRandom((uint)song.Instruments.IndexOf(part) * 31 + 7);
        // An instrument without notes has to end here, because GetEqualLoudnessGain picks one of
        // its notes.
        if (part.Notes.Count == 0)
            return;
        // Panning only lowers the opposite side: a Pan of .5 gives .5 on the left and 1 on the
        // right, and in the centre both sides stay at 1.
        float gain = Synth.DecibelsToGain(part.Gain) * GetEqualLoudnessGain(part, song.BeatsPerMinute),
            leftGain = 1 - Math.Max(0, part.Pan),
            rightGain = 1 + Math.Min(0, part.Pan);
        // Equal notes are synthesized once and then mixed wherever they occur. The samples are
        // freed at the end, even when rendering is interrupted.
        using var rendered = new RenderedNotes();
        int count = 0;
        foreach (var note in part.Notes)
        {
            if (isInterrupted?.Invoke() == true)
                throw new OperationCanceledException();
            // Two versions of each note take turns, so that repeated notes don't sound mechanical.
            var key = (note.MidiNote, note.Length, Version: count++ & 1);
            if (!rendered.TryGetValue(key, out var sound))
            {
                float noteSeconds = note.Length * 60 / song.BeatsPerMinute;
                int samples = (int)(part.Tones.Max(tone => Synth.GetDuration(tone, noteSeconds)) * Synth.SampleRate) + 1;
                // One array holds both sides one after the other, not interleaved: the left in its
                // first half, the right in its second.
                rendered[key] = sound = new(samples * 2);
                for (int i = 0; i < part.Tones.Count; i++)
                    Synth.AddTone(
                        part.Tones[i],
                        MathF.Pow(2, (note.MidiNote - 69) / 12),
                        noteSeconds,
                        (uint)(key.Version * 31 + i),
                        sound.All[..samples],
                        sound.All[samples..]
                    );
            }
            // Random timing can move a note on the first beat to before the song. Adding the
            // length wraps it round: -200 becomes length - 200, which the loop plays just before
            // its start.
            int at =
                ((int)(song.ApplySwing(note.StartBeat) * samplesPerBeat + random.NextSignedFraction() * part.TimingVariation * Synth.SampleRate) + length)
                % length;
            // Squaring the force makes velocity act more strongly: half the velocity gives a
            // quarter of the level, about 12 decibels less.
            float force = note.Velocity * (1 + .05f * random.NextSignedFraction()),
                level = gain * force * force;
            Span<float> ofLeft = sound.All[..(sound.All.Length / 2)],
                ofRight = sound.All[ofLeft.Length..];
            for (int i = 0; i < ofLeft.Length; i++)
            {
                // Ducking is looked up at the place in the song, not in the note, so a long note
                // dips at each trigger it passes.
                float now = level * (1 - part.DuckingDepth * duck[at]),
                    l = ofLeft[i] * now * leftGain,
                    r = ofRight[i] * now * rightGain;
                left[at] += l;
                right[at] += r;
                // The effects receive the note after level, ducking and panning, so they get
                // quieter along with it.
                reverb[at] += (l + r) * part.ReverbLevel;
                echo[at] += (l + r) * part.EchoLevel;
                if (++at == length)
                    at = 0;
            }
        }
    }

    /// <summary>
    /// Owns the native memory of its values, which removing or replacing an entry would not free.
    /// </summary>
    sealed class RenderedNotes : Dictionary<(float MidiNote, float Length, int Version), NativeArray<float>>, IDisposable
    {
        public void Dispose()
        {
            foreach (var sound in Values)
                sound.Dispose();
        }
    }

    /// <summary>The gain that makes an instrument as loud as every other one, measured with its note of medium pitch.</summary>
    static float GetEqualLoudnessGain(Instrument part, float beatsPerMinute)
    {
        // Only a common reference for all instruments; the song's final loudness is set by
        // Normalize.
        const float loudness = -20,
            window = .3f, // in seconds: the time over which the ear judges loudness
            longest = 1.5f;
        // For five notes this is the third lowest, for four also the third.
        var note = part.Notes.OrderBy(note => note.MidiNote).ElementAt(part.Notes.Count / 2);
        float noteSeconds = Math.Min(longest, note.Length * 60 / beatsPerMinute);
        int length = (int)(part.Tones.Max(tone => Synth.GetDuration(tone, noteSeconds)) * Synth.SampleRate) + 1;
        using NativeArray<float> left = new(length),
            right = new(length);
        // Tones are written for MIDI note 69, whose factor is 1. Note 81, an octave higher, gives
        // 2.
        foreach (var tone in part.Tones)
            Synth.AddTone(tone, MathF.Pow(2, (note.MidiNote - 69) / 12), noteSeconds, 1, left, right);
        return Synth.DecibelsToGain(loudness - Mastering.MeasureLoudness(left, right, window));
    }

    /// <summary>Computes for each sample how strong the ducking is: 1 at a note that triggers it, then falling to 0 within about half a beat.</summary>
    static void ComputeDucking(Song song, double samplesPerBeat, Span<float> duck)
    {
        int length = duck.Length;
        // At 120 beats per minute a beat has 22,050 samples, so the ducking reaches over 12,127 of
        // them.
        int reach = (int)(samplesPerBeat * .55);
        foreach (var part in song.Instruments)
        {
            if (!part.TriggersDucking)
                continue;
            foreach (var note in part.Notes)
                for (int i = 0, at = (int)(song.ApplySwing(note.StartBeat) * samplesPerBeat) % length; i < reach; i++)
                {
                    float x = 1 - (float)i / reach;
                    // The maximum, unlike a sum, keeps overlapping triggers from exceeding 1. The
                    // ramp over the first 200 samples avoids a click from a sudden drop in volume.
                    duck[at] = Math.Max(duck[at], x * x * Math.Min(1, i / 200f));
                    if (++at == length)
                        at = 0;
                }
        }
    }

    // The song loops, so the echo and reverb of its end are heard at its start. Both effects therefore run through the end first, without output.

    static void AddEcho(Span<float> echo, int back, float feedback, Span<float> left, Span<float> right, Span<float> reverb)
    {
        int length = echo.Length;
        // The queue starts with as many zeros as the delay has samples. Each step takes one out
        // and puts one in, so the delay stays constant.
        var line = new Queue<float>(new float[back]);
        float damped = 0;
        // The first run only fills the queue and the filter with what still sounds at the song's
        // end; the second adds the output.
        for (int run = 0; run < 2; run++)
        for (int i = 0; i < length; i++)
        {
            // The source position wraps round to the song's end, which requires that the delay
            // isn't longer than the song.
            int from = i < back ? i - back + length : i - back;
            // A low-pass filter inside the feedback path: each repeat passes through it again and
            // gets duller.
            damped += (echo[from] + line.Dequeue() * feedback - damped) * .45f;
            line.Enqueue(damped);
            if (run == 0)
                continue;
            bool toLeft = i / back % 2 == 0;
            left[i] += damped * (toLeft ? .9f : .35f);
            right[i] += damped * (toLeft ? .35f : .9f);
            reverb[i] += damped * .2f;
        }
    }

    static void AddReverb(Span<float> reverb, float seconds, Span<float> left, Span<float> right)
    {
        int length = reverb.Length;
        var hall = new Reverb(seconds);
        // One and a half times the reverb time is enough to warm up, so the whole song isn't run
        // twice. The output is dropped, but the reverb keeps its state. A shorter song is run
        // through once in full.
        for (int i = Math.Max(0, length - (int)(seconds * 1.5f * Synth.SampleRate)); i < length; i++)
            hall.Process(reverb[i]);
        for (int i = 0; i < length; i++)
        {
            var (l, r) = hall.Process(reverb[i]);
            left[i] += l;
            right[i] += r;
        }
    }

    static void ApplySectionGains(Song song, double samplesPerBeat, Span<float> left, Span<float> right)
    {
        // The gain is looked up once per 512 samples and interpolated between, so a new section
        // fades in within a block instead of clicking.
        const int step = 512;
        float gain = Synth.DecibelsToGain(song.GetSectionGain(0));
        for (int from = 0; from < left.Length; from += step)
        {
            float next = Synth.DecibelsToGain(song.GetSectionGain((float)((from + step) / samplesPerBeat)));
            for (int i = from; i < Math.Min(from + step, left.Length); i++)
            {
                // From a gain of .5 to 1, the sample in the middle of the block gets .75.
                float now = gain + (next - gain) * (i - from) / step;
                left[i] *= now;
                right[i] *= now;
            }
            gain = next;
        }
    }

    /// <summary>A compressor: makes loud passages quieter, so that they differ less from quiet ones.</summary>
    static void CompressDynamics(Span<float> left, Span<float> right)
    {
        // Compression begins 3 decibels above the loudness of the whole song, so it adapts to how
        // loud the mix happens to be.
        float limit = Synth.DecibelsToGain(Mastering.MeasureLoudness(left, right, ofWholeSound: true) + 3),
            level = 0;
        // The measured level rises with a time constant of 10 milliseconds and falls with one of
        // 200, so peaks are caught quickly and the gain recovers without fluttering.
        float up = 1 - MathF.Exp(-1f / (.01f * Synth.SampleRate)),
            down = 1 - MathF.Exp(-1f / (.2f * Synth.SampleRate));
        // The first second of steps only measures the song's end, still uncompressed, so that the
        // level at the start is what the loop leads into. The song has to be at least a second
        // long for this.
        for (int i = -Synth.SampleRate; i < left.Length; i++)
        {
            int at = i < 0 ? i + left.Length : i;
            // Both sides share the louder one's level and get the same gain, so sounds keep their
            // place between left and right.
            float size = Math.Max(MathF.Abs(left[at]), MathF.Abs(right[at]));
            level += (size - level) * (size > level ? up : down);
            if (i < 0 || level <= limit)
                continue;
            // The square root halves the excess in decibels: a level four times the limit, 12
            // decibels above it, is lowered by 6.
            float gain = MathF.Sqrt(limit / level);
            left[i] *= gain;
            right[i] *= gain;
        }
    }
}
