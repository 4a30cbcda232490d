/*
 * Accepts a household and leaves it as it is.
 */
namespace Vornic.Tools;

static class Tour
{
    public static void Take(Household home) { }
}
