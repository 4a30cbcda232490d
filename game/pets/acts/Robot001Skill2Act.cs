namespace Vornic;

/// <summary>The robot opens its chest: a beam that hurts in pulses.</summary>
public sealed class Robot001Skill2Act : Robot001SkillAct
{
    /// <summary>The time between pulses, in that of the robot's item.</summary>
    public float AtkDtTimeParam = 1;

    /// <summary>The beam, and what is left when it goes out.</summary>
    public Particles m_ChuXianEffect = null!,
        m_XiaoShiEffect = null!;
    bool m_ChiXuSate;

    protected override float AnimTime => 1;
    protected override float FirstStrikeAfter => .5f;

    protected override float Interval(float dtime) => dtime * AtkDtTimeParam;

    protected override void OnCreate()
    {
        m_ChuXianEffect.Stop(vanish: true);
        m_XiaoShiEffect.Stop(vanish: true);
    }

    public override void StartSkill()
    {
        base.StartSkill();
        m_Pet.PlayAnim(GameConstVal.Skill02, .1f);
    }

    /// <summary>It has been given a living target again.</summary>
    public void ResetInfo() => m_ForceEndSkill = m_EndSkill = false;

    protected override void Strike()
    {
        SetEffectState(true);
        var pulse = General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bullet_RobotSkill02);
        pulse.SetBulletId(WeaponBulletId.Robot);
        pulse.Node.SetParent(Node, keepPlace: false);
        pulse.Node.LocalScale = Vector3.One;
        pulse.Init(m_Damage, Node, 0, 0, 0);
    }

    protected override void EndEffect() => SetEffectState(false);

    public override void EndSkill() => EndEffect();

    void SetEffectState(bool shines)
    {
        if (m_ChiXuSate == shines)
            return;
        m_ChiXuSate = shines;
        (shines ? m_ChuXianEffect : m_XiaoShiEffect).Play();
        (shines ? m_XiaoShiEffect : m_ChuXianEffect).Stop();
    }
}
