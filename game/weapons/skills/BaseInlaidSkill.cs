namespace Vornic.Weapon;

/// <summary>The skill that a gun gives to the main gun it is built into.</summary>
public abstract class BaseInlaidSkill
{
    /// <summary>The paths of the templates that the skill makes appear.</summary>
    public virtual IEnumerable<string> Spawned => [];

    public abstract void Init();

    public virtual void Update(float dtTime) { }

    public virtual void Destroy() { }
}
