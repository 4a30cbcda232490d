namespace Vornic;

/// <summary>A saw blade that moves along a slot.</summary>
public abstract class SawPitfall : MovingPitfall
{
    protected override WeaponBulletId Id => WeaponBulletId.Office_saw;
    protected override double[] Damage => Gadget.Damages.Office_saw;
    protected override bool AtRest => m_Animator.GetProgress() % 1 is >= .98f or <= .05f;
}

/// <summary>A saw that works during the whole stage.</summary>
public sealed class AlSawPitfallBullet : SawPitfall;

/// <summary>A saw that works while its pad has switched it on.</summary>
public sealed class CtrlEleSawPitfallBullet : SawPitfall, ICtrlElementNode;
