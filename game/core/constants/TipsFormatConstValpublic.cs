/*
 * Holds a message template whose {0} is filled by string.Format.
 */
namespace Vornic;

public static class TipsFormatConstValpublic
{
    public const string NO_TIPS_CONFIG_FOMAT = "no tips : {0}";
}
