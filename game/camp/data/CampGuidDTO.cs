namespace Vornic;

public class CampGuidDTO
{
    /// <summary>-1 before the first step.</summary>
    public int curStep = -1;
    public bool curStepFinished = true;
}
