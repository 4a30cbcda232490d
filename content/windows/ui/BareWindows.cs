namespace Vornic.Content;

/// <summary>Templates for ids in the window table that the game never opens. They are empty.</summary>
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
