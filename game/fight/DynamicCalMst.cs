namespace Vornic;

/// <summary>Keeps the cap on live monsters at what the machine can draw smoothly.</summary>
public sealed class DynamicCalMst(WaveMgr waveMgr)
{
    const int Most = 500,
        Least = 15,
        MostHeadroom = 15,
        FramesPerJudgement = 3,
        Relief = 5;
    const float SmoothFrame = .034f,
        SlowFrame = .038f;

    bool isSmooth = true;
    float checkTotalTime;
    int curCheckTime,
        smoothAdd;

    public void Update(float dt)
    {
        if (dt <= 0)
            return;
        if (dt >= SlowFrame)
            Judge(false);
        else
        {
            checkTotalTime += dt;
            if (++curCheckTime == FramesPerJudgement)
                Judge(checkTotalTime / curCheckTime <= SmoothFrame);
        }
        smoothAdd = isSmooth ? Math.Min(smoothAdd + 1, MostHeadroom) : 0;
        int live = waveMgr.CurCreateMonsterCount;
        waveMgr.MaxCreateCount = isSmooth ? Math.Min(live + smoothAdd, Most) : Math.Max(Least, live - Relief);
    }

    void Judge(bool smooth)
    {
        isSmooth = smooth;
        checkTotalTime = 0;
        curCheckTime = 0;
    }
}
