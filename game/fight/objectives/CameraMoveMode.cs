namespace Vornic;

/// <summary>A dialogue for which the camera moves to this place and back. People at the place can wave or cry.</summary>
public sealed class CameraMoveMode : PlotMode
{
    /// <summary>How many seconds the camera moves, each way.</summary>
    public float MoveTime = 2;

    /// <summary>Whether the child nodes stay visible afterwards.</summary>
    public bool m_EndGoState = true;
    public bool m_IsBoyCry;

    protected override void Talk()
    {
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
        Node.Active = m_EndGoState;
        base.EndTask();
    }
}
