namespace Vornic.Data;

public sealed class CampBuff_data(TableFile file) : Table<int, CampBuff_dataItem>(file, cells => new(cells), row => row.level);

public sealed class CampBuff_dataItem(ListCells cells) : Row
{
    public int level { get; } = cells.Int();
    public float[] buff_atkNpc { get; } = cells.Floats(); // value at this level; there is such a column for each buff
    public float[] buff_atkNpc_cost { get; } = cells.Floats(); // number of survivors for the next level; the other buffs cost hearts
    public float[] buff_atk { get; } = cells.Floats();
    public float[] buff_atk_cost { get; } = cells.Floats(); // price of the next level in hearts; there is such a column for each other buff
    public float[] buff_fireSpeed { get; } = cells.Floats();
    public float[] buff_fireSpeed_cost { get; } = cells.Floats();
    public float[] buff_Beheading { get; } = cells.Floats();
    public float[] buff_Beheading_cost { get; } = cells.Floats();
    public float[] buff_second { get; } = cells.Floats();
    public float[] buff_second_cost { get; } = cells.Floats();
    public float[] buff_robot { get; } = cells.Floats();
    public float[] buff_robot_cost { get; } = cells.Floats();
    public float[] buff_seckill { get; } = cells.Floats();
    public float[] buff_seckill_cost { get; } = cells.Floats();
    public float[] buff_critBoom { get; } = cells.Floats();
    public float[] buff_critBoom_cost { get; } = cells.Floats();
    public float[] buff_critIgnition { get; } = cells.Floats();
    public float[] buff_critIgnition_cost { get; } = cells.Floats();
}
