namespace Vornic;

/// <summary>Covers the screen with a picture and fades it out, to hide that a new scene is still loading.</summary>
public sealed class Curtain : Component
{
    const string Template = "Prefabs/UI/Curtain";
    const float Seconds = .3f,
        LongestWait = 1;

    static Node? up;

    static Curtain() => Host.Ended += static () => up = null;

    Tween fade = null!;
    float age;

    /// <summary>Shows the curtain, with its own picture or one taken from a window. Does nothing if it is still there from before.</summary>
    public static void Lift(Node? picture = null)
    {
        if (up.IsAlive())
            return;
        up = ResManager.Instance.LoadGameObject(Template);
        Scenes.Keep(up);
        picture?.SetParent(up, keepPlace: false);
    }

    protected override void OnStart() => Fade();

    // Starts to fade again while the new scene's pictures are still missing, but only for a short time.
    protected override void OnUpdate()
    {
        age += Time.Delta;
        if (!Screen.HasMissingAssets || age > LongestWait || fade.Ended)
            return;
        fade.Stop();
        Fade();
        fade.After(Time.Delta);
    }

    void Fade()
    {
        var group = Node.Get<Group>()!;
        float from = group.Alpha;
        fade = Tween.Run(Node, Seconds, t => group.Alpha = from * (1 - t)).Then(() => Node.Destroy());
    }
}
