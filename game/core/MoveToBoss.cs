namespace Vornic;

/// <summary>Moves the camera in cutscenes: pans to a place and back, and plays camera clips. Runs during a pause, too.</summary>
public sealed class MoveToBoss : Component
{
    const float ShowBossSeconds = .67f,
        ShowBossEndSeconds = .5f,
        RebornSeconds = .67f;

    public Animator m_Animator = null!;
    CameraFollow m_AutoAcam = null!;
    Action? m_CallBack;
    RepeatingDelay? next;
    Vector3 m_OriPosition,
        m_DestPosition;
    float m_CurTime,
        m_EndTime;
    bool m_MoveToBoss,
        m_RecordEnableState = true;

    /// <summary>Whether the camera is on its way to a place or back.</summary>
    public bool IsFlying => m_MoveToBoss;

    protected override void OnCreate()
    {
        m_AutoAcam = Node.GetAbove<CameraFollow>()!;
        m_Animator.Enabled = false;
    }

    /// <summary>Pans to the target's present position. A pan that is still running is cancelled, and its callback isn't called.</summary>
    public void StartAct(Node dstTsf, Action callBack, float endTime)
    {
        TakeCamera();
        m_CallBack = callBack;
        (m_CurTime, m_EndTime) = (0, endTime);
        (m_OriPosition, m_DestPosition) = (Node.Position, dstTsf.Position);
        m_MoveToBoss = true;
    }

    protected override void OnUpdate()
    {
        if (!m_MoveToBoss)
            return;
        m_CurTime += Time.Delta;
        float t = m_EndTime > 0 ? Math.Clamp(m_CurTime / m_EndTime, 0, 1) : 1;
        var at = Vector3.Lerp(m_OriPosition, m_DestPosition, t);
        Node.Position = new(at.X, at.Y, m_OriPosition.Z);
        if (t < 1)
            return;
        m_MoveToBoss = false;
        m_CallBack?.Invoke();
    }

    public void StartShowBossAnim(Action callBack) => Play(GameConstVal.ShowBoss, ShowBossSeconds, callBack);

    public void StartShowBossEndAnim(Action callBack) => Play(GameConstVal.ShowBossEnd, ShowBossEndSeconds, callBack);

    public void StartRoleDead() => Play(GameConstVal.RoleDead);

    public void StartReborn()
    {
        General.mg.gGameCtrl.AddGlobalTouchMask(this);
        Play(GameConstVal.RoleReborn, RebornSeconds, StartRebornCall);
    }

    public void StartRebornCall()
    {
        // The fight has gone on, so the next objective may have started another pan.
        if (m_MoveToBoss)
            m_Animator.Enabled = false;
        else
            Ended();
        General.mg.gGameCtrl.RemoveGlobalTouchMask(this);
    }

    /// <summary>Ends the cutscene: the camera follows its target again if it did before. In a vehicle stage it stands still.</summary>
    public void Ended()
    {
        m_Animator.Enabled = false;
        Enabled = false;
        m_AutoAcam.Enabled = m_RecordEnableState;
    }

    /// <summary>Makes the camera follow its target again when the cutscene is over.</summary>
    [Kept]
    public void GenerateCameraCamState() => m_RecordEnableState = true;

    /// <summary>Cancels the running pan or clip without calling its callback.</summary>
    public void Reset()
    {
        m_CallBack = null;
        next?.Destroy();
        RefCounters.ReleaseAll(this);
        m_Animator.Enabled = false;
        Enabled = false;
        m_MoveToBoss = false;
        m_Animator.Node.LocalPosition = Vector3.Zero;
        m_Animator.Node.LocalAngles = Vector3.Zero;
        m_Animator.Node.LocalScale = Vector3.One;
    }

    void Play(string clip, float seconds, Action then)
    {
        Play(clip);
        next = Node.After(seconds, Clock.Unpaused, then);
    }

    void Play(string clip)
    {
        TakeCamera();
        m_Animator.Enabled = true;
        m_Animator.Speed = 1;
        m_Animator.Play(clip);
    }

    void TakeCamera()
    {
        if (!Enabled)
            m_RecordEnableState = m_AutoAcam.Enabled;
        (Enabled, m_AutoAcam.Enabled) = (true, false);
    }
}
