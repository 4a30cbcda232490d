using System.Runtime.CompilerServices;

namespace Vornic.Content;

/// <summary>Everything on a map that nobody walks through, as boxes and circles.</summary>
sealed class Obstacles
{
    // Finishing the walls of a map measures some hundred thousand distances, so these methods are fully optimized from their first call on.
    const MethodImplOptions Fast = MethodImplOptions.AggressiveOptimization;

    readonly List<Obstacle> all = [];

    /// <summary>Adds an obstacle: a rotated box with half its sides, or a circle.</summary>
    public void Add(Vector2 center, float turn, Vector2 half, float radius = 0)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        all.Add(new(center, new(cos, sin), half, radius));
    }

    /// <summary>The distance from a place to the nearest obstacle, if it is less than the given one.</summary>
    [MethodImpl(Fast)]
    public float Room(Vector2 at, float most)
    {
        foreach (var one in all)
            if (MathF.Abs(at.X - one.Center.X) + MathF.Abs(at.Y - one.Center.Y) <= (one.Reach + most) * 1.5f)
                most = MathF.Min(most, one.Distance(at));
        return most;
    }

    /// <summary>The distances from the centres of all cells of a grid to the nearest obstacle, up to the given one.</summary>
    public float[,] Rooms(int columns, int rows, float cell, float most)
    {
        var room = new float[columns, rows];
        for (int x = 0; x < columns; x++)
        for (int y = 0; y < rows; y++)
            room[x, y] = most;
        var half = new Vector2(columns, rows) * cell / 2;
        foreach (var one in all)
        {
            var reach = one.Extent + new Vector2(most);
            Vector2 low = (one.Center - reach + half) / cell,
                high = (one.Center + reach + half) / cell;
            for (int x = Math.Max(0, (int)low.X); x < MathF.Min(columns, high.X); x++)
            for (int y = Math.Max(0, (int)low.Y); y < MathF.Min(rows, high.Y); y++)
                room[x, y] = MathF.Min(room[x, y], one.Distance(new Vector2(x + .5f, y + .5f) * cell - half));
        }
        return room;
    }

    readonly record struct Obstacle(Vector2 Center, Vector2 Along, Vector2 Half, float Radius)
    {
        public float Reach => Half.X + Half.Y + Radius;

        /// <summary>Half the size of the axis-aligned box around the obstacle.</summary>
        public Vector2 Extent => Vector2.Abs(Along) * Half.X + Vector2.Abs(new(Along.Y, Along.X)) * Half.Y + new Vector2(Radius);

        [MethodImpl(Fast)]
        public float Distance(Vector2 at)
        {
            var from = at - Center;
            var beyond = Vector2.Abs(new(Vector2.Dot(from, Along), Vector2.Dot(from, new(-Along.Y, Along.X)))) - Half;
            return Vector2.Max(beyond, default).Length() + MathF.Min(MathF.Max(beyond.X, beyond.Y), 0) - Radius;
        }
    }
}
