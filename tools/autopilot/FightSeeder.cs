namespace Vornic.Tools;

/// <summary>
/// Seeds the game's chance afresh when a fight begins, when it ends and when the menu comes, from the player's seed, the stage and the try.
/// So what one fight draws leaves the others as they are.
/// </summary>
/// <param name="tryAt">Which of his fights at a stage is beginning.</param>
sealed class FightSeeder(int seed, Func<int, int> tryAt)
{
    enum Occasion
    {
        Fight,
        Award,
        Menu,
        Skill,
    }

    (BaseScene? Scene, bool Ended) seen;
    (int Stage, int Try) fight;

    /// <summary>To be called after each frame.</summary>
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

    /// <summary>His skills come in the same order, whether he can pay one a fight sooner or later.</summary>
    public void BeforeSkillIsDrawn() => Deal(Occasion.Skill, TemplateHelper.SkillData.items.Sum(skill => skill.Level() + skill.Step()), 0);

    // Not HashCode, which differs from run to run.
    void Deal(Occasion occasion, int what, int time) =>
        GameRandom.Reset(((int[])[seed, (int)occasion, what, time]).Aggregate(0, (mixed, part) => new Random(mixed ^ part).Next()));
}
