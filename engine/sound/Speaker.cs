/*
 * Connects the mixer to the audio device through raylib and has sounds made on a background
 * thread. Open creates the mixer at once and opens the device in a task, so Play already reaches
 * the mixer while the device is opening. The stream then calls Fill whenever it needs samples. A
 * null mixer means silence, and the playing and stopping methods then do nothing.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Vornic.Engine;

/// <summary>The machine's sound device. It opens in the background; where there is none the game is silent.</summary>
static unsafe class Speaker
{
    static Mixer? mixer;
    static AudioStream stream;
    static Task opening = Task.CompletedTask;
    static bool hasDevice;
    static readonly System.Collections.Concurrent.BlockingCollection<Sound> work = [];
    static Thread? maker;

    public static void Open()
    {
        var made = mixer = new();
        // Chained to the previous opening, so that two can't run at the same time.
        opening = opening.ContinueWith(_ => OpenDevice(made), TaskScheduler.Default);
    }

    public static void Close()
    {
        if (mixer == null) return;
        // Cleared first, so that Fill writes silence while the rest is shut down.
        mixer = null;
        // Without this wait, an opening that is still running could open the device after Close
        // has returned.
        opening.Wait();
        if (!hasDevice) return;
        Raylib.UnloadAudioStream(stream);
        Raylib.CloseAudioDevice();
        hasDevice = false;
    }

    static void OpenDevice(Mixer made)
    {
        try
        {
            if (MayHaveDevice()) Raylib.InitAudioDevice();
            hasDevice = Raylib.IsAudioDeviceReady();
        }
        catch (Exception e) { Log.Warn($"Sound: {e.Message}"); }
        if (!hasDevice)
        {
            Log.Info("There is no sound device: the game is silent.");
            // Gives up this mixer, but leaves one that a later Open has put in its place.
            Interlocked.CompareExchange(ref mixer, null, made);
            return;
        }
        Raylib.SetAudioStreamBufferSizeDefault(1024);
        stream = Raylib.LoadAudioStream(Synth.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.PlayAudioStream(stream);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        // The stream is stereo, so each frame takes two floats.
        var room = new Span<float>(buffer, (int)frames * 2);
        if (mixer is { } m) m.Mix(room); else room.Clear();
    }

    /// <summary>On a Linux without any way to sound the library would open a device that swallows everything.</summary>
    static bool MayHaveDevice()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("PULSE_SERVER") != null) return true;
        var run = Environment.GetEnvironmentVariable("XDG_RUNTIME_DIR") ?? "/run/user/0";
        // A PulseAudio socket or an ALSA playback node is enough. Playback nodes end in p, as in
        // pcmC0D0p.
        return File.Exists(Path.Combine(run, "pulse/native")) || Directory.Exists("/dev/snd") && Directory.EnumerateFileSystemEntries("/dev/snd", "pcm*p").Any();
    }

    // ---- what is to sound ----

    public static void Play(Channel channel, Sound sound, float at, bool loops)
    {
        if (mixer is not { } m) return;
        Prepare(sound);
        m.Play(channel, sound, at, loops);
    }

    public static void Shoot(Channel channel, Sound sound, float volume) => mixer?.Shoot(channel, sound, volume);
    public static void Stop(Channel channel) => mixer?.Stop(channel);
    public static void StopClip(Channel channel) => mixer?.StopClip(channel);

    /// <summary>Has a sound made in the background.</summary>
    public static void Prepare(Sound sound)
    {
        if (mixer == null || sound.Take(0) != null) return;
        work.Add(sound);
        if (maker != null) return;
        maker = new Thread(Make) { IsBackground = true, Priority = ThreadPriority.BelowNormal, Name = "Sounds" };
        maker.Start();
    }

    static void Make()
    {
        // Blocks while there is no work. Errors are caught for each sound, so that one failure
        // doesn't end the thread.
        foreach (var sound in work.GetConsumingEnumerable())
        {
            try { sound.Make(keep: true); }
            catch (Exception e) { Log.Error($"The sound '{sound}' can't be made: {e.Message}"); }
        }
    }
}
