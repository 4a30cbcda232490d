namespace Vornic;

/// <summary>An announcement that is shown once.</summary>
public sealed class Foreshow : BaseUi
{
    public Button m_BtnC = null!;

    protected override void InitOnceInfo() => m_BtnC.AddClickListener(TouchClose);
}
