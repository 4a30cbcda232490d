namespace Vornic;

/// <summary>The bubble over a survivor who calls out. Its words are the template's.</summary>
public sealed class FightNpcPlotUi : BaseUi
{
    public Node TaskAdaptNode = null!;
    public Text TitleText = null!,
        TaskText = null!;

    public void SetFollowNode(Node followNode) => TaskAdaptNode.Get<FollowNode>()!.SetFloowNode(followNode);
}
