using System.Reflection;

namespace Vornic.Engine;

/// <summary>Marks a static method that returns a <see cref="ClipSet"/>, and registers the set under this name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ClipSetAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

/// <summary>An animation clip: poses of a skeleton over time, and changes to nodes.</summary>
sealed class Clip
{
    public required string Name;
    public required float Seconds;
    public required int Layer;
    public bool Loops;
    public Action<Pose, float>? SetPose;
    public string NextClip = "",
        SpeedParameter = "";
    public readonly List<(string Path, Action<Node, float> Set)> Tracks = [];
    public int FirstPoseRow,
        PoseRowCount;
    public bool IsBaked;

    /// <summary>Converts the progress of a clip to a point in it, from 0 to 1: a loop starts again after its end, other clips stay there.</summary>
    public float WrappedProgress(float progress) => Loops ? progress - MathF.Floor(progress) : Math.Clamp(progress, 0, 1);

    /// <summary>The row of the pose at this progress in the clip set's table of baked poses.</summary>
    public int PoseRowAt(float progress) =>
        FirstPoseRow + Math.Min((int)(WrappedProgress(progress) * (Loops ? PoseRowCount : PoseRowCount - 1) + (Loops ? 0 : .5f)), PoseRowCount - 1);
}

/// <summary>
/// Animation clips by name, for models with the same skeleton or, without a skeleton, only for nodes. An animator starts with the first clip.
/// Clips on layer 0 move the whole figure. While a clip on layer 1 plays, the legs follow that clip instead.
/// </summary>
[OutlivesHost]
public sealed class ClipSet
{
    readonly List<Clip> clips = [];
    Vector4[][]? poseTable;

    internal Rig? Rig { get; }
    internal string FirstClip { get; private set; } = "";

    public ClipSet(Rig? rig = null) => Rig = rig;

    /// <summary>Creates a set with copies of all clips of another one. A clip that is added to it replaces the one with the same name and layer.</summary>
    public ClipSet(ClipSet from, Rig? rig = null)
    {
        Rig = rig ?? from.Rig;
        FirstClip = from.FirstClip;
        foreach (var c in from.clips)
        {
            var copy = new Clip
            {
                Name = c.Name,
                Seconds = c.Seconds,
                Layer = c.Layer,
                Loops = c.Loops,
                SetPose = c.SetPose,
                NextClip = c.NextClip,
                SpeedParameter = c.SpeedParameter,
            };
            copy.Tracks.AddRange(c.Tracks);
            clips.Add(copy);
        }
    }

    /// <summary>Adds a clip.</summary>
    /// <param name="pose">Sets the pose for a progress from 0 to 1. All poses are computed once, when the clip is first played.</param>
    /// <param name="then">The clip that plays after this one. Without it the last pose stays, unless the clip loops.</param>
    /// <param name="speedBy">The animator's parameter that multiplies the clip's speed.</param>
    public ClipSet Add(string name, float seconds, Action<Pose, float>? pose = null, bool loops = false, int layer = 0, string then = "", string speedBy = "")
    {
        clips.RemoveAll(c => c.Name == name && c.Layer == layer);
        clips.Add(
            new()
            {
                Name = name,
                Seconds = seconds,
                Layer = layer,
                Loops = loops,
                SetPose = pose,
                NextClip = then,
                SpeedParameter = speedBy,
            }
        );
        if (clips.Count == 1 && FirstClip == "")
            FirstClip = name;
        return this;
    }

    /// <summary>Lets the clip that was added last also change a node: <paramref name="set"/> is called every frame with the node and the clip's progress. The path leads from the animator's node to that node; "" is the animator's own.</summary>
    public ClipSet AddTrack(string path, Action<Node, float> set)
    {
        clips[^1].Tracks.Add((path, set));
        return this;
    }

    /// <summary>The clip with this name on a layer, or with layer −1 on any.</summary>
    internal Clip? FindClip(string name, int layer)
    {
        foreach (var c in clips)
            if ((layer < 0 || c.Layer == layer) && c.Name == name)
                return c;
        return null;
    }

    internal Clip? FindClipOnLowestLayer(string name) => FindClip(name, 0) ?? FindClip(name, 1) ?? FindClip(name, -1);

    public IEnumerable<string> ClipNames => clips.Select(c => c.Name).Distinct();

    // ---- poses baked into rows of matrices ----

    Vector4[][] PoseTable => poseTable ??= CreatePoseTable();

    // Creates the table of baked poses, with the rest pose in row 0, and gives each clip its rows.
    Vector4[][] CreatePoseTable()
    {
        int next = 1; // row 0 is the rest pose
        foreach (var c in clips)
        {
            c.FirstPoseRow = next;
            c.PoseRowCount = Math.Max(2, (int)(c.Seconds * (c.Seconds > 3 ? 30 : 60)));
            next += c.PoseRowCount;
        }
        var all = new Vector4[next][];
        all[0] = new Pose(Rig!).ToBoneMatrices();
        return all;
    }

    /// <summary>Computes the clip's poses, unless that has been done. Called when the clip is played, so that unused clips take no memory.</summary>
    internal void Bake(Clip c)
    {
        if (c.IsBaked)
            return;
        c.IsBaked = true;
        var (all, pose) = (PoseTable, new Pose(Rig!));
        for (int i = 0; i < c.PoseRowCount; i++)
        {
            pose.Reset();
            c.SetPose?.Invoke(pose, i / (float)(c.Loops ? c.PoseRowCount : c.PoseRowCount - 1));
            all[c.FirstPoseRow + i] = pose.ToBoneMatrices();
        }
    }

    /// <summary>The three columns of a bone's matrix in a baked pose.</summary>
    internal ReadOnlySpan<Vector4> BoneColumns(int row, int bone) => PoseTable[row].AsSpan(bone * 3, 3);

    internal Matrix4x4 BoneMatrix(int row, int bone)
    {
        var r = BoneColumns(row, bone);
        return new(r[0].X, r[1].X, r[2].X, 0, r[0].Y, r[1].Y, r[2].Y, 0, r[0].Z, r[1].Z, r[2].Z, 0, r[0].W, r[1].W, r[2].W, 1);
    }

    // ---- all clip sets by name ----

    static readonly Dictionary<string, Func<ClipSet>> factories = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, ClipSet> createdSets = new(StringComparer.OrdinalIgnoreCase);
    static readonly NameRegistry registeredNames = new("set of clips");

    public static void Register(string name, Func<ClipSet> make)
    {
        registeredNames.Add(name, make.Method);
        factories[name] = make;
    }

    public static void RegisterAll(Assembly assembly)
    {
        foreach (var (method, mark) in AttributedMethods.Find<ClipSetAttribute>(assembly))
            Register(mark.Name, method.CreateDelegate<Func<ClipSet>>());
    }

    /// <summary>Forgets all clip sets, which frees those that no animator uses. A set that is needed again is made anew.</summary>
    internal static void UnloadAll() => createdSets.Clear();

    /// <summary>The clip set with this name, or null if there is none. It is made when it is first needed.</summary>
    public static ClipSet? Find(string name)
    {
        if (createdSets.TryGetValue(name, out var set))
            return set;
        return factories.TryGetValue(name, out var make) ? createdSets[name] = make() : null;
    }
}
