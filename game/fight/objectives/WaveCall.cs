namespace Vornic;

/// <summary>Says how far one is whenever a wave is followed by the next. It stands with an objective whose line shows something else.</summary>
[AsksForTips(NextTip, Places = 2)]
[AsksForTips(LastTip)]
public sealed class WaveCall : Component
{
    const int NextTip = 12012,
        LastTip = 12013;

    /// <summary>The waves that others wait for, in their order.</summary>
    int[] followed = [];

    protected override void OnCreate() => Events.WaveEnded.Listen(WaveEnded);

    protected override void OnDestroy() => Events.WaveEnded.Forget(WaveEnded);

    protected override void OnStart() =>
        followed = [
            .. ((FightScene)General.mg.CurScene)
                .GetPassData()
                .waveID.Select(id => TemplateHelper.WaveData.Get(id)!.trigMode)
                .Where(trigger => trigger[0] == (int)Wave.TriggerType.TriggerByWaveEnd)
                .Select(trigger => trigger[1])
                .Distinct(),
        ];

    void WaveEnded(int guid, int waveId)
    {
        int ended = Array.IndexOf(followed, waveId) + 1;
        if (ended == followed.Length && ended > 0)
            Events.ShowFightPlotByID.Send(LastTip);
        else if (ended > 0)
            Events.ShowFightPlotByStr.Send(string.Format(TemplateHelper.GetTipsInCurLanguage(NextTip), ended + 1, followed.Length + 1));
    }
}
