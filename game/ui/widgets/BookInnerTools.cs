namespace Vornic;

/// <summary>A place in a book with turning pages. It shows one page or shadow at a time.</summary>
public sealed class BookInnerTools : Component
{
    public WidgetArea? ChildRectTsf;

    public void SetChildRectTsf(WidgetArea newChild)
    {
        // The previous page may have been moved to another place.
        if (ChildRectTsf.IsAlive() && ChildRectTsf.Node.Parent == Node)
            ChildRectTsf.Node.Active = false;
        ChildRectTsf = newChild;
        newChild.Node.Active = true;
        newChild.Node.SetParent(Node, keepWorldTransform: false);
        newChild.Node.Index = 0;
        newChild.Offset = default;
    }
}
