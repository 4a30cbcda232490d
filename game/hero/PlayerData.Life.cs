namespace Vornic;

// Hits, the protection after them, death and revival.
public sealed partial class PlayerData
{
    const int FightReviveDrop = 100004,
        CampReviveDrop = 100006;

    /// <summary>The rows of Drop.csv from which a gift appears before a revival.</summary>
    public static readonly int[] ReviveDrops = [FightReviveDrop, CampReviveDrop];

    const float BlinkSpeed = 20,
        BlinkSeconds = 2.8f,
        HitShake = .35f;

    // Seconds of frame time since the hero's death, which pauses the scene: he falls, a gift appears, and the revival is offered, as soon as nothing
    // else pauses the scene. The last value is the time he takes to get up.
    const float FallAfter = .1f,
        GiftAfter = 2,
        AskAfter = 3.2f,
        AskAgainAfter = .1f,
        StandUpSeconds = .7f;

    readonly float m_ProtectTime = 3;
    readonly List<Model> models = [];
    readonly ClearPicture picture = new();
    float m_DamageTime = -11000,
        blinkSpeed;
    RepeatingDelay? m_BlinkEnd;
    Node? m_Shell;
    int m_ReviveTimes = Config.Int(ConfigKey.MAX_REVIVE_TIMES),
        m_ResurgenceDropId = FightReviveDrop;

    float FightTime => m_FightScene?.m_CurTime ?? 0;

    /// <summary>The number of revivals used in this fight.</summary>
    public int GetReviveTimes() => Config.Int(ConfigKey.MAX_REVIVE_TIMES) - m_ReviveTimes;

    /// <summary>Whether the hero can be hurt: not while he is protected, nor after the end of the fight.</summary>
    public bool CanBeHitted() => !HasEnded && FightTime >= m_DamageTime;

    bool HasEnded => m_FightScene is { Ended: true };

    public void OnHit(float damage)
    {
        if (m_Hp <= 0 || !CanBeHitted())
            return;
        AudioManager.Instance.PlayOneShot(AudioConfig.FemaleBeHitted);
        ResetProtectTime(0); // set this first, because losing the last heart sets a protection of its own
        AddHp(-damage);
        var flash = ResManager.Instance.LoadGameObject(EffectConfig.MainRoleHittedEffect, UIManager.Instance.m_UiCanvasTsf);
        flash.Index = 0;
        CameraShake.Kick(HitShake);
        AudioManager.Instance.Vibrate();
    }

    // ---- protection ----

    /// <summary>
    /// Protects the hero for 3 seconds plus the absolute value of the offset. At 0 the hero blinks, above 0 a shell of light is shown, below 0
    /// nothing is shown.
    /// </summary>
    public void ResetProtectTime(float offset)
    {
        Protect(m_ProtectTime + MathF.Abs(offset));
        EndBlink();
        if (offset > 0)
            ShowShell();
        if (offset != 0)
            return;
        Blink(BlinkSpeed);
        m_BlinkEnd = m_Player.Node.After(BlinkSeconds, Clock.Game, () => Blink(0));
    }

    public void SetProtectTimeWithEffect(float time)
    {
        Protect(time);
        EndBlink();
        ShowShell();
    }

    public void SetProtectTime(float time) => m_DamageTime = FightTime + time;

    /// <summary>Protects the hero for at least this many seconds. It never shortens a longer protection.</summary>
    public void Protect(float time) => SetProtectTime(MathF.Max(time, m_DamageTime - FightTime));

    /// <summary>Protects the hero for a moment, so that a pause doesn't end with a hit.</summary>
    public void PausePrtect()
    {
        if (FightTime > m_DamageTime)
            SetProtectTime(.1f);
    }

    // Shows the shell as long as the hero is protected, in place of an earlier one.
    void ShowShell()
    {
        m_Shell?.Destroy();
        m_Shell = ResManager.Instance.LoadGameObject(EffectConfig.InvincibleEffect, m_Player.Node);
        m_Shell.Get<DelayDestroy>()?.SetLiveTime(m_DamageTime - FightTime);
    }

