namespace Vornic.Data;

public sealed class Scene(TableFile file) : Table<int, SceneItem>(file, cells => new(cells), row => row.ID);

public sealed class SceneItem(Cells cells) : Row
{
    public int ID { get; } = cells.Int();
    public int sceneNum { get; } = cells.Int();
    public int sceneName { get; } = cells.Int();

    [Kept]
    public int passCount { get; } = cells.Int();
    public int[] missionWaveID { get; } = cells.Ints(); // vehicle stages that may turn up
    public int[] missionWaveRate { get; } = cells.Ints(); // the chance of each, 10000 together
    public int missionInterval { get; } = cells.Int(); // seconds between two of them
    public int missionLimit { get; } = cells.Int(); // waiting at once
    public string bgmName { get; } = cells.Text();
    public float bgmVolumn { get; } = cells.Float();
}
