/*
 * Steers the wave manager's cap on living monsters by frame time, judging the speed first and then
 * deriving the cap from the current count.
 */
namespace Vornic;

/// <summary>Limits the number of living monsters to what the computer can draw smoothly.</summary>
public sealed class DynamicCalMst(WaveMgr waveMgr)
{
    const int m_OriMaxCount = 500,
        m_OriMinCount = 15,
        smoothAddMax = 15,
        checkTimes = 3,
        Reduction = 5;
    const float m_SensitivityTime = .034f,
        m_hightestSensitivityTime = .038f;

    bool isSmooth = true;
    float checkTotalTime;
    int curCheckTime,
        smoothAdd;

    public void Update(float dt)
    {
        if (dt <= 0)
            return;
        // One frame this long counts as slow at once. Otherwise the mean of three decides: .03,
        // .035 and .036 give .0337, which is smooth.
        if (dt >= m_hightestSensitivityTime)
            Judge(false);
        else
        {
            checkTotalTime += dt;
            if (++curCheckTime == checkTimes)
                Judge(checkTotalTime / curCheckTime <= m_SensitivityTime);
        }
        smoothAdd = isSmooth ? Math.Min(smoothAdd + 1, smoothAddMax) : 0;
        int live = waveMgr.CurCreateMonsterCount;
        // With 100 alive, smooth frames allow 101, 102 and so on up to 115, while a slow verdict
        // gives 95.
        waveMgr.MaxCreateCount = isSmooth ? Math.Min(live + smoothAdd, m_OriMaxCount) : Math.Max(m_OriMinCount, live - Reduction);
    }

    void Judge(bool smooth)
    {
        isSmooth = smooth;
        checkTotalTime = 0;
        curCheckTime = 0;
    }
}