    void EndBlink()
    {
        if (m_Player.m_Carrier.HasCarrier())
            return; // his vehicle blinks when its time is almost over
        m_BlinkEnd?.Destroy();
        Blink(0);
    }

    void Blink(float speed)
    {
        blinkSpeed = speed;
        ShowBlink();
    }

    /// <summary>
    /// Called when a pause begins or ends. A hero who was just hit doesn't blink during it, because it may be long: a dialogue, or a look at something.
    /// Otherwise this changes nothing, because his vehicle may be blinking.
    /// </summary>
    public void OnPause()
    {
        if (blinkSpeed > 0)
            ShowBlink();
    }

    void ShowBlink()
    {
        m_Player.Node.GetAll(models, includeInactive: true);
        foreach (var model in models)
            model.SetShaderValue(GameConstVal.Shader_BlinkSpeed, BaseScene.TimeScale > 0 ? blinkSpeed : 0);
    }

    // ---- death and revival ----

    [Kept]
    public void ShowAdvertising() => ShowNormalModelAdvertising();

    public void ShowNormalModelAdvertising()
    {
        if (m_ReviveTimes <= 0)
        {
            General.mg.CurScene.GameLose();
            return;
        }
        ResetProtectTime(-2);
        General.mg.gGameCtrl.AddGlobalTouchMask(m_Player);
        General.mg.CurScene.Pause(m_Player);
        m_Player.SetColliderState(false);
        m_Player.Node.After(FallAfter, Clock.Unpaused, Fall);
        m_Player.Node.After(
            GiftAfter,
            Clock.Unpaused,
            () => General.mg.CurScene.GetPropMgr()?.AddProp(m_Player.Node.Position + new Vector3(.5f, .5f, 0), m_ResurgenceDropId, 1)
        );
        m_Player.Node.After(AskAfter, Clock.Unpaused, Ask);
        General.camerMoveToBossHelper.StartRoleDead();
    }

    void Ask()
    {
        General.mg.gGameCtrl.RemoveGlobalTouchMask(m_Player);
        if (HasEnded)
        {
            GetUp(); // the fight was won in the frame in which the hero died
            return;
        }
        // If a boss died in the same frame, the camera is still with him, and the fight may be won after that.
        if (General.mg.CurScene.GetPauseRef() > 1)
        {
            m_Player.Node.After(AskAgainAfter, Clock.Unpaused, Ask);
            return;
        }
        Display?.PauseFromAd();
        FightResultManager.instance.ShowReivePopup(Answer);
    }

    static FightUI? Display => UIManager.Instance.GetUICompent<FightUI>(Wndid.FightPanel);

    void Answer(bool revive)
    {
        Display?.ResumeFromAd();
        if (revive)
        {
            m_ReviveTimes--;
            GetUp();
            return;
        }
        General.mg.CurScene.Resume(m_Player);
        General.mg.CurScene.GameLose();
    }

    void GetUp()
    {
        picture.Restore();
        General.mg.CurScene.Resume(m_Player);
        ResetProtectTime(1);
        m_Hp = m_MaxHp;
        Events.MainRoleHpChange.Send(m_Hp, m_MaxHp);
        General.camerMoveToBossHelper.StartReborn();
        PlayBoth(GameConstVal.Idle);
        m_Player.LockMove(StandUpSeconds);
        m_Player.Node.After(
            StandUpSeconds,
            Clock.Unpaused,
            () =>
            {
                if (!m_Player.m_Carrier.HasCarrier())
                    m_Player.SetColliderState(true);
            }
        );
    }

    void Fall()
    {
        picture.ClearShots(); // they would hang in the air where his gun was
        PlayBoth(GameConstVal.Death);
        AudioManager.Instance.PlayOneShot(AudioConfig.HeroFalls);
    }

    void PlayBoth(string clip)
    {
        m_Player.m_Fight.SetAnimSpeed(1);
        m_Player.m_Fight.PlayAnim(clip, clip);
    }

    /// <summary>Ends the pause and the blocked input that the hero still causes.</summary>
    public void Destroy() => RefCounters.ReleaseAll(m_Player);
}
