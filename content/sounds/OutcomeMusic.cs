namespace Vornic.Content;

/// <summary>
/// The music of the windows after a fight, for a win or a loss. It starts after the fanfare and continues from one window to the next.
/// </summary>
public sealed class OutcomeMusic : Component
{
    public float Wait = 2.8f;
    float left;

    protected override void OnEnable() => left = Wait;

    protected override void OnUpdate()
    {
        if (left <= 0 || (left -= Time.Delta) > 0)
            return;
        if (!AudioManager.Instance.GetMusicSource().IsPlaying)
            AudioManager.Instance.PlayBgMusic(FightResultManager.instance.m_Win ? "Bgm_won" : "Bgm_lost");
    }
}
