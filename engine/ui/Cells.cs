namespace Vornic.Engine;

/// <summary>The cells of a list. The first one is hidden and serves as the template; the others are copies, which are reused.</summary>
[CopiedWithNode]
public sealed class Cells<T>
    where T : Component
{
    public T Template = null!;
    Queue<T>? idle;

    /// <summary>
    /// An unused cell, else a new copy. It is put right after the template, so before the cells that were fetched earlier.
    /// The caller fills and shows it, since a reused cell is hidden.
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

    /// <summary>Fetches a cell, shows it and puts it last.</summary>
    public T Add()
    {
        var cell = GetInstance();
        cell.Node.Index = int.MaxValue;
        cell.Node.Active = true;
        return cell;
    }

    /// <summary>Hides a cell and keeps it for reuse. False when it is destroyed or was already returned.</summary>
    public bool CacheInstance(T? cell)
    {
        if (!cell.IsAlive() || idle?.Contains(cell) == true)
            return false;
        (idle ??= new()).Enqueue(cell);
        cell.Node.Active = false;
        return true;
    }
}
