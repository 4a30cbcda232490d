namespace Vornic;

/// <summary>The hero's pets of one fight.</summary>
public sealed class FightPetMgr(Player player)
{
    readonly Player m_Player = player;

    public void ChangePet(string petName) { }

    public void ChangeSecondPet(string petName, float keepTime) { }

    public void ResetSecondPet() { }

    public void Update(float dt) { }

    public void GenerateAllPet() { }

    public void GenerateTopSixPet(string curPet) { }

    public void Destroy() { }

    public Node? GetCurPet() => null;

    public Node? GetSecondCurPet() => null;
}
