/*
 * Builds the popup for NextDayWeapon, with places for a weapon or another reward, and supplies a
 * sample weapon to open it with.
 */
namespace Vornic.Content;

/// <summary>The window that shows the next weapon or reward.</summary>
static class ComingRewardWindow
{
    [Template("Prefabs/UI/NextDayWeapon")]
    static Node Build()
    {
        var window = Kit.Popup<NextDayWeapon>(out var frame, 860, 1060, title: "TitleTxt", close: "BtnC");
        Kit.Text(frame, "NextGunName", 720, 70, 54).PinTop(100);
        Kit.Rays(frame, "rays", 640).PinTop(150);
        Kit.Icon(frame, "NextGunDown", "UI/bg/quality_2", 430).PinTop(220);
        Kit.Node(frame, "NextDay").PinTop(380);
        Kit.Icon(frame, "NextGunIcon", "UI/Icon/Weapon/weapon_ak47", 360).PinTop(200);
        // Takes the same place as the gun, with its middle at 380, and starts hidden so that the
        // two do not overlap.
        Kit.Icon(frame, "NextAwardIcon", "UI/Icon/gift1", 320).PinTop(220).Hide();
        Kit.Text(frame, "Destxt", 720, 66, 46, Kit.Gold).PinTop(690);
        Kit.Text(frame, "LeftTxt", 720, 56, 38, Kit.Pale).PinTop(760);
        Kit.Button(frame, "Btn2", Look.Green, 420, 140, tip: CommonTips.Ok).PinBottom(64);
        return window;
    }

    /// <summary>
    /// It has no parameters, so Samples.Show passes its result on as the window's argument, or 0 if
    /// it is null.
    /// </summary>
    [Sample(Wndid.NextDayWeaponUi)]
    static Data.ItemItem? Shotgun() => TemplateHelper.GetItemDataByName("weapon_shotgun");
}
