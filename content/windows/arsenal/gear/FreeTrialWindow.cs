/*
 * Lays out the WeaponSecTryUse popup, with a remark at the top, the weapon's picture on its stand,
 * a text, and two buttons to refuse or to watch an ad. Offered prepares the weapon manager for the
 * sample.
 */
using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>The window that offers a second weapon for a free try after a lost fight.</summary>
static class FreeTrialWindow
{
    const int TitleTip = 16011,
        RemarkTip = 16012,
        NoThanksTip = 16013;

    [Template("Prefabs/UI/WeaponSecTryUse")]
    static Node Build()
    {
        var window = Kit.Popup<WeaponSecTryUse>(out var frame, 940, 1340, TitleTip);
        Kit.Rays(frame, "rays", 700).PinTop(220);
        Kit.Image(frame, "stand", "UI/bg/quality_4", 600, 480).PinTop(400);
        PopupParts.Showcase(frame, "m_SecIcon", 215).PinTop(540);
        CampParts.Remark(frame, GameConstVal.Npc_drstrange, RemarkTip, 840, 190, "m_tip", "m_person1").PinTop(100);
        Kit.Text(frame, "m_SecTip", 820, 240, 38, wraps: true).PinTop(860);
        // The two buttons take 50 + 330 + 480 + 50 = 910 of the frame's 940, so neither can grow
        // by more than 30.
        Kit.Button(frame, "m_GiveUpBtn", Look.Slate, 330, 140, tip: NoThanksTip, size: 40).PinBottomLeft(50, 60);
        Kit.Button(frame, "m_Confirm", Look.Green, 480, 140, tip: CommonTips.WatchAd, icon: "ad").PinBottomRight(50, 60);
        return window;
    }

    [Sample(Wndid.WeaponSecTryUse)]
    static int Offered()
    {
        SystemMgr.Current.m_WeaponMgr.GenerateFreeSecondWpn();
        return 0;
    }
}
