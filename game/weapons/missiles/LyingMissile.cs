namespace Vornic;

/// <summary>Something that a monster leaves on the ground. It starts by itself, and has a pooled effect until its time is over.</summary>
public abstract class LyingMissile : MonsterMissile
{
    EffectNode m_EffectNode = null!;

    /// <summary>Adds an effect. It has to last longer than the bullet, which returns the effect to the pool.</summary>
    protected void AddEffect(string effect)
    {
        m_EffectNode = General.mg.gGameCtrl.EffectCache.GetEffect(effect);
        m_EffectNode.Node.SetParent(Node, keepWorldTransform: false);
        m_EffectNode.Node.LocalPosition = default;
    }

    protected override void OnUpdate()
    {
        m_CurTime += BaseScene.GetDtTime();
        if (m_CurTime < m_LiveTime)
            return;
        m_EffectNode.Stop();
        Node.Destroy();
    }
}
