namespace Vornic.Content;

/// <summary>The hero wins a shotgun and defends the square with it.</summary>
static class Stage03
{
    [Stage(100003)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(WeddingSquare.Map, TimeOfDay.AutumnNoon);
        stage.Start(0, -4);
        stage.SpawnArea(1, -5, 3.5f, 3); // monsters that are there from the start
        stage.Hearts((-6, 8), (6, -3), (-6, -5), (5, 7));
        stage.Dialogue(10, 2031);
        stage.Objective<KillForPropMode>(
            20,
            line: [6753, 6754],
            radio: [6767, 0, 0, 6776],
            set: o => (o.m_AppointMonsterId, o.m_GameProp) = (2004, GameProp.ShotGunProp)
        );
        stage.Objective<CountDownMode>(30, line: [6734, 6735], seconds: 55);
        return stage;
    }

    [Sprite("Menu/Stage/100003", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, TimeOfDay.AutumnNoon, "wedding_arch", "car_wedding", "folding_chairs");
}
