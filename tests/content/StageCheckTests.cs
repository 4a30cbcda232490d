/*
 * Checks that the stage check names each fault that can be built into a stage. Check builds a
 * valid stage with the objectives 20 and 30, lets the test spoil it before it is finished, and
 * compares the map with the table row of stage 400004. A theory runs once for each entry of the
 * table of faults, and a separate test covers a map that is refused with an exception.
 */
using Vornic.Content;
using Vornic.Data;
using Vornic.Tools;

namespace Vornic.Tests;

/// <summary>Breaks one thing in a valid stage, and expects this message from the check.</summary>
public sealed class StageCheckTests
{
    // Its waves start with the objectives 20 and 30, and some of them after a delay from the second one.
    const int Stage = 400004,
        Line = 6721,
        Percentage = 6731;

    /// <summary>
    /// The key is both the name of the case and a part of the expected message, so a change of
    /// wording in the check must be made here too. For example, moving the retreat from index 30 to
    /// 31 leaves wave 40043 without the objective that starts it.
    /// </summary>
    static readonly Dictionary<string, Action<StageBuilder>> spoilt = new()
    {
        ["Wave.csv, row 40043, column trigMode: the stage 400004 never starts it"] = s => s.Node.GetBelow<RetreatAMode>()!.m_Index = 31,
        ["needs a hidden 'HelicopterNode'"] = s => s.Node.Find("TaskNode/RetreatAMode/HelicopterNode")!.Active = true,
        ["with its collider off"] = s => s.Node.GetBelow<NormalProp>()!.Get<Collider>()!.Enabled = true,
        ["names the text 99999"] = s => s.Objective<CountDownMode>(40, [99999], seconds: 1),
        ["names the dialogue 99999"] = s => s.Dialogue(40, 99999),
        ["waits for wave 40043, which starts only after it"] = s => s.Objective<KillMonstersMode>(10, [Percentage]),
        ["the text must contain {0}, where numbers are filled in"] = s => s.Objective<KillMonstersMode>(10, [Line]),
        ["no number is filled in"] = s => s.Objective<CountDownMode>(40, [Line, Percentage], seconds: 1),
        ["fewer of its monsters are sure to come"] = s => s.Objective<KillAppointMonsterMode>(40, [Line], set: o => o.m_MonsterIds = [1001]),
        ["a pickup that vanishes"] = s => s.Objective<CollectPropMode>(40, [Line]).Pickup(GameProp.CureProp, 0, 0),
        ["the same index"] = s => s.Dialogue(20, 4011),
        ["a pylon has no partner"] = s => s.PylonRow([(0, 0)]),
    };

    public static TheoryData<string> Faults => [.. spoilt.Keys];

    [Theory, MemberData(nameof(Faults))]
    public void AFaultIsNamed(string fault)
    {
        // The unspoilt stage must pass first, or a message could come from the stage itself and
        // not from the spoiling.
        Assert.Empty(Check(_ => { }));
        Assert.Contains(Check(spoilt[fault]), found => found.Contains(fault));
    }

    [Fact]
    public void WhatNobodyCanGetToIsRefused() =>
        Assert.Contains(
            "Nobody can get to",
            Assert
                .Throws<InvalidDataException>(() =>
                    Check(stage =>
                    {
                        // This fault isn't returned in the list but thrown, so the message is read
                        // from the exception.
                        stage.Map.Close(0, 10, 40, 1);
                        stage.Pad(0, 13).FirePit(0, 0);
                    })
                )
                .Message
        );

    /// <summary>
    /// Gives each call a path of its own, because one test registers both a valid and a spoilt
    /// stage.
    /// </summary>
    static int made;

    static IReadOnlyList<string> Check(Action<StageBuilder> spoil)
    {
        GameContent.Register();
        string path = $"Spoilt/{++made}";
        Templates.Register(
            path,
            () =>
            {
                var stage = new StageBuilder(TrialStage.Square, TimeOfDay.AutumnNoon);
                stage.Objective<CountDownMode>(20, [Line], seconds: 1);
                stage.Objective<RetreatAMode>(30, [Line], seconds: 1).Device("winch", 4, 4).Helipad(-4, 4);
                spoil(stage);
                return stage.Finish();
            }
        );
        var tables = new Tables(TemplateHelper.Folder);
        return StageCheck.Faults(tables.Get<Pass>().Get(Stage)!, Templates.Find(path)!, tables);
    }
}
