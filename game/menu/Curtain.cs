namespace Vornic;

/// <summary>A picture over everything that fades while a new scene begins below it.</summary>
public sealed class Curtain : Component
{
    const string Template = "Prefabs/UI/Curtain";
    const float Seconds = .3f,
        LongestWait = 1;

    static Node? up;
    Tween fade = null!;
    float age;

    /// <summary>With a picture taken out of a window, or with its own. One that is still there does for both scenes.</summary>
    public static void Lift(Node? picture = null)
    {
        if (up.IsAlive())
            return;
        up = ResManager.Instance.LoadGameObject(Template);
        Scenes.Keep(up);
        picture?.SetParent(up, keepPlace: false);
    }

    protected override void OnStart() => Fade();

    // It stays a little longer over a street whose ground isn't painted yet.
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
