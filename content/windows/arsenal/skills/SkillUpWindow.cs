/*
 * Builds the celebration window for a skill and supplies the sample data for it. Build lets
 * Triumph create the window and its content node, then adds the picture, the texts and a plate
 * with two mirrored columns. SteppedUp changes the skill's state first and then returns its data.
 */
using Vornic.Data;
using Vornic.DataMgr;
using static Vornic.Content.PopupParts;

namespace Vornic.Content;

/// <summary>The window after a skill was learned or has reached a new step.</summary>
static class SkillUpWindow
{
    [Template("Prefabs/UI/SkillUp_UI")]
    static Node Build()
    {
        var window = Triumph<SkillUp_UI>(out var all, title: 0, close: "m_CloseBtn", sound: "unlock");
        // The content starts hidden, and nothing in this method shows it again.
        all.Hide();
        Kit.Image(all, "m_bottomIcon", "UI/bg/quality_0", 700, 560).PinTop(300);
        Kit.Node(all, "m_effectPos", 10, 10).PinTop(470);
        var field = Kit.Image(all, "m_IconBg", "UI/Icon/Skill/positive/skill_bg0", 380, 390).PinTop(280);
        Kit.Icon(field, "m_Icon", "star", 290).PinCenter(0, 6);
        field.Add<Hopping>(hop => (hop.Fall, hop.Float) = (160, 10));
        Kit.Text(all, "m_tip", 900, 76, 54).PinTop(104);

        Kit.Text(all, "m_About", 900, 76, 56, Kit.Cream).PinTop(790);
        var change = Kit.Plate(all, "change", Look.Dark, 900, 250).PinTop(880);
        Side("m_PreBg", "m_preName", "m_preNum", -240);
        Kit.Icon(change, "arrow", "arrow", 84).PinCenter(0, 4);
        Side("m_CurBg", "m_curName", "m_curNum", 240);
        return window;

        // Adds one column of the comparison at x from the plate's centre. At 240 the 360 wide name
        // spans 60 to 420, which clears the 84 wide arrow and stays inside the plate's half width
        // of 450.
        void Side(string mark, string name, string number, float x)
        {
            Kit.Icon(change, mark, "UI/Icon/Quality/1111", 64).PinTop(18, x);
            Kit.Text(change, name, 360, 54, 40).PinTop(82, x);
            Kit.Text(change, number, 340, 84, 68).PinTop(136, x);
        }
    }

    [Sample(Wndid.SkillUpUI)]
    static SkillItem SteppedUp()
    {
        SystemMgr.Current.m_SkillMgr.SetSkillLevel(GameConstVal.SExHitTime, 10);
        SystemMgr.Current.m_SkillMgr.SetSkillStep(GameConstVal.SExHitTime, 2);
        return TemplateHelper.SkillData.Get(GameConstVal.SExHitTime)!;
    }
}
