/*
 * Shows the hook only during the first act, and drops copies of PosionBllet once that act has
 * ended, until the next one starts. TriggerFirstAct and EndFirstAct switch both, while OnUpdate
 * times the drops.
 */
namespace Vornic;

/// <summary>A boss that throws a hook. After the first throw it leaves puddles of poison where it walks.</summary>
public sealed class Monster3005 : StandingMonster
{
    /// <summary>Seconds between two puddles of poison.</summary>
    public float PoisonTime = 1;
    public Node PosionBllet = null!;
    AIHookPosition m_HookPos = null!;
    AIHook m_HookTool = null!;
    float m_CurTime;
    bool m_HasSpeed;

    protected override void OnCreate() =>
        (m_HookPos, m_HookTool) = (Node.GetBelow<AIHookPosition>(includeInactive: true)!, Node.GetBelow<AIHook>(includeInactive: true)!);

    public override void Init(Node player, Wave wave, MonsterItem item)
    {
        base.Init(player, wave, item);
        m_HookTool.Node.Active = m_HasSpeed = false;
        m_CurTime = 0;
    }

    public override bool TriggerFirstAct()
    {
        // The hook's check comes first, so that the base act doesn't start when the hook can't be
        // used.
        if (!m_HookPos.CanUseSkill() || !base.TriggerFirstAct())
            return false;
        (m_HookTool.Node.Active, m_HasSpeed) = (true, false);
        return true;
    }

    public override void EndFirstAct()
    {
        base.EndFirstAct();
        (m_HookTool.Node.Active, m_HasSpeed) = (false, true);
    }

    public override void OnHittedDeath(double damage, bool ingnoreEffect, bool hitByCarrier)
    {
        base.OnHittedDeath(damage, ingnoreEffect, hitByCarrier);
        m_HookTool.Node.Active = false;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The clock runs only if both earlier tests fail: .6 seconds gathered before a throw still
        // count after it.
        if (!m_HasSpeed || m_InDeath || (m_CurTime += BaseScene.GetDtTime()) <= PoisonTime)
            return;
        // Subtracting keeps the excess: at 1.02 with a PoisonTime of 1, .02 carries over.
        m_CurTime -= PoisonTime;
        PosionBllet.Copy().Position = Node.Position with { Z = 0 };
    }
}
