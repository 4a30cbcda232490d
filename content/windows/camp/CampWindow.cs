namespace Vornic.Content;

/// <summary>The camp is closed: nothing of it is ever seen.</summary>
static class CampWindow
{
    [Template("Prefabs/UI/CampsiteUI")]
    static Node Build() => Kit.Canvas(Kit.Window<CampsiteUI>(), null);
}
