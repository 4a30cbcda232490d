using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>The list of overlapping colliders. What differs from one step to the next is told to their nodes.</summary>
static class Contacts
{
    // Solid bodies rest a hair apart from what they lean on.
    const float Skin = .02f;

    public const Callbacks Heard = Callbacks.TriggerEnter | Callbacks.TriggerStay | Callbacks.TriggerExit | Callbacks.CollisionEnter;

    struct Pair
    {
        public Collider A,
            B;
        public int LifeA,
            LifeB;

        /// <summary>Their layers met when they began to overlap, and so both were told.</summary>
        public bool Told;
        public bool Solid;

        public readonly bool Lasts =>
            A.Life == LifeA && B.Life == LifeB && A.Touches && B.Touches && (!A.Sought && !B.Sought || Outline.Meet(A.Outline, B.Outline, Solid ? Skin : 0));
    }

    static readonly List<Pair> pairs = [],
        ended = [];
    static readonly HashSet<(long, long)> known = [];
    static readonly List<Collider> near = [];
    static List<Collider> sought = [],
        next = [];

    /// <summary>Something about the collider has changed: its partners are sought in this step.</summary>
    public static void Seek(Collider c)
    {
        if (c.Sought)
            return;
        c.Sought = true;
        sought.Add(c);
    }

    /// <summary>Callbacks run only after all is compared, and may do anything.</summary>
    public static void Compare()
    {
        DropEnded();
        int old = pairs.Count;
        FindNew();
        foreach (var pair in CollectionsMarshal.AsSpan(ended))
            Tell(pair, Callbacks.TriggerExit);
        for (int i = 0; i < old; i++)
        {
            var pair = pairs[i];
            if (pair.Told && !pair.Solid && ((pair.A.Node.Calls | pair.B.Node.Calls) & Callbacks.TriggerStay) != 0 && pair.A.Touches && pair.B.Touches)
                Tell(pair, Callbacks.TriggerStay);
        }
        for (int i = old; i < pairs.Count; i++)
        {
            var pair = pairs[i];
            if (!pair.Told)
                continue;
            // An earlier contact of this step may have switched one of them off.
            if (pair.A.Touches && pair.B.Touches && pair.A.Life == pair.LifeA && pair.B.Life == pair.LifeB)
                Tell(pair, pair.Solid ? Callbacks.CollisionEnter : Callbacks.TriggerEnter);
            else
                CollectionsMarshal.AsSpan(pairs)[i].Told = false;
        }
        ended.Clear();
    }

    static void DropEnded()
    {
        int kept = 0;
        var all = CollectionsMarshal.AsSpan(pairs);
        foreach (ref var pair in all)
        {
            if (pair.Lasts)
            {
                all[kept++] = pair;
                continue;
            }
            known.Remove((pair.A.Id, pair.B.Id));
            if (pair.Told && !pair.Solid)
                ended.Add(pair);
        }
        CollectionsMarshal.SetCount(pairs, kept);
    }

    static void FindNew()
    {
        foreach (var c in sought)
        {
            // What hasn't started yet can't be told anything: it waits for the next frame.
            if (!c.Ready)
            {
                if (c.IsOn)
                    next.Add(c);
                else
                    c.Sought = false;
                continue;
            }
            c.Sought = false;
            if (!c.Touches)
                continue;
            Physics.Near(c, c.IsTrigger ? 0 : Skin, near);
            foreach (var other in near)
            {
                if (!c.Listens && !other.Listens || other == c || !other.Ready || !other.Touches)
                    continue;
                if (c.Owner == other.Owner && (c.Owner != null || c.Node == other.Node))
                    continue;
                bool solid = !c.IsTrigger && !other.IsTrigger;
                if (!Outline.Meet(c.Outline, other.Outline, solid ? Skin : 0))
                    continue;
                var (a, b) = c.Id < other.Id ? (c, other) : (other, c);
                if (known.Add((a.Id, b.Id)))
                    pairs.Add(
                        new()
                        {
                            A = a,
                            B = b,
                            LifeA = a.Life,
                            LifeB = b.Life,
                            Solid = solid,
                            Told = Physics.Meet(a.Layer, b.Layer),
                        }
                    );
            }
        }
        sought.Clear();
        (sought, next) = (next, sought);
    }

    static void Tell(in Pair pair, Callbacks what)
    {
        pair.A.Node.Tell(what, pair.B);
        pair.B.Node.Tell(what, pair.A);
    }

    public static void Reset()
    {
        pairs.Clear();
        ended.Clear();
        known.Clear();
        sought.Clear();
        next.Clear();
    }
}
