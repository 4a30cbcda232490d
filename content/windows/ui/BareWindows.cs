namespace Vornic.Content;

/// <summary>Ids of the window table that nothing leads to. Opened, each is a window with nothing in it but its touch mask.</summary>
static class BareWindows
{
    [Template("Prefabs/UI/LoadingDataUI")]
    static Node LoadingData() => Kit.Window<BaseUi>();

    [Template("Prefabs/UI/CharUI_Level")]
    static Node CharacterLevel() => WithCanvas();

    [Template("Prefabs/UI/CharUI_Skill")]
    static Node CharacterSkill() => WithCanvas();

    static Node WithCanvas()
    {
        var window = Kit.Window<BaseUi>();
        Kit.Canvas(window);
        return window;
    }
}
