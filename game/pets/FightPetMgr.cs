namespace Vornic;

/// <summary>The hero's pets of one fight. There are none yet; the kinds of stage say here already which of them come along.</summary>
public sealed class FightPetMgr
{
    public void ChangePet(string petName) { }
    public void GenerateAllPet() { }
    public void GenerateTopSixPet(string curPet) { }
    public void Update(float dt) { }
    public void Destroy() { }
}
