using Vornic.DataMgr;

namespace Vornic.Tools;

/// <summary>
/// Checks that everything for which the camp's tab has a mark lies in the camp and can be taken. The mark itself may be lit for days: rewards of
/// tasks bring new drops, and two hours of absence bring as many as can wait.
/// </summary>
sealed class CampMarkCheck(Audit audit) : AuditCheck(audit)
{
    /// <summary>Seconds after which a new drop lies there, and a picked one is booked.</summary>
    const float Patience = 5;

    float missing;

    public override void OnStart() => missing = 0;

    public override void OnFrame()
    {
        if (CampsiteUI.Shown is not { m_RedHeartPickRecord.JustPicked: false } camp || Popups.Open.Any())
        {
            missing = 0;
            return;
        }
        var people = Profile.m_NpcMgr;
        var figures = people.NpcQuestList.FindAll(figure => figure.npcId != NpcMgr.Boy || people.GetShowBoyNpcState());
        int drops = Profile.m_CampDropMgr.GetCurDropResCount() + figures.Sum(figure => people.GetRedHeartByIndex(figure.lockRedHeartIndex)?.curDropResNum ?? 0);
        bool isThere =
            drops <= camp.GetRedHeartNodeTsf().Children.Count
            && figures.TrueForAll(figure => figure.state != NpcState.UnReceived || camp.Bodies.Any(body => body.GetQuestItem() == figure));
        missing = isThere ? 0 : missing + Time.Delta;
        if (missing < Patience)
            return;
        Add("the camp's mark announces something that isn't there", $"{drops} drops, {camp.GetRedHeartNodeTsf().Children.Count} of them to be seen");
        missing = float.NegativeInfinity;
    }
}
