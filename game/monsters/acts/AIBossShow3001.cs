namespace Vornic;

/// <summary>
/// The camera presents a boss while the fight stands still. It keeps its own time, so that it ends whatever becomes of the camera;
/// the pause and the blocked input are held in its name and go with it.
/// </summary>
public sealed class AIBossShow3001 : Component
{
    const float PanSeconds = 1,
        ZoomSeconds = .67f,
        ShowSeconds = 3.67f,
        ZoomOutSeconds = .5f,
        PanBackSeconds = .67f,
        Turned = 148.7f;

    Node m_PlayerGo = null!;
    Action? m_ShowCallBack;

    /// <summary>The hero, to whom the camera returns.</summary>
    public void Init(Node playerGo) => m_PlayerGo = playerGo;

    /// <summary>What is to happen when the boss begins his show.</summary>
    public void SetShowCall(Action action) => m_ShowCallBack = action;

    public void AddApperaEffect()
    {
        General.mg.gGameCtrl.AddGlobalTouchMask(this);
        General.mg.CurScene.Pause(this);
        Run(Show(Get<Monster>()!));
    }

    [Kept]
    public void AddAppearWarningEffect() => BossWarning.Show();

    IEnumerator Show(Monster boss)
    {
        var (camera, scene, animator) = (General.camerMoveToBossHelper, General.mg.CurScene, boss.SkinePlayerAnim);
        Events.MonsterHpStateChange.Send(boss.m_Guid, false); // its bar would hang over an empty place, or across its face
        Node.LocalAngles = new(0, 0, Turned);
        animator.Play(GameConstVal.Show);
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
        Events.MonsterHpStateChange.Send(boss.m_Guid, true);
        animator.Play(GameConstVal.Run);
        scene.Resume(this);
        camera.Ended();
        Destroy();
    }

    static void Nothing() { }
}
