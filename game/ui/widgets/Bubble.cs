namespace Vornic;

/// <summary>A speech bubble that points at the picture it explains. The next touch closes it.</summary>
public sealed class Bubble : BaseUi
{
    public Image Content = null!,
        Arrow = null!;
    public Text desc = null!;

    public override void Init(object? arg) => desc.Content = int.TryParse(arg as string, out int tip) ? TemplateHelper.GetTipsInCurLanguage(tip) : "";

    public void SetPos(float x, float y, float arrowX, float arrowY, float arrowRotationZ, Vector3 at)
    {
        // The window's own node fills the screen: what it holds is moved.
        var origin = Content.Node.Parent!;
        origin.Position = at;
        Content.Node.LocalPosition = new(x, y, 0);
        Arrow.Node.LocalPosition = new(arrowX, arrowY, 0);
        Arrow.Node.LocalAngles = new(0, 0, arrowRotationZ);
    }

    protected override void OnUpdate()
    {
        if (Input.Touches.Count > 0 && Input.Touches[0].Phase == TouchPhase.Began)
            TouchClose();
    }
}

/// <summary>A tap on this picture explains it in a <see cref="Bubble"/>.</summary>
public sealed class BubbleTip : Component
{
    public int TipId;

    /// <summary>Where the box and its arrow stand, seen from the picture.</summary>
    public float m_X,
        m_Y,
        m_ArrowX,
        m_ArrowY,
        m_ArrowRotationZ;

    protected override void OnCreate() => (Node.Get<Button>() ?? Node.Add<Button>()).AddClick(OpenBubble);

    public void OpenBubble()
    {
        UIManager.Instance.Show(Wndid.Bubble, $"{TipId}");
        UIManager.Instance.GetUICompent<Bubble>(Wndid.Bubble)?.SetPos(m_X, m_Y, m_ArrowX, m_ArrowY, m_ArrowRotationZ, Node.Position);
    }
}
