using Vornic.Content;
using Vornic.DataMgr;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>The seconds between a victory and its window.</summary>
public class VictoryTests : OnTrialStage
{
    const string Cook = "Npc_cook",
        Doctor = "Npc_doctor01",
        Worker = "Npc_worker",
        Rich = "Npc_rich",
        Photo = "photo2";
    const int SomeFind = 600003;

    static double Owned(string item) => GameItemFactory.GetInstance().GetItem(TemplateHelper.GetItemDataByName(item)!.id);

    [Theory, InlineData(true), InlineData(false)]
    public void WhoeverDroppedComesHomeWithTheWinner(bool won)
    {
        Enter(stage => stage.Survivor(FightNpcPlayer.FightDropNPC.Npc_rich, 4, 0).Place($"Prefabs/Prop/Camp_{Photo}", 5, 8));
        scene.m_PropMgr.AddAppointProp(At(-4, 0), $"Camp_{Cook}");
        scene.m_PropMgr.AddAppointProp(At(14, 14), $"Camp_{Worker}");
        scene.m_PropMgr.AddAppointProp(At(0, 1), $"Camp_{Doctor}");
        scene.m_PropMgr.AddGargabe(At(-9, -9));
        All<GarbageProp>()[0].m_DropId = SomeFind;
        Seconds(2.5f); // the doctor is almost free

        if (won)
            scene.GameWin();
        else
            scene.GameLose();
        Seconds(4);
        string[] people = [Cook, Worker, Doctor, Rich],
            finds = ["blueChip", "purpleChip", "orangeChip", "MDT"];
        int[] freed = won ? [1, 1, 1, 0] : [0, 0, 0, 0];
        Assert.Equal(freed, people.Select(Hero.m_PlayerData.GetDropResCount));
        Assert.Equal(won ? 1 : 0, Hero.m_PlayerData.GetDropResCount(Photo));
        double before = finds.Sum(Owned);
        FightResultManager.instance.SelectAward(1);
        Assert.Equal(freed, people.Select(who => (int)Owned(who)));
        Assert.Equal(won, finds.Sum(Owned) > before);
    }

    [Fact]
    public void TheCrowdLeavesTheWinnerRoomAndLives()
    {
        scene = TrialStage.Enter(
            stage =>
            {
                stage.SpawnArea(1, 0, 5, 5);
                stage.Objective<CountDownMode>(1, [Line], seconds: 2);
            },
            ["90001,1;0,A1,1001;2001,30;2,0.1,32,0,0,1,0,1"]
        );
        Hero.m_PlayerData.SetProtectTime(1000);
        Hero.m_Fight.SetRadius(0);
        Steps(5);
        var crowd = scene.m_WaveMgr.GetMonsters([]);
        foreach (var monster in crowd)
            monster.Node.Position = Hero.Node.Position + new Vector3(GameRandom.PointInCircle() * 3, 0);
        Assert.True(Fly(() => scene.Ended, 4));

        Seconds(1);
        for (int i = 0; i < 9; i++, Seconds(.2f))
            Assert.All(crowd, monster => Assert.True(monster.m_Hp > 0 && Vector3.Distance(monster.Node.Position, Hero.Node.Position) > 3));
    }

    [Fact]
    public void WhoeverIsDrivenAgainstAWallStandsStill()
    {
        Enter(_ => { });
        Hero.m_Fight.SetRadius(0);
        Stand(13, 0);
        var monster = Attacker(14, 0);
        scene.GameWin();
        Seconds(1);
        for (int i = 0; i < 30; i++)
        {
            var place = monster.Node.Position;
            Steps(1);
            Assert.InRange(Vector3.Distance(place, monster.Node.Position), 0, .03f);
        }
    }

    [Theory, InlineData(true), InlineData(false)]
    public void NoWaveIsCalledOutAfterTheVictory(bool won)
    {
        scene = TrialStage.Enter(
            stage => stage.Objective<CountDownMode>(1, [Line], seconds: 9000).Node.Add<WaveCall>(),
            ["90001,1;9000,RNode,1001,1,0.1,1,0,0,0,0,1", "90002,2;90001,RNode,1001,1,0.1,1,0,0,0,0,1"]
        );
        Steps(5);
        int calls = 0;
        Events.ShowFightPlotByID.Listen(_ => calls++);
        if (won)
            scene.GameWin();
        Events.WaveEnded.Send(1, 90001);
        Assert.Equal(won ? 0 : 1, calls);
    }
}
