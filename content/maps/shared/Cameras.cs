namespace Vornic.Content;

/// <summary>The cameras of the fights. They hang on the rig, which stands over the hero.</summary>
static class Cameras
{
    const float Height = 13.2f,
        Back = 11,
        Ahead = .4f,
        FieldOfView = 46;

    /// <summary>The street runs a little to the right of the plane's y axis, and the thumb's stick with it.</summary>
    [Template("Prefabs/MapData/Camera/MainCamera")]
    static Node Street() => Over(new(.5f, .866f, 0));

    [Template("Prefabs/MapData/Camera/CarCamera2")]
    static Node Road() => Over(Vector3.UnitY);

    static Node Over(Vector3 up)
    {
        var eye = up * -Back - Vector3.UnitZ * Height;
        var node = new Node { Position = eye, Rotation = Turn.Look(up * Ahead - eye, up) };
        node.Add<Camera>(c =>
        {
            c.IsMain = true;
            c.LayerMask = Layers.Scene;
            c.FieldOfView = FieldOfView;
        });
        node.Add<ClearView>();
        return node;
    }
}
