using Vornic.Weapon;

namespace Vornic.Content;

/// <summary>Dims the second weapon's picture while nobody is within its reach, so that the player doesn't let go of the stick in vain.</summary>
public sealed class DimWithoutTarget : Component
{
    const float Dim = .45f;
    WidgetGroup group = null!;

    protected override void OnCreate() => group = Get<WidgetGroup>()!;

    protected override void OnUpdate()
    {
        bool ready = General.mg.CurScene.GetMainPlayerComp()?.m_WeaponMgr.m_SecondGun is not SecondGun { IsOfUse: false };
        group.Alpha += ((ready ? 1 : Dim) - group.Alpha) * MathF.Min(1, Time.Delta * 10);
    }
}
