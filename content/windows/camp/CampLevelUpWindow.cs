namespace Vornic.Content;

/// <summary>The window that announces a new level of the camp.</summary>
static class CampLevelUpWindow
{
    const int TitleTip = 20021;

    [Template("Prefabs/UI/CampToUpgrade")]
    static Node Build()
    {
        var window = CampParts.Prize<CampToUpgrade>(out var all, TitleTip, sound: null); // the camp's page is already playing a fanfare
        Kit.Icon(all, "m_MatIcon", "UI/Icon/Camp/campsite1", 640).PinTop(160).Add<PopInAndPulse>();
        Kit.Text(all, "m_MatName", 900, 110, 84).PinTop(860);
        return window;
    }
}
