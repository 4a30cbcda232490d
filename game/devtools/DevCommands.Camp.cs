namespace Vornic;

public static partial class DevCommands
{
    /// <summary>Adds the survivors that the camp's introduction needs, and marks its steps as done up to this one.</summary>
    public static void FinishCampSteps(int lastStep)
    {
        for (int step = 1; step <= TutorialSurvivors.Length; step++)
            GrantTutorialSurvivors(step);
        Grant(SpecialItemIdConstVal.NPC_COOK);
        Profile.m_CampGuidMgr.SetData(new() { curStep = lastStep });
        Profile.m_NpcMgr.SetShowBoyNpc(lastStep != CampGuidMgr.BoyIsLostStep);
        Profile.m_CampGuidMgr.StepGuidEnd();
        Profile.m_CampGuidMgr.AfterInit();
        Profile.m_CampNpcBhvrMgr.CheckoutTime();
        Profile.m_NpcMgr.Fresh(true);
    }
}
