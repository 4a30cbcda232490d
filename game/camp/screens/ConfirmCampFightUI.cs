/*
 * Offers a choice between starting the defence and closing the page, where closing in either way
 * counts as giving up.
 */
namespace Vornic;

/// <summary>Announces an attack on the shelter. If the player doesn't defend it, it is ruined.</summary>
public sealed class ConfirmCampFightUI : BaseUi
{
    public const int FirstDefence = 300002,
        FullDefence = 300001;

    public Button m_Close = null!,
        m_Confirm = null!,
        m_GiveUpBtn = null!;

    protected override void InitOnceInfo()
    {
        m_Confirm.AddClickListener(StartFight);
        m_Close.AddClickListener(TouchClose);
        m_GiveUpBtn.AddClickListener(TouchClose);
    }

    /// <summary>
    /// Doesn't go through TouchClose, so accepting the fight doesn't ruin the camp. The stage is
    /// FirstDefence until CookStep is finished.
    /// </summary>
    public void StartFight() =>
        StageEntry.Enter(SystemMgr.Current.m_CampGuidMgr.GetStepFinished(CampNpcBehaviorMgr.CookStep) ? FullDefence : FirstDefence, cost: null, counts: false);

    public override void TouchClose()
    {
        var life = SystemMgr.Current.m_CampNpcBhvrMgr;
        life.CalcCampFightTimeAndSaveData();
        life.SetCampBuildActive(0);
        // Comes after the changes above, so that an open camp page shows them.
        CampsiteUI.Shown?.FreshNodeInfo();
        base.TouchClose();
    }
}
