namespace Vornic;

/// <summary>The window after a lost stage. It advises to upgrade the gun, unless that has all upgrades or the player sat at the wheel.</summary>
public sealed class FightLose : FightEnd
{
    public Node advice = null!;

    public override void Init(object? arg)
    {
        base.Init(arg);
        var guns = SystemMgr.Current.m_WeaponMgr;
        advice.Active = General.mg.CurScene.IsNormalHandlePass() && guns.CanLevelUp(guns.GetCurMainWeapon()) == 0;
    }
}
