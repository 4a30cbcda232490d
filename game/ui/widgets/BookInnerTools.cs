namespace Vornic;

/// <summary>A holder in a book whose pages turn: it shows one page or shadow at a time.</summary>
public sealed class BookInnerTools : Component
{
    public Area? ChildRectTsf;

    public void SetChildRectTsf(Area newChild)
    {
        // The last one may have moved on to another holder.
        if (ChildRectTsf.IsAlive() && ChildRectTsf.Node.Parent == Node)
            ChildRectTsf.Node.Active = false;
        ChildRectTsf = newChild;
        newChild.Node.Active = true;
        newChild.Node.SetParent(Node, keepPlace: false);
        newChild.Node.Index = 0;
        newChild.Offset = default;
    }
}
