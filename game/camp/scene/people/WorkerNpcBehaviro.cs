/*
 * Ties the splinter effect to the animation: it is loaded under the builder's node at the first
 * work animation, then kept and switched on or off.
 */
namespace Vornic;

/// <summary>A builder. Splinters fly while he works.</summary>
public sealed class WorkerNpcBehaviro : NpcBehavior
{
    const string WorkAnimName = "work";

    Node? m_EffectGo;

    protected override void Play(string name, bool force, float from)
    {
        base.Play(name, force, from);
        bool works = m_CurAnimName == WorkAnimName;
        if (works)
            m_EffectGo ??= ResManager.Instance.LoadGameObject(EffectConfig.Npc_worker_work, Node);
        m_EffectGo?.Active = works;
    }
}
