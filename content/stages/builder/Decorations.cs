namespace Vornic.Content;

/// <summary>What brings a stage to life without touching the fight.</summary>
static class Decorations
{
    /// <summary>A train passes through this point every 15 to 30 seconds: up the screen, turned by degrees to the left. The rails are the map's.</summary>
    public static Site Train(this Site site, float x, float y, float turn = 0)
    {
        site.Map.Live(x, y, PassingTrain.Run, turn: turn);
        return site;
    }

    /// <summary>This piece plays from when the objective begins: a boss's.</summary>
    public static Site Music(this Site objective, string piece)
    {
        objective.Node.Add<ObjectiveMusic>().Piece = Sounds.Find(piece)?.Path ?? throw new InvalidDataException($"There is no music {piece}");
        return objective;
    }

    /// <summary>Gusts of sand blow past the hero.</summary>
    public static Site Wind(this Site site)
    {
        Gusts.Blow(site.Group("Wind").Node);
        return site;
    }
}
