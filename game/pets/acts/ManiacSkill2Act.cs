namespace Vornic;

/// <summary>The maniac jumps to his target from any distance and slams the ground.</summary>
public sealed class ManiacSkill2Act : PetStrikeAct
{
    enum ManiacSkillStep
    {
        None,
        Step1,
        Step2,
    }

    /// <summary>Seconds in the air, and seconds until he is ready again.</summary>
    public const float m_SkillStep1Time = .8f,
        m_SkillStep2Time = 1.1f;

    public Node JumpBullet = null!;
    ManiacSkillStep m_CurSkillStep;
    Vector3 m_StartPos,
        m_LockPos;
    float m_SkillTime;

    protected override float AnimTime => 2;
    protected override float FirstStrikeAfter => .01f;

    public override (float Stop, float Attack) Approach(float touching) => (touching + 3, touching + 1000);

    protected override bool BreakCall() => LeaveTarget();

    protected override void Strike()
    {
        m_Pet.PlayAnim(GameConstVal.Skill02);
        PlaySound(AudioConfig.Maniac_2);
        (m_StartPos, m_LockPos) = (Node.Position, OnHisSide(m_LockMonster.Node.Position));
        Begin(ManiacSkillStep.Step1);
    }

    // A target may be where the hero can't go, or stand in a wall. He would be cut off there, so he lands in front of it.
    Vector3 OnHisSide(Vector3 place) => new(NavGrid.NearestReachable(place.AsVector2(), from: m_Pet.m_Player.Node.Position.AsVector2()), place.Z);

    protected override void UpdateStrike(float dt)
    {
        m_Pet.SetSpeed(default);
        m_SkillTime += dt;
        if (m_CurSkillStep == ManiacSkillStep.Step1)
            Fly();
        else if (m_CurSkillStep == ManiacSkillStep.Step2 && m_SkillTime > m_SkillStep2Time)
        {
            Begin(ManiacSkillStep.None);
            m_Pet.PlayAnim(GameConstVal.Idle);
        }
    }

    void Fly()
    {
        Node.Position = Vector3.Lerp(m_StartPos, m_LockPos, MathF.Min(1, m_SkillTime / m_SkillStep1Time));
        if (m_SkillTime <= m_SkillStep1Time)
            return;
        Begin(ManiacSkillStep.Step2);
        var slam = JumpBullet.Copy().Get<ManiacJumpBullet>()!;
        slam.SetBulletId(WeaponBulletId.Maniac);
        slam.Init(m_Damage, m_LockPos);
    }

    void Begin(ManiacSkillStep step)
    {
        (m_CurSkillStep, m_SkillTime) = (step, 0);
        m_Pet.SetColliderTriggerEnable(step == ManiacSkillStep.Step1);
    }

    public override void EndSkill()
    {
        if (m_CurSkillStep == ManiacSkillStep.Step1)
            Node.Position = OnHisSide(Node.Position); // he may be over a wall
        Begin(ManiacSkillStep.None);
    }
}
