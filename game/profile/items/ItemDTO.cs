namespace Vornic;

/// <summary>An amount of an item that is owned, granted or spent.</summary>
public class ItemDTO
{
    public int itemId;
    public double num;

    /// <summary>The reason why the item was gained or spent, a code of <see cref="BehaviorTypeConstVal"/>.</summary>
    public int type;

    /// <summary>Whether the item could be granted or spent.</summary>
    public bool result = true;
    public double param1,
        param2,
        param3;
    public string? paramStr1,
        paramStr2,
        paramStr3;

    /// <summary>The amount that the player owns after the change.</summary>
    public double after;

    public ItemDTO() { }

    public ItemDTO(int itemId, double num, int type)
    {
        this.itemId = itemId;
        this.num = num;
        this.type = type;
    }
}
