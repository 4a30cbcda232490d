namespace Vornic;

/// <summary>The three stages shown in the main menu, and the player's progress in the chapter.</summary>
/// <param name="First">The id of the first of the three stages.</param>
/// <param name="Lit">The index of the current stage among the three.</param>
/// <param name="From">The chapter's first stage.</param>
/// <param name="To">The chapter's last stage.</param>
public readonly record struct StageStrip(int First, int Lit, int From, int To)
{
    /// <param name="chapterEnds">The last stage of each chapter. Empty if the line has only one chapter.</param>
    public static StageStrip Of(int current, int min, int max, List<int> chapterEnds)
    {
        int lit = current == min ? 0
            : current == max ? 2
            : 1,
            from = min,
            to = max;
        foreach (int last in chapterEnds)
        {
            to = last;
            if (current <= last)
                break;
            from = last + 1;
        }
        return new(current - lit, lit, from, to);
    }

    /// <summary>The position of a stage in the chapter, from 0 to 1. Later stages count as 1.</summary>
    public float Part(int stage) => To == From ? 0 : Math.Clamp((stage - From) / (float)(To - From), 0, 1);
}
