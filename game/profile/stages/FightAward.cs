namespace Vornic.DataMgr;

/// <summary>All that a decided fight gives, or the gold of an opened box. It is saved from that moment until it is paid, so that not even a power cut takes it.</summary>
public class FightAward
{
    public List<ItemDTO> items = [];

    /// <summary>For the camp's tasks: how many of each kind of monster were killed.</summary>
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

    /// <summary>Drops what today's tables can't give.</summary>
    public void Mend()
    {
        items.RemoveAll(item =>
            item.num < 0 || TemplateHelper.ItemData.Get(item.itemId) is not { } row || !GameItemFactory.GetInstance().HasStrategy(row.showtype)
        );
        kills = kills.Where(kill => Parse.IsInt(kill.Key)).ToDictionary();
    }
}
