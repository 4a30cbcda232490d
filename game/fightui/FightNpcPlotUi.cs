namespace Vornic;

/// <summary>The speech bubble above a survivor who calls out. The template sets its text.</summary>
public sealed class FightNpcPlotUi : BaseUi
{
    public Node TaskAdaptNode = null!;
    public Text TitleText = null!,
        TaskText = null!;

    public void SetFollowNode(Node followNode) => TaskAdaptNode.Get<FollowNode>()!.SetFloowNode(followNode);
}
