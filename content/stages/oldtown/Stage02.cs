/*
 * Leads through a dialogue and three objectives: a kill count, a hunt for a weapon and two waves.
 * The weapon hunt comes before the waves, so that the gun is won by the time they arrive.
 */
namespace Vornic.Content;

/// <summary>The hero kills runners, and then catches the peddler for his machine gun.</summary>
static class Stage02
{
    /// <summary>
    /// Public, unlike SomeThrow, so code outside this class can refer to the same line; a new
    /// number here reaches those places too.
    /// </summary>
    public const int PeddlerHasGun = 6774;
    const int SomeThrow = 6777;

    [Stage(100002)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Crossing.Map, TimeOfDay.WetMorning);
        stage.Start(0, -5);
        stage.Start(3, 10);
        stage.SpawnArea(1, 2.5f, 1.5f, 3); // monsters that are there from the start
        stage.Hearts((-8, 5), (8, -1), (1, 9), (3.6f, -13), (-1, -9), (4, 4));
        stage.Dialogue(10, 2021);
        stage.Objective<KillAppointMonsterMode>(20, line: [6732, 6733], radio: [6765, 6766], set: o => (o.m_MonsterIds, o.m_KillCount) = ([1002], 26));
        // Both fields belong together: the monster to hunt, 3104, and the prop it is hunted for.
        // PeddlerHasGun is the first radio entry, and the zeros keep 6775 in fourth place.
        stage.Objective<KillForPropMode>(
            30,
            line: [6751, 6752],
            radio: [PeddlerHasGun, 0, 0, 6775],
            set: o => (o.m_AppointMonsterId, o.m_GameProp) = (3104, GameProp.MGProp)
        );
        stage.Objective<KillMonstersMode>(40, line: [6731], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([204, 207], [SomeThrow]));
        return stage;
    }

    [Sprite("Menu/Stage/100002", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, TimeOfDay.WetMorning, "ambulance", "traffic_light", "stretcher");
}
