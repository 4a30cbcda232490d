namespace Vornic;

public sealed class CarFightScene(PassItem passData, int passMode) : FightScene(passData, passMode) { }
