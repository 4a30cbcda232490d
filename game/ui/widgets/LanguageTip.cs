namespace Vornic;

/// <summary>Shows a row of Tips.csv in the player's language on the text of this node.</summary>
public sealed class LanguageTip : Component
{
    public int TipId;
}
