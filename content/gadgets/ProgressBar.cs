namespace Vornic.Content;

/// <summary>The progress bar above something at which the hero has to stay.</summary>
static class ProgressBar
{
    const float Width = 1.7f,
        Height = .24f,
        Edge = .1f;

    public static HoldProgress Over(Node node, float height)
    {
        var bar = new Node("Progress", node) { LocalPosition = new(0, 0, -height), Active = false };
        bar.Add<FacingView>();
        Strip("trough", "Effect/bar_trough", new(Width + Edge, Height + Edge), 70);
        var filled = Strip("filled", "Effect/bar", new(Width, Height), 71);
        var text = new Node("percent", bar) { LocalPosition = new(0, .42f, 0) }.Add<WorldText>(t => t.Height = .44f);
        return node.Add<HoldProgress>(p => (p.m_ProgressNode, p.m_TextMesh, p.m_PercentSprite) = (bar, text, filled));

        SpriteView Strip(string name, string sprite, Vector2 size, int order) =>
            new Node(name, bar).Add<SpriteView>(s => (s.Sprite, s.Size, s.Order) = (Sprites.Find(sprite), size, order));
    }

    [Sprite("Effect/bar_trough", 180, 34)]
    static void Trough(Brush b) => b.Ink(0x191d29).Box(0, 0, 180, 34, 10).Ink(0x39425a).Box(5, 5, 170, 24, 6);

    [Sprite("Effect/bar", 170, 24)]
    static void Filled(Brush b) => b.Gradient(0xc4ff7a, 0x48b83a, 0, 24).Box(0, 0, 170, 24, 6).Ink(0xffffff, .45f).Box(3, 3, 164, 6, 3);
}

/// <summary>Keeps its child nodes facing the camera.</summary>
public sealed class FacingView : Component
{
    // Turn it at once, or it would be skewed in the first frame.
    protected override void OnEnable() => Turn();

    protected override void OnLateUpdate() => Turn();

    void Turn()
    {
        if (Camera.Main is { } camera)
            Node.Rotation = camera.Node.Rotation;
    }
}
