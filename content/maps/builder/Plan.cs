namespace Vornic.Content;

/// <summary>
/// The drawing of a map's ground. Each letter is a cell of two by two units. The first line is the farthest, and a number after a line repeats it.
/// Nobody can walk on buildings <c>#</c>, yards <c>,</c> and water <c>~</c>. <c>w</c> is planks, and every other sign is a <see cref="Surface"/> of
/// the place. x points right on the screen and y up, with the origin in the middle.
/// </summary>
sealed class Plan
{
    public const float Cell = 2;

    readonly char[,] cells;
    public int Columns { get; }
    public int Rows { get; }

    /// <param name="hidden">Houses less than this many cells below open ground would hide people there, so they become yards.</param>
    public Plan(string drawing, int hidden)
    {
        string[] lines =
        [
            .. drawing
                .Split('\n', StringSplitOptions.RemoveEmptyEntries)
                .Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))
                .SelectMany(part => Enumerable.Repeat(part[0], part.Length > 1 ? int.Parse(part[1]) : 1)),
        ];
        (Columns, Rows) = (lines.Max(line => line.Length), lines.Length);
        cells = new char[Columns, Rows];
        for (int y = 0; y < Rows; y++)
        for (int x = 0; x < Columns; x++)
            cells[x, y] = lines[Rows - 1 - y].PadRight(Columns)[x];
        // Where houses aren't possible there are yards.
        for (int x = 0; x < Columns; x++)
        for (int y = Rows - 1, open = -99; y >= 0; y--)
        {
            if (IsOpen(x, y))
                open = y;
            else if (cells[x, y] == '#' && open > y && open - y <= hidden)
                cells[x, y] = ',';
        }
    }

    /// <summary>A larger plan with the same centre. The cells at the edges are repeated outwards.</summary>
    public Plan(Plan inner, int columns, int rows)
    {
        (Columns, Rows) = (inner.Columns + columns * 2, inner.Rows + rows * 2);
        cells = new char[Columns, Rows];
        for (int y = 0; y < Rows; y++)
        for (int x = 0; x < Columns; x++)
            cells[x, y] = inner[Math.Clamp(x - columns, 0, inner.Columns - 1), Math.Clamp(y - rows, 0, inner.Rows - 1)];
    }

    public char this[int x, int y] => x >= 0 && x < Columns && y >= 0 && y < Rows ? cells[x, y] : ' ';

    public bool IsOpen(int x, int y) => this[x, y] is not ('#' or ',' or '~' or ' ');

    public Vector2 Size => new Vector2(Columns, Rows) * Cell;

    /// <summary>The lower left corner of a cell.</summary>
    public Vector2 Corner(int x, int y) => new Vector2(x, y) * Cell - Size / 2;

    public Vector2 Middle(int x, int y) => Corner(x, y) + new Vector2(Cell / 2);

    public bool Holds(Vector2 at) => MathF.Abs(at.X) < Size.X / 2 && MathF.Abs(at.Y) < Size.Y / 2;

    /// <summary>Covers all cells of a kind with rectangles up to a given size.</summary>
    public IEnumerable<(int X, int Y, int Width, int Height)> Rectangles(Func<char, bool> wanted, int widest = 999, int highest = 999) =>
        Rectangles(Columns, Rows, (x, y) => wanted(cells[x, y]), widest, highest);

    public static IEnumerable<(int X, int Y, int Width, int Height)> Rectangles(
        int columns,
        int rows,
        Func<int, int, bool> wanted,
        int widest = 999,
        int highest = 999
    )
    {
        var done = new bool[columns, rows];
        for (int y = rows - 1; y >= 0; y--)
        for (int x = 0; x < columns; x++)
        {
            if (!Free(x, y))
                continue;
            int width = 1,
                height = 1;
            while (width < widest && Free(x + width, y))
                width++;
            while (height < highest && Enumerable.Range(x, width).All(i => Free(i, y - height)))
                height++;
            for (int i = 0; i < width; i++)
            for (int j = 0; j < height; j++)
                done[x + i, y - j] = true;
            yield return (x, y - height + 1, width, height);
        }

        bool Free(int x, int y) => x < columns && y >= 0 && !done[x, y] && wanted(x, y);
    }
}
