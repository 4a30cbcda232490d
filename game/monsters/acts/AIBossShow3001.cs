namespace Vornic;

/// <summary>
/// A boss's entrance: the camera moves to the boss while the fight is paused. The duration doesn't depend on the camera, so the entrance ends in any
/// case. This component owns the pause and the blocked input, so both end when it is destroyed, and what was hidden returns.
/// </summary>
public sealed class AIBossShow3001 : Component
{
    const float PanSeconds = 1,
        ZoomSeconds = .67f,
        ShowSeconds = 3.67f,
        ZoomOutSeconds = .5f,
        PanBackSeconds = .67f,
        BossAngle = 148.7f;

    Node m_PlayerGo = null!;
    Action? m_ShowCallBack;
    readonly ClearPicture picture = new();

    public void Init(Node playerGo) => m_PlayerGo = playerGo;

    /// <summary>Sets what is called when the boss plays its animation.</summary>
    public void SetShowCall(Action action) => m_ShowCallBack = action;

    public void AddApperaEffect()
    {
        General.mg.gGameCtrl.AddGlobalTouchMask(this);
        General.mg.CurScene.Pause(this);
        StartCoroutine(Show(Get<Monster>()!));
    }

    [Kept]
    public void AddAppearWarningEffect() => BossWarning.Show();

    IEnumerator Show(Monster boss)
    {
        var (camera, scene, animator) = (General.camerMoveToBossHelper, General.mg.CurScene, boss.SkinePlayerAnim);
        OnUpdate();
        boss.SetCollisionEnable(false); // a shot that hangs in the air just here would hit him, and a strong one kill him
        Node.LocalAngles = new(0, 0, BossAngle);
        animator.Play(GameConstVal.Show);
        animator.Speed = 0; // if the warning had already paused the fight, he would begin before the camera is there
        camera.StartAct(Node, Nothing, PanSeconds);
        yield return Wait.Seconds(PanSeconds);
        camera.StartShowBossAnim(Nothing);
        yield return Wait.Seconds(ZoomSeconds);
        animator.Play(GameConstVal.Show);
        animator.Speed = 1;
        m_ShowCallBack?.Invoke();
        yield return Wait.Seconds(ShowSeconds);
        camera.StartShowBossEndAnim(Nothing);
        yield return Wait.Seconds(ZoomOutSeconds);
        camera.StartAct(m_PlayerGo, Nothing, PanBackSeconds);
        yield return Wait.Seconds(PanBackSeconds);
        General.mg.gGameCtrl.RemoveGlobalTouchMask(this);
        animator.Play(GameConstVal.Run);
        boss.SetCollisionEnable(true);
        scene.Resume(this);
        scene.GetMainPlayerComp()?.m_PlayerData.ResetProtectTime(.1f); // a stone that was in the air, or an aim taken, would hit whoever couldn't see it
        camera.Ended();
        Destroy();
    }

    protected override void OnUpdate()
    {
        picture.Clear();
        picture.ClearPlaceOf(Node);
    }

    protected override void OnDestroy() => picture.Restore();

    static void Nothing() { }
}
