namespace Vornic;

/// <summary>The challenge of the day.</summary>
public sealed class ChallengeFightScene(PassItem passData, int passMode) : FightScene(passData, passMode)
{
    /// <summary>The best progress before this fight, in percent.</summary>
    public int m_PreChallengeProgress;
    /// <summary>It was won before.</summary>
    public bool m_ChallengePassed;

    /// <summary>From 0 to 1.</summary>
    public float GetFightProgress() => 0;
    public int GetFightPreProgress() => m_PreChallengeProgress;
    public bool GetIsPassedPass() => m_ChallengePassed;
}
