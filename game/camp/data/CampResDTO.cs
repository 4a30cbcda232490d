namespace Vornic;

/// <summary>One drop that lies in the camp. It is compared by reference, because several of the same item can lie at one place.</summary>
public class CampResDTO
{
    public int itemId;

    /// <summary>The place where the drop lies, one of <see cref="CampDropPoint"/>.</summary>
    public int dropPoint;

    public CampResDTO() { }

    public CampResDTO(int itemId, int dropPoint)
    {
        this.itemId = itemId;
        this.dropPoint = dropPoint;
    }
}
