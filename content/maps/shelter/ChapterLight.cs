using Vornic.DataMgr;

namespace Vornic.Content;

/// <summary>Past the first chapter the street stands in the light of the hour that the sky behind it shows.</summary>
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
