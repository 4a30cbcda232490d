/*
 * Builds a small stage by calls to the builder, enters it as a running game, and checks that its
 * places, its zone and the pickup of its objective turn up where the rules look for them.
 */
using Vornic.Tools;

namespace Vornic.Tests;

public class StageBuilderTests : RunningGame
{
    [Fact]
    public void WhatAStagePlacesIsFoundByTheRules()
    {
        StartInFirstStage();
        var scene = TrialStage.Enter(
            stage =>
            {
                stage.SpawnPoint(1, -12, 12);
                stage.SpawnArea(1, 11, 11, side: 2);
                stage.Zone(7, 0, -10, 4, 2);
                stage.Objective<KillMonstersMode>(10, line: [6731]).Group("Shelf", 5, 5).Pickup(GameProp.CureProp, -8, 3).Hidden();
            },
            ["90001,4;7,S1,1001,1,0.1,1,0,0,0,0,1", "90002,4;7,A1,1002,1,0.1,1,0,0,0,0,1"]
        );
        Seconds(2);
        var map = scene.m_TaskModeMgr.m_TaskModes[0].Node.Parent!.Parent!;
        var (zone, heart) = (map.Find("TriggerNode")!, map.Find("TaskNode/KillMonstersMode/Shelf/CureProp")!);
        Assert.True(Vector3.Distance(map.ToLocal(heart.Position), new(-8, 3, 0)) < .01f);
        Assert.Empty(scene.m_WaveMgr.GetMonsters([]));

        // Both waves carry 4;7, so they wait for zone 7: no monster is there until the hero stands
        // in it.
        scene.m_MainPlayer.Position = zone.Position;
        Seconds(.3f);
        var places = scene.m_WaveMgr.GetMonsters([]).Select(monster => map.ToLocal(monster.Node.Position)).OrderBy(at => at.X).ToList();
        Assert.Equal(2, places.Count);
        // Sorted by X, the first place belongs to S1 and the second to A1, whose monster gets more
        // room because an area has a width.
        Assert.True(Vector3.Distance(places[0], new(-12, 12, 0)) < 1.5f && Vector3.Distance(places[1], new(11, 11, 0)) < 3);
    }
}
