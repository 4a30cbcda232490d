/*
 * Places four cars and then adds a talk and two kill steps to the StageBuilder. The waves are
 * split between these steps, 1401 and 1402 first and 1403 to 1405 after them, so each step has its
 * own line and tip.
 */
namespace Vornic.Content;

/// <summary>There are too many monsters to shoot. The hero lets them gather, and runs them over with a car.</summary>
static class Stage14
{
    const int ClearYard = 22040,
        ClearNextShift = 22041,
        GetIn = 22042,
        NextShift = 22043;

    [Stage(100014)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(CoalYard.Map, RailYard.DustyNoon);
        stage.Start(1, -3);
        stage.Train(CoalYard.MainLine, 0);
        // The cars lie in the four quarters around the origin. This one is nearest to the start,
        // about 6.7 away; the farthest is about 15.
        stage.Pickup(GameProp.CarProp, 2, 3.6f);
        stage.Pickup(GameProp.CarProp, -6.6f, -10);
        stage.Pickup(GameProp.CarProp, 8.6f, -7);
        stage.Pickup(GameProp.CarProp, -5, 11);
        stage.Dialogue(10, 2141);
        stage.Objective<KillMonstersMode>(20, line: [ClearYard], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([1401, 1402], [GetIn]));
        stage.Objective<KillMonstersMode>(30, line: [ClearNextShift], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([1403, 1404, 1405], [NextShift]));
        return stage;
    }

    [Sprite("Menu/Stage/100014", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, RailYard.DustyNoon, "coal_wagon", "car_blue", "buffer_stop");
}
