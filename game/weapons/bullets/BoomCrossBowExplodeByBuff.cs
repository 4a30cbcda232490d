namespace Vornic;

/// <summary>What burnt in a monster blows up when it dies.</summary>
public class BoomCrossBowExplodeByBuff : BaseBullet { public virtual void AddExplodeEffect(double damage) => m_Damage = damage; }
