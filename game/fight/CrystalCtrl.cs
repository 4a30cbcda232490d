/*
 * Gathers the generators of its node, registers with the current fight scene and reports their
 * health to the UI by events. Init must run before the other methods are of use, as it fills the
 * list and the health total that they read. The total bar gets its guid in BroadCreateCryHpNode,
 * and TotalHpChanged sends nothing until then.
 */
namespace Vornic;

/// <summary>A group of generators that the hero has to guard.</summary>
public sealed class CrystalCtrl : Component
{
    /// <summary>If true, the generators are there from the start. Otherwise an objective starts them.</summary>
    public bool AwakeInit;

    [NotCopied]
    public List<BaseCrystal> m_BaseCrystals = [];
    float m_TotalHp;
    int m_TotalHpGuid = -1;

    protected override void OnCreate()
    {
        if (AwakeInit)
            Init();
    }

    public void Init()
    {
        var scene = (FightScene)General.mg.CurScene;
        m_BaseCrystals = Node.GetAll<BaseCrystal>();
        m_TotalHp = m_BaseCrystals.Sum(crystal => crystal.MaxHp);
        foreach (var crystal in m_BaseCrystals)
            crystal.Init(this, scene.NextCrystalGuid());
        scene.SetCrytalCtrl(this);
    }

    public List<BaseCrystal> GetAllCrystal() => m_BaseCrystals;

    public void BroadCreateCryHpNode()
    {
        foreach (var crystal in m_BaseCrystals)
            Events.CampCrytalUiHpCreate.Send(crystal.GetGuid());
        m_TotalHpGuid = ((FightScene)General.mg.CurScene).NextCrystalGuid();
        Events.CampCreateTotalCrytalHpNode.Send(m_TotalHpGuid);
    }

    public void BroadDestroyCryHpNode()
    {
        foreach (var crystal in m_BaseCrystals)
            Events.CampCrytalUiHpDestroy.Send(crystal.GetGuid());
        if (m_TotalHpGuid > 0)
            Events.CampCrytalUiHpDestroy.Send(m_TotalHpGuid);
    }

    public void TotalHpChanged()
    {
        // Sends the share that is left: with two generators of 100, one of them at 50, it is 150 /
        // 200 = .75.
        if (m_TotalHpGuid > 0)
            Events.CampTotalCrytalHpChange.Send(m_TotalHpGuid, Node, m_BaseCrystals.Sum(crystal => crystal.GetCurHp()) / m_TotalHp);
    }
}
