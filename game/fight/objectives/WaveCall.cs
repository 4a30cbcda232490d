namespace Vornic;

/// <summary>Announces the number of each wave that follows another. Added to objectives whose text on screen doesn't show the wave.</summary>
[AsksForTips(NextTip, Places = 2)]
[AsksForTips(LastTip)]
public sealed class WaveCall : Component
{
    const int NextTip = 12012,
        LastTip = 12013;

    /// <summary>The ids of the waves whose end starts another wave, in order.</summary>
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
