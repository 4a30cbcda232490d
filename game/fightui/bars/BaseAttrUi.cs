namespace Vornic;

/// <summary>A health bar or name that <see cref="FightAttrUiMgr"/> shows for a monster, pet or generator.</summary>
public abstract class BaseAttrUi : UIView
{
    public virtual void SetFloowNode(Node body) { }

    public virtual void SetHpPercent(float part) { }
}
