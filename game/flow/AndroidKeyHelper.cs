/*
 * Checks the back key in each frame and picks one reaction by what is on top. Without a scene,
 * under a touch mask, or with a guide in the main scene it does nothing. A popup goes first, then
 * the pause of a fight, then RespondEscape, which counts presses.
 */
namespace Vornic;

/// <summary>The back key: closes the topmost popup, pauses a fight, and pressed twice in the main scene ends the game.</summary>
[AsksForTips(5228)]
public sealed class AndroidKeyHelper : Component
{
    const double QuitSeconds = 1;
    const int HintTip = 5228;

    double m_ClickTime = double.MinValue;
    int m_ClickTimes;

    protected override void OnUpdate()
    {
        if (Input.WasBackPressed)
            HandlerEscape();
    }

    public void HandlerEscape()
    {
        if (General.mg.CurScene is not { } scene || General.mg.gGameCtrl.GetHasGlobalTouchMask())
            return;
        bool menu = scene is MainScene;
        if (menu && General.mg.gGameCtrl.m_GameGuideMgr.IsHaveGuide())
            return;
        if (UIManager.Instance.GetTopRespondEscapeUi(2) is { } popup)
        {
            // A press that closes a popup mustn't count towards the two that quit.
            if (menu)
                m_ClickTimes = 0;
            popup.TouchClose();
        }
        else if (!menu)
        {
            // Game time of 0 means that the fight is paused already, so the panel isn't asked for
            // again.
            if (BaseScene.GetDtTime() > 0)
                FightResultManager.instance.ShowPausePanel();
        }
        else if (UIManager.Instance is { HasPopup: false } windows && windows.GetTopRespondEscapeUi(1) != null)
            RespondEscape();
    }

    void RespondEscape()
    {
        // Presses at 10.0 and 10.6 quit. At 10.0 and 11.5 the second only shows the hint again,
        // but a third at 12.0 quits.
        bool quits = ++m_ClickTimes >= 2 && Time.Total - m_ClickTime < QuitSeconds;
        m_ClickTime = Time.Total;
        if (quits)
        {
            Host.Quit();
            return;
        }
        var hint = ResManager.Instance.LoadGameObject(Wndid.ConfirmOutUI, UIManager.Instance.m_TopCanvasTsf);
        if (hint.GetBelow<Text>(includeInactive: true) is { } text)
            (text.FontLanguage, text.Content) = (AssetHelper.GetCurrentLanguageFont(), TemplateHelper.GetTipsInCurLanguage(HintTip));
        hint.Destroy(1);
    }
}
