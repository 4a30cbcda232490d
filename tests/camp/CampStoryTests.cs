using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>From the first stage to the last, with the camp's introduction, the side stories and the old woman's tasks in the different orders in which players meet them.</summary>
public class CampStoryTests : LivingCamp
{
    const int BoyIsLost = 5,
        LastStep = 14,
        Freeing = 400004;

    static int[] Errands => [.. TemplateHelper.CampStepConfig.items.Select(step => step.nextTaskId).Where(task => task > 0)];

    readonly List<int> paid = [];

    static PassMgr Stages => SystemMgr.Current.m_PassMgr;
    static NpcQuestItemDTO? OldWoman => Survivors.NpcQuestList.Find(figure => figure.npcId == GameConstVal.Npc_OldWoman);

    [Theory]
    [InlineData(1, 0, true), InlineData(4, 0, true), InlineData(1000, 0, true)] // some players look into the camp after each fight, some only at the end
    [InlineData(1, 5, true), InlineData(1, 20, true)] // taps "Later" this many times
    [InlineData(2, 0, false)] // claims nothing before every conversation is heard
    public void EverybodyHearsTheWholeStoryAndIsPaidForEachErrand(int fightsBetweenVisits, int postponements, bool claims)
    {
        Watch();
        for (int fight = 1; paid.Count < Errands.Length || !Guide.GetStepFinished(LastStep); fight++)
        {
            Assert.True(fight < 200, $"Paid for {string.Join(", ", paid)}; the camp is at step {Guide.m_Data.curStep}.");
            if (fight % 8 == 0)
            {
                Start(Time.Now.AddHours(fight % 2 == 0 ? 20 : 28));
                Watch();
            }
            Fight(ref postponements);
            if (fight % fightsBetweenVisits == 0 || Stages.GetHasPassedMaxPass())
                VisitCamp(claims || Guide.GetStepFinished(LastStep));
        }
        Assert.Equal(Errands, paid);
        Assert.True(Stages.m_Data.fBPPassed && Survivors.GetShowBoyNpcState());
    }

    void Watch() =>
        Events.TaskStateChanged.Listen(
            (index, state) =>
            {
                if (state == NpcState.Received && Survivors.NpcQuestList[index] == OldWoman)
                    paid.Add(OldWoman.npcQuestId);
            }
        );

    /// <summary>Wins the stage that the start button leads to, and collects a few materials and survivors.</summary>
    static void Fight(ref int postponements)
    {
        if (Stages.GetBranchPassItem() is { isMust: 0 } && Stages.GetBranchPassId() > 0 && postponements-- > 0)
            Stages.DelayBranchPass();
        int stage = Stages.GetBranchPassId() is > 0 and var story ? story : Stages.GetCurPassId();
        Stages.GameSucess(stage, 0, 60);
        if (stage == Freeing)
            DevCommands.GrantTutorialSurvivors(1);
        BringHome(1);
        foreach (int find in SpecialItemIdConstVal.CAMP_SOURCES.Append(SpecialItemIdConstVal.RED_HEART))
            DevCommands.Grant(find, 8);
        Survivors.NpcQuestChange(FilterTypeConstVal.KILL_ZOMBIE, 0, 200);
    }

    /// <summary>Opens the camp until no step of its introduction is due.</summary>
    static void VisitCamp(bool claims)
    {
        while (Life.GetCampSystemOpen() && Guide.GetCurGuidStep() is >= 0 and var step)
        {
            Survivors.SetShowBoyNpc(step != BoyIsLost);
            Assert.Equal(step != BoyIsLost, Survivors.GetShowBoyNpcState());
            Guide.StepGuidEnd();
        }
        while (claims && OldWoman is { state: NpcState.UnReceived } done)
            Survivors.ReceiveQuestReward(Survivors.NpcQuestList.IndexOf(done), default);
    }

    [Fact]
    public void WhoWasStuckGoesOn()
    {
        Stages.SetCurPassId(TemplateHelper.m_MaxNormalId);
        Stages.m_Data.fBPOffset = 45; // beyond the last stage
        for (int fights = 0; fights < Config.Int(ConfigKey.NUMBER_OFDELAY_PASS); fights++)
        {
            Assert.Equal(-1, Stages.GetBranchPassId());
            Start(Time.Now.AddMinutes(1));
            Stages.GameLose(Stages.GetCurPassId(), 0, 60);
        }
        Assert.Equal(400001, Stages.GetBranchPassId());

        DevCommands.FinishCampSteps(BoyIsLost);
        Assert.Equal(NpcState.OnGoing, OldWoman!.state);
        (Stages.m_Data.fBPIndex, Stages.m_Data.fBPPassed) = (TemplateHelper.PassBranchConfig.items.Count - 1, true);
        Stages.SaveData();
        Start(Time.Now.AddMinutes(1));
        Assert.Equal(NpcState.UnReceived, OldWoman!.state);
    }
}
