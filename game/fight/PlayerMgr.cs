namespace Vornic;

/// <summary>Creates the hero and the monsters of a fight. Each monster gets a new number for each life.</summary>
public sealed class PlayerMgr
{
    readonly Dictionary<int, Node> m_Players = [];
    readonly MonsterCache m_MonsterCache = new();
    int m_GuidRef = GameConstVal.MonsterStartGuid;

    public Node CreatePlayer()
    {
        var hero = ResManager.Instance.LoadGameObject(PathOf(TemplateHelper.ItemData.Get(SystemMgr.Current.m_MiscMgr.CurSkin)!));
        hero.SetParent(General.roleLayer);
        General.autoCameraHelper.Enabled = true;
        General.autoCameraHelper.Target = hero;
        AddPlayer(hero, ++m_GuidRef);
        ResManager.Instance.LoadGameObject("Prefabs/AttractMonsterNode", hero);
        return hero;
    }

    /// <summary>The template of the hero in one of his skins.</summary>
    public static string PathOf(ItemItem skin) => "Prefabs/Role/" + skin.openBoxImg;

    /// <summary>Takes a monster from the pool, or creates one if the pool is empty.</summary>
    public Monster CreateMonster(MonsterItem item) => Number(m_MonsterCache.GetMonster(item));

    public Monster CreateMonsterForceCreate(MonsterItem item) => Number(m_MonsterCache.CreateMonster(item));

    Monster Number(Monster monster)
    {
        monster.m_Guid = ++m_GuidRef;
        return monster;
    }

    public void Recycle(MonsterItem item, Monster monster) => m_MonsterCache.Recycle(item, monster);

    public void AddPlayer(Node player, int guid) => m_Players[guid] = player;

    public void Destroy()
    {
        General.autoCameraHelper.Enabled = false;
        General.autoCameraHelper.Target = null;
        foreach (var player in m_Players.Values)
            player.DestroyNow();
        m_Players.Clear();
        m_MonsterCache.ClearMonsters();
        // Also destroy dying monsters: they have left their wave, but haven't returned to the pool yet.
        General.roleLayer.GetAll<Monster>(includeInactive: true).ForEach(monster => monster.DestroySelf());
    }
}
