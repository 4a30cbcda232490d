namespace Vornic;

/// <summary>Owned means EXIST or more; NEW is owned and not yet looked at.</summary>
public static class WeaponStateConstVal
{
    public const int NONE = 0;
    public const int EXIST = 1;
    public const int NEW = 2;
}
