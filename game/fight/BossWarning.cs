namespace Vornic;

/// <summary>The banner across the picture that tells of a boss.</summary>
static class BossWarning
{
    /// <summary>It lies behind all windows and goes by itself, also in a pause.</summary>
    public static Node Show()
    {
        var banner = ResManager.Instance.LoadGameObject(EffectConfig.BossWarning);
        banner.Get<DelayDestroy>()?.SetIgnoreSceneTimeScale(true);
        banner.SetParent(UIManager.Instance.m_UiCanvasTsf, keepPlace: false);
        banner.Index = 0;
        return banner;
    }
}
