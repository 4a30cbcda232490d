/*
 * Starts an eruption every SkillDt seconds, in which the node turns once round its z axis while
 * Throw releases fireballs from FireNode. OnUpdate runs all the clocks, and each ball gets its
 * damage in Throw and then flies by itself. The damage is worked out once, in OnStart, so a later
 * change of DamageCoefficient has no effect.
 */
namespace Vornic;

/// <summary>A burner that spins every few seconds and throws fireballs in all directions.</summary>
public sealed class FlamethrowerCtrl : Component
{
    const float m_EruptionDtTime = .5f,
        EruptionSeconds = m_EruptionDtTime * m_EruptionTimes;
    const int m_EruptionTimes = 4;

    /// <summary>Where the burner's fireballs start. They fly along the node's y axis.</summary>
    public Node FireNode = null!;

    /// <summary>Seconds between two eruptions of the burner.</summary>
    public float SkillDt = 8;
    public double DamageCoefficient = 1;

    Animator m_Animator = null!;
    double m_Damage;
    float m_CurTime,
        m_CruEruptionTime,
        m_SkilCurTime,
        m_DtRandomVal;
    int m_CurEruptionTimes;
    bool erupts;

    protected override void OnCreate() => Gadget.Appear(Node);

    protected override void OnStart()
    {
        m_DtRandomVal = GameRandom.Range(0f, 1f);
        m_Animator = Node.GetBelow<Animator>()!;
        m_Damage = Gadget.Damages.Office_flamethrower[0] * DamageCoefficient;
    }

    protected override void OnUpdate()
    {
        float dt = BaseScene.GetDtTime();
        if ((m_CurTime += dt) > SkillDt)
        {
            // Keeps the remainder, so that long frames don't delay the following eruptions. A
            // start that falls into a running eruption is dropped.
            m_CurTime -= SkillDt;
            if (!erupts)
                Erupt();
        }
        if (!erupts)
            return;
        if ((m_CruEruptionTime += dt) >= m_EruptionDtTime * m_DtRandomVal)
            Throw();
        float turned = MathF.Min((m_SkilCurTime += dt) / EruptionSeconds, 1);
        Node.LocalAngles = new(0, 0, turned * 360);
        if (turned < 1)
            return;
        erupts = false;
        m_Animator.Play(GameConstVal.Idle);
    }

    void Erupt()
    {
        (erupts, m_CruEruptionTime, m_SkilCurTime, m_CurEruptionTimes) = (true, 0, 0, m_EruptionTimes);
        m_Animator.Play(GameConstVal.Attack);
    }

    void Throw()
    {
        // Gives each half second one ball at a random moment: with draws of .4 and .8, the first
        // leaves at .2 s and the second at .5 + .4 = .9 s.
        m_CruEruptionTime -= m_EruptionDtTime;
        m_DtRandomVal = GameRandom.Range(0f, 1f);
        // The frame that ends the turn can ask for a fifth ball, which the count refuses.
        if (m_CurEruptionTimes-- <= 0)
            return;
        var ball = ResManager.Instance.LoadGameObject(EffectConfig.Shirenhua_dandao);
        (ball.Position, ball.Rotation) = (FireNode.Position, FireNode.Rotation);
        ball.Get<FlamethrowerFly>()!.SetDamage(m_Damage);
    }
}
