namespace Vornic.Engine;

/// <summary>Plays animation clips on the models on its node and below it. A child node of the animator or of a model follows the bone whose name it has.</summary>
public sealed class Animator : Component
{
    const float CrossfadeSeconds = .12f;

    // The clip that plays on a layer, and the pose from which it is faded in.
    struct LayerState
    {
        public Clip? Clip;
        public float ClipProgress,
            FadeSecondsLeft;
        public int OldPoseRow;
        public bool JustStarted;
    }

    internal static readonly List<Animator> EnabledAnimators = [];

    static Animator() => Host.Ended += EnabledAnimators.Clear;

    readonly LayerState[] layers = new LayerState[2];
    Dictionary<string, float>? parameters;
    List<(Node Node, int Bone)>? attachments; // nodes that follow a bone
    ClipSet? clipSet;
    string clipSetName = "";
    bool hasPlayed, // a clip of the current set
        isSeen; // has been in a picture since it was enabled, so that there is a pose to fade from

    /// <summary>The name of the clip set that the animator plays from.</summary>
    public string ClipSetName
    {
        get => clipSetName;
        set
        {
            if (clipSetName == value)
                return;
            clipSetName = value;
            clipSet = null;
            attachments = null;
            hasPlayed = false;
            Array.Clear(layers);
            if (IsEnabledInScene)
                PlayFirstClip();
        }
    }

    /// <summary>How fast the clips play; 1 is their normal speed.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Degrees by which the legs are turned to the left, so that they step in the direction in which the figure moves.</summary>
    [NotCopied]
    public float LegYaw { get; set; }

    internal ClipSet? ClipSet => clipSet ??= ClipSet.Find(clipSetName);

    /// <summary>Plays a clip from a point between 0 (start) and 1 (end). With layer −1 it plays on the lowest layer that has it. An unknown name does nothing.</summary>
    public void Play(string clip, int layer = -1, float fromProgress = 0)
    {
        if ((layer < 0 ? ClipSet?.FindClipOnLowestLayer(clip) : ClipSet?.FindClip(clip, layer)) is not { } found)
            return;
        hasPlayed = true;
        ref var l = ref layers[found.Layer];
        // Until a fade has advanced, the picture still shows the old pose, and nothing of the clip that is now replaced.
        if (found.SetPose != null && l.Clip != null && isSeen && l.FadeSecondsLeft != CrossfadeSeconds)
            (l.OldPoseRow, l.FadeSecondsLeft) = (PoseRow(found.Layer), l.Clip == found ? 0 : CrossfadeSeconds);
        (l.Clip, l.ClipProgress, l.JustStarted) = (found, fromProgress, true);
    }

    public bool HasClip(string clip) => ClipSet?.FindClip(clip, -1) != null;

    /// <summary>The clip's length in seconds at speed 1; 0 for an unknown clip.</summary>
    public float GetClipSeconds(string clip) => ClipSet?.FindClipOnLowestLayer(clip)?.Seconds ?? 0;

    /// <summary>The name of the current clip, which may have ended; "" before the first.</summary>
    public string GetClipName(int layer = 0) => layers[layer].Clip?.Name ?? "";

    /// <summary>The progress of the current clip: 0 at its start, 1 at its end. It keeps growing after that, whether the clip repeats or not.</summary>
    public float GetProgress(int layer = 0) => layers[layer].ClipProgress;

    /// <summary>Sets a parameter that multiplies the speed of some clips, such as that of the legs. A parameter that isn't set is 1.</summary>
    public void SetParameter(string name, float value) => (parameters ??= [])[name] = value;

    public float GetParameter(string name) => parameters != null && parameters.TryGetValue(name, out float value) ? value : 1;

    // Plays the set's first clip, unless one of its clips has been played before.
    void PlayFirstClip()
    {
        if (!hasPlayed && ClipSet is { FirstClip: not "" } known)
        {
            hasPlayed = true;
            for (int i = 0; i < layers.Length; i++)
                if (known.FindClip(known.FirstClip, i) is { } first)
                    layers[i] = new() { Clip = first, JustStarted = true };
        }
        MoveAttachments();
    }

    private protected override void BeforeEnable()
    {
        EnabledAnimators.Add(this);
        isSeen = false;
        foreach (ref var l in layers.AsSpan())
            l.FadeSecondsLeft = 0;
        PlayFirstClip();
    }

    private protected override void BeforeDisable() => EnabledAnimators.Remove(this);

    internal void Advance(float delta)
    {
        isSeen = true;
        for (int i = 0; i < layers.Length; i++)
        {
            ref var l = ref layers[i];
            if (l.Clip is not { } clip)
                continue;
            l.FadeSecondsLeft = MathF.Max(0, l.FadeSecondsLeft - delta);
            if (l.JustStarted)
                l.JustStarted = false;
            else
            {
                l.ClipProgress += delta * Speed * (clip.SpeedParameter == "" ? 1 : GetParameter(clip.SpeedParameter)) / clip.Seconds;
                if (l.ClipProgress >= 1 && clip.NextClip != "" && ClipSet?.FindClip(clip.NextClip, i) != null)
                {
                    Play(clip.NextClip, i);
                    clip = layers[i].Clip!;
                }
            }
            if (clip.Tracks.Count == 0)
                continue;
            float moment = clip.WrappedProgress(layers[i].ClipProgress);
            foreach (var (path, track) in clip.Tracks)
                if ((path == "" ? Node : Node.Find(path)) is { } node)
                    track(node, moment);
        }
        MoveAttachments();
    }

    // ---- for rendering ----

