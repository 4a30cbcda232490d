/*
 * Asks whether to revive the hero and hands the answer to FightResultManager.SelectRevive. Paid
 * medals or an earned advertisement reach Answer(true) through OnClickEnd, and a countdown at zero
 * reaches Answer(false). While an advertisement or the medal window is pending, m_ShowAD holds the
 * countdown and makes both buttons do nothing, until AfterAD clears it.
 */
namespace Vornic;

/// <summary>Offers to revive the hero until its countdown ends.</summary>
[AsksForTips(3040)]
public sealed class FightRespawn : BaseUi
{
    const int Seconds = 6,
        SecondsAfterMedals = 3,
        AdFailedTip = 3040;

    public Text RemainSec = null!,
        Btn1txt = null!;
    public Button Btn1 = null!,
        ADBtn = null!;
    int m_RemainFrames;

    /// <summary>Stops the countdown while the player watches an advertisement or gets medals.</summary>
    bool m_ShowAD;

    protected override void InitOnceInfo()
    {
        Btn1.AddClickListener(OnClicRevive);
        ADBtn.AddClickListener(OnAdBtn);
    }

    public override void Init(object? arg)
    {
        m_RemainFrames = Time.TargetFrameRate * Seconds;
        Btn1txt.Content = $"×{FightResultManager.REVIVE_ITEMCOUNT}";
        ShowWhetherPayable();
        Hear(Events.AfterAD, AfterAD);
        IgnoreFirstTouches();
    }

    protected override void OnLateUpdate()
    {
        if (m_ShowAD || !Host.HasFocus)
            return;
        if (m_RemainFrames <= 0)
        {
            Answer(false);
            return;
        }
        m_RemainFrames--;
        // Integer division after the decrement: at 60 frames per second the text starts at 359 /
        // 60 = 5 and reads 0 during the last second.
        RemainSec.Content = $"{m_RemainFrames / Time.TargetFrameRate}";
    }

    /// <summary>
    /// The flag is true when the player has fewer medals than the price. AfterAD repeats this, as
    /// the number may have changed.
    /// </summary>
    void ShowWhetherPayable() =>
        Btn1txt.SetColor(ColorUtil.GetTextColor(GameItemFactory.GetInstance().GetItem(SpecialItemIdConstVal.MDT) < FightResultManager.REVIVE_ITEMCOUNT));

    void Answer(bool revive)
    {
        TouchClose();
        FightResultManager.instance.SelectRevive(revive);
        if (revive)
            AudioManager.Instance.PlayOneShot(AudioConfig.Revive);
    }

    void OnClicRevive()
    {
        if (m_ShowAD)
            return;
        ItemDTO price = new(SpecialItemIdConstVal.MDT, FightResultManager.REVIVE_ITEMCOUNT, BehaviorTypeConstVal.OPT_RESPAWN);
        if (GameItemFactory.GetInstance().ReduceItem(price))
        {
            OnClickEnd(true);
            return;
        }
        m_ShowAD = true;
        UIManager.Instance.Show(Wndid.NoMDTUI);
    }

    void OnAdBtn()
    {
        if (m_ShowAD)
            return;
        m_ShowAD = true;
        // Without an answer, AfterAD runs directly, so the tip about a failed advertisement
        // appears only when OnClickEnd gets false.
        General.adManager.ShowRewardAd(OnClickEnd, unanswered: AfterAD);
    }

    void OnClickEnd(bool ok)
    {
        if (!this.IsAlive())
            return; // the player paid before the advertisement ended
        if (ok)
        {
            Answer(true);
            return;
        }
        Events.ShowGameTipsByID.Send(AdFailedTip);
        AfterAD();
    }

    // Who comes back without medals, or whose advertisement failed, has time to choose again.
    void AfterAD()
    {
        m_ShowAD = false;
        // Only ever lengthens the countdown: at 60 frames per second, 100 frames left become 180,
        // but 300 stay 300.
        m_RemainFrames = Math.Max(m_RemainFrames, Time.TargetFrameRate * SecondsAfterMedals);
        ShowWhetherPayable();
    }
}
