namespace Vornic;

/// <summary>Asks for a rating. There is no store page to open, so the answer is only logged.</summary>
public sealed class EvaluateUI : BaseUi
{
    public Button BtnC = null!,
        CancelBtn = null!,
        ConfirmBtn = null!;

    protected override void InitOnceInfo()
    {
        BtnC.AddClickListener(TouchClose);
        CancelBtn.AddClickListener(TouchClose);
        ConfirmBtn.AddClickListener(OnConfim);
    }

    void OnConfim()
    {
        GameLogger.Log("去评分");
        TouchClose();
    }
}
