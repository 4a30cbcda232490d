namespace Vornic.Data;

public sealed class CampNpc(TableFile file) : Table<string, CampNpcItem>(file, cells => new(cells), row => row.id);

public sealed class CampNpcItem(Cells cells) : Row
{
    public string id { get; } = cells.Text(); // the name of its item
    public int notFresh { get; } = cells.Int(); // 1: there is only one
    public int joinActivity { get; } = cells.Int();
    public int[] dispatchTasks { get; } = cells.Ints(); // kinds; 0: none
    public string NpcPath { get; } = cells.Text();
    public int[] FallDurTime { get; } = cells.Ints(); // seconds to a heart; 0: never
    public int[] NoTask { get; } = cells.Ints();
    public int[] TaskFinished { get; } = cells.Ints();
    public int[] warmWords { get; } = cells.Ints(); // texts; up to 1000 they are faces
    public int[] taletellingWords { get; } = cells.Ints();
    public int[] movieWords { get; } = cells.Ints();
    public int[] sliderWords { get; } = cells.Ints();
    public int[] cookWords { get; } = cells.Ints();
    public int[] autoWords { get; } = cells.Ints();
}
