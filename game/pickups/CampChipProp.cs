/*
 * Adds chips to the hero's drops when he or his vehicle touches the pickup. The first update loads
 * a lasting effect; the touch replaces it with a short flash, reports the gain, books the chips
 * and removes the node.
 */
namespace Vornic;

/// <summary>A coloured chip, which is needed to raise a gun by a step.</summary>
public sealed class CampChipProp : BaseProp, ISpawner
{
    const float FlashSeconds = 1.5f;

    public GameWeapon m_ChipName = GameWeapon.greenChip;
    public int m_DropCount = 1;
    Node? m_Appear;
    bool m_HasAddChip;

    string AppearPath => $"Prefabs/Effect/prop/{m_ChipName}_chixu";
    IEnumerable<string> ISpawner.Spawned => [AppearPath];

    protected override void OnCreate()
    {
        base.OnCreate();
        AdapterName($"{m_ChipName}");
        // At once: whoever hides all names for a while would show this one afterwards.
        if (m_NameMesh != null)
            m_NameMesh.Active = false;
    }

    protected override void OnUpdate()
    {
        if (m_Appear == null)
        {
            m_Appear = ResManager.Instance.LoadGameObject(AppearPath);
            m_Appear.SetParent(Node);
            m_Appear.Position = Node.Position;
        }
        base.OnUpdate();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (m_HasAddChip || !IsHeroOrCarrier(other))
            return;
        // Set before the rest, so that a second collider can't add the chips again.
        m_HasAddChip = true;
        m_Appear?.Destroy();
        // The flash isn't made a child of the pickup, so it outlasts the removal below and goes
        // after 1.5 seconds.
        var flash = ResManager.Instance.LoadGameObject($"Prefabs/Effect/prop/{m_ChipName}_xiaoshi");
        flash.Position = Node.Position;
        flash.Destroy(FlashSeconds);
        BroadGainProp();
        General.mg.CurScene.GetMainPlayerComp()?.m_PlayerData.AddDropRes($"{m_ChipName}", m_DropCount);
        Remove();
    }
}
