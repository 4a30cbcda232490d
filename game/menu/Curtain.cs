namespace Vornic;

/// <summary>Covers the screen with a picture until the next scene can be shown whole, and then fades out.</summary>
public sealed class Curtain : Component
{
    const string Template = "Prefabs/UI/Curtain";
    const float Seconds = .3f,
        LongestWait = 3;

    /// <summary>Pictures a second while the curtain waits long. More would slow down the work that it waits for.</summary>
    const int WaitingRate = 10;

    /// <summary>The seconds of a short wait, such as for files from the cache. With fewer pictures it would end later.</summary>
    const float ShortWait = .1f;

    static Curtain? current;

    static Curtain() => Host.Ended += static () => (current, Screen.IsSceneCovered) = (null, false);

    bool isWaiting;
    int frameRate;
    Coroutine? steps;
    Tween? fade;

    WidgetGroup Group => Get<WidgetGroup>()!;

    /// <summary>Hides a change of scene, with the curtain's own picture or one taken from a window. A curtain that is still there goes on.</summary>
    public static void Cover(Node? picture = null)
    {
        if (!current.IsAlive())
        {
            var node = ResManager.Instance.LoadGameObject(Template);
            Scenes.KeepAcrossScenes(node);
            picture?.SetParent(node, keepWorldTransform: false);
            current = node.Get<Curtain>()!;
        }
        if (!current.isWaiting)
            current.Begin(current.FadeOut());
    }

    /// <summary>
    /// Starts a change of scene as soon as everything is ready that will be shown. Until then the present scene stands still behind the curtain. Only the last
    /// request counts.
    /// </summary>
    public static void Await(Task ready, Action then)
    {
        if (ready.IsCompleted)
        {
            if (current is { isWaiting: true })
                current.Begin(current.FadeOut());
            then();
            return;
        }
        Cover();
        current!.Begin(current.Wait(ready, then));
    }

    void Begin(IEnumerator next)
    {
        if (isWaiting)
            Time.TargetFrameRate = frameRate;
        isWaiting = Screen.IsSceneCovered = false;
        RefCounters.ReleaseAll(this);
        steps?.Stop();
        fade?.Stop();
        Group.Alpha = 1;
        steps = StartCoroutine(next);
    }

    IEnumerator Wait(Task ready, Action then)
    {
        isWaiting = Screen.IsSceneCovered = true;
        frameRate = Time.TargetFrameRate;
        General.mg.CurScene.Pause(this);
        General.mg.gGameCtrl.AddGlobalTouchMask(this); // otherwise a popup could open behind the curtain, and nobody would see it
        for (float waited = 0; !ready.IsCompleted && waited < ShortWait; waited += Time.Delta)
            yield return null;
        if (!ready.IsCompleted)
            Time.TargetFrameRate = WaitingRate;
        yield return ready;
        Begin(FadeOut()); // first, so that the curtain also opens if the change fails
        then();
    }

    // The curtain is whole until a picture of the scene has been drawn that lacks nothing.
    IEnumerator FadeOut()
    {
        yield return null;
        yield return null;
        if (Screen.HasPendingAssets)
            General.mg.CurScene.Pause(this);
        for (float waited = 0; Screen.HasPendingAssets && waited < LongestWait; waited += Time.Delta)
            yield return null;
        RefCounters.ReleaseAll(this);
        fade = Tween.Run(Node, Seconds, t => Group.Alpha = 1 - t).Then(() => Node.Destroy());
    }
}
