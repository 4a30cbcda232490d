namespace Vornic.Data;

public sealed class Item(TableFile file) : Table<int, ItemItem>(file, cells => new(cells), row => row.id);

public sealed class ItemItem(Cells cells) : Row
{
    public int id { get; } = cells.Int();
    public string name { get; } = cells.Text(); // the rules know it by this
    public int showtype { get; } = cells.Int(); // see ItemTypeConstVal
    public float dtime { get; } = cells.Float(); // seconds between two shots
    public float showParam { get; } = cells.Float();
    public int showorder { get; } = cells.Int(); // place in the arsenal
    public string gamename { get; } = cells.Text(); // a proper name, as pets have it, the same in every language
    public string image_grow { get; } = cells.Text();
    public string image_time { get; } = cells.Text(); // icon of its countdown in a fight
    public float[] opencondition { get; } = cells.Floats(); // see FilterTypeConstVal
    public float[] supercondition { get; } = cells.Floats(); // price of raising it: a gun has 5 numbers, a second weapon 8
    public float secDtime { get; } = cells.Float(); // a second weapon's dtime once it has a step
    public int qualevel { get; } = cells.Int();

    [Kept]
    public int morelv { get; } = cells.Int();
    public int maxlv { get; } = cells.Int();

    [Kept]
    public int lvParam { get; } = cells.Int();
    public string propEffect { get; } = cells.Text();
    public string openBoxImg { get; } = cells.Text(); // of a skin: its template
    public string closeBoxImg { get; } = cells.Text(); // of a skin: its node in the main menu
    public int sourceLanguage { get; } = cells.Int(); // text: its name
    public int detailTip { get; } = cells.Int(); // text: what it is
    public int[] weaponParams { get; } = cells.Ints(); // three bars, 0 to 100
    public string skillIcon { get; } = cells.Text();
    public string skillIcon2 { get; } = cells.Text();
    public int skillTitle1 { get; } = cells.Int(); // the normal skill
    public int skillDec1 { get; } = cells.Int();
    public int skillTitle2 { get; } = cells.Int(); // the super skill
    public int skillDec2 { get; } = cells.Int();

    [Kept]
    public string skillDec { get; } = cells.Text();
    public int mixSkillTitle { get; } = cells.Int(); // the skill it gives when inlaid
    public int mixSkillDec { get; } = cells.Int();
    public int for13BaseLv { get; } = cells.Int(); // for progress from before guns had steps
    public int for13BaseQual { get; } = cells.Int();
}
