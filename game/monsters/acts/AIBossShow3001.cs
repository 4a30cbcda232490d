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

    public Action? m_ShowCallBack;

    public void AddApperaEffect(Node player, Animator animator)
    {
        General.mg.gGameCtrl.AddGlobalTouchMask(this);
        General.mg.CurScene.Pause(this);
        Run(Show(player, animator));
    }

    public void AddAppearWarningEffect() => BossWarning.Show();

    IEnumerator Show(Node player, Animator animator)
    {
        var (camera, scene) = (General.camerMoveToBossHelper, General.mg.CurScene);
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
        camera.StartAct(player, Nothing, PanBackSeconds);
        yield return Wait.Seconds(PanBackSeconds);
        General.mg.gGameCtrl.RemoveGlobalTouchMask(this);
        animator.Play(GameConstVal.Run);
        scene.Resume(this);
        camera.Ended();
        Destroy();
    }

    static void Nothing() { }
}
