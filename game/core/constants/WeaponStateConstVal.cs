namespace Vornic;

/// <summary>States of a gun, second weapon or pet. EXIST and all above mean that it is owned; NEW means that the player hasn't looked at it yet.</summary>
public static class WeaponStateConstVal
{
    public const int NONE = 0;
    public const int EXIST = 1;
    public const int NEW = 2;
}
