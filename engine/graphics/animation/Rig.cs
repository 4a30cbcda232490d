namespace Vornic.Engine;

/// <summary>A skeleton. In its rest pose the arms are spread; y is up, z forward and x to the figure's right.</summary>
public sealed class Rig
{
    // Parent is the index of the bone above, or −1. Joint is the point around which the bone turns, in the model's space.
    readonly record struct Bone(string Name, int Parent, Vector3 Joint, Quaternion AttachmentRotation, bool IsLeg);

    readonly List<Bone> bones = [];

    public Rig() => bones.Add(new("Root", -1, default, Quaternion.Identity, false));

    /// <summary>Adds a bone, which turns around its joint.</summary>
    /// <param name="attachmentDegrees">The rotation that nodes get when they are attached to the bone.</param>
    /// <param name="isLeg">Whether the bone follows the clips on layer 1, while one plays.</param>
    public Rig Add(string name, string parent, Vector3 joint, Vector3 attachmentDegrees = default, bool isLeg = false)
    {
        bones.Add(new(name, BoneIndex(parent), joint, Rotations.FromEuler(attachmentDegrees), isLeg));
        return this;
    }

    /// <summary>A copy of the skeleton, to which more bones can be added. The clips of each of the two also fit models with the other.</summary>
    public Rig Copy()
    {
        var more = new Rig();
        more.bones.Clear();
        more.bones.AddRange(bones);
        return more;
    }

    internal int BoneCount => bones.Count;

    internal bool HasBone(string name) => FindBoneIndex(name) >= 0;

    internal int BoneIndex(string name) => FindBoneIndex(name) is >= 0 and var i ? i : throw new ArgumentException($"The rig has no bone '{name}'.");

    int FindBoneIndex(string name)
    {
        for (int i = 0; i < bones.Count; i++)
            if (bones[i].Name == name)
                return i;
        return -1;
    }

    /// <summary>The bone's index as the vertices of a mesh store it, with the highest bit set for a leg.</summary>
    internal byte VertexBoneIndex(int bone) => (byte)(bone | (bones[bone].IsLeg ? 128 : 0));

    internal bool IsLeg(int bone) => bones[bone].IsLeg;

    /// <summary>The index of the bone above, or −1.</summary>
    internal int Parent(int bone) => bones[bone].Parent;

    /// <summary>The point around which the bone turns, in the model's space.</summary>
    internal Vector3 Joint(int bone) => bones[bone].Joint;

    internal Quaternion AttachmentRotation(int bone) => bones[bone].AttachmentRotation;

    internal string BoneName(int bone) => bones[bone].Name;

    /// <summary>Whether the clips of one skeleton fit models with the other. They do if the two are the same, except that one may have additional bones.</summary>
    internal bool IsCompatible(Rig other)
    {
        if (this == other)
            return true;
        for (int i = 0; i < Math.Min(BoneCount, other.BoneCount); i++)
            if (bones[i] != other.bones[i])
                return false;
        return true;
    }

    /// <summary>The skeleton of humans and of everything else that walks upright, 1.6 units tall. Held objects are attached to "HandR" and "HandL", with their z axis along the arm.</summary>
    public static readonly Rig TwoLegs = new Rig()
        .Add("Hips", "Root", new(0, .62f, 0))
        .Add("Chest", "Hips", new(0, .86f, 0))
        .Add("Head", "Chest", new(0, 1.16f, .02f))
        .Add("Jaw", "Head", new(0, 1.2f, .05f))
        .Add("ArmR", "Chest", new(.20f, 1.06f, 0))
        .Add("ForeR", "ArmR", new(.42f, 1.05f, 0))
        .Add("ArmL", "Chest", new(-.20f, 1.06f, 0))
        .Add("ForeL", "ArmL", new(-.42f, 1.05f, 0))
        .Add("LegR", "Hips", new(.10f, .58f, 0), isLeg: true)
        .Add("ShinR", "LegR", new(.11f, .32f, 0), isLeg: true)
        .Add("LegL", "Hips", new(-.10f, .58f, 0), isLeg: true)
        .Add("ShinL", "LegL", new(-.11f, .32f, 0), isLeg: true)
        .Add("HandR", "ForeR", new(.70f, 1.05f, 0), new(0, 90, 0))
        .Add("HandL", "ForeL", new(-.70f, 1.05f, 0), new(0, -90, 0));

    /// <summary>The skeleton of dogs and other creatures on four legs. Their back is .8 units above the ground.</summary>
    public static readonly Rig FourLegs = new Rig()
        .Add("Body", "Root", new(0, .55f, 0))
        .Add("Head", "Body", new(0, .75f, .42f))
        .Add("Jaw", "Head", new(0, .70f, .52f))
        .Add("Tail", "Body", new(0, .66f, -.45f))
        .Add("LegR", "Body", new(.16f, .50f, .30f), isLeg: true)
        .Add("LegL", "Body", new(-.16f, .50f, .30f), isLeg: true)
        .Add("HindR", "Body", new(.16f, .50f, -.32f), isLeg: true)
        .Add("HindL", "Body", new(-.16f, .50f, -.32f), isLeg: true);
}
