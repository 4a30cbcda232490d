/*
 * Builds the popup that warns of an attack on the camp, and paints the picture at its top. Build
 * refers to the sprite by the name Camp/Horde, which the attribute on Horde declares with the same
 * size of 840 by 380.
 */
using static Vornic.Content.CampParts;

namespace Vornic.Content;

/// <summary>The window that announces an attack on the camp.</summary>
static class AttackWindow
{
    const int TitleTip = 20001,
        WarningTip = 20002,
        DefendTip = 20003,
        GiveUpTip = 20004;

    [Template("Prefabs/UI/ConfirmCampFightUI")]
    static Node Build()
    {
        var window = Kit.Popup<ConfirmCampFightUI>(out var frame, 940, 1080, TitleTip, "m_confirmtxt", "m_Close", "m_ShowNode");
        frame.Add<SoundAndShake>().Sound = "TrySounds/Wanning";
        Kit.Image(frame, "horde", "Camp/Horde", 840, 380).PinTop(100);
        Remark(frame, "Npc_oldwoman", WarningTip, 840, 310, "m_tip", "m_person1").PinTop(510);
        Kit.Button(frame, "m_GiveUpBtn", Look.Slate, 340, 140, tip: GiveUpTip).PinBottomLeft(50, 70);
        Kit.Button(frame, "m_Confirm", Look.Green, 470, 140, tip: DefendTip, icon: "shield").PinBottomRight(50, 70).Add<PressMePulse>();
        return window;
    }

    /// <summary>
    /// Paints from back to front: dusk sky, glow, far walkers, near walkers, fence. Swapping steps
    /// would put the far ones over the near ones.
    /// </summary>
    [Sprite("Camp/Horde", 840, 380)]
    static void Horde(Brush b)
    {
        b.Ink(Kit.Ink).Box(0, 0, 840, 380, 30);
        // The clip is inset by 5 on every side, which leaves the ink box visible as a border.
        b.Clipped(
            5,
            5,
            830,
            370,
            26,
            b =>
            {
                b.Gradient(0x3a1630, 0xe8642a, 0, 330).Box(0, 0, 840, 380); // dusk
                b.RadialGradient(Brush.Rgb(0xffd98a, .9f), Brush.Rgb(0xff9a40, 0), 420, 270, 330).Box(0, 0, 840, 380);
                // The yaw changes sign between left and right, and the progress differs so that
                // the runners are not in step.
                foreach (var (x, yaw, part) in (ReadOnlySpan<(float, float, float)>)[(70, 24, .1f), (300, 8, .7f), (545, -12, .4f), (775, -26, .9f)])
                    b.Model("walker", x, 215, 270, yaw, 4, clips: "walker", clip: "run", progress: part, tint: 0x6a4a5a); // the ones at the back
                foreach (
                    var (dead, x, yaw, part) in (ReadOnlySpan<(string, float, float, float)>)
                        [("walker_clerk", 175, 22, .3f), ("walker_granny", 665, -22, .6f), ("walker", 420, 6, 0)]
                )
                    b.Model(dead, x, 260, x == 420 ? 450 : 380, yaw, 4, clips: "walker", clip: "run", progress: part);
                // Fourteen boards stand 62 apart, from x 20 to 826. The last number makes their
                // lean look random but repeats every five: -6, 0, 6, -3, 3. Their feet reach y 405
                // and are cut off by the clip at 375.
                for (int i = 0; i < 14; i++)
                    b.Transformed(
                        20 + i * 62,
                        385,
                        1,
                        i * 7 % 5 * 3 - 6,
                        b => b.Outlined(4, b => b.Gradient(0x9a6436, 0x5a3418, -70, 0).Polygon(2, -25, 20, -25, -48, 0, -72, 25, -48, 25, 20))
                    ); // fence
            }
        );
    }
}
