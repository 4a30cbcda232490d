namespace Vornic;

public sealed class HartFightScene(PassItem passData, int passMode) : FightScene(passData, passMode) { }
