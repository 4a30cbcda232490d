namespace Vornic.Engine;

/// <summary>The cells of a list on the screen. The first cell is hidden and serves as the template. The others are copies of it, which are reused.</summary>
[CopiedWithComponent]
public sealed class ListCells<T>
    where T : Component
{
    public T Template = null!;
    Queue<T>? unusedCells;

    /// <summary>
    /// Returns an unused cell, or a new copy if there is none. It comes right after the template, and so before all other cells.
    /// The caller fills and shows it, since a reused cell is hidden.
    /// </summary>
    public T GetInstance()
    {
        T? cell = null;
        while (cell == null && unusedCells is { Count: > 0 })
            if (unusedCells.Dequeue() is var waiting && waiting.IsAlive())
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

    /// <summary>Adds a cell to the end of the list and shows it.</summary>
    public T Add()
    {
        var cell = GetInstance();
        cell.Node.Index = int.MaxValue;
        cell.Node.Active = true;
        return cell;
    }

    /// <summary>Hides a cell and keeps it for reuse. Returns false if the cell is destroyed or already kept.</summary>
    public bool CacheInstance(T? cell)
    {
        if (!cell.IsAlive() || unusedCells?.Contains(cell) == true)
            return false;
        (unusedCells ??= new()).Enqueue(cell);
        cell.Node.Active = false;
        return true;
    }
}
