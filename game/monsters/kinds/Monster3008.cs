/*
 * Keeps the body static and its speed at zero, except that a successful TriggerSecondAct makes the
 * body dynamic until EndSecondAct.
 */
namespace Vornic;

/// <summary>A boss that never walks and can't be pushed. It sprays venom and moves underground.</summary>
public sealed class Monster3008 : Monster
{
    public override void Init(Node player, Wave wave, MonsterItem item)
    {
        base.Init(player, wave, item);
        m_DeadthBackAct = m_NormalBackAct = false;
        SetRightBodyType(BodyKind.Static);
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        // Comes after the base call, so a speed set there does not last.
        SetSpeed(default);
    }

    public override bool TriggerSecondAct()
    {
        // A refused start must leave the body static.
        if (!base.TriggerSecondAct())
            return false;
        SetRightBodyType(BodyKind.Dynamic);
        return true;
    }

    public override void EndSecondAct()
    {
        base.EndSecondAct();
        SetRightBodyType(BodyKind.Static);
    }

    public override void HittedByCarChangeRightBodyProp() => ResetStaticByRigidProp();
}
