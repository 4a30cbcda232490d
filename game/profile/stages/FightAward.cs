namespace Vornic.DataMgr;

/// <summary>
/// The reward of a finished fight or an opened box. It is saved until it is paid, so that it isn't lost when the game is closed in between.
/// </summary>
public class FightAward
{
    public List<ItemDTO> items = [];

    /// <summary>The number of killed monsters by their id, for the camp's tasks.</summary>
    public Dictionary<string, int> kills = [];

    public void Pay()
    {
        GameItemFactory.GetInstance().AddItem(items);
        var camp = SystemMgr.Current.m_NpcMgr;
        foreach (var (monster, count) in kills)
        {
            camp.NpcQuestChange(FilterTypeConstVal.KILL_ZOMBIE, 0, count);
            camp.NpcQuestChange(FilterTypeConstVal.KILL_ZOMBIE, Parse.Int(monster), count);
        }
    }

    /// <summary>Removes items from the reward that aren't in the tables any more.</summary>
    public void Mend()
    {
        items.RemoveAll(item =>
            item.num < 0 || TemplateHelper.ItemData.Get(item.itemId) is not { } row || !GameItemFactory.GetInstance().HasStrategy(row.showtype)
        );
        kills = kills.Where(kill => Parse.IsInt(kill.Key)).ToDictionary();
    }
}
