namespace Vornic.Engine;

/// <summary>
/// The pose of a figure at one moment: how far each bone is rotated, in radians. Around x, upright bones bend forward and hanging ones swing back;
/// around y they turn, and around z they tilt. Left and right bones ("ArmL", "ArmR") mirror each other: the same y moves both arms forward,
/// and the same z raises both arms or spreads both legs.
/// </summary>
public sealed class Pose
{
    readonly Rig rig;
    readonly Vector3[] boneAngles,
        boneScales;

    /// <summary>How far the whole figure is moved, in units.</summary>
    public Vector3 BodyOffset;

    internal Pose(Rig rig)
    {
        this.rig = rig;
        boneAngles = new Vector3[rig.BoneCount];
        boneScales = new Vector3[rig.BoneCount];
        Reset();
    }

    internal void Reset()
    {
        BodyOffset = default;
        Array.Clear(boneAngles);
        Array.Fill(boneScales, Vector3.One);
    }

    /// <summary>The rotation of a bone around its axes, in radians.</summary>
    public Vector3 this[string bone]
    {
        get => boneAngles[rig.BoneIndex(bone)];
        set => boneAngles[rig.BoneIndex(bone)] = value;
    }

    /// <summary>Scales a bone and all bones below it.</summary>
    public void ScaleBone(string bone, Vector3 size) => boneScales[rig.BoneIndex(bone)] = size;

    // Converts the pose to matrices, with three columns for each bone. They move the bones from the rest pose to this pose.
    internal Vector4[] ToBoneMatrices()
    {
        var row = new Vector4[rig.BoneCount * 3];
        Span<Matrix4x4> world = stackalloc Matrix4x4[rig.BoneCount];
        world[0] = Matrix4x4.CreateTranslation(BodyOffset);
        for (int b = 1; b < rig.BoneCount; b++)
        {
            var (r, joint) = (boneAngles[b], rig.Joint(b));
            var (yaw, roll) = rig.BoneName(b)[^1] switch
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
        for (int b = 0; b < rig.BoneCount; b++)
        for (int k = 0; k < 3; k++)
            row[b * 3 + k] = new(world[b][0, k], world[b][1, k], world[b][2, k], world[b][3, k]);
        return row;
    }
}
