/*
 * Checks the order and the conditions of tutorial steps with a small table of its own. The
 * constructor starts the game, puts this table in place of the loaded one and initialises the
 * guide again. Markers on buttons below one node then offer steps, and the texts that appear are
 * collected from an event.
 */
using Vornic.Data;
using Vornic.DataMgr;

namespace Vornic.Tests;

/// <summary>Tutorials of several steps, on buttons below one node.</summary>
public class NewbieGuideTests : RunningGame
{
    /// <summary>
    /// Steps 1, 2 and 3 form a chain through pre_id and post_id, while 11 stands alone and wants a
    /// button with the param ak47. Only step 2 has quit set.
    /// </summary>
    const string Chains = """
        id,tips,tips_y,condition,condition1,pre_id,post_id,root_id,quit,onlyText,param,delay
        1,1001,0,3;1,,0,2,1,0,0,,0.1
        2,1002,0,,,1,3,1,1,0,,0.1
        3,1003,0,,,2,0,1,0,1,,0.1
        11,1004,0,0,,0,0,11,0,0,ak47,0.1
        """;

    readonly List<int> shown = [];
    readonly Node menu;

    public NewbieGuideTests()
    {
        Game.Start();
        host.Step(.03f);
        File.WriteAllText(Path.Combine(folder, "NewbieGuide.csv"), Chains);
        // Has to come after the start, which would otherwise bring its own table, and before
        // OnInit, which makes the guide take up the new one.
        typeof(TemplateHelper).GetProperty(nameof(TemplateHelper.NewbieGuideData))!.SetValue(null, new NewbieGuide(TableFile.From(folder, "NewbieGuide")));
        Guide.OnInit();
        DevCommands.MakeRich(); // the lessons teach to buy
        Events.AddGuidePlotUi.Listen((tip, _, _, _) => shown.Add(tip));
        menu = new("menu");
        menu.Add<WidgetArea>();
    }

    static NewbieGuideMgr Guide => SystemMgr.Current.m_NewbieGuideMgr;

    NewbieGuideButton Marker(string param, params int[] steps)
    {
        var node = new Node("button", menu);
        node.Add<WidgetArea>();
        node.Add<Button>();
        return node.Add<NewbieGuideButton>(marker => (marker.NewbieGuideIds, marker.Param) = (steps, param));
    }

    void Pass(float seconds)
    {
        for (float t = 0; t < seconds; t += .03f)
            host.Step(.03f);
    }

    [Fact]
    public void OneChainRunsAtATimeAndOnlyWhereItMayPoint()
    {
        Marker("", 1, 2);
        Marker("shotgun", 11);
        Pass(.3f);
        Assert.Empty(shown); // the first stage isn't won, and the other button is the wrong one

        SystemMgr.Current.m_PassMgr.SetCurPassId(100002);
        // A second marker for the running step must not show its text again, and the right button
        // for 11 must wait: 1001 remains the only text.
        Marker("", 2, 1);
        Pass(.3f);
        Marker("ak47", 11);
        Pass(.3f);
        Assert.Equal([1001], shown);
        Assert.Equal(1, Guide.GetCurGuideId());
    }

    [Fact]
    public void AStepThatMayBeLeftOutIsDoneAfterARestart()
    {
        Guide.m_Data.map["1"] = WeaponStateConstVal.EXIST;
        Guide.m_Data.curId = 1;
        Guide.SaveData();
        Guide.OnInit();
        // Step 2 counts as done because of its quit value; step 3 stays open, yet the chain is no
        // longer current.
        Assert.Equal((0, WeaponStateConstVal.EXIST, WeaponStateConstVal.NONE), (Guide.GetCurGuideId(), Guide.m_Data.map["2"], Guide.m_Data.map["3"]));
    }
}
