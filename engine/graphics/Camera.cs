namespace Vornic.Engine;

/// <summary>A camera. It looks along its node's z axis. Without rotation, it looks from the sky (negative z) down to the ground.</summary>
public sealed class Camera : Component
{
    internal static readonly List<Camera> EnabledCameras = [];

    static Camera() => Host.Ended += EnabledCameras.Clear;

    /// <summary>The enabled camera with <see cref="IsMain"/>; if there are several, the one that was enabled last.</summary>
    public static Camera? Main
    {
        get
        {
            for (int i = EnabledCameras.Count - 1; i >= 0; i--)
                if (EnabledCameras[i].IsMain && EnabledCameras[i].IsEnabledInScene)
                    return EnabledCameras[i];
            return null;
        }
    }
    public bool IsMain { get; set; }

    /// <summary>Cameras draw in ascending order, each over what the cameras before it have drawn. Orthographic cameras other than the main one draw last, over the UI.</summary>
    public int Order { get; set; }

    /// <summary>The layers that the camera draws: bit n stands for layer n.</summary>
    public int LayerMask { get; set; } = -1;
    public bool IsOrthographic { get; set; }

    /// <summary>For an orthographic camera: half the height of its view, in units.</summary>
    public float OrthographicHalfHeight { get; set; } = 5;

    /// <summary>For a perspective camera: the vertical field of view in degrees.</summary>
    public float FieldOfView { get; set; } = 45;

    /// <summary>If the view is narrower than this ratio of width to height, a perspective camera shows more above and below instead of less at the sides.</summary>
    public float MinAspectRatio { get; set; }

    // Half the height of the view at a distance of 1.
    float PerspectiveHalfHeight => MathF.Tan(FieldOfView * MathF.PI / 360) * MathF.Max(1, MinAspectRatio / AspectRatio);

    /// <summary>The distance of the near clipping plane: nothing nearer is drawn.</summary>
    public float Near { get; set; } = .3f;

    /// <summary>The distance of the far clipping plane: nothing farther is drawn.</summary>
    public float Far { get; set; } = 150;

    /// <summary>The part of the screen that the camera draws to, in fractions: x and y of the lower left corner, width, height.</summary>
    public Vector4 Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>The models on this node and below it can be seen through walls and whatever else is in front of them.</summary>
    [NotCopied]
    public Node? NodeShownThroughWalls { get; set; }

    /// <summary>Width divided by height of the camera's viewport.</summary>
    public float AspectRatio => Screen.Width * Viewport.Z / MathF.Max(1, Screen.Height * Viewport.W);

    /// <summary>The transform from world to view space: x right, y up, z away from the camera.</summary>
    internal Matrix4x4 ViewMatrix
    {
        get
        {
            var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Node.Rotation));
            return Matrix4x4.CreateTranslation(-Node.Position) * turn;
        }
    }

    internal Matrix4x4 ProjectionMatrix =>
        IsOrthographic
            ? Matrix4x4.CreateOrthographicLeftHanded(OrthographicHalfHeight * 2 * AspectRatio, OrthographicHalfHeight * 2, Near, Far)
            : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(2 * MathF.Atan(PerspectiveHalfHeight), AspectRatio, Near, Far);

    /// <summary>Half the width and height of the camera's view: at a distance of 1, or for an orthographic camera at any distance.</summary>
    internal Vector2 HalfViewSize
    {
        get
        {
            float up = IsOrthographic ? OrthographicHalfHeight : PerspectiveHalfHeight;
            return new(up * AspectRatio, up);
        }
    }

    /// <summary>Converts a point in the world to pixels from the screen's lower left corner; z is how far in front of the camera it is.</summary>
    public Vector3 WorldToScreen(Vector3 world)
    {
        var seen = Vector3.Transform(world, ViewMatrix);
        var part = new Vector2(seen.X, seen.Y) / HalfViewSize;
        if (!IsOrthographic)
            part /= MathF.Abs(seen.Z) < 1e-5f ? 1e-5f : seen.Z;
        part = part * .5f + new Vector2(.5f);
        return new((Viewport.X + part.X * Viewport.Z) * Screen.Width, (Viewport.Y + part.Y * Viewport.W) * Screen.Height, seen.Z);
    }

    /// <summary>Converts pixels from the screen's lower left corner to a point in the world; z is how far in front of the camera that point is.</summary>
    public Vector3 ScreenToWorld(Vector3 screen)
    {
        var part = (new Vector2(screen.X / Screen.Width, screen.Y / Screen.Height) - new Vector2(Viewport.X, Viewport.Y)) / new Vector2(Viewport.Z, Viewport.W);
        var seen = (part * 2 - Vector2.One) * HalfViewSize * (IsOrthographic ? 1 : screen.Z);
        return Vector3.Transform(new(seen, screen.Z), Node.Rotation) + Node.Position;
    }

    /// <summary>Whether a point is on the screen, at least <paramref name="margin"/> from its edges, in fractions of the screen's width.</summary>
    public bool IsInView(Vector3 world, float margin = 0)
    {
        var (at, edge) = (WorldToScreen(world), margin * Screen.Width);
        return at.Z > 0 && at.X >= edge && at.Y >= edge && at.X <= Screen.Width - edge && at.Y <= Screen.Height - edge;
    }

    /// <summary>Converts pixels on the screen to the point that is seen there on a horizontal plane: on the ground, or at another <paramref name="z"/>.</summary>
    public Vector3 ScreenToPlane(Vector2 screen, float z = 0)
    {
        var (near, far) = (ScreenToWorld(new(screen, 1)), ScreenToWorld(new(screen, 2)));
        var along = far - near;
        if (MathF.Abs(along.Z) < 1e-6f)
            return near with { Z = z };
        return near + along * ((z - near.Z) / along.Z);
    }

    /// <summary>Whether a sphere is in view, at least in part.</summary>
    internal bool SeesSphere(Vector3 center, float radius, in Matrix4x4 fromWorld, Vector2 halfViewSize)
    {
        var seen = Vector3.Transform(center, fromWorld);
        if (seen.Z < Near - radius || seen.Z > Far + radius)
            return false;
        if (IsOrthographic)
            return MathF.Abs(seen.X) <= halfViewSize.X + radius && MathF.Abs(seen.Y) <= halfViewSize.Y + radius;
        return MathF.Abs(seen.X) <= halfViewSize.X * seen.Z + radius * MathF.Sqrt(1 + halfViewSize.X * halfViewSize.X)
            && MathF.Abs(seen.Y) <= halfViewSize.Y * seen.Z + radius * MathF.Sqrt(1 + halfViewSize.Y * halfViewSize.Y);
    }

    private protected override void BeforeEnable() => EnabledCameras.Add(this);

    private protected override void BeforeDisable() => EnabledCameras.Remove(this);
}
