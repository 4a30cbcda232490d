namespace Vornic.Engine;

/// <summary>Looks at the scene along its node's z axis: from negative z toward positive z.</summary>
public sealed class Camera : Component
{
    internal static readonly List<Camera> Shown = [];

    /// <summary>The camera that shows the fight or the menu's figures.</summary>
    public static Camera? Main
    {
        get
        {
            for (int i = Shown.Count - 1; i >= 0; i--)
                if (Shown[i].IsMain && Shown[i].IsOn)
                    return Shown[i];
            return null;
        }
    }
    public bool IsMain { get; set; }

    /// <summary>Cameras draw in this order, each over the last.</summary>
    public int Order { get; set; }

    /// <summary>Bit n stands for layer n.</summary>
    public int LayerMask { get; set; } = -1;
    public bool IsOrthographic { get; set; }

    /// <summary>Half the height of the view of a flat camera, in units.</summary>
    public float HalfHeight { get; set; } = 5;

    /// <summary>Degrees from the bottom to the top of the view.</summary>
    public float FieldOfView { get; set; } = 45;

    /// <summary>A picture narrower than this, in width over height, shows more above and below, and no less to the sides.</summary>
    public float MinAspectRatio { get; set; }

    // Half the height of what is seen at a distance of 1.
    float HalfViewHeight => MathF.Tan(FieldOfView * MathF.PI / 360) * MathF.Max(1, MinAspectRatio / AspectRatio);

    /// <summary>What lies nearer or farther than this is not drawn.</summary>
    public float Near { get; set; } = .3f;
    public float Far { get; set; } = 150;

    /// <summary>The part of the window it draws to: x, y, width, height in fractions, y from the bottom.</summary>
    public Vector4 Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>The models at and below this node show through whatever covers them.</summary>
    [NotCopied]
    public Node? SeeThroughTarget { get; set; }

    /// <summary>Width over height of its picture.</summary>
    public float AspectRatio => Screen.Width * Viewport.Z / MathF.Max(1, Screen.Height * Viewport.W);

    /// <summary>From the world to the camera's own space: x right, y up, z away from it.</summary>
    internal Matrix4x4 ViewMatrix
    {
        get
        {
            var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Node.Rotation));
            return Matrix4x4.CreateTranslation(-Node.Position) * turn;
        }
    }

    internal Matrix4x4 Projection =>
        IsOrthographic
            ? Matrix4x4.CreateOrthographicLeftHanded(HalfHeight * 2 * AspectRatio, HalfHeight * 2, Near, Far)
            : Matrix4x4.CreatePerspectiveFieldOfViewLeftHanded(2 * MathF.Atan(HalfViewHeight), AspectRatio, Near, Far);

    /// <summary>Half the width and height of what is seen at a distance of 1, or at any distance by a flat camera.</summary>
    internal Vector2 HalfViewSize
    {
        get
        {
            float up = IsOrthographic ? HalfHeight : HalfViewHeight;
            return new(up * AspectRatio, up);
        }
    }

    /// <summary>Screen points are pixels from the lower left corner; z is the distance from the camera.</summary>
    public Vector3 ToScreen(Vector3 world)
    {
        var seen = Vector3.Transform(world, ViewMatrix);
        var part = new Vector2(seen.X, seen.Y) / HalfViewSize;
        if (!IsOrthographic)
            part /= MathF.Abs(seen.Z) < 1e-5f ? 1e-5f : seen.Z;
        part = part * .5f + new Vector2(.5f);
        return new((Viewport.X + part.X * Viewport.Z) * Screen.Width, (Viewport.Y + part.Y * Viewport.W) * Screen.Height, seen.Z);
    }

    public Vector3 ToWorld(Vector3 screen)
    {
        var part = (new Vector2(screen.X / Screen.Width, screen.Y / Screen.Height) - new Vector2(Viewport.X, Viewport.Y)) / new Vector2(Viewport.Z, Viewport.W);
        var seen = (part * 2 - Vector2.One) * HalfViewSize * (IsOrthographic ? 1 : screen.Z);
        return Vector3.Transform(new(seen, screen.Z), Node.Rotation) + Node.Position;
    }

    /// <summary>Whether a point lies in the picture, and so far from its edges, in parts of its width.</summary>
    public bool IsInView(Vector3 world, float margin = 0)
    {
        var (at, edge) = (ToScreen(world), margin * Screen.Width);
        return at.Z > 0 && at.X >= edge && at.Y >= edge && at.X <= Screen.Width - edge && at.Y <= Screen.Height - edge;
    }

    /// <summary>Where the ray through a screen point meets the plane z = height.</summary>
    public Vector3 ScreenToPlane(Vector2 screen, float z = 0)
    {
        var (near, far) = (ToWorld(new(screen, 1)), ToWorld(new(screen, 2)));
        var along = far - near;
        if (MathF.Abs(along.Z) < 1e-6f)
            return near with { Z = z };
        return near + along * ((z - near.Z) / along.Z);
    }

    /// <summary>Whether any of a ball is in view.</summary>
    internal bool SeesSphere(Vector3 center, float radius, in Matrix4x4 fromWorld, Vector2 reach)
    {
        var seen = Vector3.Transform(center, fromWorld);
        if (seen.Z < Near - radius || seen.Z > Far + radius)
            return false;
        if (IsOrthographic)
            return MathF.Abs(seen.X) <= reach.X + radius && MathF.Abs(seen.Y) <= reach.Y + radius;
        return MathF.Abs(seen.X) <= reach.X * seen.Z + radius * MathF.Sqrt(1 + reach.X * reach.X)
            && MathF.Abs(seen.Y) <= reach.Y * seen.Z + radius * MathF.Sqrt(1 + reach.Y * reach.Y);
    }

    private protected override void SwitchedOn() => Shown.Add(this);

    private protected override void SwitchedOff() => Shown.Remove(this);
}
