namespace Vornic;

/// <summary>The robot fires a beam from its chest, which does damage at regular intervals.</summary>
public sealed class Robot001Skill2Act : Robot001SkillAct
{
    /// <summary>The time between two hits, as a multiple of the interval of the robot's item.</summary>
    public float AtkDtTimeParam = 1;

    /// <summary>The beam's effect, and the effect when it ends.</summary>
    public Particles m_ChuXianEffect = null!,
        m_XiaoShiEffect = null!;
    bool m_ChiXuSate,
        m_XiaoShiState;

    protected override float AnimTime => 1;
    protected override float FirstStrikeAfter => .5f;

    protected override float Interval(float dtime) => dtime * AtkDtTimeParam;

    protected override void OnCreate() => SetEffectState(chuxian: false, xiaoshi: false, forceEffect: true);

    public override void StartSkill()
    {
        base.StartSkill();
        m_Pet.PlayAnim(GameConstVal.Skill02, .1f);
    }

    /// <summary>Continues the beam with a new target.</summary>
    public void ResetInfo() => m_ForceEndSkill = m_EndSkill = false;

    protected override void Strike()
    {
        SetEffectState(chuxian: true, xiaoshi: false);
        var pulse = General.mg.gGameCtrl.BulletCache.GetBullet(BulletConfig.Bullet_RobotSkill02);
        pulse.SetBulletId(WeaponBulletId.Robot);
        pulse.Node.SetParent(Node, keepWorldTransform: false);
        pulse.Node.LocalScale = Vector3.One;
        pulse.Init(m_Damage, Node, 0, 0, 0);
    }

    protected override void EndEffect() => SetEffectState(chuxian: false, xiaoshi: true);

    public override void EndSkill() => EndEffect();

    void SetEffectState(bool chuxian, bool xiaoshi, bool forceEffect = false)
    {
        Switch(m_ChuXianEffect, ref m_ChiXuSate, chuxian);
        Switch(m_XiaoShiEffect, ref m_XiaoShiState, xiaoshi);

        void Switch(Particles effect, ref bool state, bool on)
        {
            if (state == on && !forceEffect)
                return;
            state = on;
            if (on)
                effect.Play();
            else
                effect.Stop(vanish: forceEffect);
        }
    }
}
