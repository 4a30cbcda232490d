using static Vornic.Content.GadgetParts;
using static Vornic.Content.People;

namespace Vornic.Content;

/// <summary>A trap: spikes that come out of a plate with holes.</summary>
static class SpikePits
{
    const float Half = 1.1f,
        SunkHeight = -.3f,
        HoleDistance = .52f;

    /// <param name="late">Seconds by which the trap starts later than its neighbours. Has no effect on a pad.</param>
    public static Site Spikes(this Site site, float x, float y, float late = 0) =>
        site.Trap(site.IsPad() ? Make<CtrlElePrickPitfallBullet>() : Make<AlPrickPitfallBullet>(spikes => spikes.AnimDelayTime = late), x, y);

    static Node Make<T>(Action<T>? set = null)
        where T : PrickPitfall, new()
    {
        var pit = new Node("SpikePit");
        var plate = Stand(pit, "spike_plate");
        var spikes = Part(plate, "spikes", "spikes");
        var hit = HitBox<T>(spikes, 2 * Half, 2 * Half);
        Raise(spikes, 0);
        hit.m_Animator = plate.Add<Animator>(a => a.ClipSetName = "spikes");
        new Node("clang", plate) { Active = false }.Sounding("spikes");
        set?.Invoke(hit);
        return pit;
    }

    // The spikes twitch, shoot up, stay for a moment and sink.
    [ClipSet("spikes")]
    static ClipSet Stab() =>
        new ClipSet()
            .Add("stab", 1.3f, loops: true)
            .AddTrack("spikes", (node, t) => Raise(node, Risen(t)))
            .AddTrack("clang", (node, t) => node.Active = t is > .4f and < .7f);

    // The spikes shrink while they sink, so that their tips hardly show afterwards.
    static void Raise(Node spikes, float part) =>
        (spikes.LocalPosition, spikes.LocalScale) = (V(0, SunkHeight * (1 - part), 0), V(1, .44f + .76f * part * part, 1));

    static float Risen(float t) =>
        t switch
        {
            < .2f => 0,
            < .4f => .12f * MathF.Abs(MathF.Sin(t * 15 * MathF.PI)),
            < .5f => Tween.ApplyEase(Ease.OutBack, (t - .4f) / .1f),
            < .7f => 1,
            _ => MathF.Max(0, (.9f - t) / .2f),
        };

    static IEnumerable<Vector3> Holes => Enumerable.Range(0, 16).Select(i => V(i % 4 - 1.5f, 0, i / 4 - 1.5f) * HoleDistance);

    [Model("spike_plate")]
    static Sculpt Plate()
    {
        var s = Machine().Stripes(Half, Half);
        s.Paint(0x4a525e).Box(V(0, .03f, 0), V(Half, .03f, Half), 0); // plate
        foreach (var hole in Holes)
            s.Paint(0x15171c).Disc(hole with { Y = .06f }, .17f, .008f, 0, Flat);
        return s;
    }

    [Model("spikes")]
    static Sculpt Points()
    {
        var s = Machine();
        foreach (var hole in Holes)
        {
            s.Paint(0xe4ebf2, .15f).Cone(hole, hole with { Y = .55f }, .15f, .065f); // shaft
            s.Paint(0xe8402e, .3f).Cone(hole with { Y = .55f }, hole with { Y = .85f }, .065f, .005f); // tip
        }
        return s;
    }
}
