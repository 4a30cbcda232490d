namespace Vornic.Content;

/// <summary>The cameras of the fights. They hang on the rig, which stands over the hero.</summary>
static class Cameras
{
    /// <summary>From the camera to the hero. With its lens it shows 5.5 units to either side of him, 10 below and 16 above.</summary>
    public const float Distance = 28.4f;

    // A long lens from high up: figures keep their size all over the picture, and houses hide little.
    const float FieldOfView = 38,
        Pitch = 54,
        Ahead = .2f;

    /// <summary>The street runs a little to the right of the plane's y axis, and the thumb's stick with it.</summary>
    [Template("Prefabs/MapData/Camera/MainCamera")]
    static Node Street()
    {
        var camera = Over(new(.5f, .866f, 0), Distance, Pitch, Ahead);
        camera.Get<Camera>()!.MinAspectRatio = 9 / 16f; // the guns' range fits the width of a tall window too
        return camera;
    }

    /// <summary>Lower and farther ahead: the car stands near the bottom, and one sees what is coming and what lines the road.</summary>
    [Template("Prefabs/MapData/Camera/CarCamera2")]
    static Node Road() => Over(Vector3.UnitY, distance: 33, pitch: 46, ahead: 7);

    static Node Over(Vector3 up, float distance, float pitch, float ahead)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(pitch));
        var eye = (up * cos + Vector3.UnitZ * sin) * -distance;
        var node = new Node { Position = eye, Rotation = Rotations.LookAlong(up * ahead - eye, up) };
        node.Add<Camera>(c =>
        {
            c.IsMain = true;
            c.LayerMask = Layers.Scene;
            c.FieldOfView = FieldOfView;
        });
        node.Add<ClearView>();
        node.Add<Darkness>(cover => (cover.Enabled, cover.Alpha) = (false, .9f)); // shapes can be guessed at in it
        node.Add<DarkEffect>(dark => (dark.Enabled, dark._darkColor, dark._smoothLength) = (false, 0x04060e, 210));
        return node;
    }
}
