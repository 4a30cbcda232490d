namespace Vornic;

public class NewbieGuideDTO
{
    /// <summary>The id of the tutorial's present step, or 0 if no chain of steps is running.</summary>
    public int curId;

    /// <summary>All steps of the tutorial by id: 1 for done, or 0.</summary>
    public Dictionary<string, int> map = [];
}
