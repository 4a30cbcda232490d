namespace Vornic;

/// <summary>A bar or a name that <see cref="FightAttrUiMgr"/> shows for a body.</summary>
public abstract class BaseAttrUi : View
{
    public virtual void SetFloowNode(Node body) { }

    public virtual void SetHpPercent(float part) { }
}
