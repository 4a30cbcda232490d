namespace Vornic;

/// <summary>Creates the hero and the monsters of a fight and numbers them.</summary>
public sealed class PlayerMgr
{
    public Node CreatePlayer() => null!;
    public Monster? CreateMonster(MonsterItem item) => null;
    public Monster? CreateMonsterForceCreate(MonsterItem item) => null;
    public void Recycle(MonsterItem item, Monster monster) { }
    public void AddPlayer(Node player, int guid) { }
    public void Destroy() { }
}
