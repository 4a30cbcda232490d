namespace Vornic.Content;

/// <summary>Windows without any content, which only block touches.</summary>
static class BlankWindows
{
    [Template("Prefabs/UI/EmptyPage")]
    static Node EmptyPage() => Kit.Window<EmptyPage>();

    [Template("Prefabs/UI/LoadingUI")]
    static Node LoadingUI() => Kit.Window<LoadingUI>();
}
