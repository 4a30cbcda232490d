namespace Vornic;

/// <summary>Spits something that pins the hero down. It doesn't take aim: the shot goes where the monster looks.</summary>
public abstract class SpitAct : ShotAct
{
    public Node m_CobweblBullet = null!;

    /// <summary>The monster's fire node without one.</summary>
    public Node? m_FirePoint;

    protected SpitAct(float seconds) => (DtTime, m_DelayTime, m_AnimTime) = (3, 1, seconds);

    protected override bool Aims => false;

    protected override void Shoot() => m_CobweblBullet.Copy().Get<CobweblBullet>()!.Init(1, m_FirePoint ??= Node.Find(GameConstVal.FireNode), 0, 0, 0);
}

/// <summary>A web.</summary>
public sealed class AISpinAct() : SpitAct(1.67f);

/// <summary>A mouthful of teeth.</summary>
public sealed class AISpitTeethAct() : SpitAct(2);
