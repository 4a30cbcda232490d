namespace Vornic.Content;

/// <summary>The survivors' shelter, which is also what stands behind the main menu.</summary>
static class Shelter
{
    [Template("Scenes/binansuo_03")]
    static Node Build()
    {
        var root = new Node("binansuo_03");
        new Node("Main Camera", root) { Position = new(0, -6, -8), Forward = new(0, 6, 7) }.Add<Camera>(c => { c.IsMain = true; c.LayerMask = Layers.Scene; });
        new Node("music", root).Add<SceneMusic>();
        return root;
    }
}
