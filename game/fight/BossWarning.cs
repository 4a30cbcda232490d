namespace Vornic;

/// <summary>The banner that announces a boss.</summary>
static class BossWarning
{
    /// <summary>Shows the banner behind all windows. It disappears by itself, also during a pause.</summary>
    public static Node Show()
    {
        var banner = ResManager.Instance.LoadGameObject(EffectConfig.BossWarning);
        banner.Get<DelayDestroy>()?.SetIgnoreSceneTimeScale(true);
        banner.SetParent(UIManager.Instance.m_UiCanvasTsf, keepWorldTransform: false);
        banner.Index = 0;
        return banner;
    }
}
