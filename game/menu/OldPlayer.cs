/*
 * Init picks the medals and hearts by the player's current stage and keeps them in fields; the
 * button pays out those same amounts, marks the gift as received and closes the window.
 */
namespace Vornic;

/// <summary>A gift to players who were already far when it was added to the game. It is offered until it is taken.</summary>
public sealed class OldPlayer : BaseUi
{
    public Button m_GetBtn = null!;
    public Text m_DaimondCount = null!,
        m_HeartCount = null!;
    public Node m_DiamondNode = null!,
        m_HeardNode = null!;

    int m_AddDiamondCount,
        m_AddHeartCount;

    /// <summary>
    /// The first match from the top wins, and the bounds are exclusive: stage 100300 gives 180
    /// medals and 800 hearts, but 100299 gives 150 and 300. Up to 100079 both are 0.
    /// </summary>
    static (int Medals, int Hearts) GiftAt(int stageId) =>
        stageId switch
        {
            > 100499 => (250, 1500),
            > 100299 => (180, 800),
            > 100159 => (150, 300),
            > 100079 => (100, 150),
            _ => (0, 0),
        };

    protected override void InitOnceInfo() => m_GetBtn.AddClickListener(ReceiveReward);

    public override void Init(object? arg)
    {
        (m_AddDiamondCount, m_AddHeartCount) = GiftAt(SystemMgr.Current.m_PassMgr.GetCurPassId());
        (m_DaimondCount.Content, m_HeartCount.Content) = ($"{m_AddDiamondCount}", $"{m_AddHeartCount}");
    }

    void ReceiveReward()
    {
        Give(SpecialItemIdConstVal.MDT, m_AddDiamondCount, m_DiamondNode);
        Give(SpecialItemIdConstVal.RED_HEART, m_AddHeartCount, m_HeardNode);
        SystemMgr.Current.m_MiscMgr.SetOldPlayerReceived();
        TouchClose();
    }

    static void Give(int item, int amount, Node from)
    {
        // Takes the node's position while the window is still open, as ReceiveReward closes it
        // last.
        Events.ShowRewardGetEffect.Send(item, amount, from.Position);
        GameItemFactory.GetInstance().AddItem(new ItemDTO(item, amount, BehaviorTypeConstVal.OLDPLAYER_REWARD));
    }
}
