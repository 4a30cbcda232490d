namespace Vornic.Data;

public sealed class CampNpc(TableFile file) : Table<string, CampNpcItem>(file, cells => new(cells), row => row.id);

public sealed class CampNpcItem(ListCells cells) : Row
{
    public string id { get; } = cells.Text(); // name of the survivor's item
    public int notFresh { get; } = cells.Int(); // 1: there is only one of this kind
    public int joinActivity { get; } = cells.Int(); // 1: takes part in the camp's activities
    public int[] dispatchTasks { get; } = cells.Ints(); // CampTasks.kind of the tasks that he gives; 0: none
    public string NpcPath { get; } = cells.Text(); // template
    public int[] FallDurTime { get; } = cells.Ints(); // seconds until he drops a heart; 0: never
    public int[] NoTask { get; } = cells.Ints(); // texts while he has no task
    public int[] TaskFinished { get; } = cells.Ints(); // texts when a task is done
    public int[] warmWords { get; } = cells.Ints(); // what he says at the bonfire: ids of texts, or of smileys up to 1000
    public int[] taletellingWords { get; } = cells.Ints(); // the same while listening to the storyteller
    public int[] movieWords { get; } = cells.Ints(); // the same in the cinema
    public int[] sliderWords { get; } = cells.Ints(); // the same on the slide
    public int[] cookWords { get; } = cells.Ints(); // the same at the cooking stall
    public int[] autoWords { get; } = cells.Ints(); // the same while dancing
}
