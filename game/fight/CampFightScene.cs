namespace Vornic;

public sealed class CampFightScene(PassItem passData, int passMode) : FightScene(passData, passMode) { }
