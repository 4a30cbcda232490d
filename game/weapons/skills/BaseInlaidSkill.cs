namespace Vornic.Weapon;

/// <summary>What a gun does for the main gun that it is built into.</summary>
public abstract class BaseInlaidSkill
{
    public abstract void Init();

    public virtual void Update(float dtTime) { }

    public virtual void Destroy() { }
}
