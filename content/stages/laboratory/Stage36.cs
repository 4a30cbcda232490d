namespace Vornic.Content;

/// <summary>Cross the moat by the staff's portal, and hop back over it whenever one side gets too crowded.</summary>
static class Stage36
{
    const int ClearLobby = 24510,
        CrossMoat = 24511,
        ClearGate = 24512,
        SignIn = 24513,
        StepOnWhirl = 24514,
        AllThere = 24515,
        BothWays = 24516;

    [Stage(100036)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(Lobby.Map, Laboratory.OfficeHours);
        stage.Start(0, -20);
        stage.PortalGroup([(0, -7), (0, 3)], coolDown: 5);
        stage.Dialogue(10, 2361);
        stage.Objective<KillMonstersMode>(20, line: [ClearLobby], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([3601, 3602], [SignIn]));
        stage.Objective<ReachAssignedPointMode>(30, line: [CrossMoat], radio: [StepOnWhirl, 0, AllThere]).Goal(0, 11.5f);
        stage.Objective<KillMonstersMode>(40, line: [ClearGate], set: o => o.m_ContinuePlotTipsId = [BothWays]);
        return stage;
    }

    [Sprite("Menu/Stage/100036", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Laboratory.OfficeHours, "lab_molecule", "chairman_bust", "lab_vessel");
}
