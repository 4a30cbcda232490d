namespace Vornic;

/// <summary>One of a pet's four states. A change of state may change it again at once, so it has to be the last thing that a method does.</summary>
public abstract class PetBaseState : Component
{
    protected BasePet m_Pet = null!;
    protected Node m_PlayerGo = null!;
    protected float m_CurTime;

    public virtual void Init(Node playerGo, BasePet pet) => (m_PlayerGo, m_Pet) = (playerGo, pet);

    public abstract void StartState();

    public virtual void EndState() { }

    /// <summary>Called in every frame while the state is active.</summary>
    public virtual void Update(float dt) { }
}
