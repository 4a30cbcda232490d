namespace Vornic;

public sealed class MainFightScene(PassItem passData, int passMode) : FightScene(passData, passMode) { }
