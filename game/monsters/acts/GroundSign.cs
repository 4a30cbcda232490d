namespace Vornic;

/// <summary>A sign on the ground, fixed to a monster, that shows where it is about to attack.</summary>
public abstract class GroundSign : Component
{
    public SpriteView Sign = null!;
}
