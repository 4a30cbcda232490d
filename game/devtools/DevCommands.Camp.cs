namespace Vornic;

public static partial class DevCommands
{
    /// <summary>Brings home all who have a post, and ends the camp's introduction up to that step unplayed.</summary>
    public static void FinishCampSteps(int lastStep)
    {
        for (int step = 1; step <= TutorialSurvivors.Length; step++)
            GrantTutorialSurvivors(step);
        Grant(SpecialItemIdConstVal.NPC_COOK);
        Profile.m_CampGuidMgr.SetData(new() { curStep = lastStep });
        Profile.m_CampGuidMgr.StepGuidEnd();
        Profile.m_CampGuidMgr.AfterInit();
        Profile.m_CampNpcBhvrMgr.CheckoutTime();
        Profile.m_NpcMgr.Fresh(true);
    }
}
