/*
 * Lays out the windows around a gun: its details, the step up and its success, the list of
 * qualities, the skill bubbles, and choosing or swapping a built-in gun. Each window starts with
 * Kit.Window for its class and then gets its nodes from back to front. No node is assigned to a
 * field here, so names such as m_GunName are what the window classes have to find them by, and
 * renaming one can break its window. Lines, Pointed, Bubble and Slot build the pieces that recur.
 */
namespace Vornic.Content;

/// <summary>The windows that a gun opens: its details, its step up, its skills, and the guns built into it.</summary>
static class ArsenalPopups
{
    [Template("Prefabs/UI/WeaponGunMsgUI")]
    static Node Details()
    {
        var window = Kit.Window<WeaponGunMsgUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 980, 1560, title: "m_GunName", close: "m_Btn1");
        Kit.Image(frame, "m_qualityBottom", "UI/bg/quality_0", 600, 480).Top(84);
        Kit.Node(frame, "m_effect", 10, 10).Top(300);
        Kit.Icon(frame, "m_toGun", "UI/Icon/Weapon/weapon_ak47", 430).Top(70);
        Skills(frame);

        var pips = Kit.Row(frame, "m_qualityList", 420, 56, 10).Top(500);
        pips.Get<Layout>()!.Align = .5f;
        // The icon's name is the digit four times: 1111 for i = 1, up to 6666 for i = 6.
        for (int i = 1; i <= 6; i++) Kit.Icon(pips, "m_q" + i, "UI/Icon/Quality/" + new string((char)('0' + i), 4), 54);
        Kit.IconButton(frame, "m_Confirm", Look.Slate, "trophy", 84).TopLeft(44, 90);
        Kit.Text(frame, "m_about", 860, 54, 33, Kit.Pale).Top(568);

        // The row places its children in the order in which they are added, so the calls below
        // give icon, old, maximum, arrow and new value.
        var attack = Kit.Row(frame, "attack", 860, 80, 18).Top(634);
        attack.Get<Layout>()!.Align = .5f;
        Kit.Icon(attack, "icon", "burst", 68);
        foreach (var (name, color) in ((string, uint)[])[("m_oldAtk", Kit.White), ("m_maxAtk", Kit.Gold)]) Number(name, color);
        Kit.Icon(attack, "m_toIcon", "arrow", 52);
        Number("m_newAtk", Kit.Lime);
        Arsenal.Bars(frame, 860, 56, numbers: true).Top(730);

        var built = Kit.Well(frame, "built", 880, 416).Top(920);
        Kit.Text(built, "title", 820, 50, 36, Kit.Gold, tip: 6220).Top(18);
        // Spreads the four slots evenly about the middle, at -312, -104, 104 and 312. A slot is
        // 184 wide, which leaves gaps of 24.
        for (int i = 1; i <= 4; i++) Slot(built, "m_Gun" + i).Top(80, (i - 2.5f) * 208);
        Kit.Text(built, "m_msg", 820, 108, 32, Kit.Pale, wraps: true).Bottom(16);

        // This button and the next share one place and would cover each other if both were shown.
        Kit.Button(frame, "m_EquipBtn", Look.Green, 460, 140, tip: 6207).Bottom(52).Add<NewbieGuideButton>();
        Kit.Button(frame, "m_CancleEquipBtn", Look.Slate, 460, 140, tip: 6208, icon: "check").Bottom(52);
        return window;

