/*
 * Pairs an engine version with a resource version, and finds the pair by the engine version.
 */
namespace Vornic.Data;

[Kept]
public sealed class GameVersion(TableFile file) : Table<int, GameVersionItem>(file, cells => new(cells), row => row.EngineVersion);

[Kept]
public sealed class GameVersionItem(ListCells cells) : Row
{
    public int EngineVersion { get; } = cells.Int();
    public int ResVersion { get; } = cells.Int();
}
