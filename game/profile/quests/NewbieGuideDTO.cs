namespace Vornic;

public class NewbieGuideDTO
{
    /// <summary>The present step's id, or 0 if no chain of steps is running.</summary>
    public int curId;

    /// <summary>All steps by id: 1 for done, or 0.</summary>
    public Dictionary<string, int> map = [];
}
