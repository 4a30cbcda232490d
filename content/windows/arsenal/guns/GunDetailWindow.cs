/*
 * Builds the WeaponGunMsgUI popup from top to bottom: showcase with skills beside it, quality
 * marks, attack row, bars, the well with four slots, and the equip buttons. Skills moves parts
 * that Arsenal.Skills has made, Slot makes one place for an inlaid gun, and the local function
 * Number adds a figure to the attack row.
 */
namespace Vornic.Content;

/// <summary>The window with details of a gun: its values, its skills, and the guns inlaid in it.</summary>
static class GunDetailWindow
{
    const int WhenBuiltInTip = 16003,
        NextLevelTip = 16004;

    [Template("Prefabs/UI/WeaponGunMsgUI")]
    static Node Build()
    {
        var window = Kit.Popup<WeaponGunMsgUI>(out var frame, 980, 1560, title: "m_GunName", close: "m_Btn1");
        Kit.Image(frame, "m_qualityBottom", "UI/bg/quality_0", 600, 480).PinTop(84);
        Kit.Node(frame, "m_effect", 10, 10).PinTop(300);
        PopupParts.Showcase(frame, "m_toGun", 240).PinTop(280);
        Skills(frame);

        var pips = Kit.Row(frame, "m_qualityList", 420, 56, 10).PinTop(500);
        pips.Get<Layout>()!.Alignment = .5f;
        // The digit is repeated four times for the path: i = 3 gives m_q3 with
        // UI/Icon/Quality/3333. This works for single digits, as '0' + i leaves the digits after
        // 9.
        for (int i = 1; i <= 6; i++)
            Kit.Icon(pips, "m_q" + i, "UI/Icon/Quality/" + new string((char)('0' + i), 4), 54);
        Kit.IconButton(frame, "m_Confirm", Look.Slate, "trophy", 84).PinTopLeft(44, 90);
        Kit.Text(frame, "m_about", 860, 54, 33, Kit.Pale).PinTop(568);

        var attack = Kit.Row(frame, "attack", 860, 80, 18).PinTop(622);
        attack.Get<Layout>()!.Alignment = .5f;
        Kit.Text(attack, "label", 360, 60, 38, Kit.Pale, tip: CommonTips.Attack).Get<Text>()!.MaxAutoWidth = 360;
        // Number adds to the row when it is called, so the order of these statements is the order
        // in the row: label, old, current, arrow, new.
        foreach (var (name, color) in ((string, uint)[])[("m_oldAtk", Kit.White), ("m_maxAtk", Kit.Gold)])
            Number(name, color);
        Kit.Icon(attack, "m_toIcon", "arrow", 52);
        // Otherwise it would seem to be what the button below gives. At the top level it hides with its number.
        Kit.Text(Number("m_newAtk", Kit.Lime), "when", 240, 34, 28, Kit.Lime, tip: NextLevelTip).PinCenter(0, -46);
        Arsenal.Bars(frame, 860, 56, numbers: true).PinTop(730);

        var built = Kit.Well(frame, "built", 880, 416).PinTop(920);
        Kit.Text(built, "title", 820, 50, 36, Kit.Gold, tip: CommonTips.BuiltInGuns).PinTop(18);
        // The slots' centres lie at -312, -104, 104 and 312, evenly about the middle. At 184 wide
        // they are 24 apart, and the outer edges at 404 stay inside the well's half width of 440.
        for (int i = 1; i <= 4; i++)
            Slot(built, "m_Gun" + i).PinTop(80, (i - 2.5f) * 208);
        Kit.Text(built, "when", 820, 40, 29, Kit.Gold, tip: WhenBuiltInTip).PinBottom(102);
        Kit.Text(built, "m_msg", 820, 86, 31, Kit.Pale, wraps: true).PinBottom(14);

        // This button and m_CancleEquipBtn share one place and size, as two states of the same
        // spot.
        var equip = Kit.Button(frame, "m_EquipBtn", Look.Green, 460, 140, tip: CommonTips.Equip, size: 58).PinBottom(52);
        equip.Add<NewbieGuideButton>();
        equip.Add<PressMePulse>();
        Kit.Button(frame, "m_CancleEquipBtn", Look.Slate, 460, 140, tip: CommonTips.Equipped, icon: "check").PinBottom(52);
        return window;

        Node Number(string name, uint color)
        {
            var number = Kit.Text(attack, name, 200, 78, 58, color);
            number.Get<Text>()!.MaxAutoWidth = 200;
            return number;
        }
    }

    static void Skills(Node frame)
    {
        var skills = Arsenal.Skills(frame, 116);
        skills.PinTopRight(44, 210).SetSize(116, 260);
        skills.Find("m_IconBg1")!.PinTop(0);
        skills.Find("m_IconBg2")!.PinBottom(0);
    }

    static Node Slot(Node parent, string name)
    {
        // Lock, plus and gun are stacked on one point, for the slot's different states.
        var slot = Kit.Bare(parent, name, "UI/Icon/WeaponSkill/BG2", 184, 184);
        slot.Add<WeaponGunMsgUI_slot>();
        Kit.Icon(slot, "locked", "lock", 92).PinCenter(0, 3);
        Kit.Icon(slot, "addIcon", "plus", 84).PinCenter(0, 3);
        Kit.Icon(slot, "gunIcon", "chip", 160).PinCenter(0, 3);
        return slot;
    }
}
