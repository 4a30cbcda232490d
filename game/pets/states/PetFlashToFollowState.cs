namespace Vornic;

/// <summary>Puts the pet down beside the hero.</summary>
public sealed class PetFlashToFollowState : PetBaseState
{
    /// <summary>So that two who come together don't stand on one point.</summary>
    const float Scatter = .1f;

    public override void StartState()
    {
        Node.Position =
            m_PlayerGo.Find("ModelNode/PetNode")!.Position + new Vector3(GameRandom.Range(-Scatter, Scatter), GameRandom.Range(-Scatter, Scatter), 0);
        m_Pet.ChangeToPursueState();
    }
}
