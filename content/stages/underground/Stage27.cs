/*
 * Builds stage 100027 and its menu picture. Build first places the spawn points and areas, then
 * adds the steps: a talk, a wait of 30 seconds, five kills of one kind of monster, and three
 * waves. Picture paints the postcard in the same light as the stage.
 */
namespace Vornic.Content;

/// <summary>The hero waits for a train, and then uses pillars as cover against the straphangers' arms.</summary>
static class Stage27
{
    const int NextTrain = 23520,
        WaitForTrain = 23521,
        StopStraphangers = 23522,
        AllOff = 23523,
        UsePillars = 23524,
        ClearPlatforms = 23525;

    [Stage(100027)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Platforms.Map, Underground.Fluorescent);
        stage.Start(0, -6.4f);
        // The doors of the train.
        stage.SpawnPoint(1, -1.45f, Platforms.Train - 2.2f);
        // Each door takes its y from Platforms.Train less 2.2, so the doors follow the train;
        // their x values mirror at 1.45 and 7.
        stage.SpawnPoint(2, 1.45f, Platforms.Train - 2.2f);
        stage.SpawnPoint(3, -7, Platforms.Train - 2.2f);
        stage.SpawnPoint(4, 7, Platforms.Train - 2.2f);
        stage.SpawnArea(1, -11, -10, 3);
        stage.SpawnArea(2, 11.6f, -9.6f, 3);
        stage.Dialogue(10, 2271);
        stage.Objective<CountDownMode>(20, line: [NextTrain, WaitForTrain], seconds: 30);
        stage.Objective<KillAppointMonsterMode>(
            30,
            line: [StopStraphangers, AllOff],
            radio: [UsePillars],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2020], 5)
        );
        stage.Objective<KillMonstersMode>(40, line: [ClearPlatforms], set: o => o.m_Waves = [2705, 2706, 2707]);
        return stage;
    }

    [Sprite("Menu/Stage/100027", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Underground.Fluorescent, "metro_car", "metro_pillar_red", "metro_seats");
}