        void Number(string name, uint color) => Kit.Text(attack, name, 260, 78, 58, color).Get<Text>()!.Hugs = 260;
    }

    static void Skills(Node frame)
    {
        var skills = Arsenal.Skills(frame, 116);
        // Sets the two icons from Arsenal.Skills one above the other: in a height of 260, two
        // icons of 116 leave a gap of 28.
        skills.TopRight(44, 210).Sized(116, 260);
        skills.Find("m_IconBg1")!.Top(0);
        skills.Find("m_IconBg2")!.Bottom(0);
    }

    static Node Slot(Node parent, string name)
    {
        var slot = Kit.Bare(parent, name, "UI/Icon/WeaponSkill/BG2", 184, 184);
        slot.Add<WeaponGunMsgUI_slot>();
        Kit.Icon(slot, "locked", "lock", 92).At(0, 3);
        Kit.Icon(slot, "addIcon", "plus", 84).At(0, 3);
        Kit.Icon(slot, "gunIcon", "chip", 160).At(0, 3);
        return slot;
    }

    // ---- stepping up ----

    [Template("Prefabs/UI/ConfirmStepUpUI")]
    static Node StepUp()
    {
        var window = Kit.Window<ConfirmStepUpUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 920, 1290, tip: 6211, close: "m_Btn1");
        Kit.Image(frame, "m_Stand", "UI/bg/quality_1", 500, 400).Top(90);
        Kit.Icon(frame, "m_toGun", "UI/Icon/Weapon/weapon_ak47", 370).Top(80);
        Kit.Text(frame, "m_GunName", 780, 64, 46).Top(468);
        Lines(frame).Top(556);
        Kit.Text(frame, "m_costTip", 800, 50, 32, Kit.Pale, tip: 6214).Top(912);
        var costs = Kit.Well(frame, "costs", 820, 110).Top(972);
        Arsenal.Costs(costs, 780, 72).At(0, 2);
        Kit.Button(frame, "m_Btn2", Look.Purple, 460, 140, tip: 4230, size: 48).Bottom(50);
        return window;
    }

    /// <summary>
    /// Builds the three rows that compare old and new values, for both StepUp and Success. Names
    /// count from 1 while captions counts from 0, so row m_Up1 takes caption 6212.
    /// </summary>
    static Node Lines(Node parent)
    {
        var lines = Kit.Node(parent, "m_Lines", 820, 330);
        lines.Add<StepLines>();
        int[] captions = [6212, 6213, 6204];
        for (int i = 0; i < 3; i++)
        {
            // Rows of 100 at steps of 114 start at 0, 114 and 228 and end at 328, just within the
            // node's height of 330.
            var line = Kit.Well(lines, $"m_Up{i + 1}", 820, 100).Top(i * 114);
            Kit.Text(line, $"m_title{i + 1}", 290, 60, 34, Kit.Pale, TextAlign.Left, tip: captions[i]).Left(28, 2);
            Kit.Text(line, $"m_old{i + 1}", 190, 60, 40).At(30, 2);
            Kit.Icon(line, "arrow", "arrow", 46).At(158, 2);
            Kit.Text(line, $"m_new{i + 1}", 200, 60, 42).Right(16, 2);
        }
        return lines;
    }

    [Template("Prefabs/UI/WeaponGunStepUpSuccessUI")]
    static Node Success()
    {
        var window = Kit.Window<WeaponGunStepUpSuccessUI>();
        Kit.Veil(window, alpha: .8f);
        var all = Kit.Node(window, "m_AllNode", 1000, 1300).At(0, 40);
        all.Add<Opening>();
        Kit.Rays(all, "rays", 900).Top(40);
        Kit.Text(all, "m_titletxt", 940, 90, 62, Kit.Gold, tip: 6215).Top(0);
        Kit.Image(all, "m_bgBottom", "UI/bg/quality_1", 640, 540).Top(190);
        Kit.Node(all, "m_EffectPos", 10, 10).Top(420);
        Kit.Icon(all, "m_MatIcon", "UI/Icon/Weapon/weapon_ak47", 500).Top(180);
        Kit.Text(all, "m_MatName", 800, 70, 50).Top(700);
        Lines(all).Top(790);
        Kit.Button(all, "m_CloseBtn", Look.Green, 420, 140, tip: 6009).Bottom(10);
        return window;
    }

    [Template("Prefabs/UI/WeaponGunQulityListUI")]
    static Node Qualities()
    {
        var window = Kit.Window<WeaponGunQulityListUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 900, 1310, tip: 6216, close: "m_Btn1");
        // Has room for six cells: 6 * 180 plus five gaps of 12 make 1140 of the 1160 units.
        var list = Kit.Column(frame, "list", 820, 1160, 12).Top(98);
        var cell = Kit.Cell<WeaponGunQulityListUI_item>(list, "m_item", 820, 180, "UI/Icon/Skill/skill_1bg0");
        Kit.Icon(cell, "icon", "UI/Icon/Weapon/weapon_ak47", 190).Left(20, 4);
        Kit.Text(cell, "title", 420, 64, 46, align: TextAlign.Left).Left(236, 42);
        Kit.Text(cell, "level", 300, 48, 32, Kit.Cream, TextAlign.Left).Left(236, -38);
        Kit.Text(cell, "attack", 250, 48, 32, Kit.Cream, TextAlign.Right).Right(26, -38);
        Kit.Icon(cell, "here", "check", 70).Right(26, 38);
        return window;
    }

    // ---- skills ----

    [Template("Prefabs/UI/WpnNormalSkillBubble")]
    static Node Skill() => Bubble<WpnNormalSkillBubble>(4, 92);
    [Template("Prefabs/UI/WpnSuperSkillBubble")]
    static Node SuperSkill() => Bubble<WpnSuperSkillBubble>(1, 150);

    /// <summary>
    /// Shared by both skill bubbles. The box grows with its text: 4 lines of 92 make it 468 high, 1
    /// line of 150 makes it 250.
    /// </summary>
    static Node Bubble<T>(int lines, float high) where T : Component, new()
    {
        var window = Kit.Window<T>();
        var box = Pointed(window, 760, 100 + lines * high);
        // The first line starts below the title, and each is 6 shorter than its step to keep a
        // gap. In both bubbles 26 units stay free under the last line.
        for (int i = 0; i < lines; i++) Kit.Text(box, $"m_desc{i + 1}", 690, high - 6, 32, align: TextAlign.Left, wraps: true).Top(80 + i * high);
        return window;
    }

    // The box hangs above its point, and its arrow reaches down to it.
    static Node Pointed(Node window, float width, float high)
    {
        var point = Kit.Node(window, "m_Point", 10, 10);
        var box = Kit.Image(point, "m_Content", "Kit/Plate/Dark", width, high).Pivot(.5f, 0);
        // Half the height is part of the offset, so the lower edge stays at 92 however tall the
        // box is, and the arrow, which reaches from 60 to 100, overlaps it by 8.
        box.At(0, 92 + high / 2);
        Kit.Image(point, "m_Arrow", "Arsenal/Arrow", 56, 40).At(0, 80);
        Kit.Text(box, "m_title", width - 70, 56, 40, Kit.Gold, TextAlign.Left).Top(20);
        return box;
    }

    /// <summary>
    /// The flat side of the arrow lies at y = -12, outside the picture, so it is cut off and draws
    /// no line where the arrow meets the box. The lighter second shape leaves the first one visible
    /// as an edge.
    /// </summary>
    [Sprite("Arsenal/Arrow", 56, 40)]
    static void Arrow(Brush b) => b.Ink(0x191d29).Shape(6, 0, -12, 56, -12, 28, 39).Ink(0x1e2433).Shape(4, 8, -14, 48, -14, 28, 31);

    // ---- guns built into guns ----

    [Template("Prefabs/UI/WeaponAddGunList")]
    static Node Choice()
    {
        var window = Kit.Window<WeaponAddGunList>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 980, 1400, tip: 6220, close: "m_CloseBtn");
        var list = Kit.Scroll(frame, "view", 920, 1250, gap: 14);
        // Scroll returns the content node; its parent is the view, and that is what has to be
        // placed below the title.
        list.Parent!.Top(96);
        var cell = Kit.Cell<WeaponAddGunList_MatItemUI>(list, "m_MatItemUI", 890, 260);
        var button = Kit.Bare(cell, "m_MatItemBtn", "Kit/Plate/Slate", 890, 260).Fill();
        Kit.Icon(button, "m_MatIcon", "UI/Icon/Weapon/weapon_ak47", 210).Left(20, 14);
        Kit.Text(button, "m_MatName", 400, 56, 40, align: TextAlign.Left).TopLeft(250, 22);
        Kit.Text(button, "m_AtkAdd_tip", 210, 50, 32, Kit.Lime, TextAlign.Right).TopRight(26, 26);
        Kit.Text(button, "m_SkillTitle", 600, 46, 34, Kit.Gold, TextAlign.Left).TopLeft(250, 80);
        Kit.Text(button, "m_SkillDes", 610, 110, 31, Kit.Pale, TextAlign.Left, wraps: true).TopLeft(250, 130);
        Kit.Icon(button, "m_Equip", "check", 62).BottomLeft(20, 24);
        Kit.Icon(button, "m_HasUse", "chip", 62).BottomLeft(90, 24);
        return window;
    }

    [Template("Prefabs/UI/WeaponConfirmAddGunUI")]
    static Node Swap()
    {
        var window = Kit.Window<WeaponConfirmAddGunUI>();
        Kit.Veil(window);
        var frame = Kit.Frame(window, 880, 660, tip: 6220, close: "m_Close");
        Kit.Text(frame, "m_confirmtxt", 760, 240, 42, tip: 6221, wraps: true).Top(120);
        Kit.Button(frame, "m_DelayBtn", Look.Slate, 350, 140, tip: 6007).BottomLeft(56, 60);
        Kit.Button(frame, "m_Confirm", Look.Green, 350, 140, tip: 6207).BottomRight(56, 60);
        return window;
    }

    [Template("Prefabs/UI/WpnAddGunBubble")]
    static Node BuiltIn()
    {
        var window = Kit.Window<WpnAddGunBubble>();
        // In the 370 units of the box, the texts end at 190 + 46 = 236 and the button starts at
        // 370 - 22 - 100 = 248.
        var box = Pointed(window, 760, 370);
        Kit.Text(box, "m_desc1", 690, 100, 33, align: TextAlign.Left, wraps: true).Top(84);
        Kit.Text(box, "m_desc2", 690, 46, 33, Kit.Lime, TextAlign.Left).Top(190);
        Kit.Button(box, "m_UnEquipBtn", Look.Red, 320, 100, tip: 6222).Bottom(22);
        return window;
    }
}
