namespace Vornic;

/// <summary>The message when the game can't start, with the reason and a button to quit. Nothing is saved from then on.</summary>
[AsksForTips(TitleTip, QuitTip, GraphicsTip, StartException.AlreadyRunning, StartException.Unreadable, StartException.Unfit)]
public sealed class StartFailure : UIView
{
    const int TitleTip = 10006,
        QuitTip = 10007,
        GraphicsTip = 10009;

    /// <summary>How many seconds a second copy of the running game shows the message before it quits by itself.</summary>
    const float SecondCopySeconds = 6;

    public Text Title = null!,
        Cause = null!,
        Place = null!,
        QuitLabel = null!;
    public Button Quit = null!;

    public static void Show(Exception cause)
    {
        Saves.Halt();
        ResManager.Instance.LoadGameObject("Prefabs/UI/StartFailure", General.gameRoot).Get<StartFailure>()!.Tell(cause);
    }

    /// <summary>Runs a step of the start. If it fails, shows the message and returns false.</summary>
    public static bool Try(Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception e)
        {
            ExceptionGuard.Report("The start", e);
            Show(e);
            return false;
        }
    }

    /// <summary>The message for a graphics driver that is too old to open the window. Null if the text table is missing.</summary>
    public static string? OldGraphics() => TemplateHelper.Init().IsCompletedSuccessfully ? TemplateHelper.GetTipsInCurLanguage(GraphicsTip) : null;

    // For other errors the template's English texts are kept, because the text table may be what is missing.
    void Tell(Exception cause)
    {
        Cause.Content = cause.Message;
        if (cause is not StartException known)
            return;
        foreach (var (text, tip) in new[] { (Title, TitleTip), (Cause, known.Tip), (QuitLabel, QuitTip) })
            (text.FontLanguage, text.Content) = (AssetHelper.GetCurrentLanguageFont(), TemplateHelper.GetTipsInCurLanguage(tip));
        Place.Content = known.Place;
        if (known.Tip == StartException.AlreadyRunning)
            Node.After(SecondCopySeconds, Clock.Unpaused, Host.Quit);
    }

    protected override void OnCreate() => Quit.AddClickListener(Host.Quit);

    protected override void OnUpdate()
    {
        if (Input.WasBackPressed)
            Host.Quit();
    }
}
