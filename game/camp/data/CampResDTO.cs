namespace Vornic;

/// <summary>One thing that lies in the camp. Two of the same item at the same place are still two.</summary>
public class CampResDTO
{
    public int itemId;

    /// <summary>One of <see cref="CampDropPoint"/>.</summary>
    public int dropPoint;

    public CampResDTO() { }

    public CampResDTO(int itemId, int dropPoint)
    {
        this.itemId = itemId;
        this.dropPoint = dropPoint;
    }
}
