/*
 * Sets up two wave fights with a timed planting between them, then a closing dialogue. Build
 * chains most parts directly on the builder, but keeps the planting objective and its device in
 * variables, because more than one part is attached to the device.
 */
namespace Vornic.Content;

/// <summary>The hero lets a plant grow, and fights jellies that split into three.</summary>
static class Stage38
{
    const int WeedHall = 24530,
        PlantCutting = 24531,
        GrowClock = 24532,
        StopMother = 24533,
        ItDivides = 24534,
        IntoTheBed = 24535,
        LampsOn = 24536,
        ThatWasTheChild = 24537;

    [Stage(100038)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(CultureHall.Map, Laboratory.GrowLight);
        stage.Start(0, -5);
        stage.SpawnPoint(1, 0, 10); // before the vat
        stage.PortalGroup([(-7.4f, 9.4f), (7.4f, -9.4f)], coolDown: 6);
        // The two kill objectives list separate waves, 3801 and 3802 here, 3805 and 3806 in step
        // 30.
        stage.Objective<KillMonstersMode>(10, line: [WeedHall], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([3801, 3802], [ItDivides]));
        var planting = stage.Objective<ActiveNormalProp>(20, line: [PlantCutting], radio: [IntoTheBed, 0, LampsOn, GrowClock, 0, 0], seconds: 20);
        var planted = planting.Device("culture_bed", 0, 0).OnceOn();
        planted.Zone(1, 0, 0, 8, 8);
        // The crop goes into the device's own group "Crop", not straight onto the stage, so it
        // belongs to the bed at (0, 0), where the zone is centred too.
        GadgetParts.Stand(planted.Group("Crop").Node, "culture_crop");
        stage.Objective<KillMonstersMode>(30, line: [StopMother], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([3805, 3806], [ThatWasTheChild]));
        stage.Dialogue(40, 2381);
        return stage;
    }

    [Sprite("Menu/Stage/100038", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Laboratory.GrowLight, "mother_culture", "culture_crop", "lab_vessel_green");
}
