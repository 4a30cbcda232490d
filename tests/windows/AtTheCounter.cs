/*
 * Gives tests that buy and own things a common start, a way to set the purse, and fingers that act
 * on the real widgets. The constructor runs Screens.Begin first, so a derived test can go straight
 * to Own, then Turn or Tap, and read the result from the current profile. A window asked for
 * through Window must be open already, because a closed one comes back as null.
 */
using Vornic.Data;
using Vornic.DataMgr;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>A player in the main menu who buys things.</summary>
public abstract class AtTheCounter : RunningGame
{
    protected const string Rifle = "weapon_ak47";

    protected AtTheCounter() => Screens.Begin(host);

    protected static SystemMgr Profile => SystemMgr.Current;
    protected static WeaponMgr Guns => Profile.m_WeaponMgr;
    protected static GameItemFactory Items => GameItemFactory.GetInstance();

    protected static ItemItem Row(string name) => TemplateHelper.GetItemDataByName(name)!;

    protected static T Window<T>(string id)
        where T : BaseUi => UIManager.Instance.GetOpenPanelCompent<T>(id)!;

    protected static double Gold => Profile.m_AttrMgr.GetGold();

    protected static void Own(int item, double amount)
    {
        // Works on the difference: going from 30 to 100 adds 70, from 100 to 30 takes 70, and an
        // equal amount calls neither.
        double more = amount - Items.GetItem(item);
        if (more > 0)
            Items.AddItem(new ItemDTO(item, more, 0));
        else if (more < 0)
            Items.ReduceItem(new ItemDTO(item, -more, 0));
        Assert.Equal(amount, Items.GetItem(item));
    }

    protected void Tap(Component button, int frames = 1)
    {
        Assert.True(button.Node.ActiveInScene, $"{button.Node} is not to be seen");
        button.Node.GetAbove<ScrollView>()?.ScrollTo(button.Node);
        Steps(12); // waits until lists and windows have stopped moving
        var there = new List<Node>();
        Widgets.HitTest(Widgets.GetCenterOnScreen(button.Node), there);
        // The first node hit must belong to this button, so that something lying over it fails the
        // test here instead of swallowing the tap.
        Assert.True(there[0].GetAbove<Button>() == button, $"{there[0]} covers {button.Node}");
        Input.PutFinger(1, Widgets.GetCenterOnScreen(button.Node));
        Steps(frames);
        Input.LiftFinger(1);
        Steps(2);
    }

    protected static bool IsBlocked => General.mg.gGameCtrl.GetHasGlobalTouchMask();

    protected T Turn<T>(int page)
        where T : BaseUi
    {
        // The page number is both the tab's index and the index into Pages.
        Events.CommonUIIndexChange.Send(page);
        Steps(15);
        return Window<T>(CommonUI.Pages[page]);
    }

    /// <summary>Closes the game and starts it again with what was saved.</summary>
    protected void Restart()
    {
        Steps(1);
        host.Dispose();
        NewRun();
        Game.Start();
        Steps(5);
        Profile.AfterInit();
    }

    protected Player EnterFight()
    {
        UIManager.Instance.ClossAllUI(false);
        General.mg.gGameCtrl.ChangeToFightScene(TemplateHelper.m_MinNormalId + 1, 0);
        Steps(60);
        return General.mg.CurScene.GetMainPlayerComp()!;
    }
}
