namespace Vornic;

/// <summary>An amount of an item: gained, spent or owned.</summary>
public class ItemDTO
{
    public int itemId;
    public double num;

    /// <summary>Why it was gained or spent, a code of <see cref="BehaviorTypeConstVal"/>.</summary>
    public int type;

    /// <summary>Whether it happened.</summary>
    public bool result = true;
    public double param1,
        param2,
        param3;
    public string? paramStr1,
        paramStr2,
        paramStr3;

    /// <summary>Owned after it happened.</summary>
    public double after;

    public ItemDTO() { }

    public ItemDTO(int itemId, double num, int type)
    {
        this.itemId = itemId;
        this.num = num;
        this.type = type;
    }
}
