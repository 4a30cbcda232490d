namespace Vornic.Content;

/// <summary>Windows that show nothing: they only take touches.</summary>
static class BlankWindows
{
    [Template("Prefabs/UI/EmptyPage")]
    static Node EmptyPage() => Kit.Window<EmptyPage>();

    [Template("Prefabs/UI/LoadingUI")]
    static Node LoadingUI() => Kit.Window<LoadingUI>();
}
