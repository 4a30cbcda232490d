using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>After the first chapter, the menu's street gets the light of the time of day shown in the sky behind it.</summary>
public sealed class ChapterLight : Component
{
    protected override void OnStart()
    {
        string number = string.Concat((SystemMgr.Current?.m_PassMgr.GetPassItem()?.mainUIbg ?? "").Where(char.IsAsciiDigit));
        if (number is "" or "1")
            return;
        var vista = Vista.Of(number);
        var sun = Node.Get<Sun>()!;
        (sun.FogColor, sun.SkyColor) = (vista.Glow, (uint)Brush.Shade(vista.Sky, .3f) & 0xffffff);
    }
}
