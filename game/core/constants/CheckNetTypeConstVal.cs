namespace Vornic;

/// <summary>What a look at the web's clock has shown.</summary>
public static class CheckNetTypeConstVal
{
    public const string RIGHT = "0";
    public const string NO_NET = "1";
    public const string CHANGE_TIME = "2";
}
