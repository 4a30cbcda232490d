namespace Vornic;

/// <summary>Spikes that come out of the ground. They hurt monsters while they are out.</summary>
public abstract class PrickPitfall : MovingPitfall
{
    /// <summary>The height of the spikes' node above which they are out.</summary>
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

/// <summary>Spikes that work during the whole stage.</summary>
public sealed class AlPrickPitfallBullet : PrickPitfall
{
    /// <summary>Seconds until the spikes start, so that those of a row can come out one after the other.</summary>
    public float AnimDelayTime;

    protected override void OnCreate()
    {
        base.OnCreate();
        m_Animator.Enabled = AnimDelayTime <= 0;
        if (AnimDelayTime > 0)
            Node.After(AnimDelayTime + Gadget.AppearAfter, Clock.Game, SetEleOpen);
    }
}

/// <summary>Spikes that work while their pad has switched them on.</summary>
public sealed class CtrlElePrickPitfallBullet : PrickPitfall, ICtrlElementNode;
