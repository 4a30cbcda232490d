namespace Vornic.Tools;

/// <summary>
/// Seeds <see cref="GameRandom"/> again when a fight starts, when it ends and when the menu opens, from the player's seed, the stage and the number of the try.
/// So the random numbers used in one fight don't change the next ones. The first menu of a session is seeded by the session's number.
/// </summary>
/// <param name="tryAt">Returns how many times the player has tried a stage.</param>
sealed class FightSeeder(int seed, Func<int, int> tryAt, int sitting = 0)
{
    enum Occasion
    {
        Fight,
        Award,
        Menu,
        Skill,
    }

    (BaseScene? Scene, bool Ended) seen;
    (int Stage, int Try) fight = (0, sitting);

    /// <summary>Looks whether a fight has started or ended. To be called after each frame.</summary>
    public void Watch()
    {
        var now = (Scene: General.mg?.CurScene, Ended: General.mg?.CurScene is FightScene { Ended: true });
        if (now == seen)
            return;
        seen = now;
        if (now is (FightScene begun, false))
            fight = (begun.GetPassData().id, tryAt(begun.GetPassData().id));
        var occasion =
            now.Scene is not FightScene ? Occasion.Menu
            : now.Ended ? Occasion.Award
            : Occasion.Fight;
        Deal(occasion, fight.Stage, fight.Try);
    }

    /// <summary>The skills are drawn in the same order, no matter in which fight the player can afford one.</summary>
    public void BeforeSkillIsDrawn() => Deal(Occasion.Skill, TemplateHelper.SkillData.items.Sum(skill => skill.Level() + skill.Step()), 0);

    // HashCode would differ from run to run.
    void Deal(Occasion occasion, int what, int time) =>
        GameRandom.Reset(((int[])[seed, (int)occasion, what, time]).Aggregate(0, (mixed, part) => new Random(mixed ^ part).Next()));
}
