/*
 * Turns each message, whether sent through one of three events or by a direct call, into its own
 * GameTipsUi on the top canvas. The toast removes itself after its time, so no list is kept here.
 */
namespace Vornic;

/// <summary>Shows short messages over all windows. Each disappears by itself.</summary>
public sealed class GameTipsMgr
{
    const float WarningSeconds = 5;

    /// <summary>
    /// Creating the object subscribes it, so a second instance would show each sent message twice.
    /// </summary>
    public GameTipsMgr() => RegisterListener();

    void RegisterListener()
    {
        Events.ShowGameTipsByID.Listen(ShowGameTips);
        Events.ShowGameTipsByStr.Listen(ShowGameTips);
        Events.ShowGameTipsByIDAndParam.Listen(ShowGameTips);
        Events.ShowGameTipsByID.Keep();
        Events.ShowGameTipsByStr.Keep();
        Events.ShowGameTipsByIDAndParam.Keep();
    }

    public void ShowGameTips(int id)
    {
        GameLogger.Log(id);
        NewToast().ShowText(id);
    }

    public void ShowGameTips(int id, string param) => NewToast().ShowText(id, param);

    public void ShowGameTips(string text) => NewToast().ShowText(text);

    /// <summary>Shows an important message for a longer time.</summary>
    public void Warn(int id, string param = "")
    {
        var toast = NewToast();
        // ShowText starts the removal with the current Seconds, so a value set after it would come
        // too late.
        toast.Seconds = WarningSeconds;
        toast.ShowText(id, param);
    }

    /// <summary>Removes the messages that are still shown.</summary>
    public void ClearAll() => UIManager.Instance.m_TopCanvasTsf.GetAll<GameTipsUi>().ForEach(toast => toast.Node.Destroy());

    static GameTipsUi NewToast() => ResManager.Instance.LoadGameObject("Prefabs/UI/GameTipsUi", UIManager.Instance.m_TopCanvasTsf).Get<GameTipsUi>()!;
}
