namespace Vornic;

/// <summary>Spikes that shoot out of the ground. They hurt while they are up.</summary>
public abstract class PrickPitfall : MovingPitfall
{
    /// <summary>Above this height of their node they are out.</summary>
    public const float m_StartPosY = -.25f;

    protected override WeaponBulletId Id => WeaponBulletId.Office_prick;
    protected override double[] Damage => Gadget.Damages.Office_prick;
    protected override bool AtRest => Node.Parent!.LocalPosition.Y <= m_StartPosY;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        SetInPlace(!AtRest);
    }
}

/// <summary>At work all through the stage.</summary>
public sealed class AlPrickPitfallBullet : PrickPitfall
{
    /// <summary>Begins so much later, so that a row of them makes a wave.</summary>
    public float AnimDelayTime;

    protected override void OnCreate()
    {
        base.OnCreate();
        m_Animator.Enabled = AnimDelayTime <= 0;
        if (AnimDelayTime > 0)
            Node.After(AnimDelayTime + Gadget.AppearAfter, Clock.Game, SetEleOpen);
    }
}

/// <summary>At work while its pad says so.</summary>
public sealed class CtrlElePrickPitfallBullet : PrickPitfall, ICtrlElementNode;
