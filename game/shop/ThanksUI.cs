namespace Vornic;

/// <summary>Thanks the player after the last stage.</summary>
public sealed class ThanksUI : BaseUi
{
    public Button m_Btn2 = null!;

    protected override void InitOnceInfo() => m_Btn2.AddClickListener(TouchClose);
}
