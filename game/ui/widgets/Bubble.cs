namespace Vornic;

/// <summary>A speech bubble that points at the picture it explains. The next touch closes it.</summary>
public sealed class Bubble : BaseUi
{
    public Image m_Content = null!,
        m_Arrow = null!;
    public Text m_desc = null!;

    public override void Init(object? arg) => m_desc.Content = int.TryParse(arg as string, out int tip) ? TemplateHelper.GetTipsInCurLanguage(tip) : "";

    public void SetPos(float x, float y, float arrowX, float arrowY, float arrowRotationZ, Vector3 at)
    {
        // The window's root fills the screen, so its content is moved instead.
        var origin = m_Content.Node.Parent!;
        origin.Position = at;
        m_Content.Node.LocalPosition = new(x, y, 0);
        m_Arrow.Node.LocalPosition = new(arrowX, arrowY, 0);
        m_Arrow.Node.LocalAngles = new(0, 0, arrowRotationZ);
    }

    protected override void OnUpdate()
    {
        if (Input.Touches.Count > 0 && Input.Touches[0].Phase == TouchPhase.Began)
            TouchClose();
    }
}
