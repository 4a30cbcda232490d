namespace Vornic;

/// <summary>What the player sees when the game can't start: why, and a way out.</summary>
public sealed class StartFailure : Component
{
    public Text Cause = null!;
    public Button Quit = null!;

    public static void Show(Exception cause)
    {
        var notice = ResManager.Instance.LoadGameObject("Prefabs/UI/StartFailure", General.gameRoot);
        notice.Get<StartFailure>()!.Cause.Content = cause.Message;
    }

    protected override void OnCreate() => Quit.AddClick(Host.Quit);

    protected override void OnUpdate()
    {
        if (Input.Back)
            Host.Quit();
    }
}
