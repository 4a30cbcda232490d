/*
 * Plays trial stages with time stepped by hand and checks which sounds and which music are heard
 * while a fight is paused, starts or ends. Two tests put a recorder into the static
 * SoundRecorder.Current, let the stage run and then read the samples and stems it collected. The
 * others ask the audio manager's music source for its clip at chosen moments, so the number of
 * seconds stepped before each check is part of what is tested.
 */
using Vornic.Content;

namespace Vornic.Tests;

/// <summary>Sounds while a fight is paused.</summary>
public class FightSoundTests : OnTrialStage
{
    const int Foreman = 3001;

    [Fact]
    public void AFallIsHeardUntilTheCountdownEnds()
    {
        var tape = new SoundRecorder();
        SoundRecorder.Current = tape;
        try
        {
            NewRun();
            StartPastLogo();
            Enter(_ => { });
            Seconds(1);
            // Marks where the tape stood before the blow, so that the sound of the first second
            // can't hide a silence after it.
            int from = tape.Samples.Count;
            Hero.m_PlayerData.OnHit(100);
            Seconds(9);
            // Each run of 44100 samples is judged by its own peak. One maximum over all nine
            // seconds would pass even if the sound broke off early.
            var loudest = tape.Samples.Skip(from).Chunk(44100).Select(half => half.Max());
            Assert.All(loudest, most => Assert.InRange(most, 150, short.MaxValue));
            Assert.Superset(new HashSet<string> { "hero_falls", "heartbeat" }, tape.Stems.Keys.Select(sound => sound.Name).ToHashSet());
        }
        finally
        {
            // The recorder is static and would go on taping the next test if an assertion threw
            // before it was removed.
            SoundRecorder.Current = null;
        }
    }

    // A sound that has only just begun plays to its end in a pause, but it doesn't begin again and again.
    [Fact]
    public void APauseInTheFrameInWhichTheTrainComesHasItsNoiseOnce()
    {
        var tape = new SoundRecorder();
        SoundRecorder.Current = tape;
        try
        {
            NewRun();
            StartPastLogo();
            Enter(stage => stage.Train(20, 0));
            var train = General.gameRoot.GetBelow<TrainMove>()!.Node.Find("Train")!;
            // Single frames, so that the pause falls in the very frame in which the train turns
            // active. The bound of 32 seconds keeps a train that never comes from looping forever.
            for (int frame = 0; !train.Active; frame++)
            {
                Assert.True(frame < 32 / Frame);
                Steps(1);
            }
            scene.Pause();
            var noise = Sounds.Find("train_pass")!;
            Seconds(noise.Seconds + 1);
            int ended = tape.Samples.Count / 2;
            Seconds(1);
            // The noise has had its full length and a second more by the time ended is taken. If
            // it kept beginning again, its last key would lie in the second after that.
            Assert.InRange(tape.Stems[noise].Keys.Last(), 0, ended);
        }
        finally
        {
            SoundRecorder.Current = null;
        }
    }

    [Theory, InlineData(.5f), InlineData(3)]
    public void ABossBringsHisMusicAndKeepsItWhileHeIsShown(float after)
    {
        Enter(stage => stage.Objective<KillAppointMonsterMode>(1, [Line], set: o => (o.m_MonsterIds, o.m_KillCount) = ([Foreman], 1)).Music("Bgm_rain"));
        Seconds(after);
        var music = AudioManager.Instance.GetMusicSource();
        Assert.Equal("Bgm_common", music.Clip!.Name);
        var wave = scene.m_WaveMgr.m_Wave.Values[0];
        wave.CreateFassionMonster(Foreman, At(0, 6));
        // Checked every second, because a short return to the common music would escape a single
        // check at the end.
        for (int second = 0; second < 5; second++)
        {
            Seconds(1);
            Assert.True(wave.m_Monsters[^1].Get<AIBossShow3001>().IsAlive());
            Assert.Equal(("Bgm_rain", true), (music.Clip!.Name, music.IsPlaying));
        }
    }

    [Fact]
    public void TheMenusMusicStaysInTheMenu()
    {
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Seconds(1);
        var music = AudioManager.Instance.GetMusicSource();
        Assert.Equal(("Bgm_menu", true), (music.Clip!.Name, music.IsPlaying));
        Enter(_ => { });
        scene.Pause(); // a conversation, with which most stages begin
        Seconds(1);
        scene.Resume();
        Steps(1);
        // One frame after the pause the menu's piece must be silent already, while the stage's own
        // only has to play a second later.
        Assert.False(music.IsPlaying);
        Seconds(1);
        Assert.Equal(("Bgm_common", true), (music.Clip!.Name, music.IsPlaying));
    }

    // However soon the player leaves the first window.
    [Theory, InlineData(true, "Bgm_won"), InlineData(false, "Bgm_lost")]
    public void TheMusicAfterAFightFitsItsResult(bool won, string piece)
    {
        Enter(_ => { });
        if (won)
            scene.GameWin();
        else
            scene.GameLose();
        Seconds(won ? 4.5f : 1.5f);
        UIManager.Instance.GetTopUi()!.TouchClose();
        Assert.True(UIManager.Instance.CheckPanelExit(Wndid.FightResultPanel));
        Seconds(1);
        Assert.Equal(piece, AudioManager.Instance.GetMusicSource().Clip!.Name);
    }
}
