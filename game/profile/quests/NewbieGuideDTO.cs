namespace Vornic;

public class NewbieGuideDTO
{
    /// <summary>The step under way, 0 when no chain runs.</summary>
    public int curId;

    /// <summary>Steps, each 0 or 1 for done.</summary>
    public Dictionary<string, int> map = [];
}
