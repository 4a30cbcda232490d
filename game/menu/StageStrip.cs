namespace Vornic;

/// <summary>Which three stages of a line the menu shows, and how far the player has come in the chapter.</summary>
/// <param name="First">The id of the first of the three.</param>
/// <param name="Lit">The place of the current one among them, from 0.</param>
/// <param name="From">The chapter's first stage.</param>
/// <param name="To">Its last.</param>
public readonly record struct StageStrip(int First, int Lit, int From, int To)
{
    /// <param name="chapterEnds">The last stage of each chapter; none for a line of a single one.</param>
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

    /// <summary>Where a stage lies in the chapter, 0 to 1. What comes later lies at its end.</summary>
    public float Part(int stage) => To == From ? 0 : Math.Clamp((stage - From) / (float)(To - From), 0, 1);
}
