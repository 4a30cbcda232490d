namespace Vornic;

/// <summary>A survivor runs somewhere and calls back on arrival.</summary>
public abstract class PursuingBehavior : FightNpcBaseBehavior
{
    protected Action? m_PursueExtraCallBack;

    public void SetPursueCallBack(Action action) => m_PursueExtraCallBack = action;

    public override void EndBehavior()
    {
        Stop();
        base.EndBehavior();
    }
}

/// <summary>A survivor runs to the hero until he is near enough to talk.</summary>
public sealed class CloseToMainRoleBehavior : PursuingBehavior
{
    public override FightNpcPlayer.NpcBehaviorType Kind => FightNpcPlayer.NpcBehaviorType.CloseToRole;

    public override void StartBehavior() => RunToHero(Reached);

    void Reached()
    {
        if (!Enabled)
            return;
        m_PursueExtraCallBack?.Invoke();
        m_FightNpcPlayer.EndCurBehavior();
    }
}

/// <summary>A survivor runs to a place off screen.</summary>
public sealed class FarFromMainRoleBehavior : PursuingBehavior
{
    public override FightNpcPlayer.NpcBehaviorType Kind => FightNpcPlayer.NpcBehaviorType.FarAwayRole;

    public override void StartBehavior() => m_CurBornNode = null;

    protected override void OnUpdate()
    {
        if (m_CurBornNode == null)
            RunAway(Reached);
    }

    void Reached()
    {
        if (!Enabled)
            return;
        m_FightNpcPlayer.EndCurBehavior();
        m_PursueExtraCallBack?.Invoke();
    }
}
