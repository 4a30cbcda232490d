namespace Vornic;

/// <summary>What a monster leaves on the spot: it starts by itself and wears a pooled effect until its time is over.</summary>
public abstract class LyingMissile : MonsterMissile
{
    EffectNode m_EffectNode = null!;

    /// <summary>The effect must last longer than the missile, which gives it back.</summary>
    protected void Wear(string effect)
    {
        m_EffectNode = General.mg.gGameCtrl.EffectCache.GetEffect(effect);
        m_EffectNode.Node.SetParent(Node, keepPlace: false);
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
