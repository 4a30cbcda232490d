namespace Vornic;

/// <summary>Announces the number of each wave that follows another. Added to objectives whose text on screen doesn't show the wave.</summary>
[AsksForTips(NextTip, Places = 2)]
[AsksForTips(LastTip)]
public sealed class WaveCall : Component
{
    const int NextTip = 12012,
        LastTip = 12013;

    /// <summary>The ids of the waves in the order in which each starts the next one.</summary>
    int[] chain = [];

    protected override void OnCreate() => Events.WaveEnded.Listen(WaveEnded);

    protected override void OnDestroy() => Events.WaveEnded.Forget(WaveEnded);

    // Several may start at once, and a group that stands in the street from the start may bring another one. What counts is the longest chain.
    protected override void OnStart() => chain = [.. ((FightScene)General.mg.CurScene).GetPassData().waveID.Select(ChainTo).MaxBy(chain => chain.Count) ?? []];

    static List<int> ChainTo(int wave)
    {
        List<int> chain = [wave];
        while (TemplateHelper.WaveData.Get(chain[0])?.trigMode is [(int)Wave.TriggerType.TriggerByWaveEnd, var before, ..] && !chain.Contains(before))
            chain.Insert(0, before);
        return chain;
    }

    void WaveEnded(int guid, int waveId)
    {
        if (General.mg.CurScene is FightScene { Ended: true })
            return;
        int ended = Array.IndexOf(chain, waveId) + 1;
        if (ended == chain.Length - 1 && ended > 0)
            Events.ShowFightPlotByID.Send(LastTip);
        else if (ended > 0 && ended < chain.Length)
            Events.ShowFightPlotByStr.Send(string.Format(TemplateHelper.GetTipsInCurLanguage(NextTip), ended + 1, chain.Length));
    }
}
