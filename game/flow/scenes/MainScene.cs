/*
 * Runs the menu's timers on scaled time and opens its windows. Update drives the timer manager
 * until OnDestroy ends it, while CacheAndOpenUI either hands over to the logo window or prepares
 * the windows itself.
 */
namespace Vornic;

/// <summary>The scene of the main menu and the camp.</summary>
public sealed class MainScene : BaseScene
{
    readonly TimerMgr m_TimerMgr = new();

    public override TimerMgr GetTimerMgr() => m_TimerMgr;

    /// <summary>
    /// At a TimeScale of .5, a frame of .02 moves the timers by .01; at 0 they stand still.
    /// </summary>
    public override void Update(float dt) => m_TimerMgr.Update(TimeScale * dt);

    public override void OnDestroy()
    {
        base.OnDestroy();
        m_TimerMgr.Destroy();
    }

    public void CacheAndOpenUI(bool fromLogo)
    {
        var ui = UIManager.Instance;
        if (fromLogo)
        {
            ui.Show(Wndid.LogoPanel); // it prepares the other windows
            return;
        }
        ui.ClossAllUI(false);
        ui.CacheUI(Wndid.WeaponPanel);
        ui.CacheUI(Wndid.CampsiteUI);
        ui.CacheUI(Wndid.SkillUI);
        ui.CacheUI(Wndid.ShopPanel);
        ui.CacheUI(Wndid.MainPanel);
        ui.LastingUI(Wndid.CommonPanel);
        ui.Show(Wndid.CommonPanel); // opens the menu
        ui.LastingUI(Wndid.RewardEffectUi);
        ui.Show(Wndid.RewardEffectUi);
    }
}
