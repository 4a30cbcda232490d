namespace Vornic;

/// <summary>A trigger around the hero. Ordinary monsters inside it chase this node instead of the hero.</summary>
public sealed class AttactMonsterNode : Component
{
    protected override void OnTriggerEnter(Collider other) => Ordinary(other)?.SetPlayerPauseGo(Node);

    protected override void OnTriggerExit(Collider other) => Ordinary(other)?.SetPlayerPauseGo(null);

    static Monster? Ordinary(Collider other) =>
        other.Tag == GameConstVal.MonsterTag && other.Node.Get<Monster>() is { m_IsNormalMonster: true } monster ? monster : null;
}
