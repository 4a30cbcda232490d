namespace Vornic;

/// <summary>A picture over everything that fades while a new scene begins below it.</summary>
public sealed class Curtain : Component
{
    const string Template = "Prefabs/UI/Curtain";
    const float Seconds = .3f;

    static Node? up;

    /// <summary>With a picture taken out of a window, or with its own. One that is still there does for both scenes.</summary>
    public static void Lift(Node? picture = null)
    {
        if (up.IsAlive())
            return;
        up = ResManager.Instance.LoadGameObject(Template);
        Scenes.Keep(up);
        picture?.SetParent(up, keepPlace: false);
    }

    protected override void OnStart()
    {
        var group = Node.Get<Group>()!;
        Tween.Run(Node, Seconds, t => group.Alpha = 1 - t).Then(() => Node.Destroy());
    }
}
