namespace Vornic;

public sealed class BranchFightScene(PassItem passData, int passMode) : FightScene(passData, passMode) { }
