namespace Vornic.Weapon;

/// <summary>The skill that a gun gives to the main gun it is built into.</summary>
public abstract class BaseInlaidSkill
{
    public abstract void Init();

    public virtual void Update(float dtTime) { }

    public virtual void Destroy() { }
}
