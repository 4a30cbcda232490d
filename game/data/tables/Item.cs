namespace Vornic.Data;

public sealed class Item(TableFile file) : Table<int, ItemItem>(file, cells => new(cells), row => row.id);

public sealed class ItemItem(ListCells cells) : Row
{
    public int id { get; } = cells.Int();
    public string name { get; } = cells.Text(); // the name used in code, tables and templates
    public int showtype { get; } = cells.Int(); // see ItemTypeConstVal
    public float dtime { get; } = cells.Float(); // seconds between two shots
    public float showParam { get; } = cells.Float(); // factor with which the arsenal works out a gun's power; tools/balance writes it
    public int showorder { get; } = cells.Int(); // place in the arsenal
    public string gamename { get; } = cells.Text(); // a proper name, as pets have it, the same in every language
    public string image_grow { get; } = cells.Text(); // picture
    public string image_time { get; } = cells.Text(); // icon of its countdown in a fight, in the atlas FightUIAtlas; of a skin: its picture
    public float[] opencondition { get; } = cells.Floats(); // see FilterTypeConstVal; with 11 it has to be bought for that amount

    // Price for raising a gun in the camp's workshop: type, item, amount, item, amount. Of a second weapon's step: see SecondStepPrice.
    public float[] supercondition { get; } = cells.Floats();

    public float secDtime { get; } = cells.Float(); // a second weapon's dtime once it has a step
    public int qualevel { get; } = cells.Int(); // lowest step of a gun; of a second weapon or pet its quality, 1 or 2

    [Kept]
    public int morelv { get; } = cells.Int();
    public int maxlv { get; } = cells.Int(); // highest level

    [Kept]
    public int lvParam { get; } = cells.Int();
    public string propEffect { get; } = cells.Text(); // template that is shown in place of the picture when it flies
    public string openBoxImg { get; } = cells.Text(); // picture of the open box that holds it; of a skin: its template in Prefabs/Role
    public string closeBoxImg { get; } = cells.Text(); // picture of the closed box; of a skin: its node in the main menu
    public int sourceLanguage { get; } = cells.Int(); // text: its name
    public int detailTip { get; } = cells.Int(); // text: what it is
    public int[] weaponParams { get; } = cells.Ints(); // the arsenal's three bars, 0 to 100; tools/balance writes a gun's last two and a second weapon's second
    public string skillIcon { get; } = cells.Text(); // picture of the normal skill
    public string skillIcon2 { get; } = cells.Text(); // picture of the super skill
    public int skillTitle1 { get; } = cells.Int(); // text: the normal skill
    public int skillDec1 { get; } = cells.Int(); // text: what it does
    public int skillTitle2 { get; } = cells.Int(); // text: the super skill
    public int skillDec2 { get; } = cells.Int(); // text: what it does

    [Kept]
    public string skillDec { get; } = cells.Text();
    public int mixSkillTitle { get; } = cells.Int(); // text: the skill that it gives when inlaid
    public int mixSkillDec { get; } = cells.Int(); // text: what it does
    public int for13BaseLv { get; } = cells.Int(); // for guns saved by versions without steps: added to the level
    public int for13BaseQual { get; } = cells.Int(); // for guns saved by versions without steps: the new step
}
