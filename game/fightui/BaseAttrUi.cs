namespace Vornic;

/// <summary>A bar or a name that <see cref="FightAttrUiMgr"/> shows for a body.</summary>
public abstract class BaseAttrUi : View
{
    public virtual void SetFloowNode(Node body) { }
    public virtual void SetHpPercent(float part) { }
}

/// <summary>Stays over its body, as large as the body's node says. When that has gone, it stays where it is.</summary>
public abstract class FollowingAttrUi : BaseAttrUi
{
    Node? m_FollwNode;

    public override void SetFloowNode(Node body)
    {
        m_FollwNode = body;
        Node.LocalScale = body.LocalScale;
        OnLateUpdate();
    }

    protected override void OnLateUpdate()
    {
        if (m_FollwNode.IsAlive()) Area.Place = UiTools.WorldToRectPos(Node, m_FollwNode.Position);
    }
}

public class BossHP : FollowingAttrUi
{
    public Image CurHP = null!;
    public override void SetHpPercent(float part) => CurHP.FillAmount = part;
}

public sealed class CrystalHpUi : BossHP;

public sealed class PetNameUi : FollowingAttrUi
{
    public Text NameText = null!;
    public void SetName(string name) => NameText.Content = name;
}

/// <summary>One guarded crystal in the display, or all of them together.</summary>
public class CrystalTaskModeHpUi : BaseAttrUi
{
    public Image Content = null!;
    public override void SetHpPercent(float part) => Content.FillAmount = part;
}

public sealed class CrystalTotalHp : CrystalTaskModeHpUi;

/// <summary>How far the rescue of somebody has come, over his head. He fills it himself.</summary>
public sealed class FightNpcProgress : View
{
    public Image TaskNode = null!, UnReceive = null!, Received = null!, Light = null!;
}
