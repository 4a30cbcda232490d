/*
 * Sets up stage 100033: map, start and wind first, then steps numbered 10 to 60 on the same
 * builder. Two turret calls enclose a hunt for two monsters with the id 2021, and a last fight
 * follows. Picture paints the menu's postcard with the same Airfield.Starlight.
 */
namespace Vornic.Content;

/// <summary>The hero calls for turrets, survives until they arrive, and stays near them when marshallers make the crowd faster.</summary>
static class Stage33
{
    const int CallTurrets = 24030,
        DeliveryClock = 24031,
        UseRadio = 24032,
        OrderTaken = 24033,
        Delivered = 24034,
        StopMarshallers = 24035,
        Grounded = 24036,
        HeHurriesThem = 24037,
        OrderMore = 24038,
        ClearApron = 24039,
        SignHere = 24040;

    [Stage(100033)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Apron.Map, Airfield.Starlight);
        stage.Start(0, 0);
        stage.Wind();

        stage.Dialogue(10, 2331);
        // A 0 keeps a place in the radio list without a message, so that the later ones stay in
        // theirs. Device works here because it finds a HoldOutMode on the objective's node.
        stage
            .Objective<ActiveTurretMode>(20, line: [CallTurrets], radio: [UseRadio, 0, OrderTaken, DeliveryClock, 0, Delivered], seconds: 22)
            .Device("field_radio", 0, 9.6f)
            .TurretDrop(.4f, 5, seconds: 8, "S_Turret005", "S_Turret002");
        stage.Objective<KillAppointMonsterMode>(
            30,
            line: [StopMarshallers, Grounded],
            radio: [HeHurriesThem],
            set: o => (o.m_MonsterIds, o.m_KillCount) = ([2021], 2)
        );
        // This radio is on the other side of the starting point, and three turrets come instead of
        // two.
        stage
            .Objective<ActiveTurretMode>(40, line: [CallTurrets], radio: [OrderMore, 0, 0, DeliveryClock, 0, SignHere], seconds: 18)
            .Device("field_radio", 0, -7)
            .TurretDrop(0, -1, seconds: 8, "S_BoomTurret", "S_Turret005", "S_FireTurret");
        stage.Objective<KillMonstersMode>(50, line: [ClearApron]);
        stage.Dialogue(60, 2332);
        return stage;
    }

    [Sprite("Menu/Stage/100033", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Airfield.Starlight, "control_tower", "baggage_cart", "freight_pod");
}
