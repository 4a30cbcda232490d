namespace Vornic.DataMgr;

// The daily challenge: a list of stages that is played again and again from the beginning.
public partial class PassMgr
{
    /// <summary>The challenges' stages in their order.</summary>
    public static int[] Challenges => Config.Ints(ConfigKey.DAYFIGHT_PASS);

    /// <summary>Whether a stage is the last challenge: a single boss, whose strength depends on the player's present stage.</summary>
    public static bool IsLastChallenge(int? passId) => passId == Challenges.LastOrDefault();

    /// <summary>A text with a challenge's number and how many there are.</summary>
    public static string PlaceOfChallenge(int tip, int passId)
    {
        int at = Array.IndexOf(Challenges, passId) + 1;
        return TemplateHelper.GetTipsInCurLanguage(tip, at > 0 ? at : Challenges.Length, Challenges.Length);
    }

    bool IsChallengeOpen => m_Data.curPassId >= Config.Int(ConfigKey.DAYFIGHT_OPENPASS);

    /// <summary>The stage of the next challenge, or −1 while challenges are locked.</summary>
    public int GetNextChallengePassId()
    {
        var passes = Challenges;
        if (!IsChallengeOpen || passes.Length == 0)
            return -1;
        if (m_Data.challengePassIndex >= passes.Length)
            (m_Data.challengePassIndex, m_Data.challengePassProgress) = (-1, 0);
        return passes[(m_Data.challengePassIndex + 1) % passes.Length];
    }

    public int GetLeftChallengeTimes() => IsChallengeOpen ? Config.Int(ConfigKey.DAYFIGHT_TIMES) - m_Data.chllengeTimes : 0;

    public int GetChallengePassId() => GetLeftChallengeTimes() > 0 ? GetNextChallengePassId() : -1;

    public int GetChallengeTimes() => m_Data.chllengeTimes;

    public int GetChallengeProgress() => m_Data.challengePassProgress;

    public void EnterChallengePass()
    {
        m_Data.chllengeTimes++;
        SaveData();
    }

    public bool GetChallengePassHasPassed(int passId)
    {
        var passes = Challenges;
        return m_Data.challengePassDTOs.Exists(won => won.maxChallengePassProgress > 0 && passes.ElementAtOrDefault(won.challengeIndex) == passId);
    }

    // Both return true when they have changed the saved data. The caller saves.
    public bool GameWinForChallenge(int enterPassId)
    {
        if (enterPassId != GetNextChallengePassId())
            return false;
        int index = m_Data.challengePassIndex + 1;
        if (!GetChallengePassHasPassed(enterPassId))
            m_Data.challengePassDTOs.Add(new() { challengeIndex = index, maxChallengePassProgress = 1 });
        m_Data.challengePassIndex = index == Challenges.Length - 1 ? -1 : index;
        m_Data.challengePassProgress = 0;
        return true;
    }

    public bool GameLoseForChallenge(int enterPassId)
    {
        if (enterPassId != GetNextChallengePassId() || General.mg.CurScene is not ChallengeFightScene fight)
            return false;
        int progress = Math.Min(99, (int)(fight.GetFightProgress() * 100)); // a boss always has some health left
        if (progress <= m_Data.challengePassProgress)
            return false;
        m_Data.challengePassProgress = progress;
        return true;
    }

    /// <summary>The share of its health that the last challenge's boss starts with. Damage from earlier tries is kept.</summary>
    public double Get4001BossHp() => IsLastChallenge(PassUnderWay?.id) ? 1 - Math.Clamp(m_Data.challengePassProgress, 0, 99) / 100.0 : 1;
}
