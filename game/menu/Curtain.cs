namespace Vornic;

/// <summary>A picture over everything that fades while a new scene begins below it.</summary>
public sealed class Curtain : Component
{
    const string Plain = "Prefabs/UI/Curtain";
    const float Seconds = .3f;

    public static void Lift() => Lift(ResManager.Instance.LoadGameObject(Plain));

    /// <summary>Takes the picture out of its window.</summary>
    public static void Lift(Node picture)
    {
        picture.SetParent(UIManager.Instance.m_TopCanvasTsf, keepPlace: false);
        picture.Add<Curtain>();
    }

    protected override void OnStart()
    {
        var group = Node.Add<Group>();
        Tween.Run(Node, Seconds, t => group.Alpha = 1 - t).Then(() => Node.Destroy());
    }
}
