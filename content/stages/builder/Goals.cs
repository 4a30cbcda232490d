using static Vornic.FightNpcPlayer;

namespace Vornic.Content;

/// <summary>What objectives have below them, a line each.</summary>
static class Goals
{
    /// <summary>Things for a <see cref="CollectPropMode"/>, taken at a touch. The arrow leads to them in this order.</summary>
    public static Site Things(this Site objective, string shape, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places)
            objective.Place(Pickups.Wanted(shape), x, y);
        return objective;
    }

    /// <summary>Chests for a <see cref="CollectPropModeB"/>, each opened by staying at it.</summary>
    public static Site Chests(this Site objective, float seconds, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places)
        {
            var chest = objective.Place(GoalMarks.Hold<CollectPropA>(GameProp.CollectPropA, seconds, 1.8f, 1.7f), x, y).Node;
            GadgetParts.Stand(chest, "supply_chest");
            GadgetParts.Solid(chest, .45f);
        }
        return objective;
    }

    /// <summary>Somebody trapped: for a collecting objective, or anywhere in a stage as a find.</summary>
    /// <param name="stays">He doesn't run off when he has been freed.</param>
    public static Site Survivor(this Site site, FightDropNPC who, float x, float y, bool stays = false)
    {
        site.Place(FightPeople.Trapped(who, stays), x, y);
        return site;
    }

    /// <summary>A junk pile, which is searched by staying at it.</summary>
    public static Site Junk(this Site site, float x, float y)
    {
        site.Place("Prefabs/Prop/Garbage_Prop", x, y);
        return site;
    }

    /// <summary>Somebody who only stands there, looking down the screen. Below a camera flight he waves or cries.</summary>
    public static Site Person(this Site site, FightDropNPC who, float x, float y, float turn = 0)
    {
        site.Place($"{Folder}{who}", x, y, 180 + turn).With<Body>(body => body.Kind = BodyKind.Static);
        return site;
    }

    /// <summary>The camera flies there and back, with a dialogue in between.</summary>
    public static Site Look(this StageBuilder stage, int index, float x, float y, int dialogue, Action<CameraMoveMode>? set = null)
    {
        var objective = stage.Objective<CameraMoveMode>(index, set: look => (look.m_NewPlotId, look.MoveTime) = (dialogue, 1.3f)).With(set ?? (_ => { }));
        var aim = new Vector2(x, y - 3); // so that the place shows above those who talk
        objective.Node.LocalPosition = new(aim, 0);
        return new(objective.Node, objective.Map, aim);
    }

    /// <summary>The camera watches the boss fall, and only then is he talked about.</summary>
    public static void AfterBoss(this StageBuilder stage, int index, int dialogue) =>
        stage.Look(index, 0, 0, dialogue, look => look.MoveTime = 1.8f).Node.Add<AtFallenBoss>();

    /// <summary>The place of a <see cref="ReachAssignedPointMode"/>.</summary>
    /// <param name="zone">What waves call it by.</param>
    public static Site Goal(this Site objective, float x, float y, int zone = 0)
    {
        GoalMarks.Arrow(objective.Place(GoalMarks.Zone(ReachAssignedPointMode.ZoneName, 1.9f, zone), x, y).Node, 1.2f, GadgetParts.Ready);
        return objective;
    }

    /// <summary>What a <see cref="HoldOutMode"/> wants switched on: "field_radio", "winch" or any other model.</summary>
    /// <returns>The objective. What is placed on <see cref="OnceOn"/> appears with the switching.</returns>
    public static Site Device(this Site objective, string shape, float x, float y, float seconds = 2)
    {
        var rules = objective.Node.Get<HoldOutMode>()!;
        var device = objective.Group("Device", x, y).Node;
        GadgetParts.Stand(device, shape);
        GadgetParts.Solid(device, .5f);
        objective.Place(GoalMarks.Hold<NormalProp>(GameProp.NormalProp, seconds, 2, 2.2f), x, y).With<Collider>(reach => reach.Enabled = false);
        objective.Place(Devices.AtWork(smoke: rules is not ActiveNormalProp), x, y);
        objective.Group(rules.TriggerName).Hidden();
        return objective;
    }

    public static Site OnceOn(this Site objective) => new(objective.Node.Find(objective.Node.Get<HoldOutMode>()!.TriggerName)!, objective.Map);

    /// <summary>Where the helicopter of a <see cref="RetreatAMode"/> lands. It needs three units of room all around.</summary>
    public static Site Helipad(this Site objective, float x, float y, int zone = 0) => objective.Flown(Helicopter.Fetching(zone), x, y);

    /// <summary>Where the helicopter of an <see cref="ActiveTurretMode"/> sets down these kinds of turret, which then fight for so many seconds.</summary>
    public static Site TurretDrop(this Site objective, float x, float y, float seconds, params string[] kinds) =>
        objective.Flown(Helicopter.Bringing([.. kinds.Select(kind => objective.Turret(kind, x, y, seconds).Node)]), x, y);

    static Site Flown(this Site objective, Node helicopter, float x, float y)
    {
        Helicopter.Pad(objective.Group("Helipad", x, y).Node);
        objective.Place(helicopter, x, y);
        return objective;
    }
}
