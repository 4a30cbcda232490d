using System.Reflection;

namespace Vornic.Engine;

/// <summary>Marks a static method that returns a <see cref="ClipSet"/>, and registers the set under this name.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ClipsAttribute(string name) : Attribute
{
    public string Name { get; } = name;
}

/// <summary>An animation clip: a pose for every moment, and changes to nodes.</summary>
sealed class Clip
{
    public required string Name;
    public required float Seconds;
    public required int Layer;
    public bool Loops;
    public Action<Pose, float>? Pose;
    public string NextClip = "",
        SpeedParameter = "";
    public readonly List<(string Path, Action<Node, float> Set)> Tracks = [];
    public int FirstPoseRow,
        PoseRowCount;
    public bool IsBaked;

    /// <summary>Converts the progress of a clip to a point in it, from 0 to 1: a loop starts again after its end, other clips stay there.</summary>
    public float WrappedProgress(float progress) => Loops ? progress - MathF.Floor(progress) : Math.Clamp(progress, 0, 1);

    public int PoseRow(float progress) =>
        FirstPoseRow + Math.Min((int)(WrappedProgress(progress) * (Loops ? PoseRowCount : PoseRowCount - 1) + (Loops ? 0 : .5f)), PoseRowCount - 1);
}

/// <summary>
/// A set of clips by name. They animate models with the same skeleton or, without a skeleton, only nodes. The first clip plays from the start.
/// Clips on layer 0 move the whole figure. While a clip on layer 1 plays, the legs follow that clip instead.
/// </summary>
[OutlivesHost]
public sealed class ClipSet
{
    readonly List<Clip> clips = [];
    Vector4[][]? poseRows;

    internal Rig? Rig { get; }
    internal string FirstClip { get; private set; } = "";

    public ClipSet(Rig? rig = null) => Rig = rig;

    /// <summary>Creates a set that starts with all clips of another one. A clip that is added later replaces the one with the same name and layer.</summary>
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
                Pose = c.Pose,
                NextClip = c.NextClip,
                SpeedParameter = c.SpeedParameter,
            };
            copy.Tracks.AddRange(c.Tracks);
            clips.Add(copy);
        }
    }

    /// <summary>Adds a clip. Its pose function is called with the progress from 0 to 1.</summary>
    /// <param name="then">The clip that plays after this one; without it the last pose stays.</param>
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
                Pose = pose,
                NextClip = then,
                SpeedParameter = speedBy,
            }
        );
        if (clips.Count == 1 && FirstClip == "")
            FirstClip = name;
        return this;
    }

    /// <summary>Lets the clip that was added last also change a node: <paramref name="set"/> is called every frame with the node and the clip's progress. The path starts below the animator; "" is the animator's own node.</summary>
    public ClipSet Track(string path, Action<Node, float> set)
    {
        clips[^1].Tracks.Add((path, set));
        return this;
    }

    internal Clip? Find(string name, int layer)
    {
        foreach (var c in clips)
            if ((layer < 0 || c.Layer == layer) && c.Name == name)
                return c;
        return null;
    }

    internal Clip? FindInFirstLayer(string name) => Find(name, 0) ?? Find(name, 1) ?? Find(name, -1);

    // ---- poses baked into rows of matrices ----

    // A clip is baked when it is first played, so that unused clips take no memory.
    Vector4[][] PoseRows => poseRows ??= AssignPoseRows();

    Vector4[][] AssignPoseRows()
    {
        int next = 1; // row 0 is the rest pose
        foreach (var c in clips)
        {
            c.FirstPoseRow = next;
            c.PoseRowCount = Math.Max(2, (int)(c.Seconds * (c.Seconds > 3 ? 30 : 60)));
            next += c.PoseRowCount;
        }
        var all = new Vector4[next][];
        all[0] = new Pose(Rig!).ToRow();
        return all;
    }

    internal void Bake(Clip c)
    {
        if (c.IsBaked)
            return;
        c.IsBaked = true;
        var (all, pose) = (PoseRows, new Pose(Rig!));
        for (int i = 0; i < c.PoseRowCount; i++)
        {
            pose.Reset();
            c.Pose?.Invoke(pose, i / (float)(c.Loops ? c.PoseRowCount : c.PoseRowCount - 1));
            all[c.FirstPoseRow + i] = pose.ToRow();
        }
    }

    internal ReadOnlySpan<Vector4> BoneColumns(int row, int bone) => PoseRows[row].AsSpan(bone * 3, 3);

    internal Matrix4x4 BoneMatrix(int row, int bone)
    {
        var r = BoneColumns(row, bone);
        return new(r[0].X, r[1].X, r[2].X, 0, r[0].Y, r[1].Y, r[2].Y, 0, r[0].Z, r[1].Z, r[2].Z, 0, r[0].W, r[1].W, r[2].W, 1);
    }

    // ---- all clip sets by name ----

    static readonly Dictionary<string, Func<ClipSet>> makers = new(StringComparer.OrdinalIgnoreCase);
    static readonly Dictionary<string, ClipSet> made = new(StringComparer.OrdinalIgnoreCase);
    static readonly NameRegistry registered = new("set of clips");

    public static void Register(string name, Func<ClipSet> make)
    {
        registered.Add(name, make.Method);
        makers[name] = make;
    }

    public static void RegisterAll(Assembly assembly)
    {
        foreach (var (method, mark) in AttributedMethods.Find<ClipsAttribute>(assembly))
            Register(mark.Name, method.CreateDelegate<Func<ClipSet>>());
    }

    /// <summary>Frees the memory of all clip sets. Existing animators keep the set that they play from, and new animators get a new one.</summary>
    internal static void UnloadAll() => made.Clear();

    public static ClipSet? Find(string name)
    {
        if (made.TryGetValue(name, out var set))
            return set;
        return makers.TryGetValue(name, out var make) ? made[name] = make() : null;
    }

    public IEnumerable<string> Names => clips.Select(c => c.Name).Distinct();
}
