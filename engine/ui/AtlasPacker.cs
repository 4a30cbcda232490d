namespace Vornic.Engine;

/// <summary>Finds places for rectangles on the pages of an atlas. Each page is divided into shelves: rows for rectangles of about the same height.</summary>
sealed class AtlasPacker(int pageSize)
{
    sealed class Page
    {
        public readonly List<Shelf> Shelves = [];
        public int UsedHeight;
    }

    sealed class Shelf
    {
        public int Top,
            Height,
            UsedWidth;
    }

    readonly List<Page> pages = [];

    public int PageCount => pages.Count;

    public void AddPage() => pages.Add(new());

    public void Clear() => pages.Clear();

    /// <summary>Finds a free place for a rectangle. If all pages are full it adds one, even beyond the limit, since the current frame can't be drawn otherwise. Null if the rectangle is larger than a page.</summary>
    public (int Page, int X, int Y)? Allocate(int width, int height)
    {
        if (width > pageSize || height > pageSize)
            return null;
        for (int i = 0; i < pages.Count; i++)
            if (Allocate(pages[i], width, height) is var (x, y))
                return (i, x, y);
        AddPage();
        _ = Allocate(pages[^1], width, height);
        return (pages.Count - 1, 0, 0);
    }

    /// <summary>If there are more pages than allowed, frees all places, drops the pages beyond the limit and returns true. Called between two frames.</summary>
    public bool ClearIfFull(int maxPages)
    {
        if (pages.Count <= maxPages)
            return false;
        pages.Clear();
        while (pages.Count < maxPages)
            AddPage();
        return true;
    }

    (int X, int Y)? Allocate(Page page, int width, int height)
    {
        Shelf? best = null;
        foreach (var shelf in page.Shelves)
            if (
                shelf.Height >= height
                && shelf.Height <= height * 1.25f + 4
                && pageSize - shelf.UsedWidth >= width
                && (best == null || shelf.Height < best.Height)
            )
                best = shelf;
        if (best == null)
        {
            if (page.UsedHeight + height > pageSize)
                return null;
            page.Shelves.Add(best = new() { Top = page.UsedHeight, Height = height });
            page.UsedHeight += height;
        }
        var at = (best.UsedWidth, best.Top);
        best.UsedWidth += width;
        return at;
    }
}
