using static Vornic.FightNpcPlayer;

namespace Vornic.Content;

/// <summary>Functions that add what objectives need. Each is one line in a stage's file.</summary>
static class Goals
{
    /// <summary>
    /// Adds items for a <see cref="CollectPropMode"/>, which are collected by touching them. The arrow points to them in this order.
    /// </summary>
    public static Site Things(this Site objective, string shape, params (float X, float Y)[] places)
    {
        foreach (var (x, y) in places)
            objective.Place(Pickups.Wanted(shape), x, y);
        return objective;
    }

    /// <summary>Adds chests for a <see cref="CollectPropModeB"/>. The hero opens one by staying beside it.</summary>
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

    /// <summary>Adds a trapped survivor, for an objective or as an extra anywhere in a stage.</summary>
    /// <param name="stays">Whether he stays where he is after his rescue.</param>
    public static Site Survivor(this Site site, FightDropNPC who, float x, float y, bool stays = false)
    {
        site.Place(FightPeople.Trapped(who, stays), x, y);
        return site;
    }

    /// <summary>Adds a junk pile. The hero searches it by staying beside it.</summary>
    public static Site Junk(this Site site, float x, float y)
    {
        site.Place("Prefabs/Prop/Garbage_Prop", x, y);
        return site;
    }

    /// <summary>Adds a person who only stands there and faces down the screen. Below an objective that moves the camera, he waves or cries.</summary>
    public static Site Person(this Site site, FightDropNPC who, float x, float y, float turn = 0)
    {
        site.Place(PathOf(who), x, y, 180 + turn).With<Body>(body => body.Kind = BodyKind.Static);
        return site;
    }

    /// <summary>Adds an objective in which the camera flies to a place and back, with a dialogue in between.</summary>
    public static Site Look(this StageBuilder stage, int index, float x, float y, int dialogue, Action<CameraMoveMode>? set = null)
    {
        var objective = stage.Objective<CameraMoveMode>(index, set: look => (look.m_NewPlotId, look.MoveTime) = (dialogue, 1.3f)).With(set ?? (_ => { }));
        var aim = new Vector2(x, y - 3); // aims lower, so that the place is visible above the dialogue
        objective.Node.LocalPosition = new(aim, 0);
        return new(objective.Node, objective.Map, aim);
    }

    /// <summary>Adds an objective in which the camera shows the boss's death. A dialogue can follow.</summary>
    public static void AfterBoss(this StageBuilder stage, int index, int dialogue = -1) =>
        stage
            .Look(index, 0, 0, dialogue, look => look.MoveTime = dialogue < 0 ? AtFallenBoss.FallSeconds : AtFallenBoss.WholeFallSeconds)
            .Node.Add<AtFallenBoss>();

    /// <summary>Adds the target of a <see cref="ReachAssignedPointMode"/>.</summary>
    /// <param name="zone">The number by which waves refer to it.</param>
    public static Site Goal(this Site objective, float x, float y, int zone = 0)
    {
        GoalMarks.Arrow(objective.Place(GoalMarks.Zone(ReachAssignedPointMode.ZoneName, 1.9f, zone), x, y).Node, 1.2f, GadgetParts.Ready);
        return objective;
    }

    /// <summary>Adds the device that has to be switched on for a <see cref="HoldOutMode"/>: "field_radio", "winch" or another model.</summary>
    /// <returns>The objective. What is placed on <see cref="OnceOn"/> appears when the device is switched on.</returns>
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

    /// <summary>Sets where the helicopter of a <see cref="RetreatAMode"/> lands. It needs three free units all around.</summary>
    public static Site Helipad(this Site objective, float x, float y, int zone = 0) => objective.Flown(Helicopter.Fetching(zone), x, y);

    /// <summary>
    /// Sets where the helicopter of an <see cref="ActiveTurretMode"/> places these kinds of turrets, and how many seconds they work.
    /// </summary>
    public static Site TurretDrop(this Site objective, float x, float y, float seconds, params string[] kinds) =>
        objective.Flown(Helicopter.Bringing([.. kinds.Select(kind => objective.Turret(kind, x, y, seconds).Node)]), x, y);

    static Site Flown(this Site objective, Node helicopter, float x, float y)
    {
        Helicopter.Pad(objective.Group("Helipad", x, y).Node);
        objective.Place(helicopter, x, y);
        return objective;
    }
}
