/*
 * Switches between the behaviour components on the survivor's node and shows the progress of his
 * rescue in the fight's HUD. Init hands him and the hero to all behaviours and must come before a
 * behaviour is started, since they use both. InitBehavior then ends the old behaviour and starts
 * the one whose Kind equals m_BehaviorType.
 */
namespace Vornic;

/// <summary>A survivor with one component for each behaviour. Only the boy has those for coming to talk and leaving again.</summary>
public sealed class FightNormalNpcPlayer : FightNpcPlayer
{
    const float ProgressStays = 3;

    FightNpcProgress? m_FightNpcProgress;

    public CloseToMainRoleBehavior? FightCloseToRoleBehavior => Get<CloseToMainRoleBehavior>();

    [Kept]
    public FarFromMainRoleBehavior? FightFarAwayRoleBehavior => Get<FarFromMainRoleBehavior>();

    /// <summary>Creates a survivor without a behaviour. He is removed at the end of the fight.</summary>
    public static FightNormalNpcPlayer Create(FightDropNPC who, Vector3 position)
    {
        var npc = ResManager.Instance.LoadGameObject(PathOf(who), General.bulletLayer).Get<FightNormalNpcPlayer>()!;
        npc.Node.Position = position;
        npc.Init();
        return npc;
    }

    public override void Init(Node? playerGo = null)
    {
        foreach (var behavior in Node.GetAll<FightNpcBaseBehavior>(includeInactive: true))
            behavior.Init(this, playerGo ?? General.mg.CurScene.GetMainPlayer()!);
    }

    protected override void InitBehavior()
    {
        // Comes first so that the old behaviour can undo its changes: FightTrappedBehavior, for
        // example, makes the body dynamic again.
        EndCurBehavior();
        foreach (var behavior in Node.GetAll<FightNpcBaseBehavior>(includeInactive: true))
        {
            // With None no component matches, so all are disabled and m_CurBehavior stays null.
            behavior.Enabled = behavior.Kind == m_BehaviorType;
            if (behavior.Enabled)
                m_CurBehavior = behavior;
        }
        m_CurBehavior?.StartBehavior();
    }

    public void SetFoolAppearActPlotId(int plotId) => Get<FightFoolAppearBehavior>()!.SetCurPlotId(plotId);

    public override void FreshProgress(float progress)
    {
        if (UIManager.Instance.GetOpenPanelCompent<FightUI>(Wndid.FightPanel) is not { } hud)
            return;
        // The bar is created at the first progress and again if it has been destroyed meanwhile.
        if (!m_FightNpcProgress.IsAlive())
        {
            m_FightNpcProgress = ResManager.Instance.LoadGameObject(Wndid.FightNpcProgress, hud.m_NpcProgress).Get<FightNpcProgress>()!;
            m_FightNpcProgress.Node.Add<FollowNode>().SetFloowNode(GetTaskUINode());
        }
        m_FightNpcProgress.Received.FillAmount = progress;
        m_FightNpcProgress.Light.Node.Active = progress > 0;
        if (progress < 1)
            return;
        m_FightNpcProgress.Get<Animator>()?.Play("ended");
        m_FightNpcProgress.Node.Destroy(ProgressStays);
        // Lets go of the finished bar, which removes itself after 3 seconds. Further progress
        // would create a new one.
        m_FightNpcProgress = null;
    }

    protected override void OnDestroy()
    {
        // The bar is loaded into the HUD, not below the survivor, so it has to be removed
        // separately.
        if (m_FightNpcProgress.IsAlive())
            m_FightNpcProgress.Node.Destroy();
    }
}
