namespace Vornic;

/// <summary>The bubble over a survivor who calls out. Its words are the template's.</summary>
public sealed class FightNpcPlotUi : BaseUi
{
    public void SetFollowNode(Node followNode) => Node.GetBelow<FollowNode>()!.SetFloowNode(followNode);
}
