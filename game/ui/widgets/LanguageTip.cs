namespace Vornic;

/// <summary>Shows a text of Tips.csv in the player's language on the same node's widget.</summary>
public sealed class LanguageTip : Component
{
    public int TipId;
}
