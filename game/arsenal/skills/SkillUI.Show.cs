namespace Vornic;

// The roulette and what follows an upgrade. All of it only shows what is saved already, so it may be cut off anywhere.
public sealed partial class SkillUI
{
    /// <summary>The locations that the light runs through.</summary>
    public static readonly int[] m_ShowSequence = [5, 6, 7, 8, 4, 3, 2, 1];

    const int Rounds = 6,
        SpeedingSteps = 10,
        SlowingSteps = 6;
    const float PopupAfter = .8f;

    public Node m_Confetti = null!;

    /// <summary>The cells keep their old values until the show gets to them.</summary>
    bool IsShowing { get; set; }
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
        IsShowing = true;
        if (buy() is not { } gain)
        {
            IsShowing = false;
            Refusal.Deny();
            return;
        }
        AddTouchMask();
        Events.UIFresh.Send();
        Run(Reveal(gain, drawn));
    }

    IEnumerator Reveal(SkillGain gain, bool drawn)
    {
        if (drawn)
            yield return Circle(gain.Skill.location);
        Run(FollowUp(gain, drawn));
        yield return ShowSuccessEffect(gain, drawn);
        RemoveTouchMask();
    }

    IEnumerator Circle(int location)
    {
        int steps = Rounds * m_ShowSequence.Length + 1 + Array.IndexOf(m_ShowSequence, location);
        SkillUI_item? lit = null;
        float waited = 0;
        IsSpinning = true;
        for (int step = 0; step < steps; step++)
        {
            float gap = GapBefore(step, steps);
            for (; waited < gap; waited += Time.Delta)
                yield return null;
            waited -= gap;
            lit?.ChooseUI(false);
            lit = cells[m_ShowSequence[step % m_ShowSequence.Length]];
            lit.ChooseUI(true);
            AudioManager.Instance.PlayPitched(AudioConfig.RouletteTick, .8f + .9f * step / steps);
        }
        IsSpinning = false;
    }

    // It gathers speed, races, and creeps over the last cells.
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
            SetSkillInfo(row);
            cell.ChooseUI(drawn);
            cell.Burst(EffectConfig.UI_Skill_2);
            AudioManager.Instance.PlayOneShot(AudioConfig.Upgrade);
            yield return Wait.Seconds(.6f);
            cell.ChooseUI(false);
        }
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
        IsShowing = false;
        UIFresh();
    }

    static string Gained(SkillGain gain)
    {
        var skill = gain.Skill;
        float more = SkillMgr.ValueAt(skill.id, skill.Level(), skill.Step()) - SkillMgr.ValueAt(skill.id, gain.m_BeforeLv, gain.m_BeforeStep);
        return SystemMgr.Current.m_PassMgr.GetParamStr(skill, skill.init + more);
    }

    // A heart that is due waits for the popup to close.
    IEnumerator FollowUp(SkillGain gain, bool drawn)
    {
        if (!gain.IsMilestone)
        {
            yield return Wait.Seconds(drawn ? 0 : .5f);
            FreshSkillHP();
            yield break;
        }
        yield return Wait.Seconds(PopupAfter);
        UIManager.Instance.Show(Wndid.SkillUpUI, gain.Skill);
        RemoveTouchMask();
    }
}
