/*
 * Shows two skill icons for the gun passed to Show and opens a bubble next to the one that is
 * tapped. Show keeps the gun, because the taps come later and the bubble needs it. Locked skills
 * can be tapped as well, since the handlers don't check the step.
 */
namespace Vornic;

/// <summary>The icons of a gun's two skills. They light up when the gun's step has unlocked them. A tap shows an explanation.</summary>
public sealed class GunSkillIcons : UIView
{
    const string Lit = "UI/Icon/WeaponSkill/BG1",
        Dark = "UI/Icon/WeaponSkill/BG2";

    public Button m_IconBg1 = null!,
        m_IconBg2 = null!;
    public Image m_Icon1 = null!,
        m_Icon2 = null!;
    /// <summary>
    /// Null until Show is called, which has to happen before a tap, as Explain passes it on
    /// unchecked.
    /// </summary>
    ItemItem? gun;

    protected override void OnCreate()
    {
        m_IconBg1.AddClickListener(OnOpenNormalSkillBubble);
        m_IconBg2.AddClickListener(OnOpenSuperSkillBubble);
    }

    public void Show(ItemItem shown)
    {
        gun = shown;
        // The first skill needs step 1 or higher; the second depends on GetIsSuperGun instead of a
        // step number.
        Light(m_IconBg1, m_Icon1, gun.skillIcon, GunRaise.Step(gun) >= 1);
        Light(m_IconBg2, m_Icon2, gun.skillIcon2, SystemMgr.Current.m_WeaponMgr.GetIsSuperGun(gun));
    }

    static void Light(Button frame, Image icon, string picture, bool lit)
    {
        AssetHelper.SetSpriteByName(frame.Image, lit ? Lit : Dark);
        AssetHelper.SetSpriteByName(icon, picture);
        icon.Alpha = lit ? 1 : .5f;
    }

    void OnOpenNormalSkillBubble() => Explain<WpnNormalSkillBubble>(Wndid.WpnNormalSkillBubble, m_IconBg1);

    void OnOpenSuperSkillBubble() => Explain<WpnSuperSkillBubble>(Wndid.WpnSuperSkillBubble, m_IconBg2);

    void Explain<T>(string window, Button icon)
        where T : SkillBubble
    {
        // The window has to be open before its panel can be fetched and given the icon's position
        // and the gun.
        UIManager.Instance.Show(window);
        UIManager.Instance.GetOpenPanelCompent<T>(window)?.Init(icon.Node.Position, gun!);
    }
}
