namespace Vornic;

/// <summary>A blast.</summary>
public class RocketExplode : BaseBullet { public virtual void AddExplodeEffect(double damage) => m_Damage = damage; }
