namespace Vornic;

/// <summary>Stands beside a monster's model and tells it when that is on screen.</summary>
public sealed class MonsterVisibleListener : Component
{
    Monster m_Monster = null!;

    protected override void OnCreate() => m_Monster = Node.GetAbove<Monster>()!;

    protected override void OnVisible() => m_Monster.InCameraView = true;

    protected override void OnHidden() => m_Monster.InCameraView = false;
}

/// <summary>The same for a wider view: the monster becomes solid before it walks into the picture.</summary>
public sealed class ShadowOptimize : Component
{
    Monster m_Monster = null!;

    protected override void OnCreate() => m_Monster = Node.GetAbove<Monster>()!;

    protected override void OnStart() => m_Monster.InShadowView = m_Monster.InCameraView;

    protected override void OnVisible() => m_Monster.InShadowView = true;

    protected override void OnHidden() => m_Monster.InShadowView = false;
}
