/*
 * Adds generators to the clearing of waves. Init hides them and starts listening, and BeginTask
 * shows them and their health bar. Each loss is judged by JudgeCrystals with CurCrystalRelation,
 * while changes of the total health only renew the text.
 */
namespace Vornic;

/// <summary>Objective: kill all monsters of certain waves before they have destroyed the generators.</summary>
public sealed class KillMonstersGuardCrystalMode : ClearWavesMode
{
    public CrystalRelation CurCrystalRelation = CrystalRelation.And;
    CrystalCtrl? m_CrystalCtrl;

    protected override FightTaskUiType m_FightArrowType => FightTaskUiType.KillMonstersGuardCrystal;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        base.Init(mgr, player);
        m_CrystalCtrl = HideCrystals();
        Events.CrystalDestroy.Listen(CrystalDestroy);
        Events.CampTotalCrytalHpChange.Listen(CampTotalCrytalHpChange);
    }

    public override void BeginTask()
    {
        BroadTargetTips(0, NumberText.Percent(100));
        base.BeginTask();
        // The generators stay hidden if the stage has none or if the objective is no longer in its
        // Begin state after the base call.
        if (GetCurTaskState() != TaskState.Begin || m_CrystalCtrl == null)
            return;
        m_CrystalCtrl.Node.Active = true;
        m_CrystalCtrl.Init();
        m_CrystalCtrl.BroadCreateCryHpNode();
    }

    /// <summary>
    /// Rounds up, so a part of .004 still shows 1 percent and 0 appears only when nothing is left.
    /// </summary>
    void CampTotalCrytalHpChange(int guid, Node bar, float part) => BroadTargetTips(0, NumberText.Percent(MathF.Ceiling(part * 100)));

    void CrystalDestroy(Node crystal) => JudgeCrystals(m_CrystalCtrl, CurCrystalRelation);

    public override void EndTask()
    {
        BroadTargetTips("");
        m_CrystalCtrl?.BroadDestroyCryHpNode();
        base.EndTask();
    }

    protected override void Forget()
    {
        base.Forget();
        Events.CrystalDestroy.Forget(CrystalDestroy);
        Events.CampTotalCrytalHpChange.Forget(CampTotalCrytalHpChange);
    }
}
