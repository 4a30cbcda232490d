namespace Vornic.Data;

public sealed class Scene(TableFile file) : Table<int, SceneItem>(file, cells => new(cells), row => row.ID);

public sealed class SceneItem(ListCells cells) : Row
{
    public int ID { get; } = cells.Int(); // chapter
    public int sceneNum { get; } = cells.Int(); // number of the chapter that the player sees
    public int sceneName { get; } = cells.Int(); // text

    [Kept]
    public int passCount { get; } = cells.Int();
    public int[] missionWaveID { get; } = cells.Ints(); // vehicle missions that may come
    public int[] missionWaveRate { get; } = cells.Ints(); // chance of each, 10000 together
    public int missionInterval { get; } = cells.Int(); // seconds between two of them
    public int missionLimit { get; } = cells.Int(); // how many may wait at once
    public string bgmName { get; } = cells.Text(); // music of its stages
    public float bgmVolumn { get; } = cells.Float(); // volume of the music
}
