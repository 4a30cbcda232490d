namespace Vornic;

/// <summary>Moves the pet next to the hero at once.</summary>
public sealed class PetFlashToFollowState : PetBaseState
{
    /// <summary>A random offset, so that two pets don't stand at the same point.</summary>
    const float Scatter = .1f;

    public override void StartState()
    {
        Node.Position =
            m_PlayerGo.Find("ModelNode/PetNode")!.Position + new Vector3(GameRandom.Range(-Scatter, Scatter), GameRandom.Range(-Scatter, Scatter), 0);
        m_Pet.ChangeToPursueState();
    }
}
