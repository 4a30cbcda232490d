/*
 * Counts m_CountDownTime down while m_StartCountDown is set; BroadCoolDown itself calls EndTask
 * once no time is left.
 */
namespace Vornic;

/// <summary>Objective: survive for some time.</summary>
public class CountDownMode : BaseTaskMode
{
    protected override bool OnlyAsks => true;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        base.Init(mgr, player);
        // Text 0 becomes the label of the clock, while text 1 is the objective's line.
        if (m_TargetTipsId.Count > 0)
            m_Tips = TemplateHelper.GetTipsInCurLanguage(m_TargetTipsId[0]);
    }

    public override void BeginTask()
    {
        base.BeginTask();
        m_StartCountDown = true;
        BroadTargetTips(1);
    }

    protected override void OnUpdate()
    {
        if (m_StartCountDown && BaseScene.GetDtTime() > 0)
            m_CountDownTime = BroadCoolDown(m_CountDownTime, true);
    }
}
