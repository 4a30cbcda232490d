/*
 * Lays out a small popup with the question and two buttons, cancel on the left and equip on the
 * right; they take 350 + 350 + 2 * 56 = 812 of the 880 width.
 */
namespace Vornic.Content;

/// <summary>The window that asks before an inlaid gun is moved to another gun.</summary>
static class InlaySwapWindow
{
    const int QuestionTip = 6221;

    [Template("Prefabs/UI/WeaponConfirmAddGunUI")]
    static Node Build()
    {
        var window = Kit.Popup<WeaponConfirmAddGunUI>(out var frame, 880, 660, CommonTips.BuiltInGuns, close: "m_Close");
        Kit.Text(frame, "m_confirmtxt", 760, 240, 42, tip: QuestionTip, wraps: true).PinTop(120);
        Kit.Button(frame, "m_DelayBtn", Look.Slate, 350, 140, tip: CommonTips.Cancel).PinBottomLeft(56, 60);
        Kit.Button(frame, "m_Confirm", Look.Green, 350, 140, tip: CommonTips.Equip).PinBottomRight(56, 60);
        return window;
    }
}
