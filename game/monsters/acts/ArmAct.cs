namespace Vornic;

/// <summary>
/// A skill in which the monster stands still and strikes with an arm. The animation moves the arm; the damage is done by a bullet attached to it.
/// </summary>
public abstract class ArmAct : SkillAct
{
    public Node? m_FirePoint;

    /// <summary>The arm's effect, which is visible while the skill lasts.</summary>
    public Node? m_Effect;
    protected float m_DelayTime,
        m_EndTime;
    bool m_InstanceBullet;

    protected ArmAct() => DtTime = 3;

    /// <summary>The name of the child node used as the fire point if the template sets none.</summary>
    protected abstract string FireNode { get; }

    /// <summary>The template of the bullet that does the damage.</summary>
    protected abstract Node Arm { get; }

    public override void Init(Node player, Wave wave, Monster monster)
    {
        base.Init(player, wave, monster);
        m_FirePoint ??= Node.Find(FireNode)!;
        m_Effect ??= m_FirePoint.Find(GameConstVal.EffectNode)!;
        m_Effect.Active = false;
    }

    protected override void Begin()
    {
        m_InstanceBullet = m_Effect!.Active = true;
        SetClipDirection(1);
        m_Monster.Face(HeroPlace);
    }

    protected override void Act(float dt)
    {
        m_Monster.SetSpeed(default);
        if (m_InstanceBullet && m_CurTime >= m_DelayTime)
        {
            m_InstanceBullet = false;
            var arm = BindToMonster(Arm.Copy(m_FirePoint)).Get<ArmBullet>()!;
            arm.SetAiBase(this);
            arm.SetCollisionMapAct(PlayBackAnim);
            arm.Init(1, m_FirePoint, 0, 0, 0);
        }
        if (m_CurTime >= m_EndTime)
            End();
    }

    /// <summary>Called when the arm has hit a wall: plays the animation backward for as long as it has played forward.</summary>
    public void PlayBackAnim()
    {
        m_CurTime = m_EndTime - m_CurTime;
        SetClipDirection(-1);
    }

    protected override void OnEnd() => m_Effect!.Active = false;
}
