namespace Vornic;

// What triggers a wave, and the delay and warning before its first monster.
public sealed partial class Wave
{
    public enum TriggerType
    {
        TriggerByTime = 1,
        TriggerByWaveEnd,
        TriggerByActiveProps,
        TriggerByCollider,
        TriggerByTaskModeBegin,
        TriggerByTaskModeEnd,
        TriggerByTaskModeCountDown,
    }

    const float WarningSeconds = 1.2f;

    // How many activations of each prop are still missing, by the prop's id.
    readonly Dictionary<int, int> m_ActiveProps = [];
    int m_TimeId = -100;
    bool m_StartWave;

    int Awaited => m_WaveData.trigMode[1];

    void AwaitTrigger()
    {
        switch ((TriggerType)m_WaveData.trigMode[0])
        {
            case TriggerType.TriggerByTime:
                m_TimeId = m_WaveMgr.GetTimerMgr().AddTimer(Awaited, 1, (_, _) => StartCreateMonster());
                break;
            case TriggerType.TriggerByWaveEnd:
                Events.WaveEnded.Listen(WaveEnded);
                break;
            case TriggerType.TriggerByActiveProps:
                for (int i = 1; i + 1 < m_WaveData.trigMode.Length; i += 2)
                    m_ActiveProps[m_WaveData.trigMode[i]] = m_WaveData.trigMode[i + 1];
                Events.ActiveProp.Listen(TriggerActiveProp);
                break;
            case TriggerType.TriggerByCollider:
                Events.TriggerCollider.Listen(TriggerCollider);
                break;
            case TriggerType.TriggerByTaskModeBegin:
                Events.TaskModeBegin.Listen(StartIfAwaited);
                break;
            case TriggerType.TriggerByTaskModeEnd:
                Events.TaskModeEnd.Listen(StartIfAwaited);
                break;
            case TriggerType.TriggerByTaskModeCountDown:
                Events.TaskModeCountDown.Listen(StartIfAwaited);
                break;
            default:
                GameLogger.LogError($"Wave {m_WaveData.id} waits for nothing known.");
                break;
        }
    }

    void ForgetTriggers()
    {
        Events.WaveEnded.Forget(WaveEnded);
        Events.ActiveProp.Forget(TriggerActiveProp);
        Events.TriggerCollider.Forget(TriggerCollider);
        Events.TaskModeBegin.Forget(StartIfAwaited);
        Events.TaskModeEnd.Forget(StartIfAwaited);
        Events.TaskModeCountDown.Forget(StartIfAwaited);
    }

    void StartIfAwaited(int what)
    {
        if (what == Awaited)
            StartCreateMonster();
    }

    void WaveEnded(int guid, int waveId) => StartIfAwaited(waveId);

    void TriggerCollider(int triggerId, Node zone) => StartIfAwaited(triggerId);

    void TriggerActiveProp(int propId)
    {
        if (m_ActiveProps.TryGetValue(propId, out int left) && (m_ActiveProps[propId] = left - 1) == 0 && m_ActiveProps.Values.All(count => count <= 0))
            StartCreateMonster();
    }

    // In a pause, as when a boss has just been announced, or a crowd falls with one, others would run on the spot. A boss also waits for the camera, if that
    // is still with the hero who gets up: he would have no entrance.
    bool MustWait => BaseScene.TimeScale == 0 || m_WaveData.warning == 1 && General.camerMoveToBossHelper.Enabled;

    void StartCreateMonster()
    {
        if (m_StartWave)
            return;
        ForgetTriggers();
        if (MustWait)
        {
            m_TimeId = m_WaveMgr.GetTimerMgr().AddTimer(0, 1, (_, _) => StartCreateMonster());
            return;
        }
        m_StartWave = true;
        if (m_WaveData.warning == 1)
            WarnOfBoss();
        if (m_WaveData.delayTime > 0)
            m_TimeId = m_WaveMgr.GetTimerMgr().AddTimer(m_WaveData.delayTime, 1, (_, _) => StartSpawning());
        else
            StartSpawning();
    }

    // Pauses the fight while the banner is shown, and protects the hero after it: a shot in the air would hit whoever read.
    void WarnOfBoss()
    {
        scene.GetMainPlayerComp()?.m_PlayerData.ResetProtectTime(.1f);
        var banner = BossWarning.Show();
        if (banner.Get<DelayDestroy>() is { } life)
            life.Enabled = false;
        scene.Pause(banner.After(WarningSeconds, Clock.Unpaused, () => banner.Destroy()));
        AudioManager.Instance.PlayOneShot(AudioConfig.BossWanning); // play it after the pause, which stops all sounds
    }
}
