namespace Vornic.Engine;

/// <summary>The cells of a list. One stands in the template, hidden; the others are its copies, and are used again.</summary>
[CopiedWithNode]
public sealed class Cells<T>
    where T : Component
{
    public T Template = null!;
    Queue<T>? idle;

    /// <summary>
    /// A cell to fill and show: an idle one, else a new copy. It comes right after the template, so before those fetched earlier.
    /// Show it yourself: one that was used before is hidden.
    /// </summary>
    public T GetInstance()
    {
        T? cell = null;
        while (cell == null && idle is { Count: > 0 })
            if (idle.Dequeue() is var waiting && waiting.IsAlive())
                cell = waiting;
        var from = Template.Node;
        cell ??= from.Copy(from.Parent).Get<T>()!;
        var node = cell.Node;
        node.SetParent(from.Parent);
        node.LocalPosition = from.LocalPosition;
        node.LocalRotation = from.LocalRotation;
        node.LocalScale = from.LocalScale;
        node.Index = from.Index + 1;
        return cell;
    }

    /// <summary>A shown cell behind all others.</summary>
    public T Add()
    {
        var cell = GetInstance();
        cell.Node.Index = int.MaxValue;
        cell.Node.Active = true;
        return cell;
    }

    /// <summary>Hides a cell and keeps it for the next time. False for one that is gone or already kept.</summary>
    public bool CacheInstance(T? cell)
    {
        if (!cell.IsAlive() || idle?.Contains(cell) == true)
            return false;
        (idle ??= new()).Enqueue(cell);
        cell.Node.Active = false;
        return true;
    }
}
