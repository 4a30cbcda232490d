namespace Vornic;

/// <summary>
/// Pauses the fight and moves the camera to this place, shows a dialogue, and moves the camera back. People at the place can wave or cry.
/// </summary>
public sealed class CameraMoveMode : BaseTaskMode
{
    public int m_NewPlotId = -1;

    public override int[] Dialogues => [m_NewPlotId];

    /// <summary>How many seconds the camera moves, each way.</summary>
    public float MoveTime = 2;

    /// <summary>Whether the child nodes stay visible afterwards.</summary>
    public bool m_EndGoState = true;
    public bool m_IsBoyCry;

    public override void Init(TaskModeMgr mgr, Node player)
    {
        Node.Active = false;
        base.Init(mgr, player);
    }

    public override void BeginTask()
    {
        Scene.Pause(this);
        Node.Active = true;
        base.BeginTask();
        Fly(Node, () => ShowNewPlot(m_NewPlotId, () => Fly(m_PlayerTsf, EndTask)));
        var people = Node.GetAll<FightNpcPlayer>();
        foreach (var npc in people)
            npc.PlayAnim(m_IsBoyCry ? GameConstVal.Cry : GameConstVal.Greet);
        if (m_IsBoyCry && people.Count > 0)
            ResManager.Instance.LoadGameObject(EffectConfig.Npc_BoyCry, people[^1].Node);
    }

    void Fly(Node to, Action then)
    {
        General.mg.gGameCtrl.AddGlobalTouchMask(this);
        General.camerMoveToBossHelper.StartAct(to, Arrive, MoveTime);

        void Arrive()
        {
            General.mg.gGameCtrl.RemoveGlobalTouchMask(this);
            then();
        }
    }

    public override void EndTask()
    {
        General.camerMoveToBossHelper.Ended();
        Scene.Resume(this);
        Node.Active = m_EndGoState;
        base.EndTask();
    }
}
