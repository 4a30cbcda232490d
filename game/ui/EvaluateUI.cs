namespace Vornic;

/// <summary>Asks for a rating. There is no store page to open, so the answer is only logged.</summary>
public sealed class EvaluateUI : BaseUi
{
    public Button BtnC = null!,
        CancelBtn = null!,
        ConfirmBtn = null!;

    protected override void InitOnceInfo()
    {
        BtnC.AddClick(TouchClose);
        CancelBtn.AddClick(TouchClose);
        ConfirmBtn.AddClick(OnConfim);
    }

    void OnConfim()
    {
        GameLogger.Log("去评分");
        TouchClose();
    }
}
