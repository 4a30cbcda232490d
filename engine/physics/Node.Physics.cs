namespace Vornic.Engine;

// What physics needs from a node: its colliders, its body, and its position and angle on the ground plane.
public sealed partial class Node
{
    internal Collider? FirstCollider; // the start of a linked list of the node's enabled colliders
    internal Body? Body { get; private set; }

    /// <summary>The body on this node or, if it has none, on the nearest node above that has one.</summary>
    internal Body? NearestBody
    {
        get
        {
            for (var n = this; n != null; n = n.parent)
                if (n.Body is { IsGone: false } body)
                    return body;
            return null;
        }
    }

    void MarkCollidersChanged()
    {
        for (var c = FirstCollider; c != null; c = c.NextColliderOnNode)
            Physics.MarkChanged(c);
    }

    /// <summary>Converts a point on the node's own xy plane to a point on the ground plane, which is the xy plane of the world.</summary>
    internal Vector2 ToGroundPlane(Vector2 local)
    {
        UpdateTransform();
        return new(local.X * matrix.M11 + local.Y * matrix.M21 + matrix.M41, local.X * matrix.M12 + local.Y * matrix.M22 + matrix.M42);
    }

    /// <summary>The node's angle on the ground plane, in radians.</summary>
    internal float AngleOnGroundPlane
    {
        get
        {
            UpdateTransform();
            return MathF.Atan2(matrix.M12, matrix.M11);
        }
    }

    internal void MoveOnGroundPlane(Vector2 by) => Position += new Vector3(by, 0);

    /// <summary>Calls a contact callback on the node's components with the other collider.</summary>
    internal void NotifyContact(Callbacks callback, Collider other)
    {
        if ((OverriddenCallbacks & callback) == 0)
            return;
        int count = components.Length;
        for (int i = 0; i < count && i < components.Length; i++)
        {
            var c = components[i];
            if ((c.OverriddenCallbacks & callback) == 0 || !c.ReceivesCallbacks)
                continue;
            try
            {
                switch (callback)
                {
                    case Callbacks.TriggerEnter:
                        c.OnTriggerEnter(other);
                        break;
                    case Callbacks.TriggerStay:
                        c.OnTriggerStay(other);
                        break;
                    case Callbacks.TriggerExit:
                        c.OnTriggerExit(other);
                        break;
                    case Callbacks.CollisionEnter:
                        c.OnCollisionEnter(other);
                        break;
                }
            }
            catch (Exception e)
            {
                ExceptionGuard.Report(c, e);
            }
        }
    }
}
