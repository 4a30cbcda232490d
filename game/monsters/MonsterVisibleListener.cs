namespace Vornic;

/// <summary>Sits on a monster's model and tells the monster whether the model is on screen.</summary>
public sealed class MonsterVisibleListener : Component
{
    Monster m_Monster = null!;

    protected override void OnCreate() => m_Monster = Node.GetAbove<Monster>()!;

    protected override void OnVisible() => m_Monster.InCameraView = true;

    protected override void OnHidden() => m_Monster.InCameraView = false;
}

/// <summary>Tells a monster whether it is on screen or just outside it, so that it has its collisions before it comes into view.</summary>
public sealed class ShadowOptimize : Component
{
    Monster m_Monster = null!;

    protected override void OnCreate() => m_Monster = Node.GetAbove<Monster>()!;

    protected override void OnStart() => m_Monster.InShadowView = m_Monster.InCameraView;

    protected override void OnVisible() => m_Monster.InShadowView = true;

    protected override void OnHidden() => m_Monster.InShadowView = false;
}
