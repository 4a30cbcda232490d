using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>A running game with access to the camp's records and a device clock that can be set.</summary>
public abstract class LivingCamp : RunningGame
{
    protected static NpcMgr Survivors => SystemMgr.Current.m_NpcMgr;
    protected static CampNpcBehaviorMgr Life => SystemMgr.Current.m_CampNpcBhvrMgr;
    protected static CampGuidMgr Guide => SystemMgr.Current.m_CampGuidMgr;
    protected static CampResDropMgr Drops => SystemMgr.Current.m_CampDropMgr;
    protected static UIManager UI => UIManager.Instance;

    protected LivingCamp() => Start(Noon);

    /// <summary>Ends the run and starts the game at this time, up to the main menu.</summary>
    protected void Start(DateTime at)
    {
        NewRun(at, seed: at.DayOfYear * 24 + at.Hour);
        Game.Start();
        Steps(5);
        SystemMgr.Current.AfterInit();
        General.mg.gGameCtrl.ChangeToMainScene(false);
        Steps(2);
    }

    protected void Until(Func<bool> done, float seconds, Action? meanwhile = null)
    {
        for (; !done(); seconds -= Frame)
        {
            Assert.True(seconds > 0, $"It doesn't go on; on top is {UI.GetTopUi()?.m_UiName}.");
            meanwhile?.Invoke();
            Steps(1);
        }
    }

    /// <summary>Lets so much time pass in one frame. A negative number only sets the device's clock back.</summary>
    protected static void Pass(double seconds)
    {
        Time.ClockStart = Time.ClockStart.AddSeconds(seconds);
        SystemMgr.Current.CountPlayTime(Math.Max(0, seconds));
    }

    protected static double Owned(int itemId) => GameItemFactory.GetInstance().GetItem(itemId);

    protected static void Own(int itemId, double amount)
    {
        DevCommands.Remove(itemId, Owned(itemId));
        DevCommands.Grant(itemId, amount);
    }

    protected static IEnumerable<NpcQuestItemDTO> Ordinary => Survivors.NpcQuestList.Where(figure => !NpcMgr.HasPost(figure.npcId));

    protected static int WaitingDrops => Survivors.m_Data.npcRedHeartList.Sum(slot => slot.curDropResNum);

    /// <summary>Grants survivors, evenly distributed over all kinds that have no post in the camp.</summary>
    protected static void BringHome(int count)
    {
        int[] kinds = [.. TemplateHelper.ItemTypeMapData[ItemTypeConstVal.NPC].Select(item => item.id).Where(id => !NpcMgr.HasPost(id))];
        for (int i = 0; i < count; i++)
            DevCommands.Grant(kinds[i % kinds.Length]);
    }

    /// <summary>Checks that every figure has a slot of its own kind, that no two share one, and that no kind has more figures than survivors.</summary>
    protected static void AssertFiguresAreSound()
    {
        var figures = Survivors.NpcQuestList;
        Assert.All(figures, figure => Assert.Equal(figure.npcId, Survivors.GetRedHeartByIndex(figure.lockRedHeartIndex)?.npcId));
        Assert.Distinct(figures.Select(figure => figure.lockRedHeartIndex));
        Assert.All(figures.CountBy(figure => figure.npcId!), kind => Assert.InRange(kind.Value, 1, Owned(TemplateHelper.GetItemDataByName(kind.Key)!.id)));
        Assert.All(Survivors.m_Data.npcRedHeartList, slot => Assert.Equal(slot.dropRes.Values.Sum(), slot.curDropResNum));
    }
}
