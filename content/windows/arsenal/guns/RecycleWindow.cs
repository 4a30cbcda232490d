/*
 * Lays out a popup with the question, a plate for what is given back, and a button that carries
 * the price; title and button share one tip. The sample raises the gun in use to level 9 before
 * returning its name, so there are levels to turn back.
 */
using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>The window that asks before a gun's levels are turned back into gold.</summary>
static class RecycleWindow
{
    const int TitleTip = 16014,
        QuestionTip = 16015;

    [Template("Prefabs/UI/WeaponGunRecycleConfirmUI")]
    static Node Build()
    {
        var window = Kit.Popup<WeaponGunRecycleConfirmUI>(out var frame, 880, 880, TitleTip, close: "m_Btn1");
        Kit.Text(frame, "m_confirmtxt", 760, 190, 40, tip: QuestionTip, wraps: true).PinTop(104);
        CampParts.Stock(Kit.Plate(frame, "refund", Look.Blue, 320, 280).PinTop(314), "m_getIcon", "m_getNum");
        Kit.Price(Kit.Button(frame, "m_Btn2", Look.Green, 460, 170, tip: TitleTip).PinBottom(64), "m_consumeNum", "medal", "m_consumeIcon");
        return window;
    }

    [Sample(Wndid.WeaponGunRecycleConfirmUI)]
    static string RaisedGun()
    {
        var guns = SystemMgr.Current.m_WeaponMgr;
        guns.SetWeaponLevel(guns.GetCurMainWeapon(), 9);
        return guns.GetCurMainWeapon();
    }
}
