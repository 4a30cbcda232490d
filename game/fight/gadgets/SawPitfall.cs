namespace Vornic;

/// <summary>A blade that runs along a slot.</summary>
public abstract class SawPitfall : MovingPitfall
{
    protected override WeaponBulletId Id => WeaponBulletId.Office_saw;
    protected override double[] Damage => Gadget.Damages.Office_saw;
    protected override bool AtRest => m_Animator.Progress() % 1 is >= .98f or <= .05f;
}

/// <summary>Runs all through the stage.</summary>
public sealed class AlSawPitfallBullet : SawPitfall;

/// <summary>Runs while its pad says so.</summary>
public sealed class CtrlEleSawPitfallBullet : SawPitfall, ICtrlElementNode;
