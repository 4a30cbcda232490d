namespace Vornic.Content;

/// <summary>The cameras of the fights. They are attached to the camera rig, which follows the hero.</summary>
static class Cameras
{
    /// <summary>The distance between the camera and the hero. The camera shows 5.5 units to either side of him, 10 below and 16 above.</summary>
    public const float Distance = 28.4f;

    // A narrow field of view from high up. Figures have almost the same size everywhere on the screen, and houses hide little.
    const float FieldOfView = 38,
        Pitch = 54,
        Ahead = .2f;

    /// <summary>The camera of stages on foot. It is turned slightly to the right of the y axis, and so is the joystick.</summary>
    [Template("Prefabs/MapData/Camera/MainCamera")]
    static Node Street()
    {
        var camera = Over(new(.5f, .866f, 0), Distance, Pitch, Ahead);
        camera.Get<Camera>()!.MinAspectRatio = 9 / 16f; // so that a narrower window still shows the full range of the guns
        return camera;
    }

    /// <summary>The camera of vehicle stages, lower and farther ahead: the car is near the bottom of the screen, and the player sees what comes towards him.</summary>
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
        node.Add<Darkness>(cover => (cover.Enabled, cover.Alpha) = (false, .9f)); // dark, but not completely black
        node.Add<DarkEffect>(dark => (dark.Enabled, dark._darkColor, dark._smoothLength) = (false, 0x04060e, 210));
        return node;
    }
}