    // The row of the layer's current pose in the clip set's table of baked poses.
    int PoseRow(int layer)
    {
        if (layers[layer].Clip is not { SetPose: not null } clip)
            return layer == 0 ? 0 : PoseRow(0);
        ClipSet!.Bake(clip);
        return clip.PoseRowAt(layers[layer].ClipProgress);
    }

    /// <summary>The poses to blend, as rows in the table of baked poses: the current poses of body and legs, the old ones that fade out, the weight of the old ones, and how far the legs' clip moves the body.</summary>
    (int Body, int Legs, int OldBody, int OldLegs, float OldWeight, Vector3 BodyOffset) PosesToBlend()
    {
        int body = PoseRow(0),
            legs = PoseRow(1);
        ref var a = ref layers[0];
        ref var b = ref layers[1];
        var bodyOffset = body == legs ? default : HipOffset(legs) - HipOffset(body);
        return (
            body,
            legs,
            a.FadeSecondsLeft > 0 ? a.OldPoseRow : body,
            b.FadeSecondsLeft > 0 ? b.OldPoseRow
            : b.Clip == null && a.FadeSecondsLeft > 0 ? a.OldPoseRow
            : legs,
            MathF.Max(a.FadeSecondsLeft, b.FadeSecondsLeft) / CrossfadeSeconds,
            bodyOffset
        );
    }

    /// <summary>Writes the current bone matrices of the animated model, three columns for each bone.</summary>
    internal void WriteBoneMatrices(Span<Vector4> into)
    {
        var (body, legs, oldBody, oldLegs, oldWeight, bodyOffset) = PosesToBlend();
        var (sin, cos) = MathF.SinCos(LegYaw * MathF.PI / 180);
        var rig = ClipSet!.Rig!;
        for (int bone = 0; bone < rig.BoneCount; bone++)
        {
            bool leg = rig.IsLeg(bone);
            var now = clipSet!.BoneColumns(leg ? legs : body, bone);
            var (x, y, z) = (now[0], now[1], now[2]);
            if (!leg)
            {
                x.W += bodyOffset.X;
                y.W += bodyOffset.Y;
                z.W += bodyOffset.Z;
            }
            if (oldWeight > 0)
            {
                var old = clipSet.BoneColumns(leg ? oldLegs : oldBody, bone);
                (x, y, z) = (Vector4.Lerp(x, old[0], oldWeight), Vector4.Lerp(y, old[1], oldWeight), Vector4.Lerp(z, old[2], oldWeight));
            }
            if (leg)
                (x, z) = (x * cos - z * sin, x * sin + z * cos);
            (into[bone * 3], into[bone * 3 + 1], into[bone * 3 + 2]) = (x, y, z);
        }
    }

    // How far a pose moves the hips. The upper body has to follow the hips of the legs' clip.
    Vector3 HipOffset(int row) =>
        row == 0 || ClipSet!.Rig!.BoneCount < 2 ? default : Vector3.Transform(ClipSet.Rig.Joint(1), ClipSet.BoneMatrix(row, 1)) - ClipSet.Rig.Joint(1);

    void MoveAttachments()
    {
        if (ClipSet?.Rig is not { } rig)
            return;
        attachments ??= FindAttachments(rig);
        if (attachments.Count == 0)
            return;
        var (body, legs, oldBody, oldLegs, oldWeight, bodyOffset) = PosesToBlend();
        foreach (var (node, bone) in attachments)
        {
            if (!node.IsAlive())
                continue;
            bool leg = rig.IsLeg(bone);
            var matrix = clipSet!.BoneMatrix(leg ? legs : body, bone);
            if (oldWeight > 0)
                matrix = Matrix4x4.Lerp(matrix, clipSet.BoneMatrix(leg ? oldLegs : oldBody, bone), oldWeight);
            node.LocalPosition = Vector3.Transform(rig.Joint(bone), matrix) + (leg ? default : bodyOffset);
            node.LocalRotation = Quaternion.Normalize(Quaternion.CreateFromRotationMatrix(Orthonormalize(matrix)) * rig.AttachmentRotation(bone));
        }
    }

    // Removes scale and skew, which blending adds to a matrix.
    static Matrix4x4 Orthonormalize(Matrix4x4 m)
    {
        var x = Vector3.Normalize(new(m.M11, m.M12, m.M13));
        var y = new Vector3(m.M21, m.M22, m.M23);
        y = Vector3.Normalize(y - x * Vector3.Dot(x, y));
        var z = Vector3.Cross(x, y);
        return new(x.X, x.Y, x.Z, 0, y.X, y.Y, y.Z, 0, z.X, z.Y, z.Z, 0, 0, 0, 0, 1);
    }

    List<(Node, int)> FindAttachments(Rig rig)
    {
        var found = new List<(Node, int)>();
        void AddAttachmentsBelow(Node node)
        {
            bool carries = node == Node || node.Get<Model>() != null;
            foreach (var child in node.Children)
            {
                if (carries && rig.HasBone(child.Name))
                    found.Add((child, rig.BoneIndex(child.Name)));
                else if (child.Get<Animator>() == null)
                    AddAttachmentsBelow(child);
            }
        }
        AddAttachmentsBelow(Node);
        return found;
    }
}

/// <summary>Advances all animators by a frame.</summary>
static class Animators
{
    internal static void Advance(float delta)
    {
        // Not a foreach, because a clip may enable or disable animators, which changes the list.
        for (int i = 0; i < Animator.EnabledAnimators.Count; i++)
            if (Animator.EnabledAnimators[i].IsEnabledInScene)
                ExceptionGuard.Call((Animator.EnabledAnimators[i], delta), static x => x.Item1.Advance(x.delta));
    }
}
