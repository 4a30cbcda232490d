/*
 * Runs the inherited countdown and listens for destroyed generators meanwhile; the stage is lost
 * if their state meets CurCrystalRelation before the time is up, otherwise the objective ends with
 * the countdown.
 */
namespace Vornic;

/// <summary>Objective: protect the generators for some time.</summary>
public sealed class CountDownGuardCrystalMode : CountDownMode
{
    public CrystalRelation CurCrystalRelation = CrystalRelation.And;
    CrystalCtrl? m_CrystalCtrl;

    protected override FightTaskUiType m_FightArrowType => FightTaskUiType.CountDownGuardCrystalMode;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        base.Init(mgr, player);
        m_CrystalCtrl = HideCrystals();
    }

    public override void BeginTask()
    {
        base.BeginTask();
        // Without generators there is nothing to listen for, and only the countdown runs.
        if (m_CrystalCtrl == null)
            return;
        m_CrystalCtrl.Node.Active = true;
        m_CrystalCtrl.Init();
        Events.CrystalDestroy.Listen(CrystalDestroy);
    }

    void CrystalDestroy(Node crystal) => JudgeCrystals(m_CrystalCtrl, CurCrystalRelation);

    public override void EndTask()
    {
        Forget();
        base.EndTask();
    }

    protected override void Forget() => Events.CrystalDestroy.Forget(CrystalDestroy);
}
