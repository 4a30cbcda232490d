namespace Vornic.Content;

/// <summary>The picture on a pointer to an objective outside the screen: the pickup itself, people for a survivor, or the pointer's own picture.</summary>
public sealed class PointedAt : Component
{
    Sprite? own;
    Node? shown;

    /// <summary>A picture of any model on a light disc, because guns are dark.</summary>
    [Sprite("Fight/Thing/*", 128, 128)]
    static void Thing(Brush b) => b.Ink(0xe4dcc4).Dot(64, 64, 52).Model(b.WildcardMatch, 64, 64, 124);

    protected override void OnUpdate()
    {
        var image = Get<Image>()!;
        own ??= image.Sprite;
        var target = (General.mg.CurScene as FightScene)?.m_TaskModeMgr.GetCurTaskMode()?.Target;
        if (target == shown)
            return;
        var model = target?.Get<TimedProp>()?.Appear.GetBelow<Model>(includeInactive: true);
        shown = target;
        image.Sprite =
            model != null ? Sprites.Find("Fight/Thing/" + model.ModelName)
            : target?.Get<NpcProp>() != null ? Sprites.Find("Kit/Icon/people")
            : own;
        Node.LocalScale = new(model == null ? 1 : 1.4f);
    }
}
