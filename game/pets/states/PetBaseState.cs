namespace Vornic;

/// <summary>One of the four things that a pet may be doing. A switch may lead to the next at once, so nothing is done after asking for one.</summary>
public abstract class PetBaseState : Component
{
    protected BasePet m_Pet = null!;
    protected Node m_PlayerGo = null!;
    protected float m_CurTime;

    public virtual void Init(Node playerGo, BasePet pet) => (m_PlayerGo, m_Pet) = (playerGo, pet);

    public abstract void StartState();

    public virtual void EndState() { }

    /// <summary>Each frame while it is the pet's state.</summary>
    public virtual void Update(float dt) { }
}
