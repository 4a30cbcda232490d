/*
 * Turns fight events into changes of bars. The constructor adds the listeners, and Destroy takes
 * them off and destroys the bars that are left. Two dictionaries have the number as key: bars that
 * follow a node are put in through AddOver, those of the display through CreateFull. A generator
 * may have one in each, so AddCrystalHp updates both. Bars of dead monsters wait in spares until
 * AddHpProgress takes them.
 */
namespace Vornic;

/// <summary>The health bars and names of monsters, pets and generators, by their number. Ends with the fight's display.</summary>
public sealed class FightAttrUiMgr
{
    readonly FightUI m_FightUI;

    /// <summary>The bars that follow a node, and those with a fixed place in the display.</summary>
    readonly Dictionary<int, BaseAttrUi> m_AttrUi = [],
        m_AttrUi2 = [];

    /// <summary>Hidden bars of dead monsters, to be used again.</summary>
    readonly Stack<BaseAttrUi> spares = [];

    public FightAttrUiMgr(FightUI fightUi)
    {
        m_FightUI = fightUi;
        Events.MonsterHpChanged.Listen(SetHpProgress);
        Events.MonsterHpStateChange.Listen(SetHpState);
        Events.MonsterDead.Listen(RemoveHpProgress);
        Events.AddMonsterHpUi.Listen(AddHpProgress);
        Events.AddPetName.Listen(AddPetName);
        Events.CrystalHp.Listen(AddCrystalHp);
        Events.CampCreateTotalCrytalHpNode.Listen(CreateCryTaskModeTotalUiHpNode);
        Events.CampTotalCrytalHpChange.Listen(CryUiHpChanged);
        Events.CampCrytalUiHpCreate.Listen(CreateCryUiHpNode);
        Events.CampCrytalUiHpDestroy.Listen(DestroyCryUiHp);
    }

    /// <summary>
    /// Has to forget exactly the listeners that the constructor adds, because one left behind would
    /// still be called and could create bars after the fight's end.
    /// </summary>
    public void Destroy()
    {
        Events.MonsterHpChanged.Forget(SetHpProgress);
        Events.MonsterHpStateChange.Forget(SetHpState);
        Events.MonsterDead.Forget(RemoveHpProgress);
        Events.AddMonsterHpUi.Forget(AddHpProgress);
        Events.AddPetName.Forget(AddPetName);
        Events.CrystalHp.Forget(AddCrystalHp);
        Events.CampCreateTotalCrytalHpNode.Forget(CreateCryTaskModeTotalUiHpNode);
        Events.CampTotalCrytalHpChange.Forget(CryUiHpChanged);
        Events.CampCrytalUiHpCreate.Forget(CreateCryUiHpNode);
        Events.CampCrytalUiHpDestroy.Forget(DestroyCryUiHp);
        foreach (var bar in m_AttrUi.Values.Concat(m_AttrUi2.Values).Concat(spares))
            bar.Node.Destroy();
        m_AttrUi.Clear();
        m_AttrUi2.Clear();
        spares.Clear();
    }

    static BaseAttrUi Create(string path, Node parent)
    {
        var node = ResManager.Instance.LoadGameObject(path, parent);
        return node.Get<BaseAttrUi>() ?? throw new InvalidOperationException($"{path} has no bar.");
    }

    // ---- bars that follow a node: new ones are drawn below the others ----

    BaseAttrUi AddOver(int guid, BaseAttrUi bar, Node body)
    {
        // A number that comes again would otherwise leave its earlier bar on the screen with no
        // entry to reach it by.
        Remove(m_AttrUi, guid);
        m_AttrUi[guid] = bar;
        bar.Node.Active = true;
        bar.Node.Index = 0;
        bar.SetFloowNode(body);
        return bar;
    }

    static void Remove(Dictionary<int, BaseAttrUi> from, int guid)
    {
        if (from.Remove(guid, out var bar) && bar.IsAlive())
            bar.Node.Destroy();
    }

    /// <summary>
    /// The full share also resets a spare, which still shows the last fill of the monster that had
    /// it before.
    /// </summary>
    void AddHpProgress(int guid, Node body) =>
        AddOver(guid, spares.TryPop(out var spare) ? spare : Create(EffectConfig.BossHpUi, m_FightUI.BossHpNode), body).SetHpPercent(1);

    void SetHpProgress(int guid, float part)
    {
        if (m_AttrUi.TryGetValue(guid, out var bar))
            bar.SetHpPercent(part);
    }

    void SetHpState(int guid, bool shown)
    {
        if (m_AttrUi.TryGetValue(guid, out var bar))
            bar.Node.Active = shown;
    }

    /// <summary>
    /// Takes the entry out before the bar is kept, so later health events for this number can't
    /// change a bar that waits in spares or serves another monster.
    /// </summary>
    void RemoveHpProgress(int guid, int monsterId, Monster monster)
    {
        if (!m_AttrUi.Remove(guid, out var bar) || !bar.IsAlive())
            return;
        bar.Node.Active = false;
        spares.Push(bar);
    }

    void AddPetName(int guid, string name, int state, Node body)
    {
        if (state <= 0)
            Remove(m_AttrUi, guid);
        else
            ((PetNameUi)AddOver(guid, Create(EffectConfig.PetNameUi, m_FightUI.PetNameNode), body)).SetName(name);
    }

    /// <summary>
    /// Creates the bar at a share above 0 if the number has none, and otherwise refills it without
    /// looking at the body.
    /// </summary>
    void AddCrystalHp(int guid, Node body, float part)
    {
        if (part <= 0)
            Remove(m_AttrUi, guid);
        else
            (m_AttrUi.GetValueOrDefault(guid) ?? AddOver(guid, Create(EffectConfig.CrystalHpUi, m_FightUI.CryStalNode), body)).SetHpPercent(part);
        // Comes after both branches, so that a share of 0 also empties the display's bar, which
        // stays until DestroyCryUiHp.
        CryUiHpChanged(guid, body, part);
    }

    // ---- bars of generators in the display ----

    void CreateCryUiHpNode(int guid) => CreateFull(guid, EffectConfig.CrystalTaskModeHpUi, m_FightUI.CrystalModeHpNode);

    void CreateCryTaskModeTotalUiHpNode(int guid) => CreateFull(guid, EffectConfig.CrystalTaskModeTotalHpUi, m_FightUI.CrystalTotalHpNode);

    /// <summary>
    /// Both kinds of display bar share one dictionary, so a second call with the same number
    /// refills the bar that is there, whatever its path.
    /// </summary>
    void CreateFull(int guid, string path, Node parent)
    {
        if (!m_AttrUi2.TryGetValue(guid, out var bar))
            m_AttrUi2[guid] = bar = Create(path, parent);
        bar.SetHpPercent(1);
    }

    void CryUiHpChanged(int guid, Node body, float part)
    {
        if (m_AttrUi2.TryGetValue(guid, out var bar))
            bar.SetHpPercent(part);
    }

    void DestroyCryUiHp(int guid) => Remove(m_AttrUi2, guid);
}
