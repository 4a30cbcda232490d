/*
 * Builds stage 100030, where a set of waves and a talk come between the gathering and the boss
 * fight. The spawn points, areas and boss point are placed first, then the steps from 20 to 40 are
 * added. Picture paints the menu card in the same Underground.Foxfire light.
 */
namespace Vornic.Content;

/// <summary>The hero collects toadstools until the Deathcap comes, and leads her around the ring to places without poison.</summary>
static class Stage30
{
    const int PickToadstools = 23550,
        GoldenOnes = 23551,
        TooSmall = 23552,
        TakeCutting = 23553,
        Picked = 23554,
        KeepMoving = 23555,
        ClearRing = 23556;

    [Stage(100030)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Grotto.Map, Underground.Foxfire);
        stage.Start(3, -9);
        stage.BossPoint(0, 6);
        // The train wreck, and the hole in the wall.
        stage.SpawnPoint(2, -1, 11);
        stage.SpawnPoint(3, 0, -14);
        stage.SpawnArea(1, -6.6f, -5.6f, 3);
        stage.SpawnArea(2, 7.6f, 1, 3);
        stage.SpawnArea(3, -2, 9, 3);
        // Three of the four toadstools lie in the spawn areas: two at the centres of areas 1 and
        // 2, and (-2, 9.6) only .6 from that of area 3. Move an area and its toadstool together.
        stage
            .Objective<CollectPropMode>(20, line: [PickToadstools], radio: [GoldenOnes, 0, TooSmall])
            .Things("prop_toadstool", (-6.6f, -5.6f), (-2, 9.6f), (7.6f, 1), (0, -1));
        stage.Objective<KillMonstersMode>(22, line: [ClearRing], set: o => o.m_Waves = [3002, 3006, 3008, 3009]);
        stage.Dialogue(25, 2301);
        stage
            .Objective<KillAppointMonsterMode>(30, line: [TakeCutting, Picked], set: o => (o.m_MonsterIds, o.m_KillCount) = ([3007], 1))
            .Hint(KeepMoving)
            .Music("Bgm_underground_boss");
        stage.AfterBoss(40, dialogue: 2302);
        return stage;
    }

    [Sprite("Menu/Stage/100030", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Underground.Foxfire, "deathcap", "tall_toadstool_violet", "tall_toadstool");
}
