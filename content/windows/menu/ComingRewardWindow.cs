namespace Vornic.Content;

/// <summary>The window that shows the next weapon or reward.</summary>
static class ComingRewardWindow
{
    [Template("Prefabs/UI/NextDayWeapon")]
    static Node Build()
    {
        var window = Kit.Window<NextDayWeapon>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 860, 1060, title: "TitleTxt", close: "BtnC");
        Kit.Text(frame, "NextGunName", 720, 70, 54).Top(100);
        Kit.Rays(frame, "rays", 640).Top(150);
        Kit.Icon(frame, "NextGunDown", "UI/bg/quality_2", 430).Top(220);
        Kit.Node(frame, "NextDay").Top(380);
        Kit.Icon(frame, "NextGunIcon", "UI/Icon/Weapon/weapon_ak47", 360).Top(200);
        Kit.Icon(frame, "NextAwardIcon", "UI/Icon/gift1", 320).Top(220).Hidden();
        Kit.Text(frame, "Destxt", 720, 66, 46, Kit.Gold).Top(690);
        Kit.Text(frame, "LeftTxt", 720, 56, 38, Kit.Pale).Top(760);
        Kit.Button(frame, "Btn2", Look.Green, 420, 140, tip: CommonTips.Ok).Bottom(64);
        return window;
    }

    [Sample(Wndid.NextDayWeaponUi)]
    static Data.ItemItem? Shotgun() => TemplateHelper.GetItemDataByName("weapon_shotgun");
}
