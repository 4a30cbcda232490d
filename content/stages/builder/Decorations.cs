namespace Vornic.Content;

/// <summary>Adds details to a stage that don't affect the fight.</summary>
static class Decorations
{
    /// <summary>
    /// A train passes through this point every 15 to 30 seconds. It drives up the screen, turned by an angle in degrees to the left. The map adds the
    /// rails.
    /// </summary>
    public static Site Train(this Site site, float x, float y, float turn = 0)
    {
        site.Map.Live(x, y, PassingTrain.Run, turn: turn);
        return site;
    }

    /// <summary>Plays a piece of music from the beginning of the objective, for example for a boss.</summary>
    public static Site Music(this Site objective, string piece)
    {
        objective.Node.Add<ObjectiveMusic>().Piece = Sounds.Find(piece)?.Path ?? throw new InvalidDataException($"There is no music {piece}");
        return objective;
    }

    /// <summary>Adds a radio message that tells how to fight the boss whom the objective is about.</summary>
    public static Site Hint(this Site objective, int tip)
    {
        objective.Node.Add<BossHint>().Tip = tip;
        return objective;
    }

    /// <summary>Adds gusts of wind with sand around the hero.</summary>
    public static Site Wind(this Site site)
    {
        Gusts.Blow(site.Group("Wind").Node);
        return site;
    }
}
