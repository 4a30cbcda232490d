/*
 * Builds a window without a popup frame: a nearly opaque veil, and above it m_AllNode, which holds
 * the rest and carries the Opening component. The sample changes the gun's step first and then
 * returns its name.
 */
using Vornic.DataMgr;
using static Vornic.Content.PopupParts;

namespace Vornic.Content;

/// <summary>The window after a gun has reached its next step.</summary>
static class StepUpSuccessWindow
{
    const int BetterTip = 6215;

    [Template("Prefabs/UI/WeaponGunStepUpSuccessUI")]
    static Node Build()
    {
        var window = Kit.Window<WeaponGunStepUpSuccessUI>();
        Kit.Veil(window, alpha: .94f);
        var all = Kit.Node(window, "m_AllNode", 1000, 1300).PinCenter(0, 40);
        all.Add<Opening>();
        Kit.Rays(all, "rays", 900).PinTop(40);
        // Confetti is switched on here by hand, while SkillPage leaves it as it was built.
        Confetti(all).PinTop(420).Active = true;
        Kit.Text(all, "m_titletxt", 940, 110, 80, Kit.Gold, tip: BetterTip).PinTop(-10);
        Kit.Image(all, "m_bgBottom", "UI/bg/quality_1", 640, 540).PinTop(190);
        Kit.Node(all, "m_EffectPos", 10, 10).PinTop(420);
        Kit.Icon(all, "m_MatIcon", "UI/Icon/Weapon/weapon_ak47", 500).PinTop(180);
        Kit.Text(all, "m_MatName", 800, 70, 50).PinTop(700);
        Lines(all).PinTop(790);
        Kit.Button(all, "m_CloseBtn", Look.Green, 420, 140, tip: CommonTips.Continue).PinBottom(10);
        return window;
    }

    [Sample(Wndid.WeaponGunStepUpSuccessUI)]
    static string SteppedUp()
    {
        // The step must be stored beforehand, because the returned name says nothing about it.
        SystemMgr.Current.m_WeaponMgr.SetWeaponStep(Samples.Gun.name, 2);
        return Samples.Gun.name;
    }
}
