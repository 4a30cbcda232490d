using System.Runtime.InteropServices;

namespace Vornic.Engine;

/// <summary>Keeps track of which colliders touch each other, if at least one of the two has contact callbacks, and calls these.</summary>
static class Contacts
{
    // Two colliders that block each other count as touching when they are this close, because the physics solver keeps them slightly apart.
    const float MaxContactGap = .02f;

    public const Callbacks ContactCallbacks = Callbacks.TriggerEnter | Callbacks.TriggerStay | Callbacks.TriggerExit | Callbacks.CollisionEnter;

    struct Pair
    {
        public Collider A,
            B;

        // The EnableCount of each collider when the contact began.
        public int EnableCountA,
            EnableCountB;

        /// <summary>Whether callbacks are called for this contact. They aren't if the layers of the two colliders didn't collide when it began, or if one of the two was disabled before the first callback.</summary>
        public bool GetsCallbacks;

        /// <summary>Whether neither of the two colliders is a trigger.</summary>
        public bool IsCollision;

        public readonly bool StillTouches =>
            A.EnableCount == EnableCountA
            && B.EnableCount == EnableCountB
            && A.CanTouch
            && B.CanTouch
            && (!A.IsContactSearchQueued && !B.IsContactSearchQueued || ConvexShape.Overlaps(A.Shape, B.Shape, IsCollision ? MaxContactGap : 0));
    }

    static readonly List<Pair> pairs = [],
        endedTriggerPairs = [];
    static readonly HashSet<(long, long)> knownPairs = [];
    static readonly List<Collider> nearbyColliders = [];
    static List<Collider> searchQueue = [],
        nextSearchQueue = [];

    /// <summary>Makes the next update search for new contacts of this collider, because it has moved or changed.</summary>
    public static void QueueContactSearch(Collider c)
    {
        if (c.IsContactSearchQueued)
            return;
        c.IsContactSearchQueued = true;
        searchQueue.Add(c);
    }

    /// <summary>Finds all contacts that have begun or ended, and then calls the callbacks. These come last because they may move or destroy colliders.</summary>
    public static void Update()
    {
        RemoveEndedPairs();
        int old = pairs.Count;
        FindNewPairs();
        foreach (var pair in CollectionsMarshal.AsSpan(endedTriggerPairs))
            Notify(pair, Callbacks.TriggerExit);
        for (int i = 0; i < old; i++)
        {
            var pair = pairs[i];
            if (
                pair.GetsCallbacks
                && !pair.IsCollision
                && ((pair.A.Node.OverriddenCallbacks | pair.B.Node.OverriddenCallbacks) & Callbacks.TriggerStay) != 0
                && pair.A.CanTouch
                && pair.B.CanTouch
            )
                Notify(pair, Callbacks.TriggerStay);
        }
        for (int i = old; i < pairs.Count; i++)
        {
            var pair = pairs[i];
            if (!pair.GetsCallbacks)
                continue;
            // A callback that was called just before may have disabled one of the two colliders.
            if (pair.A.CanTouch && pair.B.CanTouch && pair.A.EnableCount == pair.EnableCountA && pair.B.EnableCount == pair.EnableCountB)
                Notify(pair, pair.IsCollision ? Callbacks.CollisionEnter : Callbacks.TriggerEnter);
            else
                CollectionsMarshal.AsSpan(pairs)[i].GetsCallbacks = false;
        }
        endedTriggerPairs.Clear();
    }

    static void RemoveEndedPairs()
    {
        int kept = 0;
        var all = CollectionsMarshal.AsSpan(pairs);
        foreach (ref var pair in all)
        {
            if (pair.StillTouches)
            {
                all[kept++] = pair;
                continue;
            }
            knownPairs.Remove((pair.A.Id, pair.B.Id));
            if (pair.GetsCallbacks && !pair.IsCollision)
                endedTriggerPairs.Add(pair);
        }
        CollectionsMarshal.SetCount(pairs, kept);
    }

    static void FindNewPairs()
    {
        foreach (var c in searchQueue)
        {
            // A collider that hasn't started yet has no contacts. It stays in the queue until it has started.
            if (!c.ReceivesCallbacks)
            {
                if (c.IsEnabledInScene)
                    nextSearchQueue.Add(c);
                else
                    c.IsContactSearchQueued = false;
                continue;
            }
            c.IsContactSearchQueued = false;
            if (!c.CanTouch)
                continue;
            Physics.FindNearbyColliders(c, c.IsTrigger ? 0 : MaxContactGap, nearbyColliders);
            foreach (var other in nearbyColliders)
            {
                if (!c.HasContactCallbacks && !other.HasContactCallbacks || other == c || !other.ReceivesCallbacks || !other.CanTouch)
                    continue;
                if (c.AttachedBody == other.AttachedBody && (c.AttachedBody != null || c.Node == other.Node))
                    continue;
                bool isCollision = !c.IsTrigger && !other.IsTrigger;
                if (!ConvexShape.Overlaps(c.Shape, other.Shape, isCollision ? MaxContactGap : 0))
                    continue;
                var (a, b) = c.Id < other.Id ? (c, other) : (other, c);
                if (knownPairs.Add((a.Id, b.Id)))
                    pairs.Add(
                        new()
                        {
                            A = a,
                            B = b,
                            EnableCountA = a.EnableCount,
                            EnableCountB = b.EnableCount,
                            IsCollision = isCollision,
                            GetsCallbacks = Physics.LayersCollide(a.Layer, b.Layer),
                        }
                    );
            }
        }
        searchQueue.Clear();
        (searchQueue, nextSearchQueue) = (nextSearchQueue, searchQueue);
    }

    static void Notify(in Pair pair, Callbacks callback)
    {
        pair.A.Node.NotifyContact(callback, pair.B);
        pair.B.Node.NotifyContact(callback, pair.A);
    }

    static Contacts() => Host.Ended += Reset;

    static void Reset()
    {
        pairs.Clear();
        endedTriggerPairs.Clear();
        knownPairs.Clear();
        searchQueue.Clear();
        nextSearchQueue.Clear();
    }
}
