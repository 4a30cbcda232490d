namespace Vornic;

/// <summary>The shop. So far it tells what it will sell.</summary>
public class ShopUI : BaseUi
{
    /// <summary>There is something to be had in it.</summary>
    public static readonly bool IsOpen = false;
}
