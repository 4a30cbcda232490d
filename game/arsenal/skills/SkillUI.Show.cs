/*
 * Runs a skill purchase and then plays its result. Both buttons go through Upgrade, which buys
 * first and starts Reveal only on success. Reveal spins the roulette for a drawn skill, then runs
 * ShowSuccessEffect and FollowUp side by side. IsShowing blocks further purchases and the page's
 * refresh until UpdateSuccess clears it.
 */
namespace Vornic;

// The roulette, and the effects of an upgrade. The upgrade is already saved, so the animation can be interrupted at any time.
public sealed partial class SkillUI
{
    /// <summary>The skills' locations in the order in which the roulette lights them up.</summary>
    public static readonly int[] m_ShowSequence = [5, 6, 7, 8, 4, 3, 2, 1];

    const int Rounds = 6,
        SpeedingSteps = 10,
        SlowingSteps = 6;
    const float PopupAfter = .8f;

    public Node m_Confetti = null!;

    /// <summary>Whether the animation runs. Until it reaches a cell, that keeps its old values.</summary>
    bool IsShowing
    {
        get;
        set
        {
            field = value;
            // Tied to the flag, so whatever ends the animation also frees the button.
            m_UpBtn.IsClickable = !value;
        }
    }
    public bool IsSpinning { get; private set; }

    void UpdateOne(SkillItem row) => Upgrade(() => SkillRaise.BuyOne(row), drawn: false);

    void UpdateBtn()
    {
        OnTipsBtn(NoBox);
        Upgrade(SkillRaise.BuyRandom, drawn: true);
    }

    void Upgrade(Func<SkillGain?> buy, bool drawn)
    {
        if (IsShowing)
            return;
        // Set before buying, so a refresh sent during the payment can't give away the result.
        IsShowing = true;
        if (buy() is not { } gain)
        {
            IsShowing = false;
            Refusal.Deny();
            return;
        }
        AddTouchMask();
        // This page ignores the event while IsShowing is set; it is meant for other listeners.
        Events.UIFresh.Send();
        StartCoroutine(Reveal(gain, drawn));
    }

    IEnumerator Reveal(SkillGain gain, bool drawn)
    {
        if (drawn)
            yield return RunRoulette(gain.Skill.location);
        // Not waited for, so its delays run alongside the success effect.
        StartCoroutine(FollowUp(gain, drawn));
        yield return ShowSuccessEffect(gain, drawn);
        RemoveTouchMask();
    }

    IEnumerator RunRoulette(int location)
    {
        // Six rounds of eight, then on to the target. Location 8 has index 3, which makes 52
        // steps; the last is step 51, and 51 % 8 = 3 lights it. The location must occur in
        // m_ShowSequence.
        int steps = Rounds * m_ShowSequence.Length + 1 + Array.IndexOf(m_ShowSequence, location);
        SkillUI_item? lit = null;
        float waited = 0;
        IsSpinning = true;
        for (int step = 0; step < steps; step++)
        {
            // Gaps shrink from .24 seconds to .08 at step 9, stay at .04, then grow from .12 to
            // .52 over the last six steps.
            float gap = GapBefore(step, steps);
            for (; waited < gap; waited += Time.Delta)
                yield return null;
            // The excess is carried over, so slow frames don't slow the wheel: .05 waited for a
            // gap of .04 leaves .01 for the next.
            waited -= gap;
            lit?.ChooseUI(false);
            lit = cells[m_ShowSequence[step % m_ShowSequence.Length]];
            lit.ChooseUI(true);
            AudioManager.Instance.PlayPitched(AudioConfig.RouletteTick, .8f + .9f * step / steps);
        }
        IsSpinning = false;
    }

    // Seconds between two steps of the roulette: it accelerates, keeps its speed, and slows down at the end.
    static float GapBefore(int step, int steps) =>
        step < SpeedingSteps ? .24f - .02f * Math.Max(0, step - 1) : .04f + .08f * Math.Max(0, step + 1 + SlowingSteps - steps);

    IEnumerator ShowSuccessEffect(SkillGain gain, bool drawn)
    {
        var (row, cell) = (gain.Skill, cells[gain.Skill.location]);
        if (row.IsHp())
            HpLevelUpUI();
        if (drawn)
        {
            AudioManager.Instance.PlayOneShot(AudioConfig.RouletteStop);
            m_Confetti.Position = cell.Node.Position;
            m_Confetti.Play();
        }
        yield return Wait.Seconds(drawn ? .5f : .1f);
        if (!row.IsHp())
        {
            // Updates this skill directly, because UIFresh is still blocked.
            SetSkillInfo(row);
            cell.ChooseUI(drawn);
            cell.Burst(EffectConfig.UI_Skill_2);
            AudioManager.Instance.PlayOneShot(AudioConfig.Upgrade);
            yield return Wait.Seconds(.6f);
            cell.ChooseUI(false);
        }
        // A milestone gets no floating gain, as FollowUp opens a popup for it.
        if (!gain.IsMilestone)
        {
            yield return Wait.Seconds(.1f);
            if (!row.IsHp())
                cell.SetUpTip(Gained(gain), ArsenalViews.QualityColor(gain.m_BeforeStep));
        }
        yield return Wait.Seconds(.1f);
        UpdateSuccess();
        yield return Wait.Seconds(.4f);
    }

    void UpdateSuccess()
    {
        // Must come before UIFresh, which returns while the flag is set.
        IsShowing = false;
        UIFresh();
    }

    static string Gained(SkillGain gain)
    {
        var skill = gain.Skill;
        // The new level and step are already saved, so the old ones have to come from the gain. A
        // value of 12 after 10 gives 2.
        float more = SkillMgr.ValueAt(skill.id, skill.Level(), skill.Step()) - SkillMgr.ValueAt(skill.id, gain.m_BeforeLv, gain.m_BeforeStep);
        return SystemMgr.Current.m_PassMgr.GetParamStr(skill, skill.init + more);
    }

    // If the upgrade also earned a heart, that is shown after the popup has closed.
    IEnumerator FollowUp(SkillGain gain, bool drawn)
    {
        if (!gain.IsMilestone)
        {
            // The extra half second applies to a chosen skill only; a drawn one has already had
            // its roulette.
            yield return Wait.Seconds(drawn ? 0 : .5f);
            FreshSkillHP();
            yield break;
        }
        yield return Wait.Seconds(PopupAfter);
        UIManager.Instance.Show(Wndid.SkillUpUI, gain.Skill);
        // The popup has to accept touches before Reveal gets to its own removal, so a milestone
        // removes the mask twice.
        RemoveTouchMask();
    }
}
