namespace Vornic.Content;

/// <summary>The last stage: the hero boils the cure, keeps the Specimen from drinking it, and lets it out of the chimney.</summary>
static class Stage40
{
    const int BrewCure = 24550,
        BoilClock = 24551,
        StopSpecimen = 24552,
        HadEnough = 24553,
        OpenChimney = 24555,
        PourItIn = 24556,
        ChairmanObjects = 24557,
        RunAcross = 24558;

    [Stage(100040)]
    static StageBuilder Build()
    {
        const float pot = ChimneyCourt.PotY,
            lawn = ChimneyCourt.LawnY;
        var stage = new StageBuilder(ChimneyCourt.Map, Laboratory.LastNight);
        stage.Start(0, -6);
        stage.BossPoint(0, -12.6f); // away from the middle, where the hero probably stands
        stage.Hearts((-7, -4), (7, 2));
        stage
            .Objective<ActiveNormalProp>(10, line: [BrewCure], radio: [PourItIn, 0, ChairmanObjects, BoilClock, 0, 0], seconds: 40)
            .Device("lab_console", 0, 1)
            .OnceOn()
            .Brews(0, pot + .4f)
            .Zone(1, 0, 1, 8, 8);
        stage.Dialogue(20, 2401);
        stage
            .Objective<KillAppointMonsterMode>(30, line: [StopSpecimen, HadEnough], set: o => (o.m_MonsterIds, o.m_KillCount) = ([3009], 1))
            .Hint(RunAcross)
            .Music("Bgm_laboratory_boss");
        stage.AfterBoss(35, dialogue: 2404); // not by radio: the goal is so near that the film would cut it short
        stage.Objective<ReachAssignedPointMode>(50, line: [OpenChimney]).Goal(0, 5);

        var lid = stage.Lid(0, pot + .4f);
        stage.UnderUmbrella("dead_commuter", -2.8f, lawn + 5, 25).UnderUmbrella("dead_shopper", 3, lawn + 5.2f, -30);
        stage.Look(60, 0, pot + 4, dialogue: 2402, look => look.MoveTime = 2).Music("Bgm_laboratory_rain").AsFilm(last: 70).CureFalls(lid, 0, pot + .4f);
        stage.Look(70, 0, lawn + 1.6f, dialogue: 2403, look => look.MoveTime = 3.2f).Nap(stage.Queue(0, lawn));
        return stage;
    }

    [Sprite("Menu/Stage/100040", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Laboratory.LastNight, "cure_pot", "specimen", "cup_heap");
}
