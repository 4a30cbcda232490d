/*
 * Checks sound from the single tone up to the playing source, without a sound device. Most tests
 * generate a sound first, start it on a Mixer, and pull blocks of samples with Mix, which is what
 * moves time forward there; tests with a Host move time with Step instead. Blocks hold left and
 * right samples in turn at 44100 frames a second, so 2048 floats last about 23 ms. Levels are
 * compared as peaks over a block or its end, because fades make single samples meaningless.
 */
using Vornic.Content;

namespace Vornic.Tests;

public class SoundTests
{
    /// <summary>
    /// Hold and Release together come to a millisecond less than the wanted length. MaxVoices is
    /// what the crowd test relies on for its limit of three.
    /// </summary>
    static Sound Beep(float seconds = 1) => new("beep", new SoundRecipe(new Tone { Hold = seconds - .101f, Release = .1f }) { MaxVoices = 3 });

    [Fact]
    public void ASourceKeepsTimeWithoutADevice()
    {
        using var host = new Host();
        var source = new Node("a").Add<SoundSource>(s =>
        {
            s.Clip = Beep();
            s.Loops = true;
        });
        source.Play();
        // Twelve steps make 1.2 seconds, so the looping clip of one second has begun again and
        // stands at .2.
        for (int i = 0; i < 12; i++)
            host.Step(.1f);
        Assert.True(source.IsPlaying);
        Assert.Equal(.2f, source.PlaybackPosition, 2);
        source.Pause();
        host.Step(.1f);
        Assert.False(source.IsPlaying);
        source.Resume();
        source.Loops = false;
        // Without looping, the next step would lead to 1.05, past the end, so the source stops by
        // itself.
        source.PlaybackPosition = .95f;
        host.Step(.1f);
        Assert.False(source.IsPlaying);
        source.Play();
        source.Node.Active = false;
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void ACrowdOfShotsNeitherClipsNorPilesUp()
    {
        var sound = Beep();
        sound.LoadOrGenerate();
        var mixer = new Mixer();
        var settings = new SourceSettings();
        var room = new float[2048];
        // Sixty blocks last about 1.4 seconds, longer than one beep. Without a limit, some 80
        // voices would sound together near the end.
        for (int i = 0; i < 60; i++)
        {
            mixer.PlayOneShot(settings, sound, 1);
            mixer.PlayOneShot(settings, sound, 1);
            mixer.Mix(room);
            Assert.All(room, x => Assert.InRange(x, -.98f, .98f));
        }
        Assert.InRange(mixer.VoiceCount, 3, 6); // three, and the last ones that are still fading out
        mixer.StopSource(settings);
        // A tenth of a second. Sound at the end of the first such block and no voice after the
        // second mean that the fade takes between .1 and .2 seconds.
        float[] fade = new float[44100 / 10 * 2];
        mixer.Mix(fade);
        Assert.InRange(fade[^200..].Max(), .01f, 1); // still fading out
        mixer.Mix(fade);
        Assert.Equal(0, mixer.VoiceCount);
    }

    [Fact]
    public void APausedLoopGoesOnWhereItWas()
    {
        var sound = Beep();
        sound.LoadOrGenerate();
        var mixer = new Mixer();
        var settings = new SourceSettings();
        float[] room = new float[2048];
        float Loudest()
        {
            mixer.Mix(room);
            return room.Max();
        }
        mixer.PlayClip(settings, sound, .2f, loops: true);
        // The first block after a start or a resume is thrown away, so that the level is measured
        // once the sound has set in.
        Loudest();
        Assert.InRange(Loudest(), .05f, 1);
        mixer.SetSourcePaused(settings, true);
        // Half a second gives the pause time to fade out; after that the loop must be exactly
        // silent while its voice is kept for the resume.
        mixer.Mix(new float[44100]);
        mixer.Mix(new float[2048]);
        Assert.Equal(0, Loudest());
        mixer.SetSourcePaused(settings, false);
        Loudest();
        Assert.InRange(Loudest(), .05f, 1);
    }

    /// <summary>
    /// heard and gone are seconds after the change. At heard the level must still be at least a
    /// fifth of what it was, which rules out a hard cut, and at gone it must be exactly zero. The
    /// second group of rows repeats this for a looping sound that isn't a song.
    /// </summary>
    [Theory]
    [
        InlineData("stop", .1f, .7f),
        InlineData("pause", .1f, .7f),
        InlineData("switch off", .1f, .7f),
        InlineData("mute", .1f, .7f),
        InlineData("replace", .1f, .35f)
    ]
    [InlineData("stop", .1f, .7f, false), InlineData("switch off", .1f, .7f, false), InlineData("replace", .1f, .35f, false)]
    public void MusicAndBackgroundSoundsLeaveSoftly(string how, float heard, float gone, bool isMusic = true)
    {
        // Both pieces last about four seconds, a song of four beats at 60 a minute or a held tone.
        // The test mixes at most 2.4 seconds, so the loop's seam never falls into a measurement.
        Sound Piece()
        {
            if (!isMusic)
                return new("air", new SoundRecipe(new Tone { Hold = 4 }) { Loops = true });
            var song = new Song { BeatsPerMinute = 60, LengthInBeats = 4 };
            song.AddInstrument(0, 0, new Tone { Attack = .1f }).AddNote(0, 4);
            return new("song", song);
        }
        var (mixer, settings, piece) = (new Mixer(), new SourceSettings(), Piece());
        piece.LoadOrGenerate();
        mixer.PlayClip(settings, piece, 0, loops: true);
        // Moves on by the given time and returns the peak of the last 100 frames, so the level
        // belongs to the end of that time and not to its average.
        float After(float seconds)
        {
            float[] room = new float[(int)(seconds * 44100) * 2];
            mixer.Mix(room);
            return room[^200..].Max();
        }
        float before = After(1);
        if (how == "stop")
            mixer.StopSource(settings);
        else if (how == "pause")
            mixer.SetSourcePaused(settings, true);
        else if (how == "switch off")
            settings.Volume = 0;
        else if (how == "mute")
            mixer.IsMuted = true;
        else
            mixer.PlayClip(settings, Piece(), 0, loops: true); // silent, because it isn't generated yet
        Assert.InRange(After(heard), before * .2f, before);
        Assert.Equal(0, After(gone - heard));
        if (how != "mute")
            return;
        // Muting must not end the voice: once unmuted, the same piece comes back at its old level
        // without being started again.
        mixer.IsMuted = false;
        Assert.InRange(After(gone), before * .9f, before * 1.1f);
    }

    [Fact]
    public void ADeviceThatComesWhileTheWindowIsMinimisedIsSilentAtOnce()
    {
        // Muted from the start, there is nothing to fade out, so even the first sample must be
        // zero. A fade as in the muting of a running mixer would let the beginning through.
        var (mixer, sound) = (new Mixer(isMuted: true), Beep());
        sound.LoadOrGenerate();
        mixer.PlayClip(new(), sound, 0, loops: true);
        float[] room = new float[44100];
        mixer.Mix(room);
        Assert.False(room.AsSpan().ContainsAnyExcept(0));
    }

    [Fact]
    public void TwoShotsOfOneSoundNeverBeginTogether()
    {
        var click = new Sound("click", new SoundRecipe(new Tone { Waveform = Waveform.Square, Release = .01f }));
        click.LoadOrGenerate();
        var (mixer, settings) = (new Mixer(), new SourceSettings());
        float[] room = new float[44100 / 5 * 2];
        for (int i = 0; i < 3; i++)
            mixer.PlayOneShot(settings, click, 1);
        Assert.Equal(2, mixer.VoiceCount); // the third would begin together with the second
        mixer.Mix(room);
        // Frames in which the left channel can be heard. A gap of more than 1000 frames, about 23
        // ms, separates two clicks, so one gap means two clicks. The last loud frame must lie
        // between 2646 and 3528, which shows that the second click was put off and not dropped.
        var loud = Enumerable.Range(0, room.Length / 2).Where(i => Math.Abs(room[i * 2]) > .01f).ToList();
        Assert.Equal(2, 1 + loud.Zip(loud.Skip(1)).Count(pair => pair.Second - pair.First > 1000));
        Assert.InRange(loud[^1] / 44100f, .06f, .08f);
    }

    [Fact]
    public void AShotThatMakesRoomForTheNextLeavesSoftly()
    {
        var shot = new Sound("shot", new SoundRecipe(new Tone { Hold = 1 }) { MaxVoices = 1 });
        shot.LoadOrGenerate();
        var (mixer, settings) = (new Mixer(), new SourceSettings());
        float After(float seconds)
        {
            float[] room = new float[(int)(seconds * 44100) * 2];
            mixer.Mix(room);
            return room[^200..].Max();
        }
        mixer.PlayOneShot(settings, shot, 1);
        float before = After(.2f);
        // MaxVoices is 1, so this pushes out the first shot. That one must still be heard after .1
        // seconds and be gone after .2.
        mixer.PlayOneShot(settings, shot, .0001f); // so quiet that only the first one is heard
        Assert.InRange(After(.1f), before * .2f, before);
        Assert.InRange(After(.1f), 0, .001f);
    }

    /// <summary>The engine of a vehicle jumps back twice a second, which would be heard as throbbing.</summary>
    [Fact]
    public void AClipIsEquallyLoudWhenItJumps()
    {
        const float jump = .5f;
        var engine = new Sound("engine", new SoundRecipe(new Tone { Pitch = 100, Hold = 2 }));
        engine.LoadOrGenerate();
        var (mixer, settings) = (new Mixer(), new SourceSettings { Volume = .2f });
        float[] room = new float[(int)(jump * 44100) * 2];
        mixer.PlayClip(settings, engine, 0, loops: true);
        mixer.Mix(room);
        float before = room[^2000..].Max();
        // The old and new voice play the same wave in step while one fades into the other, so
        // their gains must add up to one. A crossfade of equal power would swell to about 1.41
        // times the level and fail.
        mixer.PlayClip(settings, engine, jump, loops: true); // to where it is anyway
        mixer.Mix(room);
        Assert.InRange(room.Max(), before * .95f, before * 1.05f);
    }

    /// <summary>
    /// One block before the pause is about 23 ms, so the shot has only just begun and plays on. Six
    /// blocks are about 139 ms, and such a shot is paused like the rest. The beep lasts a second,
    /// so silence can't come from its natural end.
    /// </summary>
    [Theory]
    [InlineData(1, true), InlineData(6, false)]
    public void APauseSparesTheClickThatCausedIt(int roomsBefore, bool heard)
    {
        var sound = Beep();
        sound.LoadOrGenerate();
        var (mixer, settings) = (new Mixer(), new SourceSettings());
        float[] room = new float[2048];
        mixer.PlayOneShot(settings, sound, 1);
        for (int i = 0; i < roomsBefore; i++)
            mixer.Mix(room);
        mixer.SetSourcePaused(settings, true);
        mixer.Mix(new float[44100 / 5 * 2]);
        mixer.Mix(room);
        Assert.Equal(heard, room.Max() > .01f);
    }

    [Fact]
    public void AShotKeepsItsPitchWhenTheNextOneIsHigher()
    {
        float[] Ring(float next)
        {
            var sound = new Sound("coin", new SoundRecipe(new Tone { Release = .5f }) { PitchVariation = 0 });
            sound.LoadOrGenerate();
            var (mixer, settings) = (new Mixer(), new SourceSettings());
            mixer.PlayOneShot(settings, sound, 1);
            // Changed after the shot was started but before anything is mixed, so the shot must
            // take its pitch at the call. PitchVariation is 0 to make both runs comparable sample
            // by sample.
            settings.Pitch = next;
            float[] room = new float[2048];
            mixer.Mix(room);
            return room;
        }
        Assert.Equal(Ring(1), Ring(2));
    }

    [Fact]
    public void ARunWithoutADeviceCanBeListenedTo()
    {
        var (tape, beep) = (new SoundRecorder(), Beep());
        // Set before the host is made and taken back in the finally block, because the field is
        // static and would otherwise reach into later tests.
        SoundRecorder.Current = tape;
        try
        {
            using var host = new Host();
            var source = new Node("a").Add<SoundSource>();
            host.Step(.1f);
            Assert.Empty(tape.Samples); // it starts with the first sound
            source.PlayOneShot(beep);
            host.Step(.1f);
            int heard = tape.Samples.Count;
            // A step of .1 seconds is 4410 frames of two samples; a start up to 510 frames late is
            // allowed.
            Assert.InRange(heard, 2 * 3900, 2 * 4410);
            Assert.InRange(tape.Samples.Max(), 1000, short.MaxValue);
            Assert.Equal([beep], tape.Stems.Keys);
            // Closes the host early to look at the tail. The using disposes it once more at the
            // end of the block, so Dispose has to bear a second call.
            host.Dispose();
            Assert.InRange(tape.Samples.Count - heard, 2 * 4410, 2 * 8820); // the sound fades out when the game is closed
            Assert.Equal(0, tape.Samples[^1]);
        }
        finally
        {
            SoundRecorder.Current = null;
        }
    }

    [Fact]
    public void TheMenusMusicGoesOnAtThePartWhereItWasLeft()
    {
        GameContent.Register();
        using var host = new Host();
        var source = new Node("sound").Add<AudioManager>().GetMusicSource();
        var menu = new Node("menu");
        menu.Add<SceneMusic>();
        for (int i = 0; i < 300; i++)
            host.Step(.1f);
        float left = source.PlaybackPosition;
        menu.Active = false;
        AudioManager.Instance.PlayBgMusic("Bgm_common");
        host.Step(.1f);
        menu.Active = true;
        Assert.Equal("Bgm_menu", source.Clip!.Name);
        // The music may go back a little but never ahead: at most a sixth of the clip, which would
        // be 10 seconds in a clip of 60.
        Assert.InRange(left - source.PlaybackPosition, 0, source.Clip.Seconds / 6);
    }

    [Fact]
    public void OnlyASoundThatNobodyHearsIsGivenBack()
    {
        var sound = Beep(.2f);
        sound.LoadOrGenerate();
        var (mixer, settings) = (new Mixer(), new SourceSettings());
        mixer.PlayOneShot(settings, sound, 1);
        // Has no effect while a voice still plays the sound. The twelve blocks that follow last
        // about .28 seconds, longer than the beep of .2, and then the same call frees it.
        mixer.UnloadSound(sound);
        Assert.NotNull(sound.GetVariant(0));
        for (int i = 0; i < 12; i++)
            mixer.Mix(new float[2048]);
        mixer.UnloadSound(sound);
        Assert.Null(sound.GetVariant(0));
    }

    [Fact]
    public void MusicRunsIntoItsBeginningWithoutAStep()
    {
        var song = new Song { BeatsPerMinute = 120, LengthInBeats = 4 };
        // The note starts at beat 3 and lasts two beats in a song of four, so its second half must
        // wrap round to the beginning. The left samples of the last and first frame then belong to
        // one wave and lie close together. A low note keeps the natural step between two frames
        // small.
        song.AddInstrument(0, 0, new Tone { Attack = .1f }).AddNote(3, 2, Instrument.ParseMidiNote("c2"));
        var samples = new Sound("song", song).Render();
        Assert.InRange(Math.Abs(samples[0] - samples[^2]), 0, 200);
    }

    [Theory]
    [InlineData(Waveform.Sine, 110)]
    [InlineData(Waveform.Saw, 440)]
    [InlineData(Waveform.Pluck, 82.4)]
    [InlineData(Waveform.Pluck, 659.3)]
    public void TonesAreInTune(Waveform timbre, float hertz)
    {
        float[] left = new float[44100],
            right = new float[44100];
        Synth.AddTone(
            new()
            {
                Waveform = timbre,
                Hold = .9f,
                Release = .1f,
            },
            hertz / 440,
            0,
            1,
            left,
            right
        );
        // Finds the period by autocorrelation over a few waves. Over many waves, a delay with one wave more or less would match as well.
        const int waves = 8;
        int wave = (int)(44100 / hertz),
            best = Enumerable
                .Range((int)(waves * 44100 / hertz) - wave / 2, wave)
                .MaxBy(lag =>
                {
                    double sum = 0;
                    for (int i = 4000; i < 24000; i++)
                        sum += left[i] * left[i + lag];
                    return sum;
                });
        Assert.InRange(1200 * Math.Log2(waves * 44100.0 / best / hertz), -6, 6);
    }

    [Fact]
    public void EverySoundOfTheGameIsCleanAndAboutAsLoudAsTheOthers()
    {
        GameContent.Register();
        var faults = new List<string>();
        // Sounds are rendered in parallel, so the list is locked. Faults are gathered rather than
        // asserted one by one, to name all bad sounds in one run.
        Parallel.ForEach(
            Sounds.Names.Where(n => !n.StartsWith("Bgm")).Select(n => Sounds.Find(n)!).ToList(),
            sound =>
            {
                var samples = sound.Render();
                int end = samples.Length;
                float peak = samples.Max(s => Math.Abs((float)s)) / short.MaxValue;
                float[] left = [.. samples.Where((_, i) => i % 2 == 0).Select(s => s / 32768f)],
                    right = [.. samples.Where((_, i) => i % 2 == 1).Select(s => s / 32768f)];
                float loudness = Mastering.MeasureLoudness(left, right);
                // A loop may end away from zero because it runs on into its beginning; other
                // sounds must end within 30 of it. The cast to int comes first because Math.Abs
                // throws on the lowest short.
                bool clicks = Math.Abs((int)samples[0]) > 3000 || Math.Abs((int)samples[end - 1]) > 30 && !sound.CanLoop;
                if (peak is < .05f or > .99f || loudness is < -36 or > -12 || clicks || Math.Abs(left.Average()) > .003f)
                    lock (faults)
                        faults.Add($"{sound}: peak {peak:0.00}, loudness {loudness:0.0}, clicks {clicks}, lean {left.Average():0.0000}");
            }
        );
        Assert.Empty(faults);
    }

    [Fact]
    public void MusicThatIsMadeAheadGivesWayAtTheNextNote()
    {
        var song = new Song { LengthInBeats = 4 };
        song.AddInstrument(0, 0, new Tone()).AddRhythm(0, "xxxx");
        int asked = 0;
        // The callback is asked as the rendering goes on and returns true the third time, which
        // must stop the work at once: asked stays at 3.
        Assert.Throws<OperationCanceledException>(() => SoundRenderer.Render(song, () => ++asked == 3));
        Assert.Equal(3, asked);
        using var samples = SoundRenderer.Render(song); // doesn't wait forever: the interrupted work has released its lock
    }

    [Fact]
    public void ASongRunsInACircle()
    {
        var song = new Song { BeatsPerMinute = 240, LengthInBeats = 8 };
        var part = song.AddInstrument(-6, .5f, new Tone { Release = .4f });
        part.EchoLevel = .5f;
        // Sixteen steps of half a beat fill the eight beats. The last a4 therefore ends where the
        // loop does, and its release and echo have to run over into the start.
        part.AddMelody(0, "a4 c5 . e5 - g4 a4 a4 - - - - - - - a4", .5f);
        var samples = new Sound("song", song).Render();
        Assert.Equal(2 * 2 * 44100, samples.Length);
        // The step from one frame to the next in the same channel, with the last frame followed by
        // the first. The step across the seam may be no larger than the largest one inside the
        // song.
        int Jump(int i) => Math.Abs(samples[i] - samples[(i + 2) % samples.Length]);
        int usual = Enumerable.Range(0, samples.Length - 2).Max(Jump);
        Assert.InRange(Jump(samples.Length - 2), 0, usual);
        Assert.NotEqual(0, samples[0]); // the last note continues into the start of the loop
    }
}
