namespace Vornic;

public class CampGuidDTO
{
    /// <summary>The present step of the camp's introduction; -1 before the first.</summary>
    public int curStep = -1;
    public bool curStepFinished = true;
}
