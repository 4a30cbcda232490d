/*
 * Keeps the default package's name in one compile-time constant.
 */
namespace Vornic;

public static class GameConst
{
    public const string DefaultPackage = "DefaultPackage";
}
