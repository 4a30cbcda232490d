namespace Vornic.Content;

/// <summary>The hero collects tickets from groups of sleeping commuters, one group at a time. Then the turnstile wakes them all.</summary>
static class Stage26
{
    const int BorrowTickets = 23510,
        ClearHall = 23511,
        OneQueueAtATime = 23512,
        Expired = 23513,
        ItBeeped = 23514;

    [Stage(100026)]
    static StageBuilder Build()
    {
        var stage = new StageBuilder(TicketHall.Map, Underground.NightLights);
        stage.Start(0, -12.6f);
        foreach (var (i, (x, y)) in TicketHall.Queues.Index())
            stage.SpawnArea(i + 1, x, y, 4.4f);
        // The foot of the escalators, and the stairs to the street.
        stage.SpawnPoint(1, -1, 17);
        stage.SpawnPoint(2, 1, 17);
        stage.SpawnPoint(3, 0, -16.6f);
        stage.Dialogue(10, 2261);
        stage.Objective<CollectPropMode>(20, line: [BorrowTickets], radio: [OneQueueAtATime, 0, Expired]).Things("prop_ticket", TicketHall.Queues);
        stage.Objective<KillMonstersMode>(30, line: [ClearHall], set: o => (o.m_Waves, o.m_ContinuePlotTipsId) = ([2606, 2607, 2608], [ItBeeped]));
        stage.Dialogue(40, 2262);
        return stage;
    }

    [Sprite("Menu/Stage/100026", Postcard.Width, Postcard.Height)]
    static void Picture(Brush b) => Postcard.Paint(b, Underground.NightLights, "turnstiles", "dead_commuter", "ticket_machine");
}
