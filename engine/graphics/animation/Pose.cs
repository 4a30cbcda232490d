namespace Vornic.Engine;

/// <summary>
/// The pose of a figure at one moment. Bones are rotated in radians: about x upward bones bend forward and hanging ones swing back,
/// about y they turn, about z they tilt. For bones with a side ("ArmL", "LegR") the same values mirror: y moves forward and inward, z outward.
/// </summary>
public sealed class Pose
{
    readonly Rig rig;
    readonly Vector3[] boneAngles,
        boneScales;

    /// <summary>The distance by which the whole figure is moved.</summary>
    public Vector3 Shift;

    internal Pose(Rig rig)
    {
        this.rig = rig;
        boneAngles = new Vector3[rig.Count];
        boneScales = new Vector3[rig.Count];
        Reset();
    }

    internal void Reset()
    {
        Shift = default;
        Array.Clear(boneAngles);
        Array.Fill(boneScales, Vector3.One);
    }

    public Vector3 this[string bone]
    {
        get => boneAngles[rig.Index(bone)];
        set => boneAngles[rig.Index(bone)] = value;
    }

    /// <summary>Scales a bone and all bones below it.</summary>
    public void ScaleBone(string bone, Vector3 size) => boneScales[rig.Index(bone)] = size;

    // Writes three columns for each bone: the matrix that brings it from the rest pose to the current pose.
    internal Vector4[] ToRow()
    {
        var row = new Vector4[rig.Count * 3];
        Span<Matrix4x4> world = stackalloc Matrix4x4[rig.Count];
        world[0] = Matrix4x4.CreateTranslation(Shift);
        for (int b = 1; b < rig.Count; b++)
        {
            var (r, joint) = (boneAngles[b], rig.Joint(b));
            var (yaw, roll) = rig.Name(b)[^1] switch
            {
                'R' => (-r.Y, r.Z),
                'L' => (r.Y, -r.Z),
                _ => (r.Y, r.Z),
            };
            world[b] =
                Matrix4x4.CreateTranslation(-joint)
                * Matrix4x4.CreateScale(boneScales[b])
                * Matrix4x4.CreateFromYawPitchRoll(yaw, r.X, roll)
                * Matrix4x4.CreateTranslation(joint)
                * world[rig.Parent(b)];
        }
        for (int b = 0; b < rig.Count; b++)
        for (int k = 0; k < 3; k++)
            row[b * 3 + k] = new(world[b][0, k], world[b][1, k], world[b][2, k], world[b][3, k]);
        return row;
    }
}
