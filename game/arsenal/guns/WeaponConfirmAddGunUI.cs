/*
 * Keeps the action that the opener passes to SetConfirmAction after showing the window, and runs
 * it on confirmation before closing; the other two buttons close the window without running it.
 */
namespace Vornic;

/// <summary>The confirmation before the hero's present gun is built into another.</summary>
public sealed class WeaponConfirmAddGunUI : BaseUi
{
    public Button m_Close = null!,
        m_DelayBtn = null!,
        m_Confirm = null!;
    Action? m_CofirmAction;

    protected override void InitOnceInfo()
    {
        m_Close.AddClickListener(TouchClose);
        m_DelayBtn.AddClickListener(TouchClose);
        m_Confirm.AddClickListener(OnConfirm);
    }

    public void SetConfirmAction(Action action) => m_CofirmAction = action;

    public void OnConfirm()
    {
        m_CofirmAction?.Invoke();
        TouchClose();
    }
}
